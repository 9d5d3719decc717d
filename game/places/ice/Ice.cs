/*
 * Puts the stage together: Place names its scenes, models, enemies and behaviours, and Flight
 * builds the outdoor and cave flight. Flight lays the rail with its speeds, lights and music, sets
 * scenery, cubes and squadrons along it, and ends with AddIntro. The way points are written in the
 * coordinates of the scenery tables; At takes StartX and StartY off and scales by Lib.vadDistFac,
 * so the rail itself begins at zero.
 */
namespace Shardwake;

/// <summary>Over a dusk sea, through the buried station and into the ice.</summary>
public static class Ice
{
    /// <summary>Where the rail begins, as the tables of scenery are written.</summary>
    const float StartX = -19000, StartY = 640;

    /// <summary>
    /// The scenes are kept as methods under their names, so listing them here builds neither.
    /// </summary>
    public static readonly Place Place = new()
    {
        light = IceMoods.Sea,
        scenes = new() { ["S04LowSpec"] = Flight, ["S04b"] = EngineZeroArena.Build },
        models = [IceScenery.Kinds, CaveScenery.Kinds, StationScenery.Kinds],
        enemies = [typeof(IceEnemies)],
        actors = new() { ["beamGun"] = BeamGuns.Steel },
        behaviours = IceTemplates.Behaviours,
    };

    /// <summary>
    /// Difficulty is asked while this runs, so the speeds of the rail are settled when the scene is
    /// built.
    /// </summary>
    static void Flight(Scene scene)
    {
        var stage = new StageScene(scene, Playlists.Stage4, IceMoods.Sea, IceMoods.Sky);
        stage.stage.lampLight = (Color.Hex(0x80c8ff), 2.2f);
        // The points go forward in X from start to goal. The dip to 480 between 83000 and 84100
        // passes under the ceiling in CaveScenery, which comes down to 642 at 83150: whoever moves
        // one must look at the other.
        stage.Way(
            At(StartX, StartY) with { speed = 1.4f },
            // the ramp
            At(-11500, 660) with { speed = 1.7f, easing = 0.05f },
            At(-8010, 970),
            At(-6230, 1240),
            At(-3000, 2010),
            At(-950, 2660),
            At(840, 2944) with { speed = 1.3f, easing = 0.05f },
            // the cave of the guns
            At(3900, 2944) with { light = IceMoods.Guns },
            At(4500, 2944) with { speed = 1.1f, easing = 0.05f },
            // down the valley
            At(17000, 2944) with { speed = 3.4f, easing = 0.03f, light = IceMoods.Valley },
            At(17824, 2944),
            At(19900, 2550),
            At(21970, 1930),
            At(25500, 1180),
            At(31300, 640),
            At(42500, 640) with { speed = 1.2f, easing = 0.05f, light = IceMoods.Gate },
            // the station
            At(48600, 640) with { light = IceMoods.Station },
            At(57000, 640) with { speed = Difficulty.Pick(1.1f, 1.1f, 0.9f), easing = 0.05f, light = IceMoods.Cave },
            At(58500, 676),
            // thicker and thicker ice: slow enough to dodge and still dig on
            At(62000, 676) with { speed = Difficulty.Pick(0.9f, 0.9f, 0.75f), easing = 0.05f },
            At(66300, 676) with { speed = Difficulty.Pick(0.7f, 0.7f, 0.55f), easing = 0.05f, light = IceMoods.Deep },
            At(68300, 676) with { light = IceMoods.Oldest },
            At(71200, 676) with { light = IceMoods.Thaw },
            // only now the ship has left it too
            At(72000, 675) with { speed = 1.6f, easing = 0.05f },
            At(73640, 673) with { music = Playlists.Thaw },
            At(81500, 660),
            At(83000, 480),
            At(84100, 480),
            At(85400, 640),
            // along the rails
            At(86600, 640) with { speed = 2.6f, easing = 0.05f, light = IceMoods.Run },
            stage.LastSupply(1992),
            At(102000, 640) with { isGoal = true });
        IceTemplates.AddNoise(stage.ship);
        stage.Voice(Sounds.Sea, 0, 180, fade: 40);
        // The same origin that At takes off, scaled the same way, so that scenery, cubes and rail
        // stay in step.
        var start = new Vector3(StartX, StartY, 0) * Lib.vadDistFac;
        stage.Scenery(start, "places/ice/Scenery.txt", "places/ice/Far.txt");
        stage.Scenery(start, "places/ice/Cubes.txt", CubeMap.Read("places/ice/Cubes.txt"));
        stage.Squadrons("places/ice/Squadrons.txt");
        foreach (float x in (ReadOnlySpan<float>)[894, 1885]) stage.WarnOfBehind(x);
        // On easy this third warning is left out.
        if (!Difficulty.isEasy) stage.WarnOfBehind(948);
        AddIntro(scene, stage);
    }

    /// <summary>
    /// StartX becomes 0, and the goal at 102000 lies 121000 table units along before scaling.
    /// </summary>
    static WayPoint At(float x, float y) => new((x - StartX) * Lib.vadDistFac, (y - StartY) * Lib.vadDistFac);

    /// <summary>Low over the water, beside the ship, and on to where the ice begins.</summary>
    static void AddIntro(Scene scene, StageScene stage)
    {
        // The first shot lasts 3.2 seconds and the second 3, so second and third are where the
        // ship is when the second shot begins and ends: X -68.4 and -29.4. If a length changes,
        // 3.2 and 6.2 must change with it.
        Vector3 speed = new(13, 0, 0), from = new(-110, -2.6f, 7), second = from + 3.2f * speed, third = from + 6.2f * speed;
        // Added to the ship's place at both ends of the second shot, so the view keeps pace with
        // it.
        Vector3 beside = new(-7, -0.6f, -7), ahead = new(20, 1.5f, 14);
        var ship = scene.Add(PlayerTemplates.Passing(from, speed));
        stage.director.Intro(Ziri.SettlersBuiltThis,
            new(1, 3.2f) { from = new(new(-78, -6.6f, -9), new(-110, -2, 40), 44), to = new(new(-74, -6.2f, -10), new(-66, -2, 30), 44), shows = [ship] },
            new(2, 3) { from = new(second + beside, second + ahead, 42), to = new(third + beside, third + ahead, 42) },
            new(3, 2.8f) { from = new(new(-18, 8, -12), new(30, -6, 60), 52), to = new(new(0, 0, -20), default) });
        // The ship starts 40 units before it and flies 13 a second, so it comes level after about
        // 3.1 seconds, just before the first shot ends.
        var beacon = new SceneObject("Beacon") { localPosition = new Vector3(-70, -8, 4) }.Add(new MeshRenderer(StationScenery.Beacon));
        stage.director.enableForCutscene = [scene.Add(beacon)];
    }
}
