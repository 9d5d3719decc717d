namespace Shardwake;

/// <summary>
/// The fleet's own defence satellite, overgrown: a wheel that spins around x, with a face. Its mouth looks along -z, and
/// the rim is open before it.
/// </summary>
public static class WardenModels
{
    public const int Turrets = 8;
    public const float RimRadius = 3.35f;

    /// <summary>Degrees from the mouth around the wheel.</summary>
    public static float AngleOf(int turret) => 40 + 40 * turret;

    // It is drawn as seen on its side: the axis along z, the mouth towards +x.

    public static readonly Mesh Wheel = new MeshBuilder("SatelliteWheel")
        .Paint(Paints.FleetDark).Tube(6, 0.3f, [.. Enumerable.Range(0, 15).Select(i => OnRim(40 + 20 * i, RimRadius))])
        .Each(14, (m, i) => m.At(default, plate => RimPlate(plate, i), turn: new(0, 0, 50 + 20 * i)))
        .Each(Turrets, (m, i) => m.At(default, Spoke, turn: new(0, 0, AngleOf(i))))
        .Each(4, (m, i) => m.At(default, Wing, turn: new(0, 0, 60 + 80 * i)))
        .Mirror(Claw, isUpright: true)
        .Turned(0, 90, 0).Build();

    /// <summary>A drum in two halves, with the core between them.</summary>
    public static readonly Mesh Hub = new MeshBuilder("SatelliteHub")
        .At(default, HalfHub).At(default, HalfHub, turn: new(180, 0, 0))
        .Turned(0, 90, 0).Build();

    /// <summary>What the lids hide.</summary>
    public static readonly Mesh Core = new MeshBuilder("SatelliteCore")
        .Paint(Paints.Ember, 1.9f).Ball(new(0.55f, 0, 0), 0.95f, 2)
        .Turned(0, 90, 0).Build();

    /// <summary>Half of the jaw, that on the side of +x; the other is the same turned by half around z.</summary>
    public static readonly Mesh Lid = new MeshBuilder("SatelliteLid")
        .Paint(Paints.FleetLight)
        .Hull([.. from y in new[] { -1f, 1 }
            from at in new Vector3[] { new(1.95f, 0.7f, 0.3f), new(1.5f, 1.32f, 0.3f), new(-0.2f, 1.42f, 0.3f), new(1.5f, 0.6f, 1.25f), new(1.1f, 1.05f, 1.4f), new(-0.2f, 1.2f, 1.5f) }
            select at with { Y = at.Y * y }])
        .Greebles(16, 0.13f)
        .Paint(Paints.Hazard)
        .Hull([.. from y in new[] { -1f, 1 }
            from z in new[] { 0.14f, 0.3f }
            from at in new Vector2[] { new(1.97f, 0.72f), new(1.52f, 1.35f), new(-0.2f, 1.45f) }
            select new Vector3(at.X, at.Y * y, z)])
        .Paint(Paints.Iron).Row(5, new(0, 0.34f, 0), m => m.Spike(new(1.75f, -0.68f, 0.2f), new(1.9f, -0.68f, -0.02f), 0.14f))
        .Paint(Paints.Ember, 1.9f).Hull(new(1.9f, -0.55f, 0.5f), new(1.9f, 0.55f, 0.5f), new(1.76f, 0.42f, 0.78f), new(1.76f, -0.42f, 0.78f), new(1.5f, 0, 0.6f))
        .Turned(0, 90, 0).Build();

    /// <summary>They stand on the rim and fire along +y. The dark ones are dead.</summary>
    public static readonly Mesh Turret = MakeTurret("SatelliteTurret", Paints.Slate, 0), TurretArmed = MakeTurret("SatelliteTurretArmed", Paints.Ember, 2);

    public static readonly Mesh TurretBroken = new MeshBuilder("SatelliteTurretBroken")
        .Paint(Paints.Iron).AlongY(m => m.Lathe(8, new(-0.1f, 0.48f), new(0.16f, 0.4f), new(0.2f, 0.2f)))
        .Tube(5, 0.08f, new(0.16f, 0.1f, 0), new(0.3f, 0.4f, 0.1f)).Spike(new(-0.2f, 0.1f, 0), new(-0.3f, 0.5f, -0.1f), 0.1f, 3)
        .Paint(Paints.Hazard, 1.3f).Ball(new(0, 0.18f, 0), 0.13f, 0)
        .Build();

    /// <summary>One unit thick, from the mouth as far as the picture is wide.</summary>
    public static readonly Mesh Beam = new MeshBuilder("SatelliteBeam")
        .Paint(Paints.Ember.WithAlpha(0.35f), 0.9f).Lathe(14, new(-44, 0.5f), new(-2.5f, 0.5f), new(-1, 0.42f), new(0, 0.16f))
        .Paint(Paints.Ember.WithAlpha(0.7f), 1.2f).Lathe(12, new(-44, 0.36f), new(-2, 0.36f), new(0, 0.12f))
        .Paint(Color.White, 1.5f).Lathe(10, new(-44, 0.2f), new(-1.6f, 0.2f), new(0, 0.07f))
        .Build();

    public static readonly Mesh BeamRing = new MeshBuilder("SatelliteBeamRing")
        .Paint(Paints.Ember.WithAlpha(0.6f), 1.3f).Ring(16, 0.66f, 0.12f, 0.18f).Build();

    /// <summary>Parts that drift away when it breaks.</summary>
    public static readonly Mesh[] Pieces = [.. Enumerable.Range(0, 8).Select(i => new MeshBuilder("SatellitePiece")
        .At(new(-RimRadius, 0, 0), m => m
            .At(default, plate => RimPlate(plate, i), turn: new(0, 0, -10)).At(default, plate => RimPlate(plate, i + 1), turn: new(0, 0, 10))
            .At(default, Spoke, turn: new(0, 0, i % 3 * 8 - 8)))
        .Paint(Paints.Hazard, 1.3f).Ball(new(-1.9f, 0.1f, 0.1f), 0.16f, 0).Ball(new(0.1f, 0.9f, 0.2f), 0.14f, 0)
        .Build())];

    static Vector3 OnRim(float degrees, float radius)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new Vector3(cos, sin, 0) * radius;
    }

    /// <summary>Armour over 20 degrees of the rim; every third plate is missing its paint.</summary>
    static void RimPlate(MeshBuilder m, int number)
    {
        float inner = RimRadius - 0.34f, outer = RimRadius + 0.3f, deep = number % 2 == 0 ? 0.62f : 0.5f;
        m.Paint(number % 3 == 1 ? Paints.FleetLight : Paints.Fleet)
            .Hull([.. from side in new[] { -1f, 1 }
                from degrees in new[] { -9.2f, 0, 9.2f }
                from at in new Vector2[] { new(inner, deep * 0.8f), new(outer - 0.12f, deep), new(outer, deep * 0.7f) }
                select OnRim(degrees, at.X) + new Vector3(0, 0, at.Y * side)])
            .Greebles(5, 0.14f, number + 1).Windows(7, 0.09f, Paints.Lamp, seed: number + 1);
    }

    static void Spoke(MeshBuilder m) => m
        .Paint(Paints.FleetDark).Hull([.. from side in new[] { -1f, 1 }
            from up in new[] { -1f, 1 }
            from at in new Vector3[] { new(0.9f, 0.3f, 0.5f), new(2.2f, 0.14f, 0.24f), new(3.1f, 0.26f, 0.3f) }
            select at * new Vector3(1, up, side)])
        .Paint(Paints.Iron).Mirror(s => s.Tube(4, 0.05f, new(-1.2f, 0.2f, 0.5f), new(-3, 0.34f, 0.36f)));

    static void Wing(MeshBuilder m) => m
        .Paint(Paints.FleetDark).Box(new(3.75f, 0, 0), new(0.36f, 0.3f, 0.7f), 0.05f)
        .Paint(Paints.Slate).Hull(new(3.85f, 0.34f, 0.4f), new(3.85f, -0.34f, 0.4f), new(3.85f, 0.34f, -0.4f), new(3.85f, -0.34f, -0.4f),
            new(4.5f, 0.5f, 0.06f), new(4.5f, 0.1f, 0.06f), new(4.5f, 0.5f, -0.06f), new(4.5f, 0.1f, -0.06f))
        .Paint(Paints.Ember, 1.6f).Tube(4, 0.035f, new(3.9f, 0.38f, 0), new(4.5f, 0.54f, 0));

    /// <summary>The rim ends in jaws on both sides of the mouth.</summary>
    static void Claw(MeshBuilder m) => m
        .Paint(Paints.FleetLight).Horn(6, 0.5f, 0.08f, OnRim(42, RimRadius), OnRim(34, RimRadius + 0.1f), OnRim(25, RimRadius - 0.05f), OnRim(18, RimRadius - 0.5f))
        .Paint(Paints.Iron).At(OnRim(39, RimRadius), b => b.Lathe(8, new(-0.62f, 0.3f), new(-0.5f, 0.5f), new(0.5f, 0.5f), new(0.62f, 0.3f))
            .Paint(Paints.Hazard).Mirror(h => h.Lathe(8, new(0.6f, 0.28f), new(0.68f, 0.2f)).At(default, f => f.Lathe(8, new(-0.68f, 0.2f), new(-0.6f, 0.28f)))))
        .Paint(Paints.Plate).Horn(5, 0.16f, 0.03f, OnRim(44, 3.1f), OnRim(32, 2.7f), OnRim(28, 2.1f));

    /// <summary>With what has grown over it.</summary>
    static void HalfHub(MeshBuilder m) => m
        .Paint(Paints.Fleet).Lathe(14, new(0, 0.8f), new(0.75f, 0.8f), new(0.95f, 1.25f), new(1.7f, 1.25f), new(1.95f, 0.95f)).Greebles(26, 0.13f)
        .Paint(Paints.FleetDark).Lathe(14, new(1.9f, 0.95f), new(2, 0.8f), new(1.96f, 0.62f))
        .Paint(Paints.Ember, 1.5f).Lathe(14, new(1.9f, 0.62f), new(1.98f, 0.58f), new(1.98f, 0.46f), new(1.9f, 0.42f))
        .Paint(Paints.FleetLight).Lathe(8, new(1.9f, 0.42f), new(2.12f, 0.3f), new(2.14f, 0))
        .Paint(Paints.Plate)
        .Around(5, g => g.Horn(5, 0.15f, 0.04f, new(0.9f, 0, 1.75f), new(1.7f, 0.5f, 0.75f), new(2.5f, 0.4f, 0.42f), new(3.1f, 1, 0.62f))
            .Ball(new(1.7f, 0.5f, 0.78f), 0.17f, 0));

    static Mesh MakeTurret(string name, Color light, float glow) => new MeshBuilder(name)
        .Paint(Paints.Plate).AlongY(m => m.Lathe(8, new(-0.1f, 0.55f), new(0.3f, 0.46f), new(0.5f, 0.26f)))
        .Paint(Paints.Iron).Mirror(m => m.Tube(6, 0.1f, new(0.16f, 0.3f, 0), new(0.16f, 0.95f, 0)))
        .Paint(light, glow).Mirror(m => m.Ball(new(0.16f, 0.95f, 0), 0.11f, 0))
        .AlongY(m => m.Lathe(8, new(0.08f, 0.56f), new(0.2f, 0.54f)))
        .Build();
}
