namespace Shardwake;

/// <summary>Leads from the start-up scene into the game, also when it is entered again.</summary>
public sealed class Boot : Component
{
    /// <summary>Changes the session before the first stage is built.</summary>
    public Action<GameManager>? prepare;

    protected override void OnStarted()
    {
        game.saveDataIO.OptionsReadAll();
        game.saveDataIO.LoadPlayerProgress();
        game.startStage = StageTable.FirstMission;
        prepare?.Invoke(game);
        game.NewGameInit();
        game.sceneLoaderAsync.EnterAtOnce(game.startStage);
    }
}
