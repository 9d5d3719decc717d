namespace Shardwake;

/// <summary>Over the sand to the ruins and down into the den.</summary>
public static class Desert
{
    /// <summary>Here the floor gives way, and the rail goes down beside it.</summary>
    const float Edge = 884, Goal = 960, GoalHeight = -30;

    public static readonly Place Place = new()
    {
        scenes = new() { ["S02"] = Flight, ["S02b"] = Arena },
        models = [DesertGround.Kinds, DesertScenery.Kinds, StormModels.Kinds],
    };

    static void Flight(Scene scene)
    {
        var stage = new StageScene(scene, Playlists.Stage2, DesertMoods.Day, DesertMoods.Sky);
        stage.Way(
            new(0),
            new(182) { light = DesertMoods.Ruins },
            new(328) { speed = 1.1f },
            new(398) { speed = 1, light = DesertMoods.Storm },
            new(576) { speed = 1, easing = 0.05f },
            new(640) { light = DesertMoods.City },
            new(800) { speed = 1.1f },
            new(Edge) { speed = 1.25f, light = DesertMoods.Pit },
            new(Goal, GoalHeight) { isGoal = true });
        stage.Scenery(start: default, "places/desert/Scenery.txt", "places/desert/Far.txt");
        AddStorm(stage);
    }

    /// <summary>A wall over half the horizon that creeps over the sky, until it tears open.</summary>
    static void AddStorm(StageScene stage)
    {
        var front = new MeshRenderer(StormModels.Front.mesh) { surface = StormModels.Front.surface };
        stage.stage.skyBG = stage.Place(new Template("StormFront", o => o.Add(front)), new(60, -60, 1000));
        stage.stage.skyBackgroundMaterials = [front];
        stage.Trigger(new(520, 0), new() { hideSkyScene = true, loadAmbientSetup = DesertMoods.Evening });
    }

    static void Arena(Scene scene) =>
        new StageScene(scene, Playlists.Boss2, DesertMoods.Day, DesertMoods.Sky).Way(new(0), new(40) { isGoal = true });
}
