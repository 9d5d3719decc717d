/*
 * Builds balls, boulders and open ground from flat triangles added to the shared face list. Ball
 * and Rock only supply a height for each direction from the centre; Globe splits an icosahedron
 * into one complete skin per level of detail and gives each its own range of sizes to show at.
 * Globe ends with Close, which settles which way the faces look, while Ground encloses nothing and
 * has to wind its triangles upwards itself.
 */
namespace Shardwake.Engine;

public sealed partial class MeshBuilder
{
    /// <summary>20 faces, four times as many for each step of detail.</summary>
    public MeshBuilder Ball(Vector3 at, float radius, int detail = 1) => Globe(at, detail, _ => radius);

    /// <summary>
    /// A boulder: a ball with bumps, broken flat in places and hit by craters. The same seed gives the same rock.
    /// </summary>
    public MeshBuilder Rock(Vector3 at, float radius, int seed, int detail = 2, float bumps = 0.35f, int craters = 0)
    {
        var dice = new Random(seed);
        var shift = Direction(dice) * 40;
        // Drawn once and kept: left lazy, the numbers would be drawn anew for each corner, and
        // faces that share a corner would tear apart. Craters are drawn last, so their number does
        // not change the shift or the breaks.
        var breaks = Enumerable.Range(0, 7).Select(_ => (normal: Direction(dice), distance: 0.65f + 0.3f * dice.NextSingle())).ToArray();
        var holes = Enumerable.Range(0, craters).Select(_ => (center: Direction(dice), width: 0.3f + 0.35f * dice.NextSingle())).ToArray();
        return Globe(at, detail, way =>
        {
            float height = 1 + bumps * (Bump(way * 1.3f + shift) - 0.5f) * 2 + bumps * 0.3f * (Bump(way * 4 + shift) - 0.5f);
            // The plane of a break lies at distance / dot along this way, so the smaller height
            // cuts flat. With distance 0.8, straight on gives 0.8, but dot 0.5 gives 1.6, which
            // seldom cuts anything.
            foreach (var (normal, distance) in breaks)
                if (Vector3.Dot(way, normal) is var dot and > 0.1f) height = MathF.Min(height, distance / dot);
            foreach (var (center, width) in holes)
            {
                // With width 0.5 the middle sinks by 0.14; at off = 1 a rim stands 0.05 high and
                // runs out at 1.3.
                float off = Vector3.Distance(way, center) / width;
                if (off < 1) height -= 0.28f * width * (1 - off * off * off * off);
                else if (off < 1.3f) height += 0.1f * width * (1.3f - off) / 0.3f;
            }
            return height * radius;
        });
    }

    /// <summary>Open ground around the origin, seen from above; the height is asked for x and z.</summary>
    public MeshBuilder Ground(float width, float depth, int columns, int rows, Func<float, float, float> height)
    {
        newest = faces.Count;
        Vector3 Point(int column, int row)
        {
            // neighbours lean against each other, or the grid would show
            float shift = (row & 1) * 0.5f - 0.25f, x = (column + (column == 0 || column == columns ? 0 : shift)) * width / columns - width / 2;
            float z = row * depth / rows - depth / 2;
            return new Vector3(x, height(x, z), z);
        }
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                Vector3 a = Point(column, row), b = Point(column, row + 1), c = Point(column + 1, row + 1), d = Point(column + 1, row);
                // Even rows lean towards -x and odd ones towards +x, so the shorter diagonal
                // alternates: b to d, then a to c.
                Add(a, b, (row & 1) == 0 ? d : c);
                Add((row & 1) == 0 ? b : a, c, d);
            }
        return this;
    }

    /// <summary>In pixels, twice as many for each step of detail: then the facets seem equally large.</summary>
    static float LeastFor(int level) => level == 0 ? 0 : 12.5f * (1 << level);

    static float Bump(Vector3 at) => (Noise.At(at.X, at.Y) + Noise.At(at.Y + 9.2f, at.Z) + Noise.At(at.Z + 4.7f, at.X)) / 3;

    static Vector3 Direction(Random dice) => Turn.Way(dice.NextSingle() * 2 - 1, dice.NextSingle() * MathF.Tau);

    MeshBuilder Globe(Vector3 at, int detail, Func<Vector3, float> height)
    {
        int start = faces.Count;
        float t = (1 + MathF.Sqrt(5)) / 2;
        Vector3[] p = [new(-1, t, 0), new(1, t, 0), new(-1, -t, 0), new(1, -t, 0), new(0, -1, t), new(0, 1, t),
            new(0, -1, -t), new(0, 1, -t), new(t, 0, -1), new(t, 0, 1), new(-t, 0, -1), new(-t, 0, 1)];
        int[] corners = [0, 11, 5, 0, 5, 1, 0, 1, 7, 0, 7, 10, 0, 10, 11, 1, 5, 9, 5, 11, 4, 11, 10, 2, 10, 7, 6, 7, 1, 8,
            3, 9, 4, 3, 4, 2, 3, 2, 6, 3, 6, 8, 3, 8, 9, 4, 9, 5, 2, 4, 11, 6, 2, 10, 8, 6, 7, 9, 8, 1];
        for (int level = 0; level <= detail; level++)
        {
            int from = faces.Count;
            for (int i = 0; i < corners.Length; i += 3) Split(p[corners[i]], p[corners[i + 1]], p[corners[i + 2]], level);
            // With detail 2 the levels show below 25 pixels, from 25 to 50, and from 50 up,
            // without overlapping.
            Show(from, LeastFor(level), level == detail ? float.PositiveInfinity : LeastFor(level + 1));
        }
        return Close(start);

        void Split(Vector3 a, Vector3 b, Vector3 c, int left)
        {
            a = Vector3.Normalize(a);
            b = Vector3.Normalize(b);
            c = Vector3.Normalize(c);
            if (left == 0)
            {
                Add(at + a * height(a), at + b * height(b), at + c * height(c));
                return;
            }
            // The sum of two unit vectors already points midway; the next Split brings it back to
            // length 1.
            Vector3 ab = a + b, bc = b + c, ca = c + a;
            Split(a, ab, ca, left - 1);
            Split(ab, b, bc, left - 1);
            Split(ca, bc, c, left - 1);
            Split(ab, bc, ca, left - 1);
        }
    }
}
