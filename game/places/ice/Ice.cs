namespace Shardwake;

/// <summary>Over a dusk sea, through the buried station and into the ice.</summary>
public static class Ice
{
    public static readonly Place Place = new()
    {
        light = IceMoods.Dusk,
        scenes = new() { ["S04LowSpec"] = Flight, ["S04b"] = Arena },
        models = [IceScenery.Kinds, StationScenery.Kinds],
    };

    static void Flight(Scene scene) =>
        new StageScene(scene, Playlists.Stage4, IceMoods.Dusk, IceMoods.Sky).Way(new(0), new(40) { isGoal = true });

    static void Arena(Scene scene) =>
        new StageScene(scene, Playlists.Boss4, IceMoods.Dusk, IceMoods.Sky).Way(new(0), new(40) { isGoal = true });
}
