namespace Shardwake;

public static class Stage1Scene
{
    public static void Build(Scene scene)
    {
        var stage = new StageScene(scene, Playlists.Stage1, Moods.Space);
        stage.Goal(400);
    }
}
