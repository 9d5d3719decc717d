/*
 * Defines the templates for enemy bullets, needles and missiles, the ring of bullets, the laser
 * and the blade ship's missile. The plain shots go through the private Shot, which wraps the
 * public Shot extension in a template and sets the hanging flag. Ring fires Bullet from a
 * short-lived gun, while Laser and BladeShipMissile put together their own trees. Components that
 * steer other objects are handed the same instances that are hung in the tree, so the two must be
 * kept in step.
 */
namespace Shardwake;

/// <summary>All that enemies fire.</summary>
public static class EnemyShotTemplates
{
    /// <summary>
    /// The number is the radius that hits, and it is set apart from the look. Bullet is drawn with
    /// a ball of size 0.72 but hits within 0.19; BigBullet enlarges the look by 1.6 and needs its
    /// own 0.3 to match.
    /// </summary>
    public static readonly Template
        Bullet = Shot("EnemyBullet", 0.19f, EnemyShotLooks.Bullet),
        BigBullet = Shot("EnemyBigBullet", 0.3f, look => EnemyShotLooks.Bullet(look, 1.6f)),
        Needle = Shot("EnemyNeedle", 0.16f, EnemyShotLooks.Needle),
        Missile = Shot("EnemyMissile", 0.2f, EnemyShotLooks.Missile),
        // hangs in the air for a second, then races on
        Hanging = Shot("EnemyHangingBullet", 0.19f, EnemyShotLooks.Bullet, hangs: true);

    /// <summary>What something throws around it at its end: a ring of bullets, denser on harder games.</summary>
    public static readonly Template Ring = new("BulletRing", o =>
    {
        // The fan is one gap short of a full turn, or the last bullet would lie on the first. Six
        // bullets span 300 degrees in five gaps of 60, which leaves 60 between the last and the
        // first; twelve span 330 in gaps of 30.
        int bullets = Difficulty.Pick(6, 9, 12);
        o.Add(new AutoDespawn(0.5f)).Gun(at: default, new Enm_Weapon
        {
            projectile = Bullet,
            autoActivateOnSpawn = true,
            bulletsPerBlast = bullets,
            spreadAngle = 360f * (bullets - 1) / bullets,
            bulletSpeed = 5,
            // it hangs there for a moment: who is near sees it open
            acceleration = 0.2f,
            sndGrpShotSound = Sounds.EnemyVolley,
        }, turn: new(0, 270, 0));
    });

    /// <summary>A gun of its own: its beam burns the ship along 30 units ahead.</summary>
    public static readonly Template Laser = new("EnemyLaser", o =>
    {
        SceneObject start = new("Start"), end = new("End") { localPosition = new Vector3(0, 0, 30) };
        var charge = new Particles(EnemyShotLooks.Charge) { playsAtOnce = false };
        var laser = new Enm_Weapon_Laser
        {
            startPosition = start,
            endPosition = end,
            rendWarningBeam = new MeshRenderer(ShotModels.EnemyBeam) { surface = Surface.Light, color = Paints.Ember * 0.7f },
            rendRealBeam = new MeshRenderer(ShotModels.EnemyBeam) { surface = Surface.Light },
            collRealBeam = new BoxCollider(1, 0.5f, 0.5f) { isTrigger = true },
            pfxCharge = charge,
        };
        // Only this object has the damage tag and the collider; the warning is a renderer alone
        // and cannot hurt.
        var beam = new SceneObject("Beam") { tag = Tags.DamageArea, layer = Layers.EnemyShots };
        o.Child(start.Add(charge)).Child(end)
            .Child("Warning", build: warning =>
            {
                // The warning uses the same mesh as the real beam, a fifth as thick; x keeps its
                // full scale.
                warning.localScale = new Vector3(1, 0.2f, 0.2f);
                warning.Add(laser.rendWarningBeam);
            })
            .Child(beam.Add(laser.rendRealBeam).Add(laser.collRealBeam))
            .Add(laser);
    });

    /// <summary>Launched by the blade ship in the chase.</summary>
    public static readonly Template BladeShipMissile = new("BladeShipMissile", o =>
    {
        o.tag = Tags.EnemyShot;
        o.layer = Layers.EnemyShots;
        var flame = new MeshRenderer(ShipModels.Flame) { surface = Surface.Light, color = Paints.Magenta * 2 };
        // The tail of the mesh, at -0.38 and doubled below, ends at -0.76, so the exhaust at -0.8
        // sits just behind it.
        SceneObject body = new("Body"), exhaust = new("Exhaust") { localPosition = new Vector3(0, 0, -0.8f) };
        var screen = new ScreenBoundsCheck { despawnOffsetX = 2, despawnOffsetY = 2 };
        // The turns of Hull and Model cancel out, so the missile still points along z. The body
        // between them has its own y axis along the flight, so turning it about y rolls the
        // missile.
        o.Child("Hull", turn: new(90, 0, 0), build: hull => hull.Child(body
                .Child("Model", turn: new(-90, 0, 0), build: model =>
                {
                    model.localScale = new Vector3(2);
                    model.Add(new MeshRenderer(EnemyModels.Missile));
                })))
            .Child("Glow", build: g => g.Add(new SpriteRenderer { size = new Vector2(2), color = Paints.Magenta * 0.7f }))
            .Child(exhaust.Child("Flame", turn: new(0, 90, 0), build: f => f.Add(flame)))
            .Add(new Body { isKinematic = true }).Add(new BoxCollider(0.4f, 0.4f, 1.4f)).Add(screen)
            .Add(new ProjectileBladeShipMissile
            {
                screenBoundsCheck = screen,
                transImpactFxPrefab = EffectTemplates.SmallExplosion,
                goMissileMesh = body,
                goExhaustContainer = exhaust,
                rendExhaust = flame,
            });
    });

    static Template Shot(string name, float radius, Action<SceneObject> look, bool hangs = false) =>
        new(name, o => o.Shot(radius, look).Get<Enm_ProjectileMove>()!.activateB03SpreadBehaviour = hangs);

    /// <summary>What all of them have: it flies, and can be drunk by shards, cut and swept away.</summary>
    public static SceneObject Shot(this SceneObject o, float radius, Action<SceneObject> look)
    {
        o.tag = Tags.EnemyShot;
        o.layer = Layers.EnemyShots;
        var body = new Body { lockZ = true };
        var screen = new ScreenBoundsCheck { despawnOffsetX = 0.5f, despawnOffsetY = 0.5f };
        // Look has to be added first in this chain: Find runs when the mover further down is made,
        // and by then the child must be there.
        return o.Child("Look", build: look)
            .Add(body).Add(screen).Add(new SphereCollider(radius))
            .Add(new Enm_ProjectileMove
            {
                myRb = body,
                screenBoundsCheck = screen,
                goVisual = o.Find("Look"),
                impactParticle = EffectTemplates.EnemyShotImpact,
            });
    }
}
