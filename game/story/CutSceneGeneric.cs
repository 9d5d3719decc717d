using System.Collections;

namespace Shardwake;

/// <summary>
/// Directs the cutscene of a scene: it holds play, runs the shots, and hands over when they are over or skipped. Where
/// no cutscene plays, the ship comes in at once.
/// </summary>
public sealed class CutSceneGeneric : Component
{
    const int FramesUntilBack = 4;
    const float FadeSeconds = 0.4f;

    /// <summary>Without shots there is no cutscene.</summary>
    public Shot[] shots = [];

    /// <summary>What Ziri says two seconds into it, whatever is seen.</summary>
    public int cutsceneMessageId;
    public float initialMsgTimer = 2;

    /// <summary>It plays even for who has switched cutscenes off.</summary>
    public bool enforceCutScene;
    public SceneObject[] disableDuringCutscene = [], enableForCutscene = [];

    /// <summary>Where the story goes on elsewhere: loads it, once, behind the closed cover. Without it play begins.</summary>
    public Action? leave;

    /// <summary>What still has to happen when the shots are over or skipped, before anything else does.</summary>
    public Func<IEnumerator>? farewell;

    /// <summary>What follows lies over the last shot: no cover closes, and who skips the rest sees it all the same.</summary>
    public bool endsInView;

    /// <summary>It has decided whether a cutscene plays.</summary>
    public bool init { get; private set; }
    public bool cutsceneActive;

    /// <summary>The id of the shot that runs; 0 before the first, -1 when they are over.</summary>
    public int currentScene { get; private set; }

    /// <summary>The player has held the button to skip.</summary>
    public bool seqSkipped;

    Vector3 placeInGame;
    Quaternion turnInGame;
    ShotRunner runner = null!;

    /// <summary>Seconds that the shots take together when nobody has to be waited for.</summary>
    public float length => shots.Sum(shot => shot.wait + shot.seconds + shot.hold);

    /// <summary>Until it has begun: whether it will. A scene that only tells has no other way out.</summary>
    public bool isWanted => shots.Length > 0 && (leave != null || (game.cutscenesEnabled || enforceCutScene)
        && !game.suppressStageIntro && game.gameMode is not (Modes.Arcade or Modes.BossRush));

    /// <summary>
    /// The three shots before a flight or a boss: the first gathers way, the last comes to rest. What the first one shows is
    /// gone in the last: a ship that is seen there can't come in a moment later.
    /// </summary>
    public void Intro(int line, Shot first, Shot second, Shot third)
    {
        cutsceneMessageId = line;
        shots = [first with { ease = Mathfx.Coserp }, second with { ease = Mathfx.Lerp }, third with { ease = Mathfx.Sinerp, shows = [] }];
    }

    protected override void OnCreated() => SetStage(forCutscene: true);

    protected override void OnStarted() => StartRoutine(StartLate());

    IEnumerator StartLate()
    {
        yield return null;
        init = true;
        if (isWanted) Begin();
        else EndCutscene();
    }

    void Begin()
    {
        (placeInGame, turnInGame) = (view.mainCam!.owner.position, view.mainCam.owner.rotation);
        Hold(true);
        seqSkipped = false;
        ui.cinemascopeManager.ActivateCinemascope();
        runner = new(shots);
    }

    void Hold(bool isHeld)
    {
        view.onHold = view.cutsceneActive = cutsceneActive = isHeld;
        if (view.entCenterHandler is { } rail) rail.onHold = isHeld;
        if (view.linkedPlayerShip is { } ship) ship.active = !isHeld && leave == null;
        if (game.twoPlayerModeActive && view.linkedP2Force is { } second) second.active = !isHeld;
    }

    /// <summary>Before all others act: what a cut wakes up is in its place in the very first picture.</summary>
    protected override void OnPhysicsStep()
    {
        if (!cutsceneActive || currentScene < 0) return;
        if (seqSkipped || !runner.Play()) Finish();
        else currentScene = runner.scene;
        if (currentScene > 0 && cutsceneMessageId > 0) Speak();
    }

    void Speak()
    {
        initialMsgTimer -= Time.delta;
        if (initialMsgTimer > 0) return;
        ui.tppManager.Say(cutsceneMessageId);
        cutsceneMessageId = 0;
    }

    void Finish()
    {
        currentScene = -1;
        if (endsInView) runner.Rest();
        StartRoutine(HandOver());
        // what Ziri still had to say belongs to it
        if (seqSkipped) ui.tppManager.AbortAllTppMessages();
    }

    IEnumerator HandOver()
    {
        if (farewell != null) yield return farewell();
        if (leave == null)
        {
            EndCutscene();
            // the music of a flight begins with its intro; a boss may have begun its own
            bool isItsOwn = StageManager.exists && stage.startPlaylist == Audio.playlist;
            if (seqSkipped && isItsOwn) game.StartPlaylist(Audio.playlist, length);
            yield break;
        }
        if (!endsInView) ui.transitionScreenManager.CloseTransition();
        yield return Wait.Until(() => (endsInView || ui.transitionScreenManager.isClosed) && !ui.tppManager.messageWindowActive);
        if (endsInView) ui.cinemascopeManager.TakeAway();
        else EndCutscene();
        leave();
    }

    /// <summary>Hands the scene over to play.</summary>
    public void EndCutscene()
    {
        if (cutsceneActive) Restore(view.mainCam!);
        if (cutsceneActive && leave == null) World.current.atmosphere.sweep = new(FadeSeconds) { isSoft = true };
        currentScene = -1;
        game.suppressStageIntro = false;
        if (game.returningFromContinueScreen) StartRoutine(ForgetReturn());
        ui.cinemascopeManager.DeactivateCinemascope();
        Hold(false);
        if (leave == null && view.playerShip is { } ship) LetIn(ship);
        if (StageManager.exists && stage.startAmbient is { } light) game.ambientFader.currentAmbientProfile = light;
        SetStage(forCutscene: false);
    }

    void Restore(Camera camera)
    {
        (camera.owner.position, camera.owner.rotation) = (placeInGame, turnInGame);
        camera.fieldOfView = game.cameraFovIngame;
    }

    static void LetIn(PlayerShip ship)
    {
        ship.SpawnPlayer();
        ui.cinemascopeManager.DeactivateHotfixCinemascope();
        if (game.gameMode == Modes.Tutorial) return;
        if (game.twoPlayerModeActive) view.linkedP2Force?.Get<P2ForceController>()?.SpawnPlayer();
        if (!game.cutscenesEnabled) return;
        if (game.returningFromContinueScreen) ui.tppManager.TriggerPoolMessage(TppMessage.TPP_MSG_CONT_BACKTOGAME);
        else ui.tppManager.TriggerOpenerMessage();
    }

    /// <summary>Some of a new scene's objects look at it in their first frames.</summary>
    static IEnumerator ForgetReturn()
    {
        yield return Wait.Frames(FramesUntilBack);
        game.returningFromContinueScreen = false;
    }

    void SetStage(bool forCutscene)
    {
        foreach (var item in disableDuringCutscene) item.active = !forCutscene;
        foreach (var item in enableForCutscene) item.active = forCutscene;
        foreach (var prop in shots.SelectMany(shot => shot.shows ?? [])) prop.active = false;
    }
}
