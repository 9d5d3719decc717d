/*
 * Turns its heading at each wall it meets, and the next physics step makes the velocity follow.
 */
namespace Shardwake;

/// <summary>Springs off scenery like a ball, a few times, and ends on an enemy.</summary>
public sealed class ProjectileMoveRebound : Projectile
{
    public float speed = 64;
    public int bounces = 5;

    protected override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        body.velocity = owner.forward * (view.GetCamScrollSpeed() + ShotSpeed(speed));
    }

    protected override void OnContactEntered(Contact contact) => Bounce(contact);
    protected override void OnContactStays(Contact contact) => Bounce(contact);

    void Bounce(Contact contact)
    {
        bool isEnemy = contact.layer is Layers.EnemyEnts or Layers.Carriers;
        var wall = contact.normal with { Z = 0 };
        // Already heading away, so a touch that lasts doesn't cost another bounce. A normal that
        // points only along Z gives 0 and also ends here, which keeps Normalize below from getting
        // a zero vector.
        if (!isEnemy && Vector3.Dot(owner.forward, wall) >= 0) return;
        Burst(contact);
        bounces--;
        if (isEnemy || bounces == 0) Pool.Despawn(owner);
        else owner.rotation = Turn.Look(Vector3.Reflect(owner.forward, Vector3.Normalize(wall)), Vector3.UnitY);
    }
}
