namespace Shardwake;

/// <summary>It runs close behind the way, and goes when another sky comes that it would hide.</summary>
public sealed class Conduit : Component
{
    protected override void OnFrame() => owner.active = World.current.atmosphere.sky == FortressMoods.Sky;
}
