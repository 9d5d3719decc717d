namespace Shardwake;

/// <summary>Rides its carousel until that lets it go. Then it turns to the ship, flashes, and is off: the rightmost last.</summary>
public sealed class B05_SwirlBullet : Component
{
    const float DelayPerUnit = 0.03f / Lib.vadDistFac, TopSpeed = 92 * Lib.vadDistOverTimeFac;

    /// <summary>How far out it drifts before it leaves: the sign that it will.</summary>
    const float Widest = 8;

    [Needed] public Body rb = null!;
    [Needed] public Enm_ProjectileMove projectileMove = null!;
    [Needed] public Template pfxB05BulletFlashPrefab = null!;

    /// <summary>How much of the full speed it flies at.</summary>
    public float share = 1;

    B05_BulletCarousel? bulletCarousel;
    float? timer;
    float prog;
    bool isOff;

    protected override void OnSpawned() => bulletCarousel = owner.GetInParents<B05_BulletCarousel>();

    protected override void OnFrame()
    {
        if (isOff) Fly();
        else Ride();
    }

    void Ride()
    {
        if (bulletCarousel is { alive: true, isWidening: true })
            owner.localPosition = Clock.Toward(owner.localPosition, Vector3.Normalize(owner.localPosition) * Widest, 0.06f);
        if (bulletCarousel is not { alive: true, releaseBullets: false }) Wait();
    }

    void Wait()
    {
        float left = timer ?? (owner.position.X - view.linkedEntCenter!.position.X) * DelayPerUnit;
        isOff = Clock.CountDown(ref left);
        timer = left;
        if (!isOff) return;
        owner.SetParent(null);
        owner.LookAt(view is { playerStats.canBeTargeted: true, linkedPlayerShip: { } ship } ? ship.position : owner.position - Vector3.UnitX);
        Pool.Spawn(pfxB05BulletFlashPrefab, owner.position);
    }

    void Fly()
    {
        Clock.Advance(ref prog, 0.08f);
        projectileMove.speed = Mathfx.Coserp(0, TopSpeed * share, prog);
        rb.velocity = owner.forward * projectileMove.speed;
    }
}
