namespace Shardwake;

/// <summary>Health, energy and death of a player.</summary>
public sealed class PlayerStats : Component
{
    public bool isPlayerTwo;

    public int startingHealth = 100;
    public int currentHealth;

    /// <summary>In full control: energy counts.</summary>
    public bool isActive;
    public bool isDead;
    /// <summary>From here on nothing can hurt the player.</summary>
    public bool hasReachedStageGoal;
    /// <summary>Has flown out of the picture.</summary>
    public bool isDespawned;
    /// <summary>Enemies may aim at the player.</summary>
    public bool canBeTargeted;

    public void TakeDamage(int amount) { }

    public void AddEnergy(float amount) { }

    /// <summary>Blows up a ship that is given up: costs nothing.</summary>
    public void QuitKill() { }
}
