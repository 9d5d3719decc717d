namespace Shardwake;

/// <summary>Sets off one effect after the other at places around its object.</summary>
public sealed class Barrage(Template effect) : Component
{
    public int count = 8;
    public float delay, pause = 0.15f;
    /// <summary>How far away from its object they go off.</summary>
    public Vector3 reach = Vector3.One;

    protected override void OnFrame()
    {
        delay -= Time.delta;
        if (delay > 0 || count == 0) return;
        delay = pause;
        count--;
        Pool.Spawn(effect, owner.position + Rng.Direction() * reach);
    }
}
