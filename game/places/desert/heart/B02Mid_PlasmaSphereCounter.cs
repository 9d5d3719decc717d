namespace Shardwake;

/// <summary>Ties a sphere to the core that has sent it: it makes room for the next one, and dies with the core.</summary>
public sealed class B02Mid_PlasmaSphereCounter : Component
{
    [Needed] public B02Mid_RigidCore core = null!;

    protected override void OnFrame()
    {
        if (core.destroyAllActiveSpheres) owner.Get<Enm_HP_Manager>()!.SetHealthToZero();
    }

    protected override void OnDespawned() => core.activeSpheres--;
}
