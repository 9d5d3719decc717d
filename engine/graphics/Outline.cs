namespace Shardwake.Engine;

/// <summary>Flat shapes one unit wide and high, to be lofted and swept.</summary>
public static class Outline
{
    public static readonly Vector2[] Square = [new(-0.5f, -0.5f), new(0.5f, -0.5f), new(0.5f, 0.5f), new(-0.5f, 0.5f)];
    public static readonly Vector2[] Diamond = [new(0, -0.5f), new(0.5f, 0), new(0, 0.5f), new(-0.5f, 0)];
    /// <summary>Flat below, narrow above: decks and noses.</summary>
    public static readonly Vector2[] Wedge = [new(-0.5f, -0.2f), new(-0.3f, -0.5f), new(0.3f, -0.5f), new(0.5f, -0.2f), new(0.2f, 0.5f), new(-0.2f, 0.5f)];

    /// <summary>A circle of so many sides, with a flat one below and above where the number allows it.</summary>
    public static Vector2[] Round(int sides)
    {
        var points = new Vector2[sides];
        for (int i = 0; i < sides; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / sides - MathF.PI / 2);
            points[i] = new Vector2(cos, sin) / 2;
        }
        return points;
    }

    /// <summary>Fills an outline, also one with notches, by cutting off one ear after the other.</summary>
    public static IEnumerable<(int a, int b, int c)> Triangles(Vector2[] outline)
    {
        var left = Enumerable.Range(0, outline.Length).ToList();
        float area = 0;
        for (int i = 0; i < outline.Length; i++) area += Cross(Vector2.Zero, outline[i], outline[(i + 1) % outline.Length]);
        if (area < 0) left.Reverse();

        while (left.Count > 3)
        {
            int ear = Enumerable.Range(0, left.Count).FirstOrDefault(i => IsEar(outline, left, i));
            var (a, b, c) = Corner(left, ear);
            yield return area < 0 ? (c, b, a) : (a, b, c);
            left.RemoveAt(ear);
        }
        yield return area < 0 ? (left[2], left[1], left[0]) : (left[0], left[1], left[2]);
    }

    static (int a, int b, int c) Corner(List<int> left, int i) =>
        (left[(i + left.Count - 1) % left.Count], left[i], left[(i + 1) % left.Count]);

    static bool IsEar(Vector2[] outline, List<int> left, int i)
    {
        var (ia, ib, ic) = Corner(left, i);
        Vector2 a = outline[ia], b = outline[ib], c = outline[ic];
        if (Cross(a, b, c) <= 0) return false;
        return !left.Any(at => at != ia && at != ib && at != ic
            && Cross(a, b, outline[at]) >= 0 && Cross(b, c, outline[at]) >= 0 && Cross(c, a, outline[at]) >= 0);
    }

    static float Cross(Vector2 a, Vector2 b, Vector2 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
}
