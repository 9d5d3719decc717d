/*
 * Holds the templates of the hive's enemies, each a name with a function that furnishes a scene
 * object. Such a function chains health, collider, model, guns and burst, and gives the moving
 * behaviour references to the parts it has just made. Those parts are created within the function,
 * so each run gets its own, while meshes are shared. Kinds that differ in little go through one
 * helper: Appearer, Ring or Crawler. Grown hangs on a scaled model, and Fan makes the weapons of
 * turret and wasp.
 */
namespace Shardwake;

/// <summary>What lives in the hive. Only what grows on walls, wasps and woken bells shoot on every difficulty.</summary>
public static class HiveEnemies
{
    /// <summary>
    /// Eighty long and centred at 40, so that it begins at its own origin and reaches forward only.
    /// The Lurker hangs it at z 1, which makes the beam run from 1 to 81.
    /// </summary>
    static readonly Mesh gaze = new MeshBuilder("Gaze").Paint(Color.White).Box(new(0, 0, 40), new(0.07f, 0.07f, 80)).Build();

    /// <summary>Its first node is where it looks.</summary>
    public static readonly Template Lurker = new("Lurker", o =>
    {
        // Made ahead of the chain, since the same instance is both added to the object and handed
        // to MovLurker. The mesh is white, so its colour comes from here.
        var look = new MeshRenderer(gaze) { surface = Surface.Light, color = Paints.Amber * 1.3f };
        var shake = new PerlinObjectShake();
        o.Enemy(hp: (6, 9, 12), score: 800, margin: 3)
            .Add(new SphereCollider(1))
            .Grown(HiveEnemyModels.Lurker, 1.25f)
            .Child("Gaze", at: new(0, 0, 1), build: g => g.Add(look))
            .BurstsMedium().StaysBehind()
            .Add(shake).Add(new MovLurker { gaze = look, objShake = shake });
    });

    /// <summary>Its first node is where it spits; above it, it stands, else it hangs.</summary>
    public static readonly Template HiveTurret = new("HiveTurret", o =>
    {
        // The mouth is an object of its own, handed over as the neck. Its guns are its children,
        // so they turn along with it while the foot stays.
        var mouth = new SceneObject("Mouth") { localPosition = new Vector3(0, 1.5f, 0) };
        mouth.Grown(HiveEnemyModels.HiveTurretMouth, 1.2f);
        // Three guns in the same spot, with 1, 2 and 3 bullets and spreads of 0, 14 and 28.
        for (int bullets = 1; bullets <= 3; bullets++) mouth.Gun(at: new(0, 0, 1), Fan(bullets, 14));
        o.Enemy(hp: (4, 6, 9), score: 300, margin: 4)
            .Add(new SphereCollider(0.95f) { center = new(0, 0.9f, 0) })
            .Grown(HiveEnemyModels.HiveTurretFoot, 1.2f).Child(mouth)
            .BurstsMedium().StaysBehind()
            .Add(new MovHiveTurret { neck = mouth });
    });

    /// <summary>
    /// Both have the same body and health; isFree adds the egg and is passed on to the behaviour.
    /// </summary>
    public static readonly Template
        HiveAppearer = new("HiveAppearer", o => Appearer(o, isFree: false)),
        HiveHatchling = new("HiveHatchling", o => Appearer(o, isFree: true));

    /// <summary>
    /// These differ only in the noGapVariant that Ring passes to MovRingAppearer.
    /// </summary>
    public static readonly Template
        RingAppearer = new("RingAppearer", o => Ring(o, isClosed: false)),
        RingAppearerClosed = new("RingAppearerClosed", o => Ring(o, isClosed: true));

    public static readonly Template ShroomSquid = new("ShroomSquid", o =>
    {
        // First and last key are equal, so the loop closes without a jump. The stroke is the quick
        // change from flat at 0.62 to long at 0.75.
        var swim = new Animator(new AnimationState("Swim", 1.5f, loops: true)
        {
            tracks = [new("Model", new(0, scale: new(1.15f, 1.15f, 0.85f)), new(0.62f, scale: new(1.3f, 1.3f, 0.7f)), new(0.75f, scale: new(0.8f, 0.8f, 1.25f)), new(1, scale: new(1.15f, 1.15f, 0.85f)))],
        });
        o.Enemy(hp: (2, 3, 4), score: 300, margin: 2)
            .Model(HiveEnemyModels.Squid, new BoxCollider(1.4f, 1.4f, 2.2f))
            .Gun(at: new(0, 0, 1.2f), new Enm_Weapon { projectile = EnemyShotTemplates.Needle, aimAtPlayer = true, bulletSpeed = 6 })
            .BurstsSmall()
            .Add(swim).Add(new MovShroomSquid { bezierWalker = o.OnCurve(), anim = swim });
    });

    /// <summary>
    /// Crawler gives both the same body but no movement, so each adds its own: one walks a curve,
    /// the other is brought in by ComesFromBehind.
    /// </summary>
    public static readonly Template
        Trilo = new("Trilo", o => Crawler(o).Add(new MovTrilo { bezierWalker = o.OnCurve() })),
        TriloFromBehind = new("TriloFromBehind", o => Crawler(o).ComesFromBehind(new MovGradShipBg2Fg()));

    /// <summary>Comes in over the edge that is nearer; its first swoop ends at the height of its node.</summary>
    public static readonly Template Emerger = new("Emerger", o => o
        .Enemy(hp: (5, 8, 11), score: 800, margin: 3)
        .Add(new SphereCollider(1.1f))
        .Grown(HiveEnemyModels.Emerger, 1.7f)
        .Gun(at: new(0, 0.4f, 1.2f), new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, bulletBlasts = 2, aimAtPlayer = true, bulletSpeed = 8 })
        .BurstsMedium()
        .Add(new MovEmerger()));

    public static readonly Template TojuBell = new("TojuBell", o =>
    {
        // Widens and sinks in the first third, then takes the other two to return to the even
        // scale of 1.2 it started from.
        var breath = new Animator(new AnimationState("Breath", 2, loops: true)
        {
            tracks = [new("Model", new(0, scale: new(1.2f)), new(0.33f, scale: new(1.35f, 1.05f, 1.35f)), new(1, scale: new(1.2f)))],
        });
        var puffs = HiveEffects.Puffs();
        // The bell has no gun. Its ring comes from this component, which MovTojuBell receives as
        // its retaliator.
        var burst = new CreateObject { objectToCreate = EnemyShotTemplates.Ring };
        o.Enemy(hp: (8, 12, 16), score: 1000, margin: 2)
            .Model(HiveEnemyModels.Bell, new SphereCollider(1.1f))
            .Child("Puffs", at: new(0, -1, 0), build: p => p.Add(puffs))
            .BurstsMedium()
            .Add(burst).Add(breath).Add(new MovTojuBell { anim = breath, pfxSys = puffs, retaliator = burst });
    });

    public static readonly Template TojuWasp = new("TojuWasp", o =>
    {
        // Scales Body and what hangs on it, but not the collider, the smoke or the guns, which sit
        // on the root. Whoever changes it has to fit the radius of 1.8 and the places of the guns
        // by hand.
        const float size = 1.5f;
        // A side of -1 mirrors the one wing mesh across x, so left and right need no models of
        // their own.
        static SceneObject Wing(float side) => new SceneObject("Wing") { localScale = new Vector3(side, 1, 1) }
            .Add(new MeshRenderer(HiveEnemyModels.WaspWing) { surface = Surface.Glass });
        var smoke = HiveEffects.Puffs();
        var buzz = new AudioSource { clip = SoundBank.Clip(Sounds.WaspBuzz), loops = true };
        SceneObject body = new("Body") { localScale = new Vector3(size) }, abdomen = new("Abdomen") { localPosition = new Vector3(0, -0.1f, -0.7f) };
        var wings = new SceneObject("Wings") { localPosition = new Vector3(0, 0.6f, 0) }.Child(Wing(1)).Child(Wing(-1));
        // The tracks move Body alone, so the root is left to the movement. Attack leans forward by
        // 12, holds that, rears up to -62 and ends in the pose in which OnHold begins. OutIdle
        // names no next state and ends pitched by 18.
        var anim = new Animator(
            new AnimationState(MovTojuWasp.OnHold, 1.6f, loops: true)
            {
                tracks = [new("Body", new(0, new(0, 0, 0), new(0, 0, 0)), new(0.5f, new(0, 0.3f, 0), new(-4, 0, 0)), new(1, new(0, 0, 0), new(0, 0, 0)))],
            },
            new AnimationState(MovTojuWasp.Attack, 4.5f, next: MovTojuWasp.OnHold)
            {
                tracks = [new("Body", new(0, new(0, 0, 0), new(0, 0, 0)), new(0.06f, turn: new(12, 0, 0)), new(0.55f, turn: new(12, 0, 0)),
                    new(0.72f, new(0, 0.4f, 0), new(-62, 0, 0)), new(0.8f, turn: new(-40, 0, 0)), new(1, new(0, 0, 0), new(0, 0, 0)))],
            },
            new AnimationState(MovTojuWasp.OutIdle, 1.4f) { tracks = [new("Body", new(0, turn: new(0, 0, 0)), new(1, turn: new(18, 0, 0)))] });
        o.Enemy(hp: (50, 75, 100), score: 5000, margin: 5)
            .Add(new SphereCollider(1.8f))
            .Child(body.Add(new MeshRenderer(HiveEnemyModels.WaspBody)).Child(wings)
                .Child(abdomen.Add(new MeshRenderer(HiveEnemyModels.WaspAbdomen))))
            .Child("Smoke", build: s => s.Add(smoke))
            .Add(anim).Add(buzz).BurstsBig()
            .Add(new MovTojuWasp { buzz = buzz, anim = anim, tojuWaspMissile = EnemyTemplates.Slimeball, abdomen = abdomen, goWings = wings, pfxScorch = smoke });
        // for each difficulty one in the left hand and one in the right
        for (int bullets = 2; bullets <= 4; bullets++)
            foreach (float hand in (ReadOnlySpan<float>)[-0.8f, 0.8f]) o.Gun(at: new(0, hand, 2.2f), Fan(bullets, 14));
    });

    /// <summary>
    /// Returns the object it was given, so that the caller can chain a movement to it.
    /// </summary>
    static SceneObject Crawler(SceneObject o) => o
        .Enemy(hp: (1, 2, 3), score: 150, margin: 2)
        .Model(HiveEnemyModels.Trilo, new BoxCollider(1.2f, 1, 2.4f))
        .BurstsSmall();

    /// <summary>
    /// The spread is the whole angle between the outermost bullets, hence one gap fewer than
    /// bullets: 4 of them 14 apart give 42, and a single one gives 0. Bullets must be at least 1,
    /// as 0 would make the spread negative.
    /// </summary>
    static Enm_Weapon Fan(int bullets, float apart) => new()
    {
        projectile = EnemyShotTemplates.Bullet,
        bulletsPerBlast = bullets,
        spreadAngle = apart * (bullets - 1),
        bulletSpeed = 8,
        sndGrpShotSound = bullets > 1 ? Sounds.EnemyVolley : Sounds.EnemyShot,
    };

    /// <summary>
    /// Puts the scale on a child named Model and returns the parent, so colliders, guns and other
    /// children of the parent keep their own measure.
    /// </summary>
    static SceneObject Grown(this SceneObject o, Mesh mesh, float size) => o.Child("Model", build: m =>
    {
        m.localScale = new Vector3(size);
        m.Add(new MeshRenderer(mesh));
    });

    /// <summary>
    /// The egg exists only for the free variant; otherwise the behaviour gets null for it. It hangs
    /// on the root beside Body, 1.7 below, so moving Body leaves it where it is.
    /// </summary>
    static void Appearer(SceneObject o, bool isFree)
    {
        var hull = new SphereCollider(0.8f);
        var body = new SceneObject("Body").Grown(HiveEnemyModels.HiveAppearer, 1.4f);
        var egg = isFree ? new SceneObject("Egg") { localPosition = new Vector3(0, -1.7f, 0) }.Add(new MeshRenderer(SceneryModels.Find("HiveEgg"))) : null;
        o.Enemy(hp: (1, 2, 3), score: 150, margin: 2)
            .Add(hull).Child(body)
            .BurstsSmall()
            .Add(new MovHiveAppearer { body = body, coll = hull, appearEffect = HiveEffects.Hatch, isFreeVariant = isFree, egg = egg });
        // Only a free one has an egg to attach, and the seam goes on the egg so that both stay
        // together.
        if (egg != null) o.Child(egg.Child("Seam", build: s => s.Add(new MeshRenderer(HiveEnemyModels.HatchingSeam))));
    }

    /// <summary>The ring is wider than the screen: whoever is on it must not count as gone.</summary>
    static void Ring(SceneObject o, bool isClosed)
    {
        // The yaw of 270 is on Body, so the root with its collider stays unturned and the
        // behaviour can handle Body by itself.
        var body = new SceneObject("Body") { localEulerAngles = new Vector3(0, 270, 0) }.Grown(HiveEnemyModels.RingAppearer, 1);
        o.Enemy(hp: (1, 2, 2), score: 150, margin: 14)
            .Add(new SphereCollider(0.8f)).Child(body)
            .BurstsSmall()
            .Add(new MovRingAppearer { body = body, noGapVariant = isClosed });
    }
}
