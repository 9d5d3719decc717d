using System.Collections;

namespace Shardwake;

/// <summary>Health, energy and death of a player. The second player's has no health to lose.</summary>
public sealed class PlayerStats : Component
{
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

    public PlayerPhase phase;

    /// <summary>From here on nothing can hurt the player.</summary>
    public bool hasReachedStageGoal;

    public bool isDead => phase == PlayerPhase.Dead;
    /// <summary>In full control: only now energy counts.</summary>
    public bool isActive => phase is PlayerPhase.Flying or PlayerPhase.Gone;
    /// <summary>Enemies may aim at the player.</summary>
    public bool canBeTargeted => phase is PlayerPhase.Arriving or PlayerPhase.Flying or PlayerPhase.Gone;
    public bool isDespawned => phase == PlayerPhase.Gone;

    protected override void OnCreated()
    {
        if (isPlayerTwo) return;
        currentHealth = startingHealth;
        ui.UpdateHpHud(game.difficulty, currentHealth);
    }

    public void TakeDamage(int amount)
    {
        if (hasReachedStageGoal || isDead) return;
        if (!isPlayerTwo) LoseHealth(amount);
        if (isDead) return;
        game.rumblePresets.RumblePlayerDamage();
        game.perlinHandler.PerlinShake(CameraShakes.Small);
        Audio.Play(impactSound, owner.position);
        hitFlash?.DoHitFlash();
    }

    void LoseHealth(int amount)
    {
        game.statNoDamageTaken = game.statNoDamageTakenAtAll = false;
        currentHealth = Math.Clamp(currentHealth - amount, 0, 100);
        ui.UpdateHpHud(game.difficulty, currentHealth);
        if (currentHealth == 0) Death();
        else Say(TppMessage.TPP_MSG_PLAYER_SHIPDAMAGED, chance: 0.5f);
    }

    /// <summary>Between 0 and 100; lost on a ship that is not in control.</summary>
    public void AddEnergy(float amount)
    {
        if (!isActive) return;
        game.playerCurrentEnergy = Math.Clamp(game.playerCurrentEnergy + amount, 0, 100);
        ui.UpdateEnergySlider(game.playerCurrentEnergy);
    }

    /// <summary>Blows up a ship that is given up: costs nothing.</summary>
    public void QuitKill()
    {
        if (hasReachedStageGoal) return;
        game.perlinHandler.PerlinShake(CameraShakes.Large);
        BlowUp();
    }

    void Death()
    {
        if (p2PlayerStats is { isDead: false, hasReachedStageGoal: false } && game.twoPlayerModeActive) p2PlayerStats.DeathP2();
        StartRoutine(TellLoss());
        AddEnergy(-100);
        game.perlinHandler.PerlinShake(CameraShakes.Large);
        var force = game.twoPlayerModeActive && p2PlayerStats != null ? p2PlayerStats.forceScript : forceScript;
        if (Difficulty.isEasy) PowerUpDrops.Release(owner.position, force);
        LosePowerUps();
        game.AddLive(-1);
        // whoever tries again hears that part of the story whole
        if (game.playerLives == 0) ui.tppManager.ForgetOthers();
        BlowUp();
    }

    /// <summary>After the bang, which would drown the line. After the last ship there is no new one to promise.</summary>
    IEnumerator TellLoss()
    {
        yield return Wait.Seconds(1);
        if (game.playerLives > 0) Say(TppMessage.TPP_MSG_PLAYER_SHIPLOST, chance: 0.66f);
    }

    void DeathP2()
    {
        forceScript.ReturnToFront();
        BlowUp();
    }

    void BlowUp()
    {
        phase = PlayerPhase.Dead;
        game.rumblePresets.RumblePlayerExplo();
        Audio.Play(deathSound, owner.position);
        foreach (var effect in spawnObjectsOnDeath) effect.Create();
    }

    void LosePowerUps()
    {
        game.playerForceLevel = game.playerWpnType = 0;
        game.playerWpnTypeSecondary = game.playerWpnLevelSecondary = 0;
        forceScript.ReturnToFront();
    }

    void Say(int message, float chance)
    {
        if (game.cutscenesEnabled && !ui.tppManager.messageWindowActive && Rng.value < chance)
            ui.tppManager.TriggerPoolMessage(message);
    }
}
