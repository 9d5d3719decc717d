namespace Shardwake.Engine;

public sealed partial class MeshBuilder
{
    public MeshBuilder Box(Vector3 at, Vector3 size, float bevel = 0)
    {
        Vector3 half = size / 2, inner = half - new Vector3(Math.Min(bevel, Math.Min(half.X, Math.Min(half.Y, half.Z)) * 0.95f));
        var corners = new List<Vector3>();
        for (int i = 0; i < 8; i++)
        {
            var side = new Vector3((i & 1) * 2 - 1, (i & 2) - 1, (i & 4) / 2 - 1);
            if (bevel <= 0) corners.Add(at + side * half);
            else
                corners.AddRange([
                    at + side * new Vector3(half.X, inner.Y, inner.Z),
                    at + side * new Vector3(inner.X, half.Y, inner.Z),
                    at + side * new Vector3(inner.X, inner.Y, half.Z)]);
        }
        return Hull([.. corners]);
    }

    /// <summary>A skin over cuts of the same outline, from tail to nose.</summary>
    public MeshBuilder Loft(Vector2[] outline, params ReadOnlySpan<Section> sections)
    {
        var frames = new Matrix4x4[sections.Length];
        for (int i = 0; i < frames.Length; i++)
        {
            var cut = sections[i];
            frames[i] = Matrix4x4.CreateScale(cut.width, cut.height, 1) * Matrix4x4.CreateTranslation(cut.x, cut.y, cut.z);
        }
        return Sweep(outline, frames);
    }

    public MeshBuilder Loft(int sides, params ReadOnlySpan<Section> sections) => Loft(Outline.Round(sides), sections);

    /// <summary>Turned around the z axis; each point is a place on the axis and the radius there.</summary>
    public MeshBuilder Lathe(int sides, params ReadOnlySpan<Vector2> profile)
    {
        var sections = new Section[profile.Length];
        for (int i = 0; i < sections.Length; i++) sections[i] = new Section(profile[i].X, profile[i].Y * 2, profile[i].Y * 2);
        return Loft(sides, sections);
    }

    public MeshBuilder Tube(int sides, float radius, params ReadOnlySpan<Vector3> points) => Horn(sides, radius, radius, points);

    /// <summary>A tube that changes its radius along its points: arms, claws, tentacles.</summary>
    public MeshBuilder Horn(int sides, float radius, float endRadius, params ReadOnlySpan<Vector3> points)
    {
        var frames = new Matrix4x4[points.Length];
        var turn = Quaternion.Identity;
        var along = Vector3.UnitZ;
        for (int i = 0; i < frames.Length; i++)
        {
            var next = Vector3.Normalize(points[Math.Min(i + 1, frames.Length - 1)] - points[Math.Max(i - 1, 0)]);
            turn = i == 0 ? Turn.Look(next, Vector3.UnitY) : Turn.Between(along, next) * turn;
            along = next;
            float width = 2 * (radius + (endRadius - radius) * i / (frames.Length - 1));
            frames[i] = Matrix4x4.CreateScale(width, width, 1) * Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(points[i]);
        }
        return Sweep(Outline.Round(sides), frames);
    }

    public MeshBuilder Spike(Vector3 at, Vector3 tip, float radius, int sides = 4) => Horn(sides, radius, 0, at, tip);

    /// <summary>A band around the z axis: its outer radius, how far it reaches inwards, and its depth.</summary>
    public MeshBuilder Ring(int sides, float radius, float width, float depth)
    {
        var frames = new Matrix4x4[sides];
        for (int i = 0; i < sides; i++)
            frames[i] = Matrix4x4.CreateScale(width, depth, 1) * Matrix4x4.CreateRotationX(MathF.PI / 2)
                * Matrix4x4.CreateTranslation(radius - width / 2, 0, 0) * Matrix4x4.CreateRotationZ((i + 0.5f) * MathF.Tau / sides);
        return Sweep(Outline.Square, frames, isLoop: true);
    }

    /// <summary>An outline across x and y, drawn out along z around the origin.</summary>
    public MeshBuilder Extrude(float depth, params ReadOnlySpan<Vector2> outline) => Sweep(outline.ToArray(),
        [Matrix4x4.CreateTranslation(0, 0, -depth / 2), Matrix4x4.CreateTranslation(0, 0, depth / 2)]);

    /// <summary>An outline across x and z as seen from above: wings, decks, fins laid flat.</summary>
    public MeshBuilder Plate(float thickness, params ReadOnlySpan<Vector2> outline)
    {
        var lay = Matrix4x4.CreateRotationX(MathF.PI / 2);
        return Sweep(outline.ToArray(),
            [lay * Matrix4x4.CreateTranslation(0, -thickness / 2, 0), lay * Matrix4x4.CreateTranslation(0, thickness / 2, 0)]);
    }

    /// <summary>Joins the same outline in several places into one solid, or into a closed loop without ends.</summary>
    MeshBuilder Sweep(Vector2[] outline, ReadOnlySpan<Matrix4x4> frames, bool isLoop = false)
    {
        int start = faces.Count, count = outline.Length;
        var points = new Vector3[frames.Length * count];
        for (int i = 0; i < points.Length; i++) points[i] = Vector3.Transform(new Vector3(outline[i % count], 0), frames[i / count]);

        for (int ring = 0; ring < (isLoop ? frames.Length : frames.Length - 1); ring++)
            for (int i = 0; i < count; i++)
            {
                int from = ring * count, to = (ring + 1) % frames.Length * count, j = (i + 1) % count;
                Add(points[from + i], points[from + j], points[to + j]);
                Add(points[from + i], points[to + j], points[to + i]);
            }
        if (!isLoop)
            foreach (var (a, b, c) in Outline.Triangles(outline))
            {
                int end = points.Length - count;
                Add(points[a], points[c], points[b]);
                Add(points[end + a], points[end + b], points[end + c]);
            }
        return Close(start);
    }

    void Add(Vector3 a, Vector3 b, Vector3 c) => faces.Add(new Face(a, b, c, paint.color, paint.glow));

    /// <summary>Ends a solid: if it encloses less than nothing, it is inside out.</summary>
    MeshBuilder Close(int start)
    {
        newest = start;
        if (start == faces.Count) return this;
        float volume = 0;
        var origin = faces[start].a;
        for (int i = start; i < faces.Count; i++)
            volume += Vector3.Dot(faces[i].a - origin, Vector3.Cross(faces[i].b - origin, faces[i].c - origin));
        return volume < 0 ? Inside() : this;
    }
}
