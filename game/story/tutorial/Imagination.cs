namespace Shardwake;

/// <summary>Pieces of all places, that the simulator flies the ship past. Each comes behind a front of light.</summary>
public sealed class Imagination(Scene scene, IntroShip ship)
{
    const float StreakSpeed = 130;

    static readonly Color light = Color.Hex(0xb4f0ff);

    /// <summary>Air that rushes past.</summary>
    readonly SceneObject streaks = scene.Add("Streaks", o => o.Add(new MeshRenderer(ShipModels.BoostLines) { surface = Surface.Light, color = Color.White * 0.5f }));

    /// <summary>Faster and faster: a low sun, dusk over the ice, the forge, and an eye that opens.</summary>
    /// <param name="until">The eye looks at least so long.</param>
    public Shot[] Places(Action begin, Func<bool> until) =>
    [
        Pass(View("desert", new(188, 0, 0)), 1.35f, new(7, -1.4f, -6), new(-1.6f, 1, 1), DesertMoods.Day, DesertMoods.Sky) with { cues = [new(0, begin)] },
        Pass(View("ice", new(497, 8, 0)), 1.2f, new(-5, -0.2f, -6), new(1.5f, 1, 1), IceMoods.Valley, IceMoods.Sky),
        Pass(View("lava", new(296, 8.8f, 0)), 1.05f, new(6, -1.6f, -6), new(-1.4f, 1, 1), LavaMoods.Furnace, LavaMoods.Sky),
        Pass(Hive(), 1.1f, new(-4, -1, -8), new(2, 1, 2), HiveMoods.Eye, HiveMoods.Sky, speed: 26) with { until = until },
    ];

    /// <param name="from">Where in its tables the ship is.</param>
    public SceneObject View(string place, Vector3 from, float right = 120) => PlaceView.Add(scene, place, from, (left: 60, right), behind: 6);

    /// <summary>The picture changes behind a front of light.</summary>
    public static Sweep Front(float seconds = 0.45f, float sketch = 0.3f)
    {
        Audio.Play(Sounds.Whoosh, Camera.main!.owner);
        return new(seconds) { color = light, sketch = sketch };
    }

    /// <summary>All that was imagined falls apart into lines.</summary>
    public static Sweep Collapse()
    {
        Audio.Play(Sounds.WhooshLarge, Camera.main!.owner);
        return new(0.8f) { color = light, spread = 0.9f };
    }

    Shot Pass(SceneObject place, float seconds, Vector3 at, Vector3 to, AmbientSetupClass mood, Sky sky, float speed = 50) => new(2, seconds)
    {
        from = ship.See(at, to, 48),
        to = ship.See(at * 0.85f, to, 52),
        ease = Mathfx.Lerp,
        shows = [ship.owner, place, streaks],
        light = mood with { setInstantly = true },
        sky = sky,
        sweep = () => Front(),
        each = t =>
        {
            ship.Pass(place, speed * t);
            ship.Pass(streaks, StreakSpeed * t % SpeedLines.Length);
            ship.Fly(roll: -20 + 30 * t);
        },
    };

    /// <summary>What slept in its wall looks at the ship.</summary>
    SceneObject Hive()
    {
        var eye = HiveOrgans.Eye.Build();
        (eye.localPosition, eye.localEulerAngles) = (new(46, 2, 58), new(0, 180, 0));
        eye.Get<HiveGreatEye>()!.seconds = 0.9f;
        return View("hive", new(868, -11, 0)).Child(eye);
    }
}
