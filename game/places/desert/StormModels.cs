namespace Shardwake;

/// <summary>What is not solid in the desert: dust as high as mountains, falling sand, and shafts of light.</summary>
public static class StormModels
{
    static readonly Surface dust = new("dust") { blend = Blend.Transparent, isLit = false },
        farDust = dust with { isFogged = false },
        fall = new("sandfall") { blend = Blend.Transparent, isTwoSided = true, picture = StormPictures.Sandfall, pictureSize = 7 };

    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["StormCloud"] = new(dust with { picture = StormPictures.Cloud }, () => HazeModels.Card),
        ["SandFall"] = new(fall, () => Sheets("SandFall", 6, 14, Color.Hex(0xd8a468), Color.Hex(0xb88450), 0.95f)),
        ["SandVeil"] = new(fall with { isLit = false, picture = StormPictures.SandVeil },
            () => Sheets("SandVeil", 3, 24, Color.Hex(0xc08850), Color.Hex(0x804020), 0.4f)),
    };

    public static readonly SceneryKind LightRay =
        new(HazeModels.Far, () => Sheets("LightRay", 1, 1, Color.Hex(0xffc890), Color.Hex(0xffc890).WithAlpha(0), 0.2f));

    /// <summary>One wide and high, to be stretched over half the horizon.</summary>
    public static readonly SceneryKind Front = new(farDust with { picture = StormPictures.Front }, () => HazeModels.Card);

    /// <summary>What is seen in the middle of it: a wall, and in front of it dust that hides the ground.</summary>
    public static readonly SceneryKind
        Inside = new(farDust with { picture = StormPictures.Inside, pictureSize = 70 }, () => Curtain("StormInside", top: 1)),
        Below = new(farDust with { picture = StormPictures.Inside, pictureSize = 46 }, () => Curtain("StormBelow", top: 0));

    /// <summary>Fills the screen, brighter towards the sun on the left and above; the upper half can be clear.</summary>
    static Mesh Curtain(string name, float top) => new(name,
        [.. from row in new (float y, float alpha, float light)[] { (-24, 1, 0.5f), (-2.4f, 1, 0.8f), (3.5f, top, 1.15f), (24, top, 1.5f) }
            from x in new[] { -45f, 45 }
            select new Vertex(new(x, row.y, 0), -Vector3.UnitZ, (Color.White * (row.light * (x < 0 ? 1.25f : 0.75f))).WithAlpha(row.alpha), 0)],
        [0, 2, 3, 0, 3, 1, 2, 4, 5, 2, 5, 3, 4, 6, 7, 4, 7, 5]);

    /// <summary>Two that hang from the origin: dense in the middle, frayed at the sides and above, half as wide again below.</summary>
    static Mesh Sheets(string name, float width, float height, Color top, Color foot, float thickness)
    {
        (float at, float alpha)[] columns = [(-0.5f, 0), (-0.28f, 0.6f), (0, 1), (0.28f, 0.6f), (0.5f, 0)];
        float[] rows = [0, 0.1f, 0.6f, 1];
        var vertices = new List<Vertex>();
        var indices = new List<int>();
        foreach (float z in (ReadOnlySpan<float>)[0.45f, -0.45f])
            for (int row = 0; row < rows.Length; row++)
                for (int column = 0; column < columns.Length; column++)
                {
                    var (at, alpha) = columns[column];
                    float low = rows[row], wide = width * (1 + 0.5f * low) / 1.5f;
                    var color = Color.Lerp(top, foot, low);
                    int here = vertices.Count, left = here - 1, above = here - columns.Length;
                    vertices.Add(new Vertex(new(at * wide, -height * low, z), -Vector3.UnitZ,
                        color.WithAlpha(color.a * alpha * thickness * low switch { 0 => 0, 1 => 0.3f, _ => 1 }), 0));
                    if (row > 0 && column > 0) indices.AddRange([left, above - 1, above, left, above, here]);
                }
        return new Mesh(name, [.. vertices], [.. indices]);
    }
}
