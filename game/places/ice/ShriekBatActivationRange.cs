namespace Shardwake;

/// <summary>So far something is heard. What hangs within its trigger comes down.</summary>
public sealed class ShriekBatActivationRange : Component
{
    protected override void OnTriggerStays(Contact contact) => contact.obj.GetInParents<FallingIcicle>()?.Hear(owner.position);
}
