namespace Shardwake;

/// <summary>Soft light in the depth. Each stands in all three planes, so it has no edge from any side.</summary>
public static class HazeModels
{
    /// <summary>Light from beyond the fog.</summary>
    public static readonly Surface Far = Surface.Light with { isFogged = false };

    public static readonly Mesh
        Glow = Cloud("Glow", new(1, 1, 0), Paints.PickUp, 0.9f),
        SunFlare = Cloud("SunFlare", Vector3.One, Color.Hex(0xffc890), 0.5f),
        WarmHaze = Cloud("WarmHaze", new(1, 0.5f, 1), Color.Hex(0xc07858), 0.16f),
        ColdHaze = Cloud("ColdHaze", new(1, 0.5f, 1), Color.Hex(0x7a68c8), 0.16f);

    static Mesh Cloud(string name, Vector3 size, Color color, float strength)
    {
        const int sides = 24, rings = 6;
        var vertices = new List<Vertex>();
        var indices = new List<int>();
        var flat = size.Z == 0;
        foreach (var (right, up) in new[] { (Vector3.UnitX, Vector3.UnitY), (Vector3.UnitZ, Vector3.UnitY), (Vector3.UnitX, Vector3.UnitZ) }.Take(flat ? 1 : 3))
        {
            int start = vertices.Count;
            for (int ring = 0; ring <= rings; ring++)
                for (int i = 0; i < sides; i++)
                {
                    float far = (float)ring / rings, left = (1 - far) * (1 - far) * (1 + 2 * far);
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
                    vertices.Add(new Vertex((right * cos + up * sin) * far / 2 * size, Vector3.Cross(up, right), color.WithAlpha(left * strength), 0));
                    if (ring == rings) continue;
                    int a = start + ring * sides + i, b = start + ring * sides + (i + 1) % sides;
                    indices.AddRange([a, a + sides, b + sides, a, b + sides, b]);
                }
        }
        return new Mesh(name, [.. vertices], [.. indices]);
    }
}
