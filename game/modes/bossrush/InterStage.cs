namespace Shardwake;

/// <summary>
/// A breath between two bosses, down the launch corridor of the Lantern. The clock runs: a ring saves seconds, but the
/// gift that flies behind it is lost. Nobody shoots.
/// </summary>
public static class InterStage
{
    const float Length = 150, LampGap = 17, Speed = 1.5f;

    static readonly (float x, float y)[] rings = [(20, 0), (62, 4), (104, -3)];

    static readonly AmbientSetupClass light = StoryMoods.Launch with
    {
        sunAngle = new(40, -35, 0),
        sunColor = Color.Hex(0xd8e0ff),
        sunIntensity = 0.9f,
        dimming = 0.35f,
    };

    static readonly Mesh
        frame = new MeshBuilder("BoostRing").At(default, m => m
            .Paint(Paints.FleetLight).Ring(24, 2.3f, 0.24f, 0.5f)
            .Paint(Paints.Hazard).Around(8, b => b.Box(new(2.38f, 0, 0), new(0.3f, 0.5f, 0.66f), 0.06f))
            .Paint(Paints.Lamp, 1.8f).Ring(24, 2.14f, 0.07f, 0.3f), turn: new(0, 62, 0)).Build(),
        arrow = new MeshBuilder("BoostArrow").Paint(Paints.Lamp, 1.6f)
            .Row(3, new(0.7f, 0, 0), m => m.Extrude(0.06f,
                new(-1.1f, 0.75f), new(-0.8f, 0.75f), new(-0.2f, 0), new(-0.8f, -0.75f), new(-1.1f, -0.75f), new(-0.5f, 0)))
            .Build();

    public static readonly Template BoostRing = new("BoostRing", o =>
    {
        var sign = new MeshRenderer(arrow) { surface = Surface.Light };
        o.Add(new MeshRenderer(frame)).Add(new BRush_BoostRing())
            .Child("Arrow", build: a => a.Add(sign).Add(new BRush_BoostRingArrow { rendArrow = sign }))
            .Child("Glow", build: g => g.Add(new SpriteRenderer { size = new(7), color = Paints.Lamp * 0.25f }));
    });

    public static void Build(Scene scene)
    {
        var stage = new StageScene(scene, Playlists.Interval, light, Skies.Space);
        stage.Way(new(0) { speed = Speed }, new(Length) { isGoal = true });
        // a ring carries as far as the next one
        stage.rail.camBoostSpeed /= Speed;
        stage.Scenery(start: default, "modes/bossrush/Corridor.txt");
        var lamps = MenuLight.Hue(SceneList.Places[game.nextBoss - 1].light.fogColor);
        for (float x = -LampGap; x < Length + 2 * LampGap; x += LampGap) AddLamp(scene, new(x, 11, 12), lamps);
        scene.Add("Hatch", o => o.Add(new SpriteRenderer { size = new(46, 40), color = lamps }), at: new(Length + 42, 0, 8));

        bool isFirst = game.nextBoss == 1;
        stage.Squadrons(isFirst ? "modes/bossrush/First.txt" : "modes/bossrush/Later.txt");
        if (isFirst) return;
        foreach (var (x, y) in rings) stage.Place(BoostRing, new(x, y, 0));
    }

    /// <summary>They have the colour of the place where the next boss waits.</summary>
    static void AddLamp(Scene scene, Vector3 at, Color color) => scene.Add("Lamp", o => o
        .Add(new PointLight { color = color, range = 26, intensity = 2.2f })
        .Add(new SpriteRenderer { size = new(5, 1.4f), color = color }), at: at);
}
