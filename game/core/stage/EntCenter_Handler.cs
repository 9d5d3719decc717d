using System.Collections;

namespace Shardwake;

/// <summary>
/// The anchor of the camera rail. It carries the play field along the stage, does what the triggers on its way say,
/// and ends the stage.
/// </summary>
[Order(Acts.Rail)]
public sealed class EntCenter_Handler : Component
{
    const float StoppedBelow = 0.0012f, SplashDelay = 50;

    /// <summary>Units a second, and what a boost adds.</summary>
    public float camSpeedBase = 4.539f, camBoostSpeed = 38.848f;
    /// <summary>Boost lost in a tick.</summary>
    public float camBoostDecrease = 0.042f;
    public float camBoost, camSpeedFactor = 1;

    /// <summary>0 to 1; a boost ring sets it to 1.</summary>
    public float camBoostFactor;

    /// <summary>1 while it moves. Otherwise it stands, but its speeds go on.</summary>
    public int entCenterStatus = 1;

    /// <summary>It heads for this until it is there, then flies straight on.</summary>
    public SceneObject? fixedTarget;
    public Vector3 movementDirection = Vector3.UnitX;

    /// <summary>Set by cutscenes: nothing moves or fades.</summary>
    public bool onHold;

    public bool ctStopCamera, ctStageGoalReached;
    public float ctCamSpeedFactorTarget = 1, ctCamSpeedTransition = 1.5f;
    public bool despawnAnimationTriggered;

    [Needed] public PlayerStats playerStats = null!;
    [Needed] public PlayerShip playerShip = null!;
    public PlayerStats? p2PlayerStats;
    public P2ForceController? p2ForceController;

    /// <summary>Units a second in this frame.</summary>
    public float camScrollSpeed;

    protected override void OnFrame()
    {
        if (onHold) return;
        if (ctStopCamera) Brake();
        else camSpeedFactor = Clock.Toward(camSpeedFactor, ctCamSpeedFactorTarget, ctCamSpeedTransition);

        camScrollSpeed = (camSpeedBase + camBoost) * camSpeedFactor;
        float step = camScrollSpeed * Time.delta;
        if (entCenterStatus == 1) owner.position += Vector3.Transform(movementDirection * step, owner.rotation);
        if (fixedTarget != null) HeadFor(fixedTarget.position, step);

        camBoost = Mathfx.Sinerp(0, camBoostSpeed, camBoostFactor);
        camBoostFactor = Math.Clamp(camBoostFactor - camBoostDecrease * Clock.ticks, 0, 1);
    }

    void Brake()
    {
        // who loses the last ship just before the goal has not reached it
        if (ctStageGoalReached && !despawnAnimationTriggered && game.playerLives > 0) StartRoutine(TriggerEndOfStage());
        if (camSpeedFactor > StoppedBelow) camSpeedFactor += (0.001f - camSpeedFactor) * 1.5f * Time.delta;
        if (camSpeedFactor <= StoppedBelow) camSpeedFactor = 0;
    }

    /// <summary>A target that is reached is forgotten, or the rail would turn back and forth on the spot.</summary>
    void HeadFor(Vector3 target, float step)
    {
        var way = target - owner.position;
        if (way.Length() > MathF.Max(step, 0.01f)) movementDirection = Vector3.Normalize(way);
        else fixedTarget = null;
    }

    /// <summary>Also sets a stopped rail in motion again.</summary>
    public void SetNewSpeedFactor(float newSpeedFactor, float transitionSpeed)
    {
        ctStopCamera = false;
        ctCamSpeedFactorTarget = newSpeedFactor;
        ctCamSpeedTransition = transitionSpeed;
    }

    public void CallStageEndExternal() => ctStopCamera = ctStageGoalReached = true;

    // ---- triggers on the way ----

    /// <summary>Who rides along on the screen comes there earlier, and doesn't count.</summary>
    protected override void OnTriggerEntered(Contact contact)
    {
        if (contact.own.owner != owner) return;
        if (contact.tag == Tags.CameraTrigger && contact.obj.Get<CameraTriggerSettings>() is { } trigger) Obey(trigger);
    }

    void Obey(CameraTriggerSettings trigger)
    {
        if (trigger.stopCamera) ctStopCamera = true;
        if (trigger.isStageGoal) CallStageEndExternal();
        if (trigger.endFire) stage.EndFire();
        if (trigger.setNewDirectionTarget != null) fixedTarget = trigger.setNewDirectionTarget;

        foreach (var item in trigger.activateObjects) item.active = true;
        foreach (var item in trigger.deactivateObjects) item.active = false;
        foreach (var effect in trigger.pfxToStart) effect.Play();
        foreach (var effect in trigger.pfxToStop) effect.Stop();
        if (StageManager.exists && stage.skyBG is { } sky) ChangeSky(sky, trigger);

        if (trigger.setCamSpeedFactor != 0 || trigger.setCamSpeedTransition > 0)
        {
            ctCamSpeedFactorTarget = trigger.setCamSpeedFactor;
            ctCamSpeedTransition = trigger.setCamSpeedTransition;
        }
        if (trigger.loadAmbientSetup != null) game.ambientFader.currentAmbientProfile = trigger.loadAmbientSetup;
        if (trigger.music != "") game.StartPlaylist(trigger.music);
        trigger.owner.active = false;
    }

    static void ChangeSky(SceneObject sky, CameraTriggerSettings trigger)
    {
        if (sky.Get<Renderer>() is { } picture && (trigger.hideSkyScene || trigger.showSkyScene)) picture.enabled = trigger.showSkyScene;
        if (trigger.setNewSkyScenePosition != Vector3.Zero) sky.position = trigger.setNewSkyScenePosition;
    }

    // ---- the end of the stage ----

    public IEnumerator TriggerEndOfStage()
    {
        if (!game.storyEnds) game.StartPlaylist(stage.isBossStage ? Playlists.BossDoneJingle : Playlists.StageDoneJingle);
        var banner = game.storyEnds ? null : StartRoutine(ShowEndOfStageSplash());
        StageEnd.Reward();
        playerShip.DespawnPlayer();
        playerStats.hasReachedStageGoal = true;
        p2PlayerStats?.hasReachedStageGoal = true;
        despawnAnimationTriggered = true;
        if (p2ForceController is { owner.activeInWorld: true }) p2ForceController.DespawnPlayer();

        // behind the white that the story goes on in nobody sees the ship leave
        do yield return null;
        while (!game.storyEnds && !(ctStageGoalReached && camSpeedFactor == 0 && playerStats.isDespawned && banner is null or { done: true }));
        yield return StageEnd.GoOn();
    }

    public IEnumerator ShowEndOfStageSplash()
    {
        float timer = SplashDelay;
        while (!Clock.CountDown(ref timer)) yield return null;
        var banner = ui.splashMessageManager;
        banner.ShowSplashMessage(SplashMessage.StageClear);
        while (banner.splashMessageRunning) yield return null;
    }
}
