namespace Shardwake;

/// <summary>Another place to hit: what lands here lands on the object that owns the health.</summary>
public sealed class Enm_HP_Manager_Component : Component
{
    [Needed] public SceneObject parentObject = null!;

    Enm_HP_Manager parentHPmanager = null!;

    protected override void OnCreated() => parentHPmanager = parentObject.Get<Enm_HP_Manager>()!;

    protected override void OnContactEntered(Contact contact) => parentHPmanager.BeShot(contact);
    protected override void OnTriggerStays(Contact contact) => parentHPmanager.BeTouched(contact);
}
