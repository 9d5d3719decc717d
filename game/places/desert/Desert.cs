namespace Shardwake;

/// <summary>Over the sand to the ruins and down into the den.</summary>
public static class Desert
{
    public static readonly Place Place = new()
    {
        scenes = new() { ["S02"] = Flight, ["S02b"] = Arena },
        models = [DesertScenery.Kinds],
    };

    static void Flight(Scene scene) =>
        new StageScene(scene, Playlists.Stage2, DesertMoods.Day, DesertMoods.Sky).Way(new(0), new(40) { isGoal = true });

    static void Arena(Scene scene) =>
        new StageScene(scene, Playlists.Boss2, DesertMoods.Day, DesertMoods.Sky).Way(new(0), new(40) { isGoal = true });
}
