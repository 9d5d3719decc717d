namespace Shardwake;

/// <summary>Gone at the first touch of a shot of the player's.</summary>
public sealed class Enm_cCon_CollisionHandler : Component
{
    protected override void OnContactEntered(Contact contact) => BeTouched(contact);
    protected override void OnTriggerEntered(Contact contact) => BeTouched(contact);

    void BeTouched(Contact contact)
    {
        if (contact.tag == Tags.PlayerShot) Pool.Despawn(owner);
    }
}
