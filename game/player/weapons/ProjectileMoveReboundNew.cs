/*
 * Contacts are only remembered when they come in; the physics step does the turning. It first
 * turns away from what is touched, then checks the field, turns back at top and bottom, and only
 * then sets the velocity from the final heading. The heading is kept as tilt, in degrees from 0 to
 * 360, and Head must run after a change to bring it back into that range and onto the ship's shot.
 */
namespace Shardwake;

/// <summary>Bounces off scenery and off the top and bottom of the field, and ends on an enemy.</summary>
public sealed class ProjectileMoveReboundNew : Projectile
{
    const int Bounces = 5, StuckSteps = 3;
    const float StuckWithin = 0.2f, FadeRate = 0.5f;

    public float speed = 80;
    public Renderer? look;

    int bounces = Bounces, stuckCount;
    float pan, tilt, roll, stuckTilt, scrollSpeed, alphaProg = 1;
    Vector3 stuckAt;
    Contact? touching;

    protected override void OnSpawned()
    {
        (tilt, pan, roll) = (owner.eulerAngles.X, owner.eulerAngles.Y, owner.eulerAngles.Z);
        scrollSpeed = view.GetCamScrollSpeed();
        (stuckAt, stuckTilt) = (owner.position, tilt);
    }

    protected override void OnContactEntered(Contact contact)
    {
        touching = contact;
        Burst(contact);
    }

    protected override void OnContactStays(Contact contact) => touching = contact;
    protected override void OnContactLeft(Contact contact) => touching = null;

    protected override void OnPhysicsStep()
    {
        if (touching is { } contact && !BounceOff(contact)) return;
        base.OnPhysicsStep();
        // The base step may just have despawned it, and then it must not be steered any more.
        if (!alive) return;
        BounceInside();
        Head();
        body.velocity = owner.forward * (scrollSpeed + ShotSpeed(speed));
        FadeIn();
        EndWhenStuck();
    }

    /// <summary>Turns on, once a step, until it heads away from what it touches. False when that was the end of it.</summary>
    bool BounceOff(Contact contact)
    {
        bool isEnemy = contact.layer is Layers.EnemyEnts or Layers.Carriers;
        if (!isEnemy && Vector3.Dot(owner.forward, contact.normal) > 0) return true;
        alphaProg = 0;
        bounces = isEnemy ? 0 : bounces - 1;
        // Off a floor, 45 becomes 315 and it climbs again. Under a ceiling, 315 becomes 225, which
        // still climbs, so the next step turns it through 135 to 405, which Head makes 45: two
        // steps and two bounces.
        if (tilt >= 180) tilt -= 90;
        if (tilt < 180) tilt += 270;
        Head();
        if (bounces > 0) return true;
        Pool.Despawn(owner);
        return false;
    }

    void BounceInside()
    {
        float y = owner.position.Y, climb = owner.forward.Y;
        // Only one that is still heading out is turned; one on its way back in would otherwise be
        // turned each step until it was inside.
        if (y < view.BorderBottom && climb < 0) tilt -= 90;
        else if (y > view.BorderTop && climb > 0) tilt += 90;
        else return;
        // This spends a bounce but doesn't end the shot: the count is looked at only in BounceOff.
        bounces--;
    }

    void Head()
    {
        tilt = (tilt + 360) % 360;
        owner.rotation = Turn.Euler(tilt, pan, roll);
    }

    void FadeIn()
    {
        // The progress starts at 1, so a new shot is fully visible and fades in only after
        // BounceOff has set it to 0.
        if (look == null || alphaProg == 1) return;
        Clock.Advance(ref alphaProg, FadeRate);
        Lib.SetAlpha(look, Mathfx.Sinerp(0, 1, alphaProg));
    }

    void EndWhenStuck()
    {
        // A turn on the spot doesn't count as stuck; it takes three steps in a row with hardly any
        // movement and the same tilt.
        bool isStuck = Vector3.Distance(owner.position, stuckAt) < StuckWithin && tilt == stuckTilt;
        stuckCount = isStuck ? stuckCount + 1 : 0;
        (stuckAt, stuckTilt) = (owner.position, tilt);
        if (stuckCount >= StuckSteps) Pool.Despawn(owner);
    }
}
