namespace Shardwake;

/// <summary>Soft light in the depth.</summary>
public static class HazeModels
{
    /// <summary>Light from beyond the fog.</summary>
    public static readonly Surface Far = Surface.Light with { isFogged = false };

    /// <summary>Faces z; the others face along x, as their tables turn them.</summary>
    public static readonly Mesh Glow = Cloud("Glow", Vector3.UnitX, Paints.PickUp, 0.9f, new(1, 1, 0));

    public static readonly Mesh
        SunFlare = Cloud("SunFlare", Vector3.UnitZ, Color.Hex(0xffc890), 0.5f, Vector3.One),
        WarmHaze = Cloud("WarmHaze", Vector3.UnitZ, Color.Hex(0xc07858), 0.16f, new(1, 0.5f, 1)),
        ColdHaze = Cloud("ColdHaze", Vector3.UnitZ, Color.Hex(0x7a68c8), 0.16f, new(1, 0.5f, 1));

    static Mesh Cloud(string name, Vector3 right, Color color, float strength, Vector3 size)
    {
        const int sides = 32, rings = 8;
        // two clear corners keep the room a cloud takes, so that a table can stretch it
        var vertices = new List<Vertex> { new(size / 2, right, Color.Clear, 0), new(size / -2, right, Color.Clear, 0) };
        var indices = new List<int>();
        for (int ring = 0; ring <= rings; ring++)
            for (int i = 0; i < sides; i++)
            {
                float far = (float)ring / rings, left = (1 - far) * (1 - far) * (1 + 2 * far);
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
                vertices.Add(new Vertex((right * cos + Vector3.UnitY * sin) * far / 2 * size, Vector3.UnitZ, color.WithAlpha(left * left * strength), 0));
                if (ring == rings) continue;
                int a = 2 + ring * sides + i, b = 2 + ring * sides + (i + 1) % sides;
                indices.AddRange([a, a + sides, b + sides, a, b + sides, b]);
            }
        return new Mesh(name, [.. vertices], [.. indices]);
    }
}
