namespace Shardwake;

/// <summary>Over the sand to the ruins and down into the den.</summary>
public static class Desert
{
    /// <summary>Here the heart waits, and here the storm tears open.</summary>
    const float Heart = 452, StormEnd = 520;

    /// <summary>The floor gives way, and the rail goes down beside it.</summary>
    const float Edge = 884, Goal = 960, GoalHeight = -30;

    public static readonly Place Place = new()
    {
        light = DesertMoods.Day,
        scenes = new() { ["S02"] = Flight, ["S02b"] = DenArena.Build },
        models = [DesertGround.Kinds, DesertScenery.Kinds, StormModels.Kinds],
        enemies = [typeof(DesertEnemies)],
    };

    static void Flight(Scene scene)
    {
        var stage = new StageScene(scene, Playlists.Stage2, DesertMoods.Day, DesertMoods.Sky);
        var battle = HeartTemplates.Battle(AddStorm(scene, stage));
        scene.Add(battle);
        stage.Way(
            new(0),
            new(182) { light = DesertMoods.Ruins },
            new(328) { speed = 1.1f },
            new(398) { speed = 1, light = DesertMoods.Storm },
            new(Heart) { stops = true, wakes = [battle] },
            new(StormEnd) { light = DesertMoods.Evening },
            new(576) { speed = 1, easing = 0.05f },
            new(640) { light = DesertMoods.City },
            new(800) { speed = 1.1f },
            new(Edge) { speed = 1.25f, light = DesertMoods.Pit },
            new(Goal, GoalHeight) { isGoal = true });
        stage.Scenery(start: default, "places/desert/Scenery.txt", "places/desert/Far.txt");
        stage.Squadrons("places/desert/Squadrons.txt");
        foreach (var fall in stage.Places("SandFall")) stage.Place(SandTemplates.Fall, fall);
        SandTemplates.AddToShip(stage);
    }

    /// <summary>A wall over half the horizon that creeps over the sky, and what it is like inside.</summary>
    static TreadmillBg AddStorm(Scene scene, StageScene stage)
    {
        MeshRenderer front = Look(StormModels.Front), inside = Look(StormModels.Inside), below = Look(StormModels.Below);
        stage.stage.skyBG = scene.Add("StormFront", o => o.Add(front), at: new(60, -60, 1000));
        stage.stage.skyBackgroundMaterials = [front];
        stage.Trigger(new(StormEnd, 0), new() { hideSkyScene = true });
        var storm = new TreadmillBg { rends = [inside, below], closes = 412, closed = 436, opens = StormEnd, open = StormEnd + 14 };
        stage.anchor.Child("Storm", build: o => o.Add(storm)
            .Child("Inside", at: new(0, 0, 30), build: i => i.Add(inside))
            .Child("Below", at: new(0, 0, 7), build: b => b.Add(below)));
        return storm;

        static MeshRenderer Look(SceneryKind kind) => new(kind.mesh) { surface = kind.surface };
    }
}
