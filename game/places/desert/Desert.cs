/*
 * Registers the desert's two scenes with their models, enemies and actors, and builds the first of
 * them, the flight. Flight creates the stage, lets AddStorm hang up the storm, adds the sleeping
 * set pieces and lays the way whose points wake them. Tables then fill in scenery and squadrons,
 * and AddIntro sets the opening shots. Positions along the way, such as Heart, StormEnd and Edge,
 * are shared by light, sound, storm and set pieces, so these move together when a constant
 * changes.
 */
namespace Shardwake;

/// <summary>Over the sand to the ruins and down into the den.</summary>
public static class Desert
{
    /// <summary>Here the heart waits, and here the storm tears open.</summary>
    const float Heart = 452, StormEnd = 520;

    /// <summary>The floor gives way, and the rail goes down beside it.</summary>
    const float Edge = 884, Goal = 960, Slope = -0.395f;

    /// <summary>Eight seconds before the goal.</summary>
    const float LastSupply = 915;

    /// <summary>
    /// Scenes are held as delegates: nothing of them is built before the entry for "S02" or "S02b"
    /// is called with its Scene.
    /// </summary>
    public static readonly Place Place = new()
    {
        light = DesertMoods.Day,
        scenes = new() { ["S02"] = Flight, ["S02b"] = SleeperArena.Build },
        models = [DesertGround.Kinds, DesertScenery.Kinds, StormModels.Kinds],
        enemies = [typeof(DesertEnemies)],
        actors = new() { ["deepEye"] = DistantCreatures.DeepEye, ["denWall"] = SleeperArena.Wall },
    };

    static void Flight(Scene scene)
    {
        var stage = new StageScene(scene, Playlists.Stage2, DesertMoods.Day, DesertMoods.Sky);
        Music.Find(Playlists.Haste); // reads it now, not when the heart appears
        // AddStorm runs first, because the battle is built around the TreadmillBg that it returns.
        SceneObject battle = HeartTemplates.Battle(AddStorm(scene, stage)), wyrm = DistantCreatures.Wyrm(),
            stormWyrm = DistantCreatures.StormWyrm(until: Heart + 20), ruins = StormRuins.Build(Heart);
        foreach (var sleeper in new[] { battle, wyrm, stormWyrm, ruins }) scene.Add(sleeper);
        // The way is level up to Edge and then falls by Slope: the goal lies at (960 - 884) *
        // -0.395, about -30, and the last supply at about -12. Both heights are computed from
        // Edge, so moving it keeps them on the same line.
        stage.Way(
            new(0),
            new(182) { light = DesertMoods.Ruins },
            new(328) { speed = 1.1f },
            new(398) { speed = 1, light = DesertMoods.Storm },
            new(422) { wakes = [stormWyrm] },
            new(Heart) { stops = true, wakes = [battle, ruins] },
            new(StormEnd) { light = DesertMoods.Evening },
            new(576) { speed = 1, easing = 0.05f, wakes = [wyrm] },
            new(640) { light = DesertMoods.City },
            new(800) { speed = 1.1f },
            new(Edge) { speed = 1.25f, light = DesertMoods.Pit },
            stage.LastSupply(LastSupply, (LastSupply - Edge) * Slope, Slope),
            new(Goal, (Goal - Edge) * Slope) { isGoal = true });
        stage.Scenery(start: default, "places/desert/Scenery.txt", "places/desert/Far.txt");
        stage.Squadrons("places/desert/Squadrons.txt");
        foreach (var fall in stage.Places("SandFall"))
        {
            // Each fall is heard only close by: one at 900 sounds from 897 to 903.
            stage.Place(SandTemplates.Fall, fall);
            stage.Voice(Sounds.Sandfall, fall.X - 3, fall.X + 3);
        }
        stage.Voice(Sounds.StormWind, 398, StormEnd, fade: 20);
        SandTemplates.AddToShip(stage);
        // they come in above and below the middle
        stage.WarnOfBehind(401, 4.5f);
        stage.WarnOfBehind(408, -4.5f);
        stage.WarnOfBehind(420, -2);
        if (!Difficulty.isEasy) stage.WarnOfBehind(427, 3.5f);
        stage.WarnOfBehind(482);
        AddIntro(scene, stage);
    }

    /// <summary>Over the dunes towards the storm, beside the ship, and ahead of it.</summary>
    static void AddIntro(Scene scene, StageScene stage)
    {
        // The factors 3.2 and 6.2 are the running sums of the first two shot lengths, 3.2 and 3.
        // At 17 a second the ship is at x -108.6 when the second shot begins and at -57.6 when it
        // ends; whoever changes a shot length must change these too.
        Vector3 speed = new(17, 0, 0), from = new(-163, -3.6f, 8), second = from + 3.2f * speed, third = from + 6.2f * speed;
        // Both ends of the second shot add the same offsets to the ship's place, so the camera
        // keeps pace with it.
        Vector3 beside = new(-8, 1.6f, -6), ahead = new(3, 0.4f, 14);
        var ship = scene.Add(PlayerTemplates.Passing(from, speed));
        stage.director.Intro(Ziri.OrdersFromRuins,
            new(1, 3.2f) { from = new(new(-158, -4.6f, -8), new(-120, 4, 160), 44), to = new(new(-136, -2, -8), new(-60, 10, 160), 44), shows = [ship] },
            new(2, 3) { from = new(second + beside, second + ahead, 42), to = new(third + beside, third + ahead, 42) },
            new(3, 2.8f) { from = new(new(-20, -4.6f, -12), new(10, 2, 40), 52), to = new(new(0, 0, -20), default) });
    }

    /// <summary>A wall over half the horizon that creeps over the sky, and what it is like inside.</summary>
    static TreadmillBg AddStorm(Scene scene, StageScene stage)
    {
        MeshRenderer front = Look(StormModels.Front), inside = Look(StormModels.Inside), below = Look(StormModels.Below);
        stage.stage.skyBG = scene.Add("StormFront", o =>
        {
            o.localScale = new Vector3(1140, 297, 1);
            o.Add(front);
        }, at: new(606, 112, 600));
        stage.stage.skyBackgroundMaterials = [front];
        stage.Trigger(new(StormEnd, 0), new() { hideSkyScene = true });
        // It closes from 390 to 412, around the change to the Storm light at 398 and before the
        // storm wyrm wakes at 422, and opens from 520 to 534, starting with the Evening light.
        var storm = new TreadmillBg { rends = [inside, below], closes = 390, closed = 412, opens = StormEnd, open = StormEnd + 14 };
        // The renderers hung here are the same instances as in rends, so what the storm does to
        // them is seen on these children.
        stage.anchor.Child("Storm", build: o => o.Add(storm)
            .Child("Inside", at: new(0, 0, 30), build: i => i.Add(inside))
            .Child("Below", at: new(0, 0, 7), build: b => b.Add(below)));
        return storm;

        static MeshRenderer Look(SceneryKind kind) => new(kind.mesh) { surface = kind.surface };
    }
}
