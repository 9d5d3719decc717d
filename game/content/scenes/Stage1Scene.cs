namespace Shardwake;

public static class Stage1Scene
{
    public const float Goal = 760;

    public static void Build(Scene scene)
    {
        var stage = new StageScene(scene, Playlists.Stage1, Moods.Space, Skies.Space);
        stage.Scenery(start: new(-400, 8.829f, 0), "Stage1", "Stage1Far");
        stage.Squadrons("Stage1Squadrons");
        stage.Goal(Goal);
    }
}
