namespace Shardwake;

/// <summary>The wall that watches: a mouth, eyes in sockets, arms that beat and arms that stab. All look along +z.</summary>
public static class ThousandEyeModels
{
    static readonly Color white = Color.Hex(0xcbb9a8), bloodshot = Color.Hex(0x8c3c4c);

    /// <summary>Four by six units around the throat; the jaws close over it.</summary>
    public static readonly Mesh Mouth = new MeshBuilder("HiveMouth")
        .Paint(HivePaints.PaleShade).Lathe(14, new(-1.6f, 2.6f), new(0, 2.5f), new(0.9f, 2), new(0.6f, 1.5f), new(-0.8f, 1.1f))
        .Shaped(p => p * new Vector3(0.86f, 1.2f, 1))
        .Paint(Paints.Ember, 1.5f).Lathe(12, new(-0.9f, 1.1f), new(-0.6f, 0.7f), new(-0.5f, 0))
        .Paint(HivePaints.Bone).Around(14, m => m.Horn(4, 0.2f, 0, new(0, 1.8f, 0.6f), new(0, 1.7f, 1.3f), new(0, 0.9f, 1.5f)))
        .Paint(HivePaints.PaleDark).Around(7, m => m.Horn(6, 0.34f, 0.08f, new(0, 2.3f, -0.6f), new(0.6f, 3.3f, 0), new(0, 3.9f, -0.9f)))
        .Build();

    /// <summary>The upper one, a heavy half of a beak, hinged at its origin; the lower is the same upside down.</summary>
    public static readonly Mesh Jaw = new MeshBuilder("HiveJaw")
        .Ball(default, 1, 2).Shaped(p => new Vector3(p.X * 2.1f, MathF.Max(p.Y, 0.02f) * 2.7f, p.Z * (p.Z > 0 ? 2.7f : 1.2f)))
        .Tinted((at, n) => n.Y < -0.5f ? HivePaints.PaleDark : Color.Lerp(HivePaints.PaleShade, HivePaints.Pale, 0.5f + 0.5f * MathF.Sin(at.Y * 4.2f + at.Z)))
        .Paint(HivePaints.Bone).Each(7, (m, i) =>
        {
            var side = Vector3.Transform(Vector3.UnitZ, Turn.Euler(0, i * 27 - 81, 0)) * new Vector3(1.95f, 0, 2.5f);
            m.Horn(5, 0.24f, 0, side + new Vector3(0, 0.3f, 0), side * 1.16f + new Vector3(0, -0.15f, 0), side * 1.08f + new Vector3(0, -0.95f, 0));
        })
        .Mirror(m => m.Horn(5, 0.3f, 0, new(0.8f, 2.3f, 0.3f), new(1.3f, 3.2f, 0), new(1.2f, 4.1f, -0.9f)))
        .Build();

    /// <summary>Leaves behind the mouth.</summary>
    public static readonly Mesh Frill = new MeshBuilder("HiveFrill")
        .Paint(HivePaints.Wing).Around(11, leaf => leaf
            .Hull(new(-0.5f, 2, -0.4f), new(0.5f, 2, -0.4f), new(-0.8f, 3.6f, 0.3f), new(0.8f, 3.6f, 0.3f), new(0, 5, -0.9f), new(0, 3.4f, -0.3f)))
        .Build();

    public static readonly Mesh Eye = new MeshBuilder("HiveEye")
        .Paint(white).Ball(default, 1.55f, 3).Tinted((at, _) => Color.Lerp(white, bloodshot, Math.Clamp(0.3f - at.Z * 0.6f, 0, 1)))
        .Build();

    /// <summary>The iris of an eye that can be hurt, and of one that can't.</summary>
    public static readonly Mesh Iris = MakeIris("HiveIris", isDull: false), DullIris = MakeIris("HiveDullIris", isDull: true);

    static Mesh MakeIris(string name, bool isDull) =>
        new MeshBuilder(name).At(new(0, 0, 1.12f), m => HiveSights.Iris(m, 1.12f, 32, isDull)).Build();

    /// <summary>The upper one.</summary>
    public static readonly Mesh EyeLid = new MeshBuilder("HiveEyeLid")
        .Paint(HivePaints.Crust).Ball(default, 1.95f, 2).Shaped(p => p with { Y = MathF.Max(p.Y, 0.03f) })
        .Tinted((at, n) => HivePaints.Mottled(at * 4, n, HivePaints.Plum, HivePaints.Crust))
        .Paint(HivePaints.Bone).Each(5, (m, i) =>
        {
            var side = Vector3.Transform(Vector3.UnitZ, Turn.Euler(0, i * 30 - 60, 0));
            m.Horn(5, 0.2f, 0, side * 1.84f + new Vector3(0, 0.2f, 0), side * 2.3f + new Vector3(0, -0.1f, 0), side * 2.1f + new Vector3(0, -0.9f, 0));
        })
        .Build();

    /// <summary>Nineteen units from the shoulder to a fist of claws. Without lights, so that only eyes seem to look.</summary>
    public static readonly Mesh Arm = new MeshBuilder("HiveArm")
        .Paint(HivePaints.PaleDark).Horn(9, 1.2f, 0.8f, new(0, 0, -3), new(0, 0.5f, 1), new(0, 0.9f, 4), new(0, 1.1f, 8), new(0, 0.4f, 12), new(0, 0, 15))
        .Each(6, (m, i) => m.At(new(0, 1.1f * MathF.Sin((i + 0.6f) / 6.4f * MathF.PI), i * 2.4f + 0.2f), r => r
            .Lathe(9, new(-0.3f, 0.7f), new(0, 1.5f - i * 0.06f), new(1.1f, 1.4f - i * 0.06f), new(2.2f, 1 - i * 0.04f))))
        .Tinted((at, n) => Color.Lerp(HivePaints.Crust, HivePaints.PaleShade, 0.5f + 0.5f * n.Y))
        .Paint(HivePaints.PaleDark).Ball(new(0, 0, 16), 1.5f, 2)
        .Paint(HivePaints.Bone).Around(5, m => m.Horn(6, 0.85f, 0, new(0, 0.9f, 14.7f), new(0, 1.75f, 16.2f), new(0, 1.5f, 17.7f), new(0, 0.3f, 19)))
        .Build();

    /// <summary>A spear of bone on muscle. Its light is seen on a second one, drawn over it.</summary>
    public static readonly Mesh PokeArm = new MeshBuilder("HivePokeArm")
        .Paint(HivePaints.PaleShade).Horn(8, 1.2f, 0.7f, new(0, 0, -14), new(0, 0.6f, -6), new(0, 0.8f, 2), new(0, 0.2f, 8), new(0, 0, 12))
        .Paint(HivePaints.PaleDark).Row(8, new(0, 0, 2.6f), m => m.At(new(0, 0.5f, -8), r => r.Lathe(8, new(-0.2f, 1.2f), new(0.2f, 1.14f))))
        .Paint(HivePaints.Bone).Horn(6, 0.95f, 0, new(0, 0, 11), new(0, 0.4f, 15), new(0, 0, 19))
        .Around(5, m => m.Spike(new(0, 0.7f, 11.4f), new(0, 1.9f, 12.6f), 0.3f))
        .Build();

    /// <summary>A ring of light that runs along the arm.</summary>
    public static readonly Mesh PokeGlow = new MeshBuilder("HivePokeGlow")
        .Paint(Paints.Ember, 2).Lathe(10, new(-1.2f, 0.9f), new(-0.5f, 1.5f), new(0.5f, 1.5f), new(1.2f, 0.9f)).Build();

    /// <summary>One unit of a look, along x.</summary>
    public static readonly Mesh Gaze = new MeshBuilder("HiveGaze").Paint(Color.White).Box(default, new(1, 0.4f, 0.4f)).Build();

    /// <summary>Five streaks of air around x, to the left.</summary>
    public static readonly Mesh Gust = new MeshBuilder("HiveGust")
        .Paint(Color.Hex(0xf4d0dc)).AlongX(m => m.Around(5, s => s
            .Horn(3, 0.03f, 0, new(0, 0.6f, 0), new(0.5f, 0.9f, -7), new(-0.3f, 1.1f, -14), new(0.4f, 1.2f, -22))))
        .Build();

    public static readonly Mesh Maggot = new MeshBuilder("Maggot")
        .Paint(HivePaints.Pale).Row(4, new(0, 0, -0.34f), m => m.Lathe(8, new(0.2f, 0.3f), new(0.4f, 0.4f), new(0.56f, 0.26f)))
        .Paint(Paints.Ember, 1.8f).Lathe(8, new(0.5f, 0.22f), new(0.66f, 0.1f))
        .Paint(HivePaints.Bone).Mirror(m => m.Horn(4, 0.08f, 0, new(0.2f, 0, 0.5f), new(0.3f, 0, 0.8f), new(0.05f, 0, 1)))
        .Build();

    /// <summary>
    /// Curls in from the right around the fight, with a neck for each eye and a wide one for the mouth. Sinews lead from
    /// its rim inwards. Seen from the middle of the arena.
    /// </summary>
    public static Mesh Wall(Vector3 mouth, Vector3[] eyes)
    {
        var m = new MeshBuilder("HiveLivingWall")
            .Ground(1, 1, 30, 9, (_, _) => 0).Shaped(p => Bowl(p.X * 2, p.Z + 0.5f))
            .Tinted((at, n) => HivePaints.Mottled(at * 1.4f, n, HivePaints.PlumDark, at.X > 7 ? HivePaints.Crust : HivePaints.Plum));
        for (int i = 0; i < 9; i++)
        {
            float side = (i - 4) / 4.6f;
            m.Horn(6, 0.7f, 0.25f, [.. Enumerable.Range(0, 6).Select(step => Bowl(side, step * 0.19f) - new Vector3(0.4f, 0, 0.3f))])
                .Tinted((at, n) => Color.Lerp(HivePaints.Plum, HivePaints.Crust, 0.5f + 0.5f * n.Y));
        }
        foreach (var eye in eyes) m.Horn(8, 1.9f, 1.7f, new(17, eye.Y * 0.8f, 6), Vector3.Lerp(new(17, eye.Y * 0.8f, 5), eye, 0.6f), eye + new Vector3(1.1f, 0, 0.4f))
            .Tinted((at, n) => HivePaints.Mottled(at * 2, n, HivePaints.Plum, HivePaints.Crust));
        return m.Horn(10, 4.6f, 2.9f, new(24, mouth.Y, 3), mouth + new Vector3(4, 0, 1), mouth + new Vector3(1.2f, 0, 0))
            .Tinted((at, n) => HivePaints.Mottled(at * 2, n, HivePaints.Plum, HivePaints.Crust))
            .Build();
    }

    /// <param name="around">From -1, far left below, by 0 at the right, to 1, far left above.</param>
    /// <param name="deep">0 at the rim before the plane of play, 1 behind it.</param>
    static Vector3 Bowl(float around, float deep)
    {
        var (sin, cos) = MathF.SinCos(around * 2.1f);
        float wide = 1.08f - 0.5f * deep * deep, rough = 1 + 0.16f * (Noise.At(around * 5, deep * 4) - 0.5f);
        return new Vector3(17 * cos * wide * rough + (cos < 0 ? cos * 8 : 0) + 3, 13.5f * sin * wide * rough, -5 + 13 * deep);
    }
}
