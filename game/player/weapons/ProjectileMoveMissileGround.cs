/*
 * Hides each missile when it spawns, holds it back by its place in the volley, then drives speed
 * and pitch along one curve until it leaves the field or hits.
 */
namespace Shardwake;

/// <summary>One of a fan that arcs down: the later ones start later and fly further.</summary>
public sealed class ProjectileMoveMissileGround : Projectile
{
    const float LaunchGap = 0.024f, ArcRate = 1.168f;

    float delay, prog, scrollSpeed;
    bool isFlying;

    protected override void OnSpawned()
    {
        scrollSpeed = view.GetCamScrollSpeed();
        Lib.SetChildrenInvisible(owner);
    }

    protected override void OnPhysicsStep()
    {
        delay += Time.Step;
        // The first, with place 0, waits 0.024 seconds and the third 0.072, so missiles from the
        // same muzzle string out.
        if (!isFlying && delay >= LaunchGap * (place + 1))
        {
            isFlying = true;
            Lib.SetChildrenVisible(owner);
        }
        if (isFlying) Fly();
        base.OnPhysicsStep();
    }

    void Fly()
    {
        // Stops at 1 after about 0.86 seconds; from then on the missile keeps its final speed and
        // angle.
        prog = Math.Min(1, prog + ArcRate * Time.Step);
        float x = Mathfx.Coserp(8.68f + place * 0.9345f, 2.67f, prog);
        float y = Mathfx.Sinerp(-2.67f, -12.015f, prog);
        owner.rotation = Turn.Euler(Mathfx.Hermite(0, 55, prog), 90, 0);
        body.velocity = new Vector3(scrollSpeed + x, y, 0);
    }
}
