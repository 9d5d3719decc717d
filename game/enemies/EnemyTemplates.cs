/*
 * Defines the common enemies as templates, each a name and a lambda that chains health, model,
 * guns, bursts and a mover onto a SceneObject. Variants that differ in little come from the
 * factories Sentry, FromBehind and Support, while Curve and Sway supply the pieces of the spline
 * riders. Movers receive the very objects they drive, so an object is made first, then both added
 * and handed over. Difficulty is asked inside the lambdas, so its answer counts when an enemy is
 * built and not when this class loads.
 */
namespace Shardwake;

/// <summary>The enemies that spawners let out. Their guns say what they fire, their <c>Mov…</c> when, and some fire only on hard.</summary>
public static partial class EnemyTemplates
{
    /// <summary>
    /// Shared by each template here that shows EnemyModels.Gradship, so a change moves the hit box
    /// of them all.
    /// </summary>
    static readonly Vector3 smallHull = new(0.9f, 1.1f, 1.7f);

    /// <summary>
    /// GradshipSimple and the two from behind get no Gun. GradshipBig fires 3 bullets a blast, and
    /// its mover stops after 5 or 8 bursts.
    /// </summary>
    public static readonly Template
        Gradship = new("Gradship", o => o
            .Enemy(hp: (1, 2, 3), score: 200)
            .Model(EnemyModels.Gradship, new BoxCollider(smallHull))
            .Gun(at: new(0, 0, 1), new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, aimAtPlayer = true, bulletSpeed = 7 })
            .BurstsSmall()
            .Add(new MovGradshipDefault())),
        GradshipSimple = new("GradshipSimple", o => o
            .Enemy(hp: (1, 2, 3), score: 200)
            .Model(EnemyModels.Gradship, new BoxCollider(smallHull), new MovSubBarrelRoll { barrelRollSpeed = -180 })
            .BurstsSmall()
            .Add(new MovGradShipSimple())),
        GradshipSine = new("GradshipSine", o => o
            .Enemy(hp: (1, 2, 3), score: 200)
            .Model(EnemyModels.Gradship, new BoxCollider(smallHull))
            .Gun(at: new(0, 0, 1), new Enm_Weapon
            {
                projectile = EnemyShotTemplates.Bullet,
                aimAtPlayer = true,
                bulletBlasts = Difficulty.Pick(1, 1, 2),
                timeBetweenBlasts = 0.8f,
                bulletSpeed = Difficulty.Pick(5, 6, 6),
            })
            .BurstsSmall()
            .Add(new MovGradShipRtSine())),
        GradshipBig = new("GradshipBig", o => o
            .Enemy(hp: (8, 12, 16), score: 1000, margin: 2)
            .Model(EnemyModels.GradshipBig, new BoxCollider(2, 2.2f, 2.8f))
            .Gun(at: new(0, -0.4f, 1.6f), new Enm_Weapon
            {
                projectile = EnemyShotTemplates.Bullet,
                bulletsPerBlast = 3,
                spreadAngle = 28,
                bulletSpeed = Difficulty.Pick(6, 7, 8),
                sndGrpShotSound = Sounds.EnemyShotHeavy,
                soundInterval = 2,
            })
            .BurstsBig()
            .LeavesMuch()
            .Add(new MovGradShipBig())),
        GradshipFromBehind = FromBehind("GradshipFromBehind", isReversed: false),
        GradshipFromBehindLeft = FromBehind("GradshipFromBehindLeft", isReversed: true);

    public static readonly Template
        GradshipSupport = Support("GradshipSupport", isClose: false),
        GradshipSupportClose = Support("GradshipSupportClose", isClose: true);

    public static readonly Template
        SplineGradship = new("SplineGradship", o =>
        {
            // Curve must run before Gun: it gives the object its health and model as well as
            // returning the walker. In the swift variant below the order holds by itself, as the
            // argument of Add is evaluated first.
            var (walker, idle) = (Curve(o), Sway());
            o.Gun(at: new(0, 0, 0.8f), new Enm_Weapon { projectile = EnemyShotTemplates.Needle, aimAtPlayer = true })
                .Add(idle).Add(new MovSplineGradship { bezierWalker = walker, anim = idle });
        }),
        SplineGradshipSwift = new("SplineGradshipSwift", o => o.Add(new MovStandardSpline { bezierWalker = Curve(o) }));

    public static readonly Template SineFlyer = new("SineFlyer", o => o
        .Enemy(hp: (2, 3, 4), score: 250)
        .Model(EnemyModels.SineFlyer, new BoxCollider(0.8f, 1.4f, 1.4f))
        .Gun(at: new(0, 0, 0.8f), new Enm_Weapon { projectile = EnemyShotTemplates.Needle, aimAtPlayer = true })
        .BurstsSmall()
        .Add(new MovSinwaveStraight { variant = 0 }));

    /// <summary>
    /// The pair in onHard is blasts, then bullets per blast: (2, 3) means 2 blasts of 3, while (3,
    /// 1) means 3 blasts of one.
    /// </summary>
    public static readonly Template
        Turret = Sentry("Turret", first: 4, pause: 4, speed: 8, onHard: (2, 3)),

        // for places that race past: it fires soon, and its shots fly slowly against the ship
        TurretQuick = Sentry("TurretQuick", first: 1.3f, pause: 1.3f, speed: 5, onHard: (3, 1));

    /// <param name="first">Seconds on the screen before it fires.</param>
    public static Template Sentry(string name, float first, float pause, float speed, (int blasts, int bullets) onHard, Color lamp = default) => new(name, o =>
    {
        // Kept in a variable because guns and lamp are hung on it later, and MovTurret needs it as
        // its visor.
        var head = new SceneObject("Head") { layer = Layers.EnemyEnts, localPosition = new Vector3(0, 0.34f, 0) };
        var mount = new SceneObject("Base").Add(new MeshRenderer(EnemyModels.TurretBase)).Child(head.Add(new MeshRenderer(EnemyModels.TurretHead)));
        // Puts three guns on the one head, in this order: a single shot, two blasts of one, and
        // the pair from onHard.
        foreach (var (blasts, bullets) in new[] { (1, 1), (2, 1), onHard })
            head.Gun(at: new(0, 0, 1), new Enm_Weapon
            {
                projectile = EnemyShotTemplates.Bullet,
                bulletBlasts = blasts,
                bulletsPerBlast = bullets,
                spreadAngle = 24,
                bulletSpeed = speed,
            });
        // The mover gets the same base and head that are in the tree, so what it does to them
        // shows on the screen.
        o.Enemy(hp: (4, 6, 9), score: 250).Add(new SphereCollider(0.85f)).Child(mount).BurstsMedium().StaysBehind()
            .Add(new MovTurret { firstShot = first, shotIdle = pause, turretBase = mount, turretVisor = head });
        // A caller that gives no lamp passes the default colour, whose alpha is 0, and so gets
        // none.
        if (lamp.a > 0) head.Child("Lamp", build: l => l.Add(new SpriteRenderer { size = new(3), color = lamp }));
        // fewer come on easy, so each leaves more
        if (Difficulty.isEasy) o.LeavesMuch();
    });

    /// <summary>
    /// Unreversed, it starts right of the screen, crosses behind it to the left, and comes back
    /// from the left border towards the right. Reversed mirrors this.
    /// </summary>
    static Template FromBehind(string name, bool isReversed) => new(name, o => o
        .Enemy(hp: (1, 2, 3), score: 250, margin: 3)
        .Model(EnemyModels.Gradship, new BoxCollider(smallHull))
        .BurstsSmall()
        .ComesFromBehind(new MovGradShipBg2Fg { reverseDirection = isReversed }));

    /// <summary>
    /// isClose shortens the wait in the group: number 3 waits 9 ticks instead of 270 /
    /// Lib.vadTimeFac. It also fixes the bullet speed at 7 for each difficulty.
    /// </summary>
    static Template Support(string name, bool isClose) => new(name, o => o
        .Enemy(hp: (2, 3, 4), score: 250)
        .Model(EnemyModels.GradshipSupport, new SphereCollider(0.9f))
        .Gun(at: new(0, 0, 1.2f), new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, autoActivateOnSpawn = true, aimAtPlayer = true, bulletSpeed = isClose ? 7 : Difficulty.Pick(7, 10, 10) })
        .BurstsSmall()
        .Add(new MovB01GradshipSupport { isBoss05Variant = isClose }));

    /// <summary>A gradship that rides the curve of its group.</summary>
    static SplineWalker Curve(SceneObject o)
    {
        o.Enemy(hp: (1, 2, 3), score: 200)
            .Model(EnemyModels.SplineGradship, new BoxCollider(0.7f, 1.3f, 1.5f))
            .BurstsSmall();
        return o.OnCurve();
    }

    /// <summary>
    /// The first and last keys are equal, so the loop closes without a jump.
    /// </summary>
    static Animator Sway() => new(new AnimationState(MovSplineGradship.Idle, 1.2f, loops: true)
    {
        tracks = [new("Model", new(0, turn: new(0, 0, -25)), new(0.5f, turn: new(0, 0, 25)), new(1, turn: new(0, 0, -25)))],
    });
}
