/*
 * Builds one arm of the boss at a time, with its guns, burning length, breakable pieces and bullet
 * carousel. Build calls AddArm once the controller exists, since each arm keeps a reference to it.
 * The B05_Arm sits on a holder together with its Animator, and the limb below is what the poses
 * turn. SwirlBullet is the shot that the arm's carousel is given.
 */
namespace Shardwake;

/// <summary>Its four arms and what rides on them.</summary>
public static partial class BladeShipBoss
{
    /// <summary>
    /// Both guns sit at this distance, and the burning box takes its length and its middle from it.
    /// The four pieces are spaced by hand to fit into it.
    /// </summary>
    const float ArmLength = 4;

    static B05_Arm AddArm(SceneObject ship, B05_Controller boss, int number)
    {
        var arm = new B05_Arm
        {
            arm = number,
            bossController = boss,
            bulletCarousel = new B05_BulletCarousel(),
            anim = Poses(),
            wpn1 = new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, bulletsPerBlast = 2, spreadAngle = 8, bulletSpeed = 15, soundInterval = 2 },
            wpnSphericalShot = new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, bulletsPerBlast = 8, spreadAngle = 315, bulletSpeed = 6, soundInterval = 3 },
            carouselBulletPrefab = SwirlBullet,
            maxRotateTime = 8,
            maxRotateCycles = 2,
            rotateAccel = 0.6f,
            gunInterval = Difficulty.Pick(6.5f, 5, 4.2f),
            maxCarouselBullets = Difficulty.Pick(6, 8, 11),
        };
        // Arm and carousel point at each other, so this has to wait until both exist.
        arm.bulletCarousel.referenceArm = arm;
        // The holder starts inactive, and with it the limb, the guns and the arm's own script.
        SceneObject limb = new("Limb") { localEulerAngles = new Vector3(0, 270, 0) }, holder = new($"Arm {number}") { active = false };
        limb.Add(new MeshRenderer(BladeShipModels.Arm)).Gun(at: new(0, 0, ArmLength), arm.wpn1).Gun(at: new(0, 0, ArmLength), arm.wpnSphericalShot)
            .Child("Burns", at: new(0, 0.2f, ArmLength / 2), build: o =>
            {
                (o.tag, o.layer) = (Tags.DamageArea, Layers.EnemyShots);
                // Centred at half the arm's length, the box reaches from the root to the tip.
                o.Add(new BoxCollider(0.6f, 0.6f, ArmLength) { isTrigger = true });
            });
        arm.destructibleObjects = [.. Enumerable.Range(0, 4).Select(i =>
        {
            // Numbers run on from arm to arm without a clash: arm 1 has 4 to 7, arm 4 has 16 to
            // 19.
            var piece = new B05_ArmDestruction { serialNumber = 4 * number + i, explosionPrefab = EffectTemplates.Explosion };
            limb.Child("Piece", at: new(0, 0.3f, 0.8f + i), build: o => o.Add(piece));
            return piece;
        })];
        // The carousel hangs on the ship beside the holder, so it neither sleeps with the arm nor
        // turns with the limb.
        ship.Child(holder.Add(arm.anim).Child(limb).Add(arm)).Child($"Carousel {number}", build: o => o.Add(arm.bulletCarousel));
        return arm;
    }

    /// <summary>Posed by whoever has the arm: how it leans in its whirl, and how far its gun is raised.</summary>
    static Animator Poses()
    {
        // Each pose turns the limb about x alone. The 270 repeats the limb's resting turn; without
        // it the arm would swing round as soon as a pose is applied.
        AnimationState Pose(string name, float from, float to) =>
            new(name, 1) { tracks = [new("Limb", new(0, turn: new(from, 270, 0)), new(1, turn: new(to, 270, 0)))] };
        // With speed 0 no pose runs by itself; its progress has to be set from outside.
        return new Animator(Pose(B05_Arm.Swirl, -120, 120), Pose(B05_Arm.ShootA, 0, -40), Pose(B05_Arm.ShootB, 0, -66)) { speed = 0 };
    }

    static readonly Template SwirlBullet = new("SwirlBullet", o =>
    {
        (o.tag, o.layer) = (Tags.EnemyShot, Layers.EnemyShots);
        var body = new Body { lockZ = true };
        var screen = new ScreenBoundsCheck { despawnOffsetX = 4, despawnOffsetY = 4 };
        // It has no speed of its own. B05_SwirlBullet holds this same move and body, and can drive
        // them.
        var move = new Enm_ProjectileMove
        {
            speed = 0,
            maxLifetime = 240,
            blinkStart = 0,
            myRb = body,
            screenBoundsCheck = screen,
            impactParticle = EffectTemplates.EnemyShotImpact,
        };
        o.Child("Look", build: look => EnemyShotLooks.Bullet(look, 1.2f)).Add(body).Add(screen).Add(new SphereCollider(0.22f)).Add(move)
            .Add(new B05_SwirlBullet { rb = body, projectileMove = move, pfxB05BulletFlashPrefab = EffectTemplates.EnemyMuzzleFlash, share = Difficulty.Pick(0.6f, 0.83f, 0.88f) });
    });
}
