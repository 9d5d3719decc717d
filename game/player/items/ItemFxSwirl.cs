namespace Shardwake;

/// <summary>Turns a ring of an item's model.</summary>
public sealed class ItemFxSwirl : Component
{
    const float DegreesPerTick = 25;

    public bool invertDirection;

    protected override void OnFrame() =>
        owner.localRotation *= Turn.Euler(0, 0, (invertDirection ? -DegreesPerTick : DegreesPerTick) * Clock.ticks);
}
