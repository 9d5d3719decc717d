namespace Shardwake;

/// <summary>Gives its object back to the pool when the last of its particles, and its children's, has gone out.</summary>
public sealed class PfxAutoDestroy : Component
{
    Particles[] all = [];

    protected override void OnStarted() => all = [.. owner.All<Particles>()];

    protected override void OnFrame()
    {
        if (all.Length > 0 && !all.Any(ps => ps.isAlive)) Pool.Despawn(owner);
    }
}
