namespace Shardwake;

/// <summary>An enemy's bullet: it flies straight in the plane of play, blinks before it ends, and can be cancelled.</summary>
public sealed class Enm_ProjectileMove : Component
{
    const float BlinkRate = 60, Standstill = 0.001f, FastestRail = 1.6f;

    /// <summary>Units a second.</summary>
    public float speed = 10;

    /// <summary>Other than 0: it starts at a standstill and gains this share of what is missing each tick.</summary>
    public float acceleration;

    /// <summary>Cancelled: it ends in its next step.</summary>
    public bool destroyed;

    /// <summary>Ticks; 0 never blinks.</summary>
    public float maxLifetime = 100, blinkStart = 75;
    public bool lockToPlayArea = true;
    public bool manuallyCheckForBulletBlade;

    /// <summary>Slows almost to a stop, then shoots off.</summary>
    public bool activateB03SpreadBehaviour;

    /// <summary>Its nose gives the direction, in place of the bullet's own.</summary>
    public SceneObject? altTransform;
    public Template? impactParticle;
    public string shotSound = "";

    /// <summary>What blinks.</summary>
    public SceneObject? goVisual;

    [Needed] public Body myRb = null!;
    [Needed] public ScreenBoundsCheck screenBoundsCheck = null!;

    float lifetime, targetSpeed, sineProg;
    Vector3 drift;

    /// <summary>Not seen before it flies: fired inside a wall it never does.</summary>
    protected override void OnSpawned() => goVisual?.active = false;

    protected override void OnStarted()
    {
        goVisual?.active = true;
        Audio.Play(shotSound, owner.position);
        drift = Drift();
        myRb.velocity = (altTransform ?? owner).forward * speed + drift;
        if (acceleration != 0) (targetSpeed, speed) = (speed, Standstill);
        if (lockToPlayArea) owner.position = owner.position with { Z = view.linkedEntCenter!.position.Z };
    }

    protected override void OnPhysicsStep()
    {
        lifetime += Clock.ticks;
        bool isOver = lifetime > maxLifetime || screenBoundsCheck.enmLeaving;
        if (destroyed || isOver || stage.killBullets)
        {
            if (!isOver) Burst(owner.position, Quaternion.Identity);
            Pool.Despawn(owner);
            return;
        }
        if (blinkStart > 0 && lifetime > blinkStart) Blink();
        if (acceleration != 0) Approach(targetSpeed, MathF.Abs(acceleration));
        if (activateB03SpreadBehaviour)
            Approach((lifetime < 20 ? 5 : 40) * Lib.vadDistOverTimeFac, lifetime < 20 ? 0.1f : 0.4f);
        if (manuallyCheckForBulletBlade && view.playerShip is { } ship && ship.bulletBladeScript.Cuts(owner.position)) Cancel();
    }

    /// <summary>Where the rail races it is carried along, so that one can still see it come.</summary>
    public static Vector3 Drift()
    {
        var rail = view.entCenterHandler!;
        return rail.movementDirection * (rail.camSpeedBase * MathF.Max(0, rail.camSpeedFactor - FastestRail));
    }

    void Blink()
    {
        sineProg = (sineProg + BlinkRate * Clock.ticks) % 360;
        goVisual?.active = sineProg >= 120;
    }

    void Approach(float wanted, float rate)
    {
        speed = Clock.Toward(speed, wanted, rate);
        myRb.velocity = owner.forward * speed + drift;
    }

    /// <summary>The blade has cut it; that counts once.</summary>
    public void Cancel()
    {
        if (destroyed) return;
        destroyed = true;
        foreach (var collider in owner.All<Collider>()) collider.enabled = false;
        game.SVG_BulletsCancelled++;
        if (TutorialGates.current is { } tutorial) tutorial.tutBulletsCancelled++;
    }

    protected override void OnContactEntered(Contact contact)
    {
        Burst(contact.point, Turn.Between(Vector3.UnitY, contact.normal));
        Pool.Despawn(owner);
    }

    void Burst(Vector3 at, Quaternion turn)
    {
        if (impactParticle != null) Pool.Spawn(impactParticle, at, turn);
    }
}
