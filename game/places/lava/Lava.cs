/*
 * Sets up the lava stage: its light, its models and enemies, and the flight through it. The flight
 * is a list of waypoints that goes right at height 0, straight down the shaft at one X, and right
 * again just above the melt, changing speed and light and waking encounters on the way. Scenery,
 * squadrons, sounds and hazards are then added at positions along the same route. The constants
 * for the shaft, bottom and goal are shared by these steps, so they move together.
 */
namespace Shardwake;

/// <summary>Over the lake of lava, through the factory and down its shaft, hunted.</summary>
public static class Lava
{
    /// <summary>Where the floor ends, and how deep the shaft is.</summary>
    const float Shaft = 1041.94f, Bottom = -185.41f;

    /// <summary>Where the melt rolls in the yards.</summary>
    const float Surface = -191.6f;

    /// <summary>On the floor of the hall, where it is wide.</summary>
    static readonly float[] Burners = [341, 593, 609];
    const float Floor = -7.1f;

    const float LastSupply = 1446, Goal = 1512;

    public static readonly Place Place = new()
    {
        light = LavaMoods.Lake,
        scenes = new() { ["S05"] = Flight, ["S05b"] = BladeShipArena.Build },
        models = [LavaScenery.Kinds, FactoryScenery.Kinds, TowerScenery.Kinds, ForgeScenery.Kinds, HallScenery.Kinds],
        enemies = [typeof(LavaEnemies)],
        actors = new() { ["plug"] = PlugTemplates.Row, ["lavaFlow"] = LavaTemplates.Flow, ["arrow"] = SignTemplates.WayOn },
        behaviours = new() { ["buoy"] = LavaTemplates.Buoy, ["pumping"] = Piston.Pumping },
    };

    static void Flight(Scene scene)
    {
        var stage = new StageScene(scene, Playlists.Stage5, LavaMoods.Lake, LavaMoods.Sky);
        stage.stage.lampLight = (Paints.Lava, 3);
        // Made before the way, because the last dive, the emerging ship and the stirring of the
        // melt are all handed this same wave. The route at Bottom runs about 6.2 above it.
        var lava = LavaTemplates.Wave(scene, Surface);
        // Waypoints stand in the order they are flown. In the shaft X stays the same and only the
        // height falls, so order there goes by Y. Each later dive wakes 2 to 3 units below the
        // last row of the one before, -97 after -93.9 and -129 after -127; shift a last row and
        // the next waypoint has to follow.
        stage.Way(
            new(0) { speed = 1.5f },
            new(90) { wakes = [BladeShipTemplates.PassBy(stage)] },
            new(237) { speed = 1.6f, light = LavaMoods.Hall },
            new(372) { light = LavaMoods.Casting },
            new(480) { light = LavaMoods.Dock },
            new(590) { light = LavaMoods.Engines },
            new(639) { speed = 0.85f },
            new(646) { wakes = [BladeShipTemplates.Chase(stage, (674, 4.3f, 0, 0), (684, -4.3f, 180, 0), (693, 4.3f, 0, 1))] },
            new(680) { light = LavaMoods.Furnace },
            new(711) { speed = 1.2f },
            new(760) { speed = 1.3f },
            new(856) { light = LavaMoods.Smoke },
            new(985) { speed = 1.1f },
            new(Shaft) { speed = 0.85f, light = LavaMoods.Shaft },
            new(Shaft, -6) { wakes = [FactoryTemplates.Hulk(stage)] },
            new(Shaft, -61) { speed = 0.7f },
            new(Shaft, -64) { wakes = [BladeShipTemplates.Dive(stage, lastRow: -93.9f, isFirst: true)] },
            new(Shaft, -97) { wakes = [BladeShipTemplates.Dive(stage, lastRow: -127)] },
            new(Shaft, -129) { wakes = [BladeShipTemplates.Dive(stage, lastRow: -159)] },
            new(Shaft, -167) { speed = 0.9f },
            new(Shaft, Bottom) { speed = 1.6f, light = LavaMoods.Deep },
            new(1288, Bottom) { wakes = [BladeShipTemplates.Dive(stage, lava: lava)] },
            new(1310, Bottom) { speed = 1 },
            new(1322, Bottom) { wakes = [BladeShipTemplates.Emerge(stage, lava), LavaTemplates.Stir(scene, lava)] },
            stage.LastSupply(LastSupply, Bottom) with { speed = 1.8f },
            new(Goal, Bottom) { isGoal = true });
        stage.Scenery(start: new(-424.94f, 8.83f, 0), "places/lava/Scenery.txt", "places/lava/Far.txt");
        stage.Squadrons("places/lava/Squadrons.txt");
        foreach (float x in (ReadOnlySpan<float>)[311, 387, 640, 883]) stage.WarnOfBehind(x);
        stage.Voice(Sounds.LavaPour, 0, 215);
        // The spans leave 20 units free on each side of the shaft's X, from 1021.94 to 1061.94.
        stage.Voice(Sounds.Factory, 240, Shaft - 20);
        stage.Voice(Sounds.LavaPour, Shaft + 20, Goal);
        // Crushers, and the waste pipes below, are found by model name. The same names are keys in
        // FactoryScenery.Kinds, so a new name there is needed here too.
        FactoryTemplates.AddCrushers(scene, stage.Places("_06_CRUSHER_MDL"));
        foreach (float x in Burners) stage.Place(FactoryTemplates.FlameThrower, new(x, Floor, 0));
        foreach (var pipe in stage.Places("_06_WASTEPIPE_MDL")) stage.Place(FactoryTemplates.WastePipe, pipe);
        AddIntro(scene, stage);
    }

    /// <summary>Over the lake, past what stands in it, and to the first posts.</summary>
    static void AddIntro(Scene scene, StageScene stage)
    {
        // The factors are the running time of the shots: the second begins after 3.2 and ends
        // after 3.2 + 2.8 = 6. At speed 14 the ship is then at x = -71.2 and -32. Change the
        // length of a shot and these must change with it, or the camera misses the ship.
        Vector3 speed = new(14, 0, 0), from = new(-116, 1, 14), second = from + 3.2f * speed, third = from + 6 * speed;
        var ship = scene.Add(PlayerTemplates.Passing(from, speed));
        stage.director.Intro(Ziri.ItHasLearnedToBuild,
            new(1, 3.2f) { from = new(new(-104, 10, -16), new(-20, -6, 150), 44), to = new(new(-98, 4, -14), new(-10, 2, 150), 40), shows = [ship] },
            new(2, 2.8f) { from = Beside(second, 3, -1), to = Beside(third, 1, 1) },
            new(3, 2.6f) { from = new(new(-12, -6, -9), new(22, 5, 30)), to = new(new(0, 0, -20), default) });

        // Both heights count from the ship, not from the camera. For the second shot's start, with
        // the ship at (-71.2, 1, 14), the camera stands at (-80.2, 4, 7) and looks at (-56.2, 0,
        // 30), from behind the ship and past it.
        static CameraPose Beside(Vector3 ship, float above, float looksUp) => new(ship + new Vector3(-9, above, -7), ship + new Vector3(15, looksUp, 16), 42);
    }
}
