namespace Shardwake;

public static class Stage1Scene
{
    static readonly Template drifter = new("Drifter", o =>
    {
        var screen = new ScreenBoundsCheck { despawnOffsetX = 2 };
        o.tag = "Enemy";
        o.Add(screen).Add(new Enm_DestroyOnLeave { screenBoundsCheck = screen }).Add(new Enm_cCon_CollisionHandler())
            .Add(new SphereCollider(0.7f) { isTrigger = true }).Add(new Body { velocity = new(-2, 0, 0) })
            .Child("Model", build: model => model.Add(new MeshRenderer(EnemyModels.Gradship)));
    });

    public static void Build(Scene scene)
    {
        var stage = new StageScene(scene, Playlists.Stage1, Moods.Space, Skies.Space);
        stage.Group(drifter, new(30, 4, 0), 4, new(8, -4, 0));
        stage.Group(drifter, new(55, -4, 0), 4, new(8, 4, 0));
        stage.Group(drifter, new(80, 0, 0), 6, new(12, 0, 0));
        stage.Group(drifter, new(105, 6, 0), 5, new(0, -12, 0));
        stage.Goal(140);
    }
}
