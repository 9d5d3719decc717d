namespace Shardwake;

/// <summary>Gone at the first touch of a shot of the player's.</summary>
public sealed class Enm_cCon_CollisionHandler : Component
{
    protected override void OnTriggerEntered(Contact contact)
    {
        if (contact.tag == Tags.PlayerShot) Pool.Despawn(owner);
    }
}
