/*
 * Puts the fighting Dagger together and hands it to a B05_Controller, which gets references to all
 * the parts it needs. Build takes the bare hull, gives its four moving parts colliders, then makes
 * core, guns, orb spawners, wings and glows through small helpers that attach a part to the ship
 * and return it. The arms come last because they need the finished controller. The templates in
 * the fields are for what leaves the ship during the fight: lost shells, lentoids and helpers.
 */
namespace Shardwake;

/// <summary>The parts of the Dagger in its last fight. Difficulty is in its guns, not in what it does.</summary>
public static partial class BladeShipBoss
{
    /// <summary>
    /// Name of the wing Animator's parameter. Setting it to 1 on the Animator from AddWings is what
    /// lets the wings leave Folded.
    /// </summary>
    public const string WingsOut = "WingsOut";

    static readonly ParticleStyle charging = new()
    {
        rate = 90,
        speed = (0.5f, 3),
        life = (0.2f, 0.6f),
        size = (0.2f, 0.6f),
        endSize = 0.2f,
        color = Paints.Ember * 2,
        endColor = Paints.Magenta.WithAlpha(0),
        radius = 1.2f,
    };

    /// <summary>Half of its skin, on its way out of the picture.</summary>
    public static readonly Template LostShell = new("LostShell", o => o
        .Add(new AutoDespawn(3))
        .Child("Shell", build: s => s
            .Add(new MeshRenderer(BladeShipModels.Shell))
            .Add(new Flare { seconds = 2.9f, speed = new(2, 9, -3), spin = new(70, 40, 190), endSize = 0.8f, fades = false })
            .Add(new Barrage(EffectTemplates.SmallExplosion) { count = 8, pause = 0.16f, reach = new(1, 1, 3) })));

    /// <summary>
    /// MovLentoid flies it in for 26 ticks, waits 12 more and then fires this gun once, except on
    /// easy or when the player is nearer than 7.
    /// </summary>
    public static readonly Template Lentoid = new("Lentoid", o => o
        .Enemy(hp: (2, 3, 4), score: 200, margin: 40)
        .Model(BladeShipBossModels.Lentoid, new SphereCollider(0.8f), new RotateConstantly(0, 14, 0))
        .Gun(at: default, new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, aimAtPlayer = true, bulletSpeed = 7 })
        .BurstsSmall()
        .Add(new MovLentoid()));

    // where it has left, from a corner
    static readonly Template
        helpFromTop = BossParts.Help("HunterHelpTop", EnemyTemplates.GradshipSupportClose, (3, 4, 5), height: -5),
        helpFromBottom = BossParts.Help("HunterHelpBottom", EnemyTemplates.GradshipSupportClose, (3, 4, 5), height: 5);

    /// <param name="warning">Asleep until it rams.</param>
    public static SceneObject Build(SceneObject warning)
    {
        var (ship, body) = BladeShipTemplates.Hull("Dagger");
        ship.layer = Layers.EnemyEnts;
        // Shells and middle parts are hit on their own, so each one's model gets its own layer and
        // collider.
        foreach (var part in (Animator[])[body.animShellUpper, body.animShellLower, body.animMidUpper, body.animMidLower])
        {
            bool isShell = part == body.animShellUpper || part == body.animShellLower;
            // Hull has to give each of these parts a child called Model; without one the next line
            // fails on null.
            var model = part.owner.Find("Model")!;
            model.layer = Layers.EnemyEnts;
            // Shells get a wider and higher box than the middle parts beneath them. The centre is
            // in the model's own space, so one value serves all four.
            model.Add(new BoxCollider(isShell ? new(2, 1.1f, 8) : new(1.3f, 0.9f, 8)) { center = new(0, 0.95f, -0.8f) });
        }
        // Most of the guns come in pairs at opposite heights, such as 0.9 and -0.9, for the upper
        // and lower half. Where Difficulty.Pick is used it changes only the number of bullets, not
        // spread or speed.
        var boss = new B05_Controller
        {
            body = body,
            coreHpManager = AddCore(ship.Find("Core")!),
            objShakeGlobal = new PerlinObjectShake(),
            exhaustMidPartUpper = BladeShipTemplates.Exhaust<B05_Exhaust>(ship, 0.5f),
            exhaustMidPartLower = BladeShipTemplates.Exhaust<B05_Exhaust>(ship, -0.5f),
            orbSpawnerMidPartA = Orbs(ship, 90),
            orbSpawnerMidPartB = Orbs(ship, -90),
            myWpnShellUpper603 = Gun(ship, 0.9f, bullets: Difficulty.Pick(2, 3, 3), spread: 12, speed: 9.5f),
            myWpnShellLower603 = Gun(ship, -0.9f, bullets: Difficulty.Pick(2, 3, 3), spread: 12, speed: 9.5f),
            myWpnShellUpper605 = Gun(ship, 1.2f, bullets: Difficulty.Pick(2, 3, 4), spread: 40, speed: 7.5f),
            myWpnShellLower606 = Gun(ship, -1.2f, bullets: Difficulty.Pick(1, 2, 3), spread: 30, speed: 7.5f),
            myWpnMidUpper = Gun(ship, 0.4f, bullets: 1, spread: 0, speed: 10, aims: true),
            myWpnMidLower = Gun(ship, -0.4f, bullets: 1, spread: 0, speed: 10, aims: true),
            myWpnTail = [Gun(ship, 1.4f, bullets: 2, spread: 40, speed: 5, z: -4.6f), Gun(ship, -1.4f, bullets: 2, spread: 40, speed: 5, z: -4.6f)],
            animMidPartWings = AddWings(ship),
            pfxChargeShellUpper = Charge(ship, 1.2f),
            pfxChargeShellLower = Charge(ship, -1.2f),
            goWarning = warning,
            lentoidPrefab = Lentoid,
            enemySpawnerTopPrefab = helpFromTop,
            enemySpawnerBottomPrefab = helpFromBottom,
        };
        // Only the objects that carry the exhausts are switched off; the controller keeps its
        // references and can wake them.
        boss.exhaustMidPartUpper.owner.active = boss.exhaustMidPartLower.owner.active = false;
        // Arms are numbered from 1 to 4, and AddArm builds its names and piece numbers on that.
        // The controller has to exist already, as it is passed to each.
        boss.arms = [.. Enumerable.Range(1, 4).Select(arm => AddArm(ship, boss, arm))];
        (boss.state, ship.localPosition) = (B05_Controller.Entering, boss.initialStartPos);
        // The controller goes on last, when its fields, arms, first state and starting place are
        // all set.
        return ship.Add(new ScreenBoundsCheck()).Add(boss.objShakeGlobal).Add(boss);
    }

    static Enm_HP_Manager AddCore(SceneObject core)
    {
        // The core has the same 395 points on each difficulty.
        core.Part(hp: (395, 395, 395), score: 5000).Add(new SphereCollider(1.15f));
        // Part has to come first, as it brings the Enm_Kill. With this set the core stays when its
        // points are gone, and the controller's reference to its hp manager stays good.
        core.Get<Enm_Kill>()!.dontDestroyOnDeath = true;
        return core.Get<Enm_HP_Manager>()!;
    }

    static OrbSpawner Orbs(SceneObject ship, float turn)
    {
        var orbs = new OrbSpawner { energyOrb = ItemTemplates.EnergyOrb, orbsAmount = 12, orbsDistance = 4 };
        // Called with 90 and -90, which turns the two spawners to opposite sides about the ship's
        // x axis.
        ship.Child("Orbs", turn: new(turn, 0, 0), build: o => o.Add(orbs));
        return orbs;
    }

    /// <summary>
    /// The default z of 5.4 puts a gun at the front; the tail guns pass -4.6. What is returned is
    /// the very weapon hung on the ship, so the controller fires it directly.
    /// </summary>
    static Enm_Weapon Gun(SceneObject ship, float height, int bullets, float spread, float speed, float z = 5.4f, bool aims = false)
    {
        var gun = new Enm_Weapon
        {
            projectile = EnemyShotTemplates.Bullet,
            bulletsPerBlast = bullets,
            spreadAngle = spread,
            bulletSpeed = speed,
            aimAtPlayer = aims,
            soundInterval = 2,
        };
        ship.Gun(at: new(0, height, z), gun);
        return gun;
    }

    static Particles Charge(SceneObject ship, float height)
    {
        // Both glows share one style and stay dark until they are told to play.
        var glow = new Particles(charging) { surface = EffectPictures.Fire, playsAtOnce = false };
        ship.Child("Charge", at: new(0, height, 3), build: o => o.Add(glow));
        return glow;
    }

    /// <summary>Folded along the hull until they are needed.</summary>
    static Animator AddWings(SceneObject ship)
    {
        // One swing serves both wings, as the lower one hangs from a parent turned by 180 degrees.
        // The tracks name the inner objects, so that turn of the parent is left alone.
        PoseTrack[] Swing(float from, float to) =>
            [.. new[] { "Upper wing", "Lower wing" }.Select(wing => new PoseTrack(wing, new(0, turn: new(from, 0, 0)), new PoseKey(1, turn: new(to, 0, 0))))];
        // Folded holds at -96 degrees until WingsOut is 1, Swinging opens to 0 in 0.7 seconds, and
        // Out then repeats. No exit leads back, so the wings do not fold again by themselves.
        var anim = new Animator(
            new AnimationState("Folded", 1, loops: true) { exits = [(WingsOut, 1, "Swinging")], tracks = Swing(-96, -96) },
            new AnimationState("Swinging", 0.7f, next: "Out") { tracks = Swing(-96, 0) },
            new AnimationState("Out", 1, loops: true));
        ship.Child("Wings", build: wings => wings.Add(anim)
            .Child("Upper", at: new(0, 1.3f, -1.5f), build: o => o.Child("Upper wing", build: w => w.Add(new MeshRenderer(BladeShipModels.Wing))))
            .Child("Lower", at: new(0, -1.3f, -1.5f), turn: new(0, 0, 180), build: o => o.Child("Lower wing", build: w => w.Add(new MeshRenderer(BladeShipModels.Wing)))));
        return anim;
    }
}
