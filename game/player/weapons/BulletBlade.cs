namespace Shardwake;

/// <summary>A blade that swings once around the ship and cancels the shots it meets. It hangs on the ship.</summary>
public sealed class BulletBlade : Component
{
    const float FadeRate = 2.2f, Reach = 3.319897f;

    [Needed] public PlayerStats playerStats = null!;
    [Needed] public SphereCollider sphereCollider = null!;
    /// <summary>The visible blade; it turns.</summary>
    [Needed] public Renderer bulletBladeVisual = null!;
    public string bulletBladeSound = Sounds.Blade;

    /// <summary>Energy for one use; there must be more than that.</summary>
    public float bulletCancelCost = 20;

    /// <summary>Swings a second.</summary>
    public float bulletBladeSpeed = 3.1f;

    /// <summary>0 to 100; only at 100 it can be used.</summary>
    public float bulletBladePower;
    public float bulletBladePowerGainOverTime = 149.812f;

    /// <summary>It is swinging.</summary>
    public bool isActive;
    float prog;

    /// <summary>The press that ends a pause must not start it.</summary>
    bool pauseActive;

    /// <summary>For shots that are too swift to be met.</summary>
    public bool Cuts(Vector3 place) => isActive && Vector3.Distance(place, owner.position) < Reach;

    protected override void OnStarted() => Rest();

    protected override void OnFrame()
    {
        var player = Input.player;
        bulletBladePower = Math.Min(100, bulletBladePower + bulletBladePowerGainOverTime * Time.delta);
        if (Time.scale == 0) pauseActive = true;
        if (player.Pressed(Actions.Blade) && !player.Held(Actions.ForceLeft) && MayStart()) Start();
        if (isActive) Sweep();
        if (Time.scale > 0 && !player.Held(Actions.Blade)) pauseActive = false;
    }

    bool MayStart() =>
        !isActive && !pauseActive && bulletBladePower == 100 && playerStats is { isDead: false, hasReachedStageGoal: false }
        && game.playerCurrentEnergy > bulletCancelCost
        && TutorialGates.Allow(TutorialGates.Blade);

    void Start()
    {
        Audio.Play(bulletBladeSound, owner.position);
        playerStats.AddEnergy(-bulletCancelCost);
        game.achCheckPowerBarUsage = game.achCheckOrbsUsed = true;
        bulletBladePower = prog = 0;
        isActive = sphereCollider.enabled = bulletBladeVisual.enabled = true;
        Lib.SetAlpha(bulletBladeVisual, 1);
    }

    void Sweep()
    {
        if (playerStats.isDead || Clock.AdvanceInSeconds(ref prog, bulletBladeSpeed))
        {
            Rest();
            return;
        }
        bulletBladeVisual.owner.localEulerAngles = new Vector3(0, 0, 360 * prog);
        Lib.SetAlpha(bulletBladeVisual, 1 - FadeRate * prog / bulletBladeSpeed);
    }

    void Rest() => isActive = sphereCollider.enabled = bulletBladeVisual.enabled = false;

    protected override void OnTriggerStays(Contact contact)
    {
        if (contact.tag == Tags.EnemyShot) contact.obj.GetInParents<Enm_ProjectileMove>()?.Cancel();
    }
}
