namespace Shardwake;

/// <summary>Gives its object back to the pool after so many seconds.</summary>
public sealed class AutoDespawn(float destroyAfter = 1) : Component
{
    public float destroyAfter = destroyAfter;

    protected override void OnFrame()
    {
        destroyAfter -= Time.delta;
        if (destroyAfter <= 0) Pool.Despawn(owner);
    }
}
