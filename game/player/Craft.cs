using System.Collections;

namespace Shardwake;

/// <summary>What player one's ship and player two's sphere have in common: how they come, fly, are hit and leave.</summary>
public abstract partial class Craft : Component
{
    public const string SpawnClip = "PlayerSpawn", LeaveClip = "PlayerLeave";
    const float ControlPerStep = 0.05f, TailToMiddle = 1.2f;

    [Needed] public PlayerStats playerStats = null!;
    [Needed] public Shooting shootingScript = null!;
    [Needed] public Collider hull = null!;

    /// <summary>All that is seen of it.</summary>
    [Needed] public SceneObject vardoShipModel = null!;

    /// <summary>Moves the model through the picture at the start and the end, never the craft itself.</summary>
    [Needed] public Animator vardoShipModelAnimation = null!;

    /// <summary>What blinks.</summary>
    public Renderer[] looks = [];
    public Particles? pfxPickUp;
    public string playerSpawnSound = Sounds.ShipSpawn, playerLeaveSound = Sounds.ShipLeave;

    /// <summary>Where it comes in, seen from the rail's anchor.</summary>
    public Vector3 spawnOffset = new(-12, 0, 0);

    /// <summary>Seconds that it is held there.</summary>
    public float controlRestoreTimer_Value;
    float controlRestoreTimer;

    /// <summary>0 to 1; only at 1 the weapons work.</summary>
    public float controlAbility;

    Body body = null!;

    protected static bool inTutorial => game.gameMode == Modes.Tutorial;

    protected virtual InputPlayer input => Input.players[0];

    /// <summary>The stage begins, fails and ends with it.</summary>
    protected virtual bool leadsStage => true;
    bool isAnimating => vardoShipModelAnimation.state is SpawnClip or LeaveClip && vardoShipModelAnimation.progress < 1;

    protected override void OnStarted()
    {
        body = owner.Get<Body>()!;
        Layers.SetUpPlayer();
        if (leadsStage && (game.suppressStageIntro || !game.cutscenesEnabled)) SpawnPlayer();
    }

    /// <summary>Alive at its starting point, with the flight into the picture.</summary>
    public virtual void SpawnPlayer()
    {
        if (isAnimating && !playerStats.isDead) return;
        owner.position = spawnPoint;
        vardoShipModel.active = true;
        vardoShipModelAnimation.Play(SpawnClip);
        foreach (var trail in owner.All<TrailRenderer>()) trail.Clear();
        StartRoutine(SoundSpawn());
        ui.pauseManager.pauseBlocked = false;

        playerStats.phase = PlayerPhase.Spawning;
        controlAbility = 0;
        controlRestoreTimer = controlRestoreTimer_Value;
        ForgetHit();
    }

    /// <summary>It lights up for something that it has taken.</summary>
    public void TriggerPickUp()
    {
        pfxPickUp?.Play();
        playerStats.hitFlash?.DoHitFlash();
    }

    protected override void OnPhysicsStep()
    {
        if (isAnimating) invulTimer = playerInvultimeHit;
        if (playerStats.isDead && !ComeBack()) return;
        hull.enabled = controlAbility > 0 && !despawnInitiated;

        if (controlRestoreTimer > 0)
        {
            controlRestoreTimer = Math.Max(0, controlRestoreTimer - Time.Step);
            owner.position = spawnPoint;
            body.velocity = Vector3.Zero;
            return;
        }
        if (controlAbility < 1 && !despawnInitiated) GainControl();
        Steer();
        RunInvulnerability();
    }

    /// <summary>Whether any part of it, from tail to nose, is so close to a place.</summary>
    public bool Touches(Vector3 place, float reach)
    {
        var way = place - owner.position;
        way.X -= Math.Clamp(way.X, -TailToMiddle, TailToMiddle);
        return way.Length() < reach;
    }

    Vector3 spawnPoint => view.linkedEntCenter!.position + spawnOffset;

    /// <summary>A life left: it starts again at once. None: the game is over. False while it stays dead, as it does when its stage is left.</summary>
    bool ComeBack()
    {
        bool isLeft = game.sceneLoaderAsync.loadingInProgress;
        if (!isLeft && game.playerLives > 0)
        {
            SpawnPlayer();
            return true;
        }
        vardoShipModel.active = false;
        hull.enabled = false;
        body.velocity = Vector3.Zero;
        if (!isLeft && !playerStats.isPlayerTwo && !gameOverRoutineRunning) StartRoutine(GameOver());
        return false;
    }

    void GainControl()
    {
        if (game.gameMode == Modes.BossRush) game.BossRush_StartTimer();
        controlAbility = Math.Min(1, controlAbility + ControlPerStep);
        playerStats.phase = controlAbility < 1 ? PlayerPhase.Arriving : PlayerPhase.Flying;
        if (controlAbility == 1 && !playerStats.isPlayerTwo) ui.UpdateHpHud(game.difficulty, playerStats.currentHealth);
    }

    IEnumerator SoundSpawn()
    {
        yield return Wait.Frames(2);
        PlaySpawnSound();
    }

    protected virtual void PlaySpawnSound() => Audio.Play(playerSpawnSound, owner.position);
}
