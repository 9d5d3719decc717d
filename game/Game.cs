namespace Shardwake;

public static class Game
{
    /// <summary>Brings the session to life and opens a stage, with a window or without.</summary>
    /// <param name="saveFile">Empty keeps progress only in memory.</param>
    /// <param name="prepare">Changes the session before the stage is built.</param>
    public static bool Start(World world, int stage = StageTable.FirstMission, string saveFile = "", Action<GameManager>? prepare = null)
    {
        world.scenes.known = SceneList.All;
        if (StageTable.Find(stage) is not { } first || !world.scenes.Load(StageTable.StartupScene)) return false;
        var game = GameManager.instance;
        game.saveDataIO.preferences = new Preferences(saveFile);
        game.saveDataIO.OptionsReadAll();
        game.saveDataIO.LoadPlayerProgress();
        game.gameMode = first.mode;
        game.startStage = stage;
        prepare?.Invoke(game);
        game.NewGameInit();
        return game.sceneLoaderAsync.EnterAtOnce(stage);
    }
}
