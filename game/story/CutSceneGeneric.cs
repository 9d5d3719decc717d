using System.Collections;

namespace Shardwake;

/// <summary>
/// Directs the cutscene of a scene: three shots at most, the first gathers way, the last comes to rest. When it is over,
/// or there is none, the ship comes in and play begins.
/// </summary>
public sealed class CutSceneGeneric : Component
{
    const int FramesUntilBack = 4;

    /// <summary>Without shots there is no cutscene.</summary>
    public CameraShot[] shots = [];

    /// <summary>What Ziri says two seconds into it.</summary>
    public int cutsceneMessageId;
    public float initialMsgTimer = 2;

    /// <summary>It plays even for who has switched cutscenes off.</summary>
    public bool enforceCutScene;
    public SceneObject[] disableDuringCutscene = [], enableForCutscene = [];

    /// <summary>It has decided whether a cutscene plays.</summary>
    public bool init { get; private set; }
    public bool cutsceneActive;

    /// <summary>The shot that runs, from 1 on; 0 before the first, -1 when they are over.</summary>
    public int currentScene { get; private set; }

    /// <summary>The player has held the button to skip.</summary>
    public bool seqSkipped;

    CameraPose inGame;
    float prog;
    bool hasSpoken;

    static GameManager game => GameManager.instance;
    static CameraManager view => CameraManager.instance;
    static UIManager ui => UIGroup.instance.uiManager;

    protected override void OnCreated() => SetStage(forCutscene: true);

    protected override void OnStarted() => StartRoutine(StartLate());

    IEnumerator StartLate()
    {
        yield return null;
        init = true;
        bool isWanted = game.cutscenesEnabled || enforceCutScene;
        if (shots.Length > 0 && isWanted && !game.suppressStageIntro && game.gameMode is not (Modes.Arcade or Modes.BossRush)) Begin();
        else EndCutscene();
    }

    void Begin()
    {
        var camera = view.mainCam!;
        inGame = new(camera.owner.position, camera.owner.rotation, camera.fieldOfView);
        Hold(true);
        seqSkipped = false;
        ui.cinemascopeManager.ActivateCinemascope();
        NextShot();
    }

    void Hold(bool isHeld)
    {
        view.onHold = view.cutsceneActive = cutsceneActive = isHeld;
        if (view.entCenterHandler is { } rail) rail.onHold = isHeld;
        if (view.linkedPlayerShip is { } ship) ship.active = !isHeld;
        if (game.twoPlayerModeActive && view.linkedP2Force is { } second) second.active = !isHeld;
    }

    protected override void OnFrame()
    {
        if (!init || !cutsceneActive) return;
        if (seqSkipped)
        {
            EndCutscene();
            ui.tppManager.CancelTppMessage();
            return;
        }
        var shot = shots[currentScene - 1];
        bool isOver = Clock.AdvanceInSeconds(ref prog, 1 / shot.seconds);
        Show(shot);
        Speak();
        if (isOver) NextShot();
    }

    void NextShot()
    {
        prog = 0;
        if (currentScene == shots.Length) EndCutscene();
        else if (shots[currentScene++].ambientSetup is { } light) game.ambientFader.currentAmbientProfile = light;
    }

    void Show(CameraShot shot)
    {
        float eased = currentScene == 1 ? Mathfx.Coserp(0, 1, prog) : currentScene == shots.Length ? Mathfx.Sinerp(0, 1, prog) : prog;
        Place(new(
            Vector3.Lerp(shot.start.position, shot.target.position, eased),
            Quaternion.Lerp(shot.start.rotation, shot.target.rotation, eased),
            Mathfx.Lerp(shot.start.fov, shot.target.fov, eased)));
    }

    static void Place(CameraPose pose)
    {
        var camera = view.mainCam!;
        (camera.owner.position, camera.owner.rotation, camera.fieldOfView) = pose;
    }

    void Speak()
    {
        initialMsgTimer = Math.Max(0, initialMsgTimer - Time.delta);
        if (initialMsgTimer > 0 || hasSpoken) return;
        hasSpoken = true;
        ui.tppManager.TriggerMessage(TppMessage.TPP_CHAR_ZIRI, cutsceneMessageId, TppMessage.TPP_MOOD_NEUTRAL);
    }

    /// <summary>Hands the scene over to play.</summary>
    public void EndCutscene()
    {
        if (cutsceneActive) Place(inGame with { fov = game.cameraFovIngame });
        currentScene = -1;
        game.suppressStageIntro = false;
        if (game.returningFromContinueScreen) StartRoutine(ForgetReturn());
        ui.cinemascopeManager.DeactivateCinemascope();
        Hold(false);
        if (view.playerShip is { } ship) LetIn(ship);
        if (StageManager.exists && StageManager.instance.startAmbient is { } light) game.ambientFader.currentAmbientProfile = light;
        SetStage(forCutscene: false);
    }

    static void LetIn(PlayerShip ship)
    {
        ship.SpawnPlayer();
        ui.cinemascopeManager.DeactivateHotfixCinemascope();
        if (game.gameMode == Modes.Tutorial) return;
        if (game.twoPlayerModeActive) view.linkedP2Force?.Get<P2ForceController>()?.SpawnPlayer();
        if (game.cutscenesEnabled) ui.tppManager.TriggerOpenerMessage();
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
    }
}
