/*
 * Draws a line through points as one ribbon: Draw fills a band from the quad pass with them, and
 * bounds wraps the same points, widened by half the width.
 */
namespace Shardwake.Engine;

/// <summary>A band of light through points in the world: laser, tether, rail.</summary>
public sealed class BeamRenderer : Renderer
{
    public Vector3[] points = [];
    public float width = 0.1f;

    public BeamRenderer() => surface = Surface.Light;

    public override Bounds bounds
    {
        get
        {
            // With no points, points[0] would throw, so an empty box at the owner stands in.
            if (points.Length == 0) return new(owner.position, Vector3.Zero);
            Vector3 min = points[0], max = min;
            foreach (var point in points) (min, max) = (Vector3.Min(min, point), Vector3.Max(max, point));
            return Bounds.Between(min - new Vector3(width / 2), max + new Vector3(width / 2));
        }
    }

    internal override Vector3 middle => bounds.center;

    internal override void Draw(QuadPass quads)
    {
        // A single point gives a ribbon no direction.
        if (points.Length < 2) return;
        var band = quads.Band(points.Length);
        for (int i = 0; i < points.Length; i++) band[i] = new(points[i], width / 2, light);
        quads.Ribbon(band);
    }
}
