namespace Shardwake;

public static class Game
{
    /// <summary>Brings the session to life and opens a stage, without a window or with one.</summary>
    /// <param name="saveFile">Empty keeps progress only in memory.</param>
    public static bool Start(World world, int stage = 110, string saveFile = "")
    {
        world.scenes.known = SceneList.All;
        if (!world.scenes.Load("00_Startup")) return false;
        var game = GameManager.instance;
        game.saveDataIO.preferences = new Preferences(saveFile);
        game.saveDataIO.OptionsReadAll(false);
        game.saveDataIO.LoadPlayerProgress(false);
        game.gameMode = StageTable.Find(stage) is { } wanted ? wanted.mode : 1;
        game.NewGameInit();
        return game.sceneLoaderAsync.EnterAtOnce(stage);
    }
}
