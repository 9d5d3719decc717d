namespace Shardwake;

/// <summary>An enemy's shot.</summary>
public class Enm_ProjectileMove : Component
{
    /// <summary>Cancelled: it ends in its next step.</summary>
    public bool destroyed;

    protected override void OnPhysicsStep()
    {
        if (destroyed) Pool.Despawn(owner);
    }
}
