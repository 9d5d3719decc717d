namespace Shardwake;

/// <summary>A pipe close behind the way. It goes when another sky comes that it would hide.</summary>
public sealed class Conduit : Component
{
    protected override void OnFrame() => owner.active = World.current.atmosphere.sky == FortressMoods.Sky;
}
