namespace Shardwake;

/// <summary>The creature under the ruins: a body with four mouths, one eye, and the wyrm that travels between them.</summary>
public static class SleeperModels
{
    /// <summary>Nearly a unit from link to link.</summary>
    public static readonly Mesh Segment = new MeshBuilder("WyrmSegment")
        .Paint(Paints.Chitin).Lathe(10, new(-0.55f, 0.5f), new(0.1f, 0.78f), new(0.5f, 0.6f))
        .Paint(Paints.Amber, 1.4f).Lathe(10, new(0.42f, 0.62f), new(0.52f, 0.6f))
        .Paint(Paints.ChitinDark)
        .Around(4, m => m.At(default, s => s.Spike(new(0, 0.66f, 0.1f), new(0, 1.2f, -0.4f), 0.13f), turn: new(0, 0, 45)))
        .Build();

    public static readonly Mesh Head = new MeshBuilder("WyrmHead")
        .Paint(Paints.Chitin).Loft(8, new(-0.6f, 1.1f, 1.1f), new(0.2f, 1.7f, 1.5f), new(1, 1.2f, 1), new(1.5f, 0.5f, 0.4f, 0.1f))
        .Paint(Paints.Ivory)
        .Mirror(m => m
            .Horn(5, 0.2f, 0, new(0.6f, -0.1f, 0.8f), new(1, -0.2f, 1.6f), new(0.3f, -0.2f, 2.4f))
            .Horn(5, 0.16f, 0, new(0.5f, 0.6f, 0.1f), new(1, 1.2f, -0.5f), new(0.9f, 1.5f, -1.4f)))
        .Paint(Paints.Ember, 1.9f).Mirror(m => m.Ball(new(0.62f, 0.4f, 0.72f), 0.16f, 0)).Lathe(8, new(1.3f, 0.22f), new(1.56f, 0.1f))
        .Build();

    /// <summary>Grows out of the body along +z; the wyrm leaves at its mouth, 3 units out.</summary>
    public static readonly Mesh Tube = new MeshBuilder("WyrmTube")
        .Paint(Paints.Flesh).Lathe(12, new(-1, 2.4f), new(0.4f, 1.7f), new(1.6f, 1.3f), new(2.6f, 1.6f), new(3, 1.5f))
        .Paint(Paints.FleshDark).Lathe(12, new(2.9f, 1.2f), new(3.04f, 1.15f))
        .Paint(Paints.Amber, 1.4f).Lathe(12, new(0.5f, 1.72f), new(0.6f, 1.68f))
        .Lathe(12, new(1.3f, 1.45f), new(1.4f, 1.42f)).Lathe(12, new(2.1f, 1.5f), new(2.2f, 1.53f))
        .Paint(Paints.Ivory).Around(9, m => m.Horn(4, 0.16f, 0, new(0, 1.45f, 2.8f), new(0, 1.6f, 3.4f), new(0, 0.9f, 3.8f)))
        .Build();

    /// <summary>The weak point; the lids close over it from above and below.</summary>
    public static readonly Mesh Eye = new MeshBuilder("WyrmEye")
        .Paint(Paints.Ivory).Ball(default, 1.7f, 2)
        .Paint(Paints.Ember, 1.8f).Lathe(14, new(1.5f, 0.95f), new(1.72f, 0.7f), new(1.78f, 0.4f))
        .Paint(Paints.FleshDark)
        .Hull(new(0, 0.6f, 1.78f), new(0.14f, 0, 1.84f), new(-0.14f, 0, 1.84f), new(0, -0.6f, 1.78f), new(0, 0, 1.7f))
        .Paint(Paints.Ember, 1).Around(7, m => m.Horn(3, 0.05f, 0.02f, new(0, 0.95f, 1.46f), new(0.2f, 1.3f, 1.12f), new(0.1f, 1.6f, 0.6f)))
        .Build();

    public static readonly Mesh EyeLid = new MeshBuilder("WyrmEyeLid")
        .Paint(Paints.Flesh).Ball(default, 1.95f, 2).Shaped(p => p with { Y = MathF.Max(p.Y, 0.04f) })
        .Paint(Paints.ChitinDark)
        .Mirror(m => m.Row(4, new(0.42f, 0, -0.1f), s => s.Spike(new(0.1f, 0.1f, 1.9f), new(0.12f, -0.3f, 2.2f), 0.09f)))
        .Build();

    /// <summary>
    /// A hill of flesh and shell behind the plane of play. Necks reach out of it to the mouths, and a socket to the eye,
    /// wherever those are.
    /// </summary>
    public static Mesh Body(Vector3 eye, Vector3[] mouths)
    {
        var body = new MeshBuilder("WyrmBody")
            .At(new(19, -1, 14), hill => hill
                .Rock(default, 1, 12, detail: 3, bumps: 0.5f).Shaped(p => p * new Vector3(23, 14, 8))
                .Tinted((at, n) => Color.Lerp(Paints.FleshDark, Paints.Flesh, 0.5f + n.Y)));
        foreach (var mouth in mouths)
        {
            float y = mouth.Y;
            body.Paint(Paints.Flesh).Horn(12, 3.4f, 1.8f, new(mouth.X + 9, y * 0.7f, 13), new(mouth.X + 7, y * 0.9f, 7),
                new(mouth.X + 4.4f, y, 1.6f), new(mouth.X + 2.6f, y, 0.2f));
            for (int i = 0; i < 3; i++)
                body.Paint(Paints.ChitinDark).At(Vector3.Lerp(new(mouth.X + 4.6f, y, 1.8f), new(mouth.X + 7.4f, y * 0.88f, 8), i / 3f), r => r
                    .Ring(12, 2.5f + 0.4f * i, 0.5f, 0.7f), turn: new(0, 33 - 4 * i, 0));
        }
        return body
            .Paint(Paints.FleshDark).Horn(14, 5, 2.6f, eye + new Vector3(9, 0, 13), eye + new Vector3(4.4f, 0, 6), eye + new Vector3(1.2f, 0, 1.2f))
            .Paint(Paints.Flesh).At(eye + new Vector3(0.7f, 0, 0.5f), socket => socket
                .Ring(16, 2.7f, 0.8f, 1.1f)
                .Around(9, m => m.Horn(5, 0.34f, 0.08f, new(2.3f, 0, 0.2f), new(2.9f, 0.5f, 0.9f), new(2.5f, 1.1f, 1.7f))), turn: new(0, 245, 0))
            .Paint(Paints.ChitinDark)
            .Mirror(m => m.At(eye + new Vector3(3, 0, 4), r => r
                .Row(4, new(-2.9f, -0.4f, 1.5f), h => h
                    .Horn(6, 1, 0.16f, new(0, 9.4f, 3), new(-3.6f, 9.8f, 0.6f), new(-5.8f, 6, -1.4f), new(-5.4f, 2.6f, -1.2f)))), isUpright: true)
            .Build();
    }

    /// <summary>Grown like a body, built like a house: the joints are those of the arches outside.</summary>
    public static Mesh Bones()
    {
        Mesh rib = DesertScenery.Kinds["StoneRib"].mesh, skull = DesertScenery.Kinds["RuinSkull"].mesh;
        var bones = new MeshBuilder("Bones").At(new(-2.5f, -4.2f, 1), m => m.Model(skull), turn: new(4, 250, 0), size: 1.3f);
        for (int i = 0; i < 5; i++)
        {
            float size = 0.62f + 0.42f * MathF.Sin(0.6f + i * 0.55f);
            bones.At(new(3.5f + i * 3.9f, -8, 5), m => m.Model(rib), size: size);
        }
        return bones.Build();
    }
}
