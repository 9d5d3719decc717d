namespace Shardwake;

/// <summary>
/// Rises behind the plane of play to the height that it was given, falls back there past the ship, then races forward ever
/// faster.
/// </summary>
public sealed class ProjectileBladeShipMissile : Component
{
    const float TopSpeed = 120;

    /// <summary>Where it starts: who flies above the launcher could not see it in time.</summary>
    const float Depth = 4;

    [Needed] public ScreenBoundsCheck screenBoundsCheck = null!;
    [Needed] public Template transImpactFxPrefab = null!;
    [Needed] public SceneObject goMissileMesh = null!, goExhaustContainer = null!;
    [Needed] public Renderer rendExhaust = null!;

    /// <summary>Written distance from where it started; the launcher sets it.</summary>
    public float missileTargetY;
    public bool manuallyCheckForBulletBlade = true;
    public string sndGrpMissileGo = Sounds.EnemyMissile;

    /// <summary>It has the height at which it will come back.</summary>
    public bool isLevel => prog == 1;

    float baseSpeed = 30, baseY, prog, sinProg = -45, exhaust = 0.1f;
    bool isRacing;

    protected override void OnSpawned()
    {
        owner.eulerAngles = new Vector3(-45, 90, 0);
        Burn();
    }

    protected override void OnStarted() => baseY = owner.position.Y;

    protected override void OnFrame()
    {
        if (screenBoundsCheck.enmLeaving)
        {
            Pool.Despawn(owner);
            return;
        }
        if (manuallyCheckForBulletBlade && view.playerShip is { } ship && ship.bulletBladeScript.Cuts(owner.position))
        {
            game.SVG_BulletsCancelled++;
            Burst();
            return;
        }
        Fly();
        Burn();
    }

    void Fly()
    {
        if (sinProg >= 90) baseSpeed = Math.Min(baseSpeed + 5 * Clock.ticks, TopSpeed);
        sinProg = Math.Min(sinProg + 9 * Clock.ticks, 270);
        Clock.Advance(ref prog, 0.08f);
        float risen = MathF.Sin(prog * MathF.PI / 2), speed = -baseSpeed * MathF.Sin(sinProg * MathF.PI / 180);
        owner.position = new Vector3(
            owner.position.X + owner.forward.X * speed * Lib.vadDistOverTimeFac * Time.delta,
            baseY + missileTargetY * Lib.vadDistFac * risen,
            view.linkedEntCenter!.position.Z + Depth * (1 - prog));
        owner.eulerAngles = new Vector3(-45 * (1 - risen), 90, 0);
        goMissileMesh.Rotate(new Vector3(0, prog * 60 * Clock.ticks, 0));
    }

    void Burn()
    {
        if (!isRacing && sinProg >= 180)
        {
            isRacing = true;
            Audio.Play(sndGrpMissileGo, owner.position);
        }
        exhaust = Clock.Toward(exhaust, isRacing ? 1 : 0.4f, 0.1f);
        goExhaustContainer.localScale = new Vector3(exhaust);
        Lib.SetAlpha(rendExhaust, isRacing ? 1 : 0.2f);
    }

    /// <summary>Shards don't stop it.</summary>
    protected override void OnContactEntered(Contact contact)
    {
        if (contact.tag != Tags.ForceShard) Burst();
    }

    void Burst()
    {
        Pool.Spawn(transImpactFxPrefab, owner.position);
        Pool.Despawn(owner);
    }
}
