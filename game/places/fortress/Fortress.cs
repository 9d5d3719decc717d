namespace Shardwake;

/// <summary>From above the clouds into white halls that nobody built.</summary>
public static class Fortress
{
    public static readonly Place Place = new()
    {
        light = FortressMoods.Clouds,
        scenes = new() { ["S06"] = Flight, ["S06b"] = Arena },
        models = [FortressScenery.Kinds, TowerScenery.Kinds],
    };

    static void Flight(Scene scene) =>
        new StageScene(scene, Playlists.Stage6, FortressMoods.Clouds, FortressMoods.Sky).Way(new(0), new(40) { isGoal = true });

    static void Arena(Scene scene) =>
        new StageScene(scene, Playlists.Boss6, FortressMoods.Clouds, FortressMoods.Sky).Way(new(0), new(40) { isGoal = true });
}
