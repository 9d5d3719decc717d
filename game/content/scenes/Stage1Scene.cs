namespace Shardwake;

public static class Stage1Scene
{
    public const float Goal = 760;

    public static void Build(Scene scene)
    {
        var stage = new StageScene(scene, Playlists.Stage1, Moods.Space, Skies.Space);
        stage.Scenery(start: new(-400, 8.829f, 0), "Stage1", "Stage1Far");
        stage.Squadrons("Stage1Squadrons");
        stage.Place(RingTemplates.SpaceRings, new(326.7f, 0, 0));
        foreach (float x in (ReadOnlySpan<float>)[526, 604]) stage.Place(ObstacleTemplates.Gate, new(x, 0, 0));

        stage.Trigger(300, new() { loadAmbientSetup = Moods.SpaceRings });
        stage.Trigger(380, new() { loadAmbientSetup = Moods.SpaceBelt, setCamSpeedFactor = 0.85f, setCamSpeedTransition = 0.1f });
        stage.Trigger(445, new() { loadAmbientSetup = Moods.SpaceOutpost, setCamSpeedFactor = 1, setCamSpeedTransition = 0.1f });
        stage.Trigger(595, new() { loadAmbientSetup = Moods.SpaceRush, setCamSpeedFactor = 1.3f, setCamSpeedTransition = 0.1f });
        stage.Goal(Goal);
    }
}
