namespace Shardwake;

/// <summary>Where the line of ships ends. Everything turns round the fight: the planet, the sun, the wrecks.</summary>
public static class WardenArena
{
    /// <summary>Haze begins behind the plane of play: what circles in the depth can't be taken for something near.</summary>
    static readonly AmbientSetupClass light = Moods.Space with
    {
        gradientGround = Color.Hex(0x58283c),
        fogColor = Color.Hex(0x20163c),
        fogStart = 24,
        fogEnd = 420,
    };

    static readonly Color haze = Color.Hex(0x2c2a54);

    /// <summary>On the sky: where, in degrees to the right and up, how far, how large, and how it is turned.</summary>
    static readonly (Mesh mesh, float right, float up, float far, float size, Vector3 turn)[] wrecks =
    [
        (FleetModels.Wreck, -17, -15, 140, 2.6f, new(12, 24, 18)),
        (FleetModels.Carrier, 24, 17, 230, 2.4f, new(-8, 160, -24)),
        (FleetModels.Cruiser, 30, -24, 170, 1.6f, new(20, 10, -40)),
        (FleetModels.Cruiser, -40, 8, 190, 1.8f, new(-10, 70, 15)),
        (FleetModels.Wreck, 8, 42, 170, 2.8f, new(20, 20, -30)),
        (FleetModels.Carrier, -34, 38, 260, 2.2f, new(10, 35, 50)),
        (FleetModels.Wreck, 66, 0, 160, 2.6f, new(0, 30, 20)),
        (FleetModels.Carrier, -75, -20, 220, 2.4f, new(20, -50, 30)),
        (FleetModels.Wreck, 110, -10, 160, 2.6f, new(20, 10, 80)),
        (FleetModels.Wreck, -115, 12, 160, 2.6f, new(-30, 60, 10)),
        (FleetModels.Carrier, 165, 5, 220, 2.4f, new(10, 20, 60)),
        // the last rings stand before the sun
        (RingModels.FarRing, 29, 10, 150, 4.4f, new(-14, 4, 20)),
        (RingModels.FarRing, 31, 12, 230, 4.4f, new(-10, 16, 0)),
    ];

    /// <summary>Rubble in a circle round the whole sky: how many heaps, how far off, and how large.</summary>
    const int Heaps = 16;
    const float BeltRadius = 190, HeapSize = 3.6f;

    public static void Build(Scene scene)
    {
        var arena = new BossArena(scene, Playlists.Boss1, light, Skies.Space, "label_bossname_01");
        arena.Items(1, ItemTemplates.ForceShard, ItemTemplates.Laser, ItemTemplates.ForceShard);
        arena.Intro(Ziri.OurOwnSatellite, [Met()],
            new(1, 3) { from = new(new(-7, -6, -24), new(24, 10, 100), 40), to = new(new(-5, -4, -14), new(22, 4, 90), 32) },
            new(2, 3.2f) { from = new(new(-6, -5, 2), new(2, 1.5f, 24), 42), to = new(new(-0.5f, -1.4f, 12), new(2.6f, 1.2f, 24), 50) },
            new(3, 1.4f) { from = new(new(6, -3, 4), new(2, 4, 22), 55), to = new(new(0, 0, -20), default) });
        var boss = Warden.Build();
        scene.Add(Backdrop(boss));
        arena.Fight(boss);
    }

    static SceneObject Backdrop(SceneObject boss)
    {
        var sky = new SceneObject("Backdrop").Add(new B01_Sky { bossMain = boss.Get<B01_Main>()! });
        sky.Child("Orsel", at: Way(-14, 9) * 420, turn: new(-9, -14, 30), build: o =>
        {
            o.localScale = new Vector3(210);
            o.Add(new MeshRenderer(HazeModels.Card) { surface = HazeModels.Orsel });
        });
        foreach (var (mesh, right, up, far, size, turn) in wrecks)
            sky.Child("Wreck", at: Way(right, up) * far, turn: turn, build: o =>
            {
                o.localScale = new Vector3(size);
                // the haze shines on them: against the light they would be holes in the sky
                o.Add(new MeshRenderer(mesh) { surface = Surfaces.Hull, emission = haze });
            });
        // leads through the point round which the sky turns, so that it never leaves the picture
        sky.Child("Belt", turn: new(-20, 10, 65), build: belt =>
        {
            for (int i = 0; i < Heaps; i++)
            {
                float right = 360f * i / Heaps;
                belt.Child("Heap", at: Way(right, 0) * BeltRadius, turn: new(0, right + 90, 0), build: o =>
                {
                    o.localScale = new Vector3(HeapSize);
                    o.Add(new MeshRenderer(RockModels.FarBelt) { surface = Surface.Solid, emission = haze * 1.25f });
                });
            }
        });
        return sky;
    }

    static Vector3 Way(float right, float up) => Vector3.Transform(Vector3.UnitZ, Turn.Euler(-up, right, 0));

    /// <summary>Our own satellite, as it is seen in the intro.</summary>
    static SceneObject Met()
    {
        var glow = new SpriteRenderer { size = new(11) };
        var (met, lights) = Warden.Look();
        met.Child("Glow", build: o => o.Add(glow));
        return met.Add(new B01_IntroSatellite
        {
            actorPath = new Spline(new(66, 22, 80), new(34, 9, 58), new(4, 1.5f, 24), new(0, 6, 6), new(-10, 22, -32)),
            lights = lights,
            rendActorGlow = glow,
        });
    }
}
