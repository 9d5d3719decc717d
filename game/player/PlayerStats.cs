namespace Shardwake;

/// <summary>The course of a player's life; what others ask about it are read-outs of <see cref="PlayerStats"/>.</summary>
public enum PlayerLife
{
    /// <summary>In the scene, not yet flown in.</summary>
    Waiting,
    /// <summary>Flying in, out of control and out of danger.</summary>
    Spawning,
    /// <summary>Gaining control.</summary>
    Arriving,
    Flying,
    Dead,
    /// <summary>Has left the picture at the goal.</summary>
    Gone,
}

/// <summary>Health, energy and death of a player. The second player's has no health to lose.</summary>
public sealed class PlayerStats : Component
{
    const int ForceShardDrops = 4;

    public bool isPlayerTwo;
    [Needed] public PlayerShip_Force forceScript = null!;
    /// <summary>Only on player one's record.</summary>
    public PlayerStats? p2PlayerStats;
    public HitFlash? hitFlash;

    public int startingHealth = 100;
    public int currentHealth;

    /// <summary>Explosion and debris.</summary>
    public CreateObject[] spawnObjectsOnDeath = [];
    public string impactSound = Sounds.ShipHit, deathSound = Sounds.ShipDeath;

    public PlayerLife life;

    /// <summary>From here on nothing can hurt the player.</summary>
    public bool hasReachedStageGoal;

    public bool isDead => life == PlayerLife.Dead;
    /// <summary>In full control: only now energy counts.</summary>
    public bool isActive => life is PlayerLife.Flying or PlayerLife.Gone;
    /// <summary>Enemies may aim at the player.</summary>
    public bool canBeTargeted => life is PlayerLife.Arriving or PlayerLife.Flying or PlayerLife.Gone;
    public bool isDespawned => life == PlayerLife.Gone;

    static GameManager session => GameManager.instance;
    static UIManager? ui => session.uiManager;

    int playerId => isPlayerTwo ? 1 : 0;

    protected override void OnCreated()
    {
        if (isPlayerTwo) return;
        currentHealth = startingHealth;
        ui?.UpdateHpHud(session.difficulty, currentHealth);
    }

    public void TakeDamage(int amount)
    {
        if (hasReachedStageGoal) return;
        if (!isPlayerTwo)
        {
            session.statNoDamageTaken = session.statNoDamageTakenAtAll = false;
            currentHealth = Math.Clamp(currentHealth - amount, 0, 100);
            ui?.UpdateHpHud(session.difficulty, currentHealth);
            if (currentHealth == 0 && !isDead)
            {
                Death();
                return;
            }
            if (!isDead) Say(TppMessage.TPP_MSG_PLAYER_SHIPDAMAGED, chance: 0.5f);
        }
        if (!isDead)
        {
            session.rumblePresets.RumblePlayerDamage(playerId);
            session.perlinHandler.PerlinShake(1);
            Audio.Play(impactSound, owner.position);
        }
        hitFlash?.DoHitFlash();
    }

    /// <summary>Between 0 and 100; lost on a ship that is not in control.</summary>
    public void AddEnergy(float amount)
    {
        if (!isActive) return;
        session.playerCurrentEnergy = Math.Clamp(session.playerCurrentEnergy + amount, 0, 100);
        ui?.UpdateEnergySlider(session.playerCurrentEnergy);
    }

    /// <summary>Blows up a ship that is given up: costs nothing.</summary>
    public void QuitKill()
    {
        if (hasReachedStageGoal) return;
        session.perlinHandler.PerlinShake(3);
        BlowUp();
    }

    void Death()
    {
        if (p2PlayerStats is { isDead: false, hasReachedStageGoal: false } && session.twoPlayerModeActive) p2PlayerStats.DeathP2();
        Say(TppMessage.TPP_MSG_PLAYER_SHIPLOST, chance: 0.66f);
        AddEnergy(-100);
        session.perlinHandler.PerlinShake(3);
        if (session.difficulty <= 1) DropPowerUps();
        LosePowerUps();
        session.AddLive(-1);
        BlowUp();
    }

    void DeathP2()
    {
        forceScript.ReturnToFront();
        BlowUp();
    }

    void BlowUp()
    {
        life = PlayerLife.Dead;
        session.rumblePresets.RumblePlayerExplo(playerId);
        Audio.Play(deathSound, owner.position);
        foreach (var effect in spawnObjectsOnDeath) effect.Create();
    }

    void LosePowerUps()
    {
        session.playerForceLevel = session.playerWpnType = 0;
        session.playerWpnTypeSecondary = session.playerWpnLevelSecondary = 0;
        forceScript.ReturnToFront();
    }

    // ---- what can be caught again ----

    void DropPowerUps()
    {
        var force = session.twoPlayerModeActive && p2PlayerStats != null ? p2PlayerStats.forceScript : forceScript;
        float[] shardSpeeds = [12, -12, 20, -20];
        for (int i = 0; i < Math.Min(session.playerForceLevel, ForceShardDrops); i++)
            Drop(ItemTemplates.ForceShard, force.objForceShard[force.isGathered ? 0 : i].position, shardSpeeds[i], isTurned: i % 2 == 1);

        if (session.playerWpnType is >= 1 and <= 3)
            Drop(new[] { ItemTemplates.Laser, ItemTemplates.Spread, ItemTemplates.Rebound }[session.playerWpnType - 1], owner.position);

        if (session.playerWpnTypeSecondary is < 1 or > 3) return;
        var missile = new[] { ItemTemplates.HomingMissile, ItemTemplates.TwinMissile, ItemTemplates.GroundMissile }[session.playerWpnTypeSecondary - 1];
        for (int i = 0; i < session.playerWpnLevelSecondary; i++) Drop(missile, owner.position, i == 0 ? 9 : -9);
    }

    static void Drop(Template template, Vector3 position, float ySpeed = 0, bool isTurned = false)
    {
        var turn = isTurned ? Turn.Euler(180, 0, 0) : Quaternion.Identity;
        var item = Pool.Spawn(template, position, turn, CameraManager.instance.linkedEntCenter).Get<MovItem>();
        if (item == null) return;
        item.droppedByPlayer = true;
        item.ySpeedStart = ySpeed;
    }

    void Say(int message, float chance)
    {
        if (session.cutscenesEnabled && ui is { tppManager.messageWindowActive: false } && Rng.Value < chance)
            ui.tppManager.TriggerPoolMessage(message);
    }
}
