namespace Shardwake;

/// <summary>The factor on all points in arcade mode, fed by energy orbs.</summary>
public sealed class ArcMultiplier : Component
{
    public int arcMultiplier = 1, arcMultiplierLevel;
    public int arcOrbValue = 5;
    public float arcGaugeFillrate;
    public Template? transWavePlusEffect;

    public void IncreaseGauge() => arcGaugeFillrate += arcOrbValue;

    /// <summary>A whole group is down.</summary>
    public void SpawnWavePlusEffect(Vector3 position)
    {
        if (transWavePlusEffect != null) Pool.Spawn(transWavePlusEffect, position);
    }
}
