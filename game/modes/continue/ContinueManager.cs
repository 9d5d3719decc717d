using System.Collections;

namespace Shardwake;

/// <summary>
/// The last ship is lost. While there are continues, a count asks whether to go on; without them, without an answer and
/// in the modes that are played for a result, the run is over.
/// </summary>
public sealed class ContinueManager : Singleton<ContinueManager>
{
    const float CoverDelay = 76;
    const int MusicDelay = 4;

    [Needed] public ContinueCounter continueCounter = null!;
    [Needed] public ContinueShip ship = null!;

    /// <summary>The question with its two answers.</summary>
    [Needed] public Fader panel = null!;
    [Needed] public Particles pfxLocalContinueExplosion = null!;

    /// <summary>What is seen while the count runs, and what once somebody goes on.</summary>
    [Needed] public SceneObject wreck = null!, wayOn = null!;
    [Needed] public AmbientSetupClass lightOfWayOn = null!;

    bool? answer;

    public bool isAsking { get; private set; }

    public void ExecAnswerYes() => answer ??= true;
    public void ExecAnswerNo() => answer ??= false;

    protected override void OnStarted() => StartRoutine(CoContinueScreen());

    protected override void OnFrame() => Camera.main!.shake = game.perlinHandler.cameraShakeOffset;

    IEnumerator CoContinueScreen()
    {
        yield return null;
        if (game is { continueCheck: 1, playerContinues: > 0 })
        {
            yield return Ask();
            if (answer == true)
            {
                yield return GoOn();
                yield break;
            }
            Break();
        }
        yield return EndRun();
    }

    IEnumerator Ask()
    {
        game.StartPlaylist(Playlists.Continue);
        Say(TppMessage.TPP_MSG_CONT_OFFER);
        panel.owner.active = isAsking = true;
        // the bells fall on the beats
        yield return Wait.Frames(MusicDelay);
        continueCounter.owner.active = true;
        while (answer == null && !continueCounter.isOver) yield return null;
        isAsking = false;
        panel.group.isInteractable = false;
        panel.FadeTo(0);
    }

    /// <summary>New ships for a continue, and back to where the last one was lost.</summary>
    IEnumerator GoOn()
    {
        game.StartPlaylist(Playlists.BossDoneJingle);
        game.UseContinue();
        Pool.Spawn(FlashTemplates.Short, default);
        yield return Wait.Frames(FlashTemplates.Rise);
        continueCounter.owner.active = wreck.active = false;
        wayOn.active = true;
        game.ambientFader.currentAmbientProfile = lightOfWayOn;
        ui.transitionScreenManager.CloseTransitionWithDelay(CoverDelay);
        while (!ship.isAway || !panel.isThere) yield return null;
        game.suppressStageIntro = game.returningFromContinueScreen = true;
        game.sceneLoaderAsync.LoadScene(game.returnStage);
    }

    void Break()
    {
        game.perlinHandler.PerlinShake(CameraShakes.Large);
        game.rumblePresets.RumbleExploLarge();
        pfxLocalContinueExplosion.Play();
        Audio.Play(Sounds.ExplosionLarge, continueCounter.owner.position);
        continueCounter.Fall();
    }

    IEnumerator EndRun()
    {
        while (panel.owner.active && !panel.isThere) yield return null;
        game.StartPlaylist(Playlists.GameOverJingle);
        ui.splashMessageManager.ShowSplashMessage(SplashMessage.GameOver);
        while (ui.splashMessageManager.splashMessageRunning) yield return null;
        Say(TppMessage.TPP_MSG_CONT_GAMEOVER);
        switch (game.gameMode)
        {
            case Modes.Mission: ui.resultScreenManager.ShowMainMissionFailed(); break;
            case Modes.Arcade: ui.resultScreenManager.ShowArcadeModeFailed(); break;
            case Modes.BossRush: ui.resultScreenManager.ShowBossRushFailed(); break;
            default: game.sceneLoaderAsync.LoadScene(StageTable.MainMenu); break;
        }
    }

    static void Say(int message)
    {
        if (game.cutscenesEnabled) ui.tppManager.TriggerPoolMessage(message);
    }
}
