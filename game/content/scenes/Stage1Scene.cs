namespace Shardwake;

public static class Stage1Scene
{
    public static void Build(Scene scene)
    {
        var stage = new StageScene(scene, Playlists.Stage1, Moods.Space, Skies.Space);
        stage.Scenery(start: new(-400, 8.829f, 0), "Stage1", "Stage1Far");
        stage.Group(EnemyTemplates.Gradship, new(30, 4, 0), 4, new(8, -4, 0));
        stage.Group(EnemyTemplates.Gradship, new(55, -4, 0), 4, new(8, 4, 0));
        stage.Group(EnemyTemplates.Gradship, new(80, 0, 0), 6, new(12, 0, 0));
        stage.Group(EnemyTemplates.Gradship, new(105, 6, 0), 5, new(0, -12, 0));
        stage.Goal(720);
    }
}
