/*
 * Sets up the place where the wheel is fought: music, light, pickups, intro shots, the tube and
 * its hum. Build runs from top to bottom and its order matters, because the hum hangs on the first
 * tube piece and EngineZero.Build takes the finished pieces. Tube makes one piece, and Met puts
 * together the wheel that the intro shows. Heated stands apart from this and blends the two light
 * setups by a share.
 */
namespace Shardwake;

/// <summary>In the tube that the station was built for. It races past, and whoever is in it seems to race too.</summary>
public static class EngineZeroArena
{
    static readonly AmbientSetupClass light = IceMoods.Run with
    {
        setInstantly = true,
        sunAngle = new(40, 24, 0),
        sunColor = Color.Hex(0xdce8ff),
        sunIntensity = 2,
        gradientSky = Color.Hex(0x90a0c8),
        gradientEquator = Color.Hex(0x7484a8),
        gradientGround = Color.Hex(0x4c5878),
        fogColor = Color.Hex(0x24304c),
        fogStart = 34,
        fogEnd = 160,
        dimming = 0.2f,
        skyColor = new(0.55f, 0.6f, 0.8f),
    };

    /// <summary>
    /// Has to stay below light, since static fields are filled in the order they are written. What
    /// is not named here, such as fog distances and sun strength, is the same in both, so Heated
    /// shifts only colours.
    /// </summary>
    static readonly AmbientSetupClass hot = light with
    {
        sunColor = Color.Hex(0xffc890),
        gradientSky = Color.Hex(0xa88c84),
        gradientEquator = Color.Hex(0x8c7068),
        gradientGround = Color.Hex(0x684c44),
        fogColor = Color.Hex(0x38281c),
        skyColor = new(0.8f, 0.6f, 0.5f),
    };

    /// <summary>The more the wheel has lost, the hotter it runs.</summary>
    public static AmbientSetupClass Heated(float share) => AmbientSetupClass.Lerp(light, hot, share) with { setInstantly = false, fadeSpeed = 0.4f };

    public static void Build(Scene scene)
    {
        var arena = new BossArena(scene, Playlists.Boss4, light, IceMoods.Sky, "label_bossname_04") { itemsX = -5.5f }; // clear of the gates
        arena.Items(1, ItemTemplates.ForceShard, ItemTemplates.Laser, ItemTemplates.ForceShard);
        arena.Items(2, ItemTemplates.ForceShard, ItemTemplates.Spread, ItemTemplates.ForceShard);
        arena.Intro(Ziri.WeaveInAnEngine, [Met()],
            new(1, 3) { from = new(new(-46, -3, -6), new(8, 0, 0), 42), to = new(new(-22, -2, -9), new(8, 0, 0), 42) },
            new(2, 3) { from = new(new(3, -4, -9), new(8, 1, 0), 50), to = new(new(5, 3, -8), new(8, 0, 0), 50) },
            new(3, 4.8f) { from = new(new(-7, 1, -9), new(5, 0, 0), 55), to = new(new(0, 0, -20), default) });
        // Four pieces end to end, with their origins at x = 0, 70, 140 and 210.
        B04_BgTube[] tubes = [.. Enumerable.Range(0, 4).Select(i => Tube(scene, i))];
        // light where the tube ends, seen only along it
        scene.Add("Way out", o => o.Add(new SpriteRenderer { size = new(120), color = Paints.ColdLamp * 0.7f, surface = HazeModels.Far }), at: new(118, 0, 0));
        var hum = new AudioSource { clip = SoundBank.Clip(Sounds.TubeHum), loops = true, isFlat = true };
        // The owner exists by now because Tube has already put the component on a scene object.
        // Only the first piece gets the hum, so hum stays unset on the other three.
        tubes[0].owner.Add(hum);
        tubes[0].hum = hum;
        arena.Fight(EngineZero.Build(tubes));
    }

    /// <summary>One of the pieces that follow each other; each begins anew where it has gone by its own length.</summary>
    static B04_BgTube Tube(Scene scene, int number)
    {
        var lamps = new MeshRenderer(TubeModels.Lamps) { surface = Surface.Light };
        var tube = new B04_BgTube { lamps = lamps };
        // Shell and lamps are two renderers because their surfaces differ; the lamps' renderer is
        // the one that B04_BgTube also holds.
        scene.Add($"Tube {number}", o => o.Add(new MeshRenderer(TubeModels.Tube) { surface = Surfaces.Hull }).Add(lamps).Add(tube),
            at: new(number * TubeModels.Length, 0, 0));
        return tube;
    }

    static SceneObject Met()
    {
        var (wheel, frame, gates, lamps) = EngineZero.Look();
        var shake = new PerlinObjectShake();
        var met = new SceneObject("Wheel") { localPosition = new Vector3(EngineZero.X, 0, 0) }.Child(wheel).Child(frame).Add(shake)
            .Add(new B04_IntroWheel { goMainWheel = wheel, goMainFrame = frame, gates = gates, introLights = lamps, perlinObjectShake = shake });
        // The gates hang beside the wheel, not on it, so they don't turn when it does.
        foreach (var gate in gates) met.Child(gate);
        return met;
    }
}
