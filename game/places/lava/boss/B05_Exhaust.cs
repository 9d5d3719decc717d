namespace Shardwake;

/// <summary>A flame of the Dagger in its last fight: longer, and slower to follow.</summary>
public sealed class B05_Exhaust : BladeShip_Exhaust
{
    public B05_Exhaust() => (scaleAdjustmentFactor, quickness) = (0.5f, 0.1f);
}
