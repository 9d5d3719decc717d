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

    /// <summary>A picture that hangs in the sky, as wide as high.</summary>
    public static readonly Mesh Card = new("Card",
        [.. new Vector3[] { new(-0.5f, -0.5f, 0), new(-0.5f, 0.5f, 0), new(0.5f, 0.5f, 0), new(0.5f, -0.5f, 0) }
            .Select(corner => new Vertex(corner, -Vector3.UnitZ, Color.White, 0))],
        [0, 1, 2, 0, 2, 3]);

    public static readonly Surface Orsel = new("orsel")
    {
        blend = Blend.Transparent,
        isLit = false,
        isFogged = false,
        picture = OrselPicture.Picture,
    };

    /// <summary>Light that stands on the horizon like a column.</summary>
    public static readonly Mesh Pillar = Cloud("Pillar", Vector3.UnitX, Color.Hex(0xbfe0f4), 0.7f, new(0.12f, 1, 0),
        room: new(0.5f, 1, 0.5f));

    /// <summary>A standing sheet that fades from its foot to its top.</summary>
    public static Mesh Sheet(string name, Color foot, Color top) => new(name,
        [
            new(new(-0.5f, -0.5f, 0), -Vector3.UnitZ, foot, 0), new(new(-0.5f, 0, 0), -Vector3.UnitZ, Color.Lerp(foot, top, 0.7f), 0),
                new(new(-0.5f, 0.5f, 0), -Vector3.UnitZ, top, 0),
            new(new(0.5f, 0.5f, 0), -Vector3.UnitZ, top, 0), new(new(0.5f, 0, 0), -Vector3.UnitZ, Color.Lerp(foot, top, 0.7f), 0),
                new(new(0.5f, -0.5f, 0), -Vector3.UnitZ, foot, 0),
        ],
        [0, 1, 4, 0, 4, 5, 1, 2, 3, 1, 3, 4]);

    /// <summary>A ring of foam on the water.</summary>
    public static Mesh Foam(string name, float width, float depth)
    {
        const int sides = 18;
        float[] places = [0.62f, 0.8f, 0.9f, 1], alphas = [0, 0.5f, 0.75f, 0];
        var vertices = new List<Vertex>();
        var indices = new List<int>();
        for (int i = 0; i <= sides; i++)
        {
            var (sin, cos) = MathF.SinCos(i % sides * MathF.Tau / sides);
            float wave = 0.82f + 0.36f * (Noise.At(cos * 2.5f + width, sin * 2.5f) - 0.5f);
            for (int ring = 0; ring < places.Length; ring++)
                vertices.Add(new Vertex(new Vector3(cos * width, 0, sin * depth) * places[ring] * wave / 2, Vector3.UnitY,
                    Paints.Snow.WithAlpha(alphas[ring]), 0.2f));
            for (int ring = 0; ring < places.Length - 1 && i < sides; ring++)
            {
                int a = i * places.Length + ring, b = a + places.Length;
                indices.AddRange([a, b + 1, a + 1, a, b, b + 1]);
            }
        }
        return new Mesh(name, [.. vertices], [.. indices]);
    }

    /// <summary>A tongue of light from the origin along +x, one unit long, soft at its sides.</summary>
    public static Mesh Streak(string name, Color core, Color rim, float width)
    {
        const int steps = 10;
        var vertices = new List<Vertex>();
        var indices = new List<int>();
        foreach (var side in new[] { Vector3.UnitY, Vector3.UnitZ })
            for (int i = 0; i <= steps; i++)
            {
                float t = (float)i / steps, thick = width * MathF.Sqrt(MathF.Min(1, t * 8 + 0.1f)) * (1 - t), left = 1 - t;
                int at = vertices.Count;
                vertices.AddRange([
                    new(new Vector3(t, 0, 0) - side * thick, Vector3.UnitZ, rim.WithAlpha(0), 0),
                    new(new Vector3(t, 0, 0), Vector3.UnitZ, Color.Lerp(core, rim, t * 1.5f).WithAlpha(left), 0),
                    new(new Vector3(t, 0, 0) + side * thick, Vector3.UnitZ, rim.WithAlpha(0), 0)]);
                if (i < steps) indices.AddRange([at, at + 1, at + 4, at, at + 4, at + 3, at + 1, at + 2, at + 5, at + 1, at + 5, at + 4]);
            }
        return new Mesh(name, [.. vertices], [.. indices]);
    }

    /// <summary>What a floodlight makes of dusty air: from the origin along +x, wider and wider, until nothing is left.</summary>
    public static Mesh Floodlight(string name, Color color, float length, float width)
    {
        const int sides = 24;
        var vertices = new Vertex[sides * 2];
        var indices = new List<int>();
        for (int i = 0; i < sides; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
            vertices[i] = new(new Vector3(0, sin, cos) * (width * 0.1f), Vector3.UnitX, color, 0);
            vertices[sides + i] = new(new Vector3(length, sin * width, cos * width), Vector3.UnitX, color.WithAlpha(0), 0);
            int next = (i + 1) % sides;
            indices.AddRange([i, sides + i, sides + next, i, sides + next, next]);
        }
        return new Mesh(name, vertices, [.. indices]);
    }

    /// <summary>What a turning blade leaves behind: bright at its edge along +x and at its rim, gone after most of a turn.</summary>
    public static Mesh Sweep(string name, Color color, float radius)
    {
        const int steps = 40;
        const float degrees = 250;
        // from the middle to the rim: how far out, and how bright
        (float at, float light)[] rings = [(0.25f, 0), (0.7f, 0.12f), (0.9f, 0.35f), (0.97f, 1), (1, 0)];
        var vertices = new List<Vertex>();
        var indices = new List<int>();
        for (int i = 0; i <= steps; i++)
        {
            float gone = (float)i / steps, left = (1 - gone) * (1 - gone);
            var (sin, cos) = MathF.SinCos(-gone * degrees * MathF.PI / 180);
            for (int ring = 0; ring < rings.Length; ring++)
            {
                int a = vertices.Count, b = a + rings.Length;
                vertices.Add(new Vertex(new Vector3(cos, sin, 0) * radius * rings[ring].at, Vector3.UnitZ,
                    color.WithAlpha(left * rings[ring].light), 0));
                if (i < steps && ring < rings.Length - 1) indices.AddRange([a, b, b + 1, a, b + 1, a + 1]);
            }
        }
        return new Mesh(name, [.. vertices], [.. indices]);
    }

    /// <summary>A disc that faces right and up, clear at its rim.</summary>
    public static Mesh Cloud(string name, Vector3 right, Color color, float strength, Vector3 size, Vector3? room = null)
    {
        const int sides = 20, rings = 8;
        // two clear corners keep the room a cloud takes, so that a table can stretch it
        var vertices = new List<Vertex> { new((room ?? size) / 2, right, Color.Clear, 0), new((room ?? size) / -2, right, Color.Clear, 0) };
        var indices = new List<int>();
        for (int ring = 0; ring <= rings; ring++)
            for (int i = 0; i < sides; i++)
            {
                float far = (float)ring / rings, left = (1 - far) * (1 - far) * (1 + 2 * far);
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
                vertices.Add(new Vertex((right * cos + Vector3.UnitY * sin) * far / 2 * size, Vector3.UnitZ,
                    color.WithAlpha(left * left * strength), 0));
                if (ring == rings) continue;
                int a = 2 + ring * sides + i, b = 2 + ring * sides + (i + 1) % sides;
                indices.AddRange([a, a + sides, b + sides]);
                if (ring > 0) indices.AddRange([a, b + sides, b]);
            }
        return new Mesh(name, [.. vertices], [.. indices]);
    }
}
