/*
 * Stands meshes in rows in a started stage and takes their picture. Take starts the stage, hides
 * the interface, has Place set out the models around the centre of the view, and writes the names
 * onto the picture. Place returns label positions relative to that centre, which Take turns into
 * pixels.
 */
using SkiaSharp;

namespace Shardwake.Tools;

/// <summary>Models in rows on the plane of play, as a player meets them.</summary>
static class Lineup
{
    const int Width = 1280, Height = 720;
    const float Left = -14.5f, Right = 14.5f, Top = 7.5f, Gap = 0.6f, LabelHeight = 0.9f;
    static readonly Quaternion facingLeft = Turn.Euler(0, 270, 0);

    public static SKBitmap Take((string name, object model)[] models, int stage)
    {
        using var world = new World();
        if (!Game.Start(world, stage, prepare: game => game.cutscenesEnabled = false)) throw new InvalidOperationException($"Stage {stage} doesn't start");
        world.Step(2);
        UIGroup.instance.owner.active = false;
        var labels = Place(world, models, view.linkedEntCenter!.position);

        using var snapshot = new Snapshot(Width, Height);
        var picture = snapshot.Take(world);
        using var canvas = new SKCanvas(picture);
        using var font = new SKFont(SKTypeface.Default, 12);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        // Pixels to a unit: a view 18 units high would give 40, and a label at (3, -2) would land
        // on (760, 440), as the canvas counts downwards.
        float scale = Height / view.BorderLengthVer;
        foreach (var (name, at) in labels)
            canvas.DrawText(name, Width / 2 + at.X * scale, Height / 2 - at.Y * scale, SKTextAlign.Center, font, paint);
        return picture;
    }

    static List<(string name, Vector2 at)> Place(World world, (string name, object model)[] models, Vector3 middle)
    {
        var labels = new List<(string, Vector2)>();
        float x = Left, y = Top, rowHeight = 0;
        // Lowest first, so that a row holds models of like height. Each must be a Mesh, or the
        // cast throws.
        foreach (var (name, mesh) in models.Select(m => (m.name, mesh: (Mesh)m.model)).OrderBy(m => m.mesh.bounds.size.Y))
        {
            var box = mesh.bounds.Transform(Matrix4x4.CreateFromQuaternion(facingLeft));
            // At least 2.2 units with the gap, so no more than 13 models fit a row of 29.
            float width = MathF.Max(box.size.X, 1.6f) + Gap;
            if (x + width > Right) (x, y, rowHeight) = (Left, y - rowHeight - LabelHeight, 0);
            // Models hang from y by their tops. Taking off the centre of the box, except for its
            // depth, puts the middle of the shape here rather than its origin.
            var at = new Vector3(x + width / 2, y - box.extents.Y, 0);
            world.Add(new SceneObject(name) { localPosition = middle + at - box.center with { Z = 0 }, localRotation = facingLeft }.Add(new MeshRenderer(mesh)));
            labels.Add((name, new(at.X, y - box.size.Y - Gap)));
            x += width;
            rowHeight = MathF.Max(rowHeight, box.size.Y);
        }
        return labels;
    }
}
