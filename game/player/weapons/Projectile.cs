namespace Shardwake;

/// <summary>
/// A shot of the player's. It ends where it hits, or when it has left the field; one that never was inside ends once it
/// is far out.
/// </summary>
public abstract class Projectile : Component
{
    /// <summary>Units past the sides, where others are about to come in, and past top and bottom.</summary>
    const float LostAhead = 1, LostBeyond = 10;

    [Needed] public Template impact = null!;

    /// <summary>Among the missiles of one volley, from 0 on.</summary>
    public int place;

    protected Body body = null!;
    protected BulletStats stats = null!;
    ScreenBoundsCheck bounds = null!;

    /// <summary>Units a second over the ground of a shot with this written speed.</summary>
    protected static float ShotSpeed(float speed) => speed * 1.8f * Lib.vadDistFac * (Lib.vadOriginalTimeStep / Time.Step);

    protected override void OnCreated()
    {
        body = owner.Get<Body>()!;
        stats = owner.Get<BulletStats>()!;
        bounds = owner.Get<ScreenBoundsCheck>()!;
    }

    protected override void OnPhysicsStep()
    {
        if (bounds.enmLeaving || !view.CheckPosOffset(owner, LostAhead, LostBeyond)) Pool.Despawn(owner);
    }

    protected override void OnContactEntered(Contact contact)
    {
        Burst(contact);
        Pool.Despawn(owner);
    }

    protected void Burst(Contact contact)
    {
        Pool.Spawn(impact, contact.point, Turn.Between(Vector3.UnitY, contact.normal));
        Audio.Play(Sounds.ShotImpact, contact.point);
    }
}
