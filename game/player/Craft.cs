namespace Shardwake;

/// <summary>What player one's ship and player two's sphere have in common: steering, hits, spawn and leaving.</summary>
public abstract class Craft : Component
{
    [Needed] public PlayerStats playerStats = null!;
    [Needed] public Shooting shootingScript = null!;

    /// <summary>The steering of this step, -1 to 1 each way.</summary>
    public Vector3 inpForce;

    /// <summary>Velocity over the scrolling field.</summary>
    public Vector3 movement;

    /// <summary>Towards the touched point, else zero.</summary>
    public Vector3 dirNormalized;

    /// <summary>0 to 1; only at 1 the weapons work.</summary>
    public float controlAbility;

    /// <summary>Seconds in which nothing can hurt it.</summary>
    public float invulTimer;

    public bool despawnInitiated;

    /// <summary>Alive at its starting point, with the flight into the picture.</summary>
    public virtual void SpawnPlayer() { }

    /// <summary>Flies out of the picture at the goal.</summary>
    public virtual void DespawnPlayer() { }

    /// <summary>Safe from a boss's death to the end of the stage.</summary>
    public virtual void SetInvulnerableAfterBossBattle() { }

    public void TriggerPickUp() { }

    public virtual void ApplyPlayerDamage() { }
}
