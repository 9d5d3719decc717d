namespace Shardwake;

/// <summary>
/// Sets off effects at places around its object, a few side by side. With less than a third of a second between them their
/// light can harm a player, if they are large.
/// </summary>
public sealed class Barrage(Template effect) : Component
{
    public int count = 8, sideBySide = 1;
    public float delay, pause = 0.15f;
    /// <summary>How far away from its object they go off.</summary>
    public Vector3 reach = Vector3.One;

    protected override void OnFrame()
    {
        delay -= Time.delta;
        if (delay > 0 || count == 0) return;
        delay = pause;
        count--;
        for (int i = 0; i < sideBySide; i++) Pool.Spawn(effect, owner.position + Rng.Direction() * reach);
    }
}
