/*
 * Fills a StageScene with the first stage: scenery, squadrons, rings, gates, warnings and the
 * intro. Positions are x along the rail, and triggers change light and camera speed as the rail
 * reaches them.
 */
namespace Shardwake;

public static class Stage1Scene
{
    public const float Goal = 760;

    public static void Build(Scene scene)
    {
        var stage = new StageScene(scene, Playlists.Stage1, Moods.Space, Skies.Space);
        // The start is a place in the tables: their x of -400 ends up at 0 on the rail.
        stage.Scenery(start: new(-400, 8.829f, 0), "Stage1", "Stage1Far");
        stage.Squadrons("Stage1Squadrons");
        stage.Place(RingTemplates.SpaceRings, new(326.7f, 0, 0));
        foreach (float x in (ReadOnlySpan<float>)[526, 604]) stage.Place(ObstacleTemplates.Gate, new(x, 0, 0));
        stage.WarnOfBehind(150, 0);
        stage.WarnOfBehind(540, 0);

        stage.Trigger(300, new() { loadAmbientSetup = Moods.SpaceRings });
        stage.Trigger(380, new() { loadAmbientSetup = Moods.SpaceBelt, setCamSpeedFactor = 0.85f, setCamSpeedTransition = 0.1f });
        stage.Trigger(445, new() { loadAmbientSetup = Moods.SpaceOutpost, setCamSpeedFactor = 1, setCamSpeedTransition = 0.1f });
        // No later trigger resets the speed, so 1.3 holds up to the goal.
        stage.Trigger(595, new() { loadAmbientSetup = Moods.SpaceRush, setCamSpeedFactor = 1.3f, setCamSpeedTransition = 0.1f });
        stage.Goal(Goal);
        AddIntro(scene, stage);
    }

    /// <summary>Towards the fleet, beside the ship, and ahead to where it will be needed.</summary>
    static void AddIntro(Scene scene, StageScene stage)
    {
        // The 5.6 is 3 + 2.6, the lengths of the first two shots. The second shot thus starts
        // where the ship is after 3 seconds, x -98, and ends at -61.6, keeping pace with it.
        Vector3 speed = new(14, 0, 0), from = new(-140, 2, 6), second = from + 3 * speed, third = from + 5.6f * speed;
        var beside = new Vector3(-9, 2, -6);
        var ahead = new Vector3(14, -0.4f, 12);
        stage.director.Intro(line: 48,
            new(1, 3) { from = new(new(-122, 9, -14), new(-30, -5, 120)), to = new(new(-118, 7, -12), new(-30, 0, 120)) },
            new(2, 2.6f) { from = new(second + beside, second + ahead, 40), to = new(third + beside, third + ahead, 40) },
            new(3, 2.4f) { from = new(new(-14, -7, -10), new(27, 6, 40)), to = new(new(0, 0, -20), default) });
        stage.director.enableForCutscene = [scene.Add(PlayerTemplates.Passing(from, speed))];
    }
}
