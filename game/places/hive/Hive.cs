/*
 * Sets up the hive as a place with two scenes: the flight, built here, and the arena, built by
 * ThousandEyeArena. Flight lays the way first, with its moods and speeds, then adds scenery and
 * squadrons from text files, the warnings, the drifting spores and the intro. Positions are given
 * as x and y along the way, so a change to the way must be carried over to whatever is placed by
 * number.
 */
namespace Shardwake;

/// <summary>Down a living throat, past its heart, to the wall that looks back.</summary>
public static class Hive
{
    /// <summary>
    /// Shared by the end of the way and the last supply, which stays 45 before it, at 903.
    /// </summary>
    const float Goal = 948;

    public static readonly Place Place = new()
    {
        light = HiveMoods.Walls,
        scenes = new() { ["S03"] = Flight, ["S03b"] = ThousandEyeArena.Build },
        models = [HiveGround.Kinds, HiveScenery.Kinds, HiveSights.Kinds, DrownedRuins.Kinds, ThousandEyeScenery.Kinds],
        enemies = [typeof(HiveEnemies)],
        actors = new() { ["heart"] = HiveOrgans.Heart, ["eye"] = HiveOrgans.Eye },
    };

    static void Flight(Scene scene)
    {
        var stage = new StageScene(scene, Playlists.Stage3, HiveMoods.Stair, HiveMoods.Sky);
        // each slope begins and ends in three small bends, or the picture would jerk
        stage.Way(
            new(0),
            new(52), new(59.9f, -0.6f) { light = HiveMoods.Walls }, new(67.7f, -2.3f),
            new(160.3f, -29.7f), new(168.1f, -31.4f), new(176, -32),
            new(424, -32) { light = HiveMoods.Heart }, new(436, -32), new(443.9f, -32.6f) { speed = 0.7f }, new(451.7f, -34.3f),
            new(506.3f, -50.7f), new(514.1f, -52.4f) { speed = 1 }, new(522, -53),
            new(530, -53) { light = HiveMoods.Watch },
            new(647, -53), new(654.9f, -52.5f) { speed = 1.15f }, new(662.7f, -50.9f),
            new(798.3f, -13.1f), new(806.1f, -11.5f) { light = HiveMoods.Eye, speed = 1.25f }, new(814, -11),
            stage.LastSupply(Goal - 45, -11),
            new(Goal, -11) { isGoal = true });
        stage.Scenery(start: default, "places/hive/Scenery.txt", "places/hive/Far.txt");
        stage.Squadrons("places/hive/Squadrons.txt");
        // The height of -11 repeats that of the last level stretch of the way; if one changes, so
        // must the other.
        foreach (float x in (ReadOnlySpan<float>)[800, 857]) stage.WarnOfBehind(x, -11);
        stage.anchor.Child("Spores", at: new(12, 0, 8), build: o => o.Add(HiveEffects.Spores()));
        AddIntro(scene, stage);
    }

    /// <summary>The last daylight, a rock that might be a lid, and the ship.</summary>
    static void AddIntro(Scene scene, StageScene stage)
    {
        // The ship starts four steps of its speed before the point it should pass: (-22, -3, 8)
        // less four times (9, -1, 0) is (-58, 1, 8). A new speed thus moves the start, but not the
        // point.
        Vector3 speed = new(9, -1, 0), past = new(-22, -3, 8);
        var ship = scene.Add(PlayerTemplates.Passing(past - speed * 4, speed));
        stage.director.Intro(Ziri.IAmWhispering,
            new(1, 2.6f) { from = new(new(-20, -6, -2), new(-13, 36, 58), 52), to = new(new(-16, -4, 0), new(-14, 20, 58), 46), shows = [ship] },
            new(2, 2.6f) { from = new(new(-36, -3, -4), new(-24, -6, 23), 38), to = new(new(-27, -3.4f, 1), new(-21, -6, 23), 36) },
            new(3, 2.4f) { from = new(new(-14, -5, -9), new(20, 4, 30)), to = new(new(0, 0, -20), default) });
    }
}
