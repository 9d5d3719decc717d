/*
 * Builds enemy projectiles and the ring burst that fires them. Shot puts the shared parts
 * together, and each template supplies its name, collider radius and look.
 */
namespace Shardwake;

/// <summary>All that enemies fire.</summary>
public static class EnemyShotTemplates
{
    public static readonly Template
        Bullet = Shot("EnemyBullet", 0.19f, EnemyShotLooks.Bullet),
        BigBullet = Shot("EnemyBigBullet", 0.3f, look => EnemyShotLooks.Bullet(look, 1.6f)),
        Needle = Shot("EnemyNeedle", 0.16f, EnemyShotLooks.Needle),
        Missile = Shot("EnemyMissile", 0.2f, EnemyShotLooks.Missile);

    /// <summary>What something throws around it at its end: a ring of bullets, denser on harder games.</summary>
    public static readonly Template Ring = new("BulletRing", o =>
    {
        // Any difficulty other than 1 or 2 gets the densest ring.
        int bullets = GameManager.instance.difficulty switch { 1 => 6, 2 => 9, _ => 12 };
        o.Add(new AutoDespawn(0.5f)).Gun(at: default, new Enm_Weapon
        {
            projectile = Bullet,
            autoActivateOnSpawn = true,
            bulletsPerBlast = bullets,
            spreadAngle = 360f * (bullets - 1) / bullets,
            bulletSpeed = 5,
            sndGrpShotSound = Sounds.EnemyVolley,
        }, turn: new(0, 270, 0));
    });

    static Template Shot(string name, float radius, Action<SceneObject> look) => new(name, o =>
    {
        o.tag = "Enemy Bullet";
        o.layer = Layers.EnemyShots;
        var body = new Body { lockZ = true };
        var screen = new ScreenBoundsCheck { despawnOffsetX = 0.5f, despawnOffsetY = 0.5f };
        // The look has to be attached before Find asks for it further down this chain. Body and
        // screen check are made beforehand because the mover needs the same instances that are
        // added here.
        o.Child("Look", build: look)
            .Add(body).Add(screen).Add(new SphereCollider(radius))
            .Add(new Enm_ProjectileMove
            {
                myRb = body,
                screenBoundsCheck = screen,
                goVisual = o.Find("Look"),
                impactParticle = EffectTemplates.EnemyShotImpact,
            });
    });
}
