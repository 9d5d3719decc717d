namespace Shardwake;

/// <summary>Player one's ship.</summary>
public class PlayerShip : Craft
{
    const float BankPerSpeed = -40, BankReturn = 5, MaxBank = 35, BoostRolls = 720, NosePerLean = -0.16f;

    /// <summary>How the model is turned when it flies ahead: with its top a little towards the camera.</summary>
    public static readonly Vector3 Level = new(-68, 180, 0);

    public int collisionDamageEasy = 34, collisionDamageMedium = 50, collisionDamageHard = 100;

    [Needed] public Attract attractScript = null!;
    [Needed] public BulletBlade bulletBladeScript = null!;

    /// <summary>The part of the model that banks.</summary>
    [Needed] public SceneObject Vardo_Ship = null!;

    /// <summary>The button that pulls orbs is held, and may be.</summary>
    public bool attractModeActive;

    /// <summary>Degrees.</summary>
    public float currentRollRotation;
    float lean;

    protected override bool isSlowed => base.isSlowed || attractScript.attractActive;

    protected override void OnStarted()
    {
        base.OnStarted();
        if (leadsStage && game.gameMode == Modes.Arcade) game.ReInitArcade();
    }

    public override void SpawnPlayer()
    {
        base.SpawnPlayer();
        playerStats.currentHealth = playerStats.startingHealth;
        lean = 0;
    }

    protected override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        attractModeActive = controlAbility == 1 && !playerStats.isDead && !despawnInitiated && input.Held(Actions.Attract)
            && TutorialGates.Allow(TutorialGates.Attract);
        if (inTutorial) playerStats.currentHealth = playerStats.startingHealth;
    }

    protected override void Steer()
    {
        base.Steer();
        float boost = view.entCenterHandler!.camBoostFactor;
        LeanInto(boost > 0 ? 0 : dirNormalized == Vector3.Zero ? inpForce.Y : dirNormalized.Y);
        currentRollRotation = boost > 0 ? lean + Mathfx.Coserp(BoostRolls, 0, boost) : lean;
        Vardo_Ship.localRotation = Turn.Euler(0, 0, lean * NosePerLean) * Turn.Euler(Level + new Vector3(currentRollRotation, 0, 0));
    }

    /// <summary>Into climbs and dives; a boost rolls it twice, whatever the stick says.</summary>
    void LeanInto(float steering)
    {
        if (steering != 0) lean += movement.Y * BankPerSpeed * Time.Step;
        if (MathF.Abs(steering) < 0.2f) lean -= lean * BankReturn * Time.Step;
        lean = Math.Clamp(lean, -MaxBank, MaxBank);
    }

    public override void ApplyPlayerDamage()
    {
        if (inTutorial)
        {
            Audio.Play(playerStats.impactSound, owner.position);
            return;
        }
        playerStats.TakeDamage(Difficulty.Pick(collisionDamageEasy, collisionDamageMedium, collisionDamageHard));
    }
}
