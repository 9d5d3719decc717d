namespace Shardwake;

/// <summary>Down a living throat, past its heart, to the wall that looks back.</summary>
public static class Hive
{
    public static readonly Place Place = new()
    {
        light = HiveMoods.Walls,
        scenes = new() { ["S03"] = Flight, ["S03b"] = Arena },
        models = [HiveScenery.Kinds, HiveArenaScenery.Kinds],
    };

    static void Flight(Scene scene) =>
        new StageScene(scene, Playlists.Stage3, HiveMoods.Walls, HiveMoods.Sky).Way(new(0), new(40) { isGoal = true });

    static void Arena(Scene scene) =>
        new StageScene(scene, Playlists.Boss3, HiveMoods.Walls, HiveMoods.Sky).Way(new(0), new(40) { isGoal = true });
}
