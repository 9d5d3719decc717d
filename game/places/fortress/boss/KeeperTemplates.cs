namespace Shardwake;

/// <summary>What the last boss fires, and what is left of it.</summary>
public static class KeeperTemplates
{
    static readonly Color hot = new(2.2f, 1.9f, 1.4f), ember = new(1.9f, 0.5f, 0.8f), dawn = new(2, 1.6f, 1);

    static readonly Mesh[] pieces = [.. Enumerable.Range(1, 4)
        .Select(seed => new MeshBuilder("MaskPiece").Paint(seed % 2 == 0 ? Paints.Marble : Paints.Violet).Rock(default, 0.34f, seed, detail: 1, bumps: 0.7f).Build())];

    /// <summary>Ticks in which the bare light gathers before it strikes.</summary>
    public const float Gathers = 17;

    /// <summary>In units a second, for all its bullets.</summary>
    public static float bulletSpeed => Difficulty.Pick(8, 9.5f, 11);

    public static readonly Template WaveShot = new("KeeperWave", o =>
    {
        o.tag = Tags.EnemyShot;
        o.layer = Layers.EnemyShots;
        var wave = new B06_WaveShot { screenBoundsCheck = new() { despawnOffsetX = 2, despawnOffsetY = 4 }, coll = new BoxCollider(0.5f, 1.9f, 0.5f) };
        o.Add(new MeshRenderer(KeeperModels.Wave) { surface = Surface.Light }).Add(wave.screenBoundsCheck).Add(wave.coll).Add(wave);
    });

    public static readonly Template BigBullet = new("KeeperBigBullet", o => o
        .Shot(0.36f, look => EnemyShotLooks.Bullet(look, 1.9f))
        .Child("Tail", build: t => t.Add(new TrailRenderer { width = 0.4f, seconds = 0.22f, color = Paints.Ember * 0.8f }))
        .Add(new B06_BigBullet { body = o.Get<Body>()! }));

    public static readonly Template Atom = new("KeeperAtom", o =>
    {
        var atom = new B06_Atm { screenBoundsCheck = new() { despawnOffsetX = 3, despawnOffsetY = 3 }, bullet = EnemyShotTemplates.Bullet };
        o.Add(atom.screenBoundsCheck).Add(new SpriteRenderer { size = new(2.4f), surface = EffectPictures.Star, color = Paints.Ember }).Add(atom);
    });

    static readonly Template laser = new("KeeperLaser", o =>
    {
        var beam = EnemyShotTemplates.Laser.Build();
        var laser = beam.Get<Enm_Weapon_Laser>()!;
        // before crimson a dark red line is lost
        (laser.warningBeamMaxAlpha, laser.rendWarningBeam.color) = (0.8f, new(1, 0.75f, 0.8f));
        o.Child(beam).Add(new B06_CoreLaser { laser = laser });
    });

    /// <summary>Where they begin: the harder the game, the more.</summary>
    static readonly Vector3[] lines = [new(-10, 9, 0), new(-3, 9, 0), new(4, 9, 0), new(11, 9, 0), new(-6, -9, 0), new(6, -9, 0)];

    public static readonly Template LaserFan = new("KeeperLaserFan", o =>
        o.Add(new B06_LaserSpawner { laser = laser, spawnPositions = [.. lines[..Difficulty.Pick(4, 5, 6)]] }));

    /// <summary>From straight away from the ship round to it: the middle is shut last.</summary>
    public static readonly Template
        Sweep = CoreWeapon("KeeperSweep", new(0, 165, 0.03f, 2.6f)),
        SlowSweep = CoreWeapon("KeeperSlowSweep", new(0, 180, 0.03f, 8.5f), bullets: 5, spread: 34),
        LongSweep = CoreWeapon("KeeperLongSweep", new(0, 360, 0.015f, 3.6f)),
        // open only straight ahead of it and behind it
        Wreath = CoreWeapon("KeeperWreath", new(90, 90, 0.03f, 20), bullets: 9, spread: 144),
        Volleys = CoreWeapon("KeeperVolleys", new(90, 90, 0.01f, 10), bullets: 3, spread: 20),
        Spiral = CoreWeapon("KeeperSpiral", new(120, 150, 0.01f, 5, bigBullets: 5)),
        WideSpiral = CoreWeapon("KeeperWideSpiral", new(60, 110, 0.01f, 6));

    public static readonly Template BrokenHead = new("BrokenHead", o => o
        .Add(new AutoDespawn(2.6f))
        .Child(EffectTemplates.BigExplosion.Build())
        .Debris(pieces, 34, speed: 10, size: 2.6f)
        .Streamers(hot, 9, speed: 15, width: 0.3f)
        .Flash(hot, 16, 0.3f, shape: EffectPictures.Star)
        .Ring(ember, 22, 0.8f)
        .Lamp(hot, 22, 0.6f));

    /// <summary>Where the core was, far away, there is a star for a while.</summary>
    public static readonly Template LastBlast = new("LastBlast", o => o
        .Add(new AutoDespawn(10))
        .Flash(dawn, 150, 7, shape: EffectPictures.Star)
        .Flash(dawn * 0.7f, 90, 5)
        .Ring(dawn, 170, 4)
        .Ring(ember * 0.6f, 110, 5, delay: 0.4f));

    /// <summary>A cover comes off and falls, as large as it was.</summary>
    public static void Drop(SceneObject cover)
    {
        World.current.Add(new SceneObject("Cover") { localPosition = cover.position, localRotation = cover.rotation }
            .Add(new MeshRenderer(cover.Get<MeshRenderer>()!.mesh) { surface = GrownStone.Surface })
            .Add(new Flare { size = cover.worldScale.X, endSize = 0.2f, seconds = 2.2f, fades = false, speed = new(-1, -5, 9), spin = new(70, 20, 110) })
            .Add(new AutoDespawn(2.2f)));
        cover.active = false;
    }

    static Template CoreWeapon(string name, B06_CoreWeapon.Pattern pattern, int bullets = 1, float spread = 0) => new(name, o =>
    {
        SceneObject[] arms = [new("Upper arm"), new("Lower arm")];
        foreach (var arm in arms)
            o.Child(arm.Gun(at: new(0, 0, 1.7f), new Enm_Weapon
            {
                projectile = EnemyShotTemplates.Bullet,
                bulletsPerBlast = bullets,
                spreadAngle = spread,
                bulletSpeed = bulletSpeed,
                // its fire hangs at the core for a moment: who is near sees it open
                acceleration = 0.2f,
                sndGrpShotSound = "",
            }));
        o.Add(new B06_CoreWeapon { pattern = pattern, arms = arms, bigBullet = BigBullet });
    });
}
