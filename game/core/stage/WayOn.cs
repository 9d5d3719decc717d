namespace Shardwake;

/// <summary>In a scene whose content is still to come, any button leads on to what follows it.</summary>
public sealed class WayOn : Component
{
    protected override void OnFrame()
    {
        var game = GameManager.instance;
        if (!Input.player.anyPressed || game.sceneLoaderAsync.loadingInProgress || UIGroup.instance.uiManager.resultScreenManager.isShown) return;
        switch (game.currentStage)
        {
            case StageTable.Continue when game.continueCheck == 1 && game.playerContinues > 0:
                game.playerContinues--;
                game.AddLive(3);
                game.suppressStageIntro = game.returningFromContinueScreen = true;
                game.sceneLoaderAsync.RestartLastStage();
                break;
            default:
                game.sceneLoaderAsync.LoadNextMap();
                break;
        }
    }
}
