/*
 * Checks in each frame for a press, and then either spends a continue and restarts the last stage
 * or loads the next map.
 */
namespace Shardwake;

/// <summary>In a scene whose content is still to come, any button leads on to what follows it.</summary>
public sealed class WayOn : Component
{
    public static bool mayContinue => game is { currentStage: StageTable.Continue, continueCheck: 1, playerContinues: > 0 };

    /// <summary>
    /// Checks nothing itself: ask mayContinue first, or the count can fall below zero.
    /// </summary>
    public static void Continue()
    {
        game.playerContinues--;
        game.AddLive(3);
        game.suppressStageIntro = game.returningFromContinueScreen = true;
        game.sceneLoaderAsync.RestartLastStage();
    }

    protected override void OnFrame()
    {
        // A load that is under way blocks further presses, so one can't start a second load.
        if (!Input.player.anyPressed || game.sceneLoaderAsync.loadingInProgress || UIGroup.instance.uiManager.resultScreenManager.isShown) return;
        switch (game.currentStage)
        {
            case StageTable.Continue when mayContinue: Continue(); break;
            default:
                game.sceneLoaderAsync.LoadNextMap();
                break;
        }
    }
}
