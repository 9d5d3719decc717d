namespace Shardwake;

/// <summary>Over the lake of lava, through the factory and down its shaft, hunted.</summary>
public static class Lava
{
    public static readonly Place Place = new()
    {
        light = LavaMoods.Lake,
        scenes = new() { ["S05"] = Flight, ["S05b"] = Arena },
        models = [LavaScenery.Kinds, FactoryScenery.Kinds],
    };

    static void Flight(Scene scene) =>
        new StageScene(scene, Playlists.Stage5, LavaMoods.Lake, LavaMoods.Sky).Way(new(0), new(40) { isGoal = true });

    static void Arena(Scene scene) =>
        new StageScene(scene, Playlists.Boss5, LavaMoods.Lake, LavaMoods.Sky).Way(new(0), new(40) { isGoal = true });
}
