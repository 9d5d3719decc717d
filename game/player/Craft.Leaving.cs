using System.Collections;

namespace Shardwake;

/// <summary>The ways out: at the goal, and after the last life.</summary>
public abstract partial class Craft
{
    const float ControlFade = 0.5f;

    /// <summary>The cover closes as the banner leaves.</summary>
    const float CoverDelay = 74;

    public bool despawnInitiated;
    bool gameOverRoutineRunning;

    /// <summary>Flies out of the picture at the goal, once.</summary>
    public virtual void DespawnPlayer()
    {
        if (despawnInitiated) return;
        despawnInitiated = true;
        hull.enabled = false;
        // it leaves in safety, like after a hit: that must not throw it back once more
        playerPush = Vector3.Zero;
        StartRoutine(Leave());
    }

    IEnumerator GameOver()
    {
        gameOverRoutineRunning = true;
        game.StartPlaylist(Playlists.DefeatJingle);
        ui.splashMessageManager.ShowSplashMessage(SplashMessage.MissionFailed);
        ui.transitionScreenManager.CloseTransitionWithDelay(CoverDelay);
        yield return Wait.Until(() => ui.transitionScreenManager.isClosed);
        game.returnStage = game.currentStage;
        game.ContinueGameOverScreen(game.gameMode == Modes.Mission ? 1 : 0);
        if (game.gameMode == Modes.BossRush) game.BossRush_DeInit();
    }

    IEnumerator Leave()
    {
        if (game.gameMode == Modes.Arcade) game.returnStage = game.currentStage;
        if (game.gameMode == Modes.BossRush) game.BossRush_PauseTimer();
        yield return Wait.Until(() => !isAnimating && !playerStats.isDead);

        Audio.Play(playerLeaveSound, owner.position);
        vardoShipModelAnimation.Play(LeaveClip);
        ui.pauseManager.pauseBlocked = true;
        float turned = 0;
        while (isAnimating || controlAbility > 0)
        {
            controlAbility = Math.Max(0, controlAbility - ControlFade * Time.delta);
            turned = Math.Min(1, turned + ControlFade * Time.delta);
            FollowRail(turned);
            if (!isAnimating) playerStats.phase = PlayerPhase.Gone;
            yield return null;
        }
        playerStats.phase = PlayerPhase.Gone;
    }

    /// <summary>Where the way climbs or falls, straight ahead is a roof or a floor.</summary>
    void FollowRail(float share)
    {
        var way = view.entCenterHandler!.movementDirection;
        owner.localEulerAngles = new Vector3(0, 0, share * float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
    }
}
