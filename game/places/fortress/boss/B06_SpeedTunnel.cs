namespace Shardwake;

/// <summary>Great hoops around the fight. They stand until the heart is bare, then tumble round it, until its blast carries them away.</summary>
public sealed class B06_SpeedTunnel : Component
{
    public const int Still = 0, Spinning = 1, Gone = -1;

    const float PanPerTick = -2, RollPerTick = 1.5f, SpinUp = 0.03f, BlastPerTick = 0.12f, FlattenPerTick = 0.3f, OutOfView = 4;

    public int state = Still;

    float prog, blown = 1;

    protected override void OnFrame()
    {
        if (state == Gone) Fly();
        if (state != Spinning) return;
        Clock.Advance(ref prog, SpinUp);
        foreach (var (i, hoop) in owner.children.Index())
            hoop.Rotate(new Vector3(RollPerTick, PanPerTick, 0) * (prog * Clock.ticks * (i % 2 == 0 ? 0.5f : -0.35f)));
    }

    /// <summary>They lie down flat around the picture as they grow, or they would pass before the ship.</summary>
    void Fly()
    {
        float growth = 1 + BlastPerTick * Clock.ticks;
        foreach (var hoop in owner.children)
        {
            hoop.localScale *= growth;
            var flat = Turn.Between(hoop.forward, hoop.forward.Z < 0 ? -Vector3.UnitZ : Vector3.UnitZ);
            hoop.rotation = Quaternion.Slerp(Quaternion.Identity, flat, FlattenPerTick * Clock.ticks) * hoop.rotation;
        }
        blown *= growth;
        owner.active = blown < OutOfView;
    }
}
