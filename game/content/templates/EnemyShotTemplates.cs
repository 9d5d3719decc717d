namespace Shardwake;

/// <summary>All that enemies fire.</summary>
public static class EnemyShotTemplates
{
    public static readonly Template
        Bullet = Shot("EnemyBullet", 0.19f, EnemyShotLooks.Bullet),
        BigBullet = Shot("EnemyBigBullet", 0.3f, look => EnemyShotLooks.Bullet(look, 1.6f)),
        Needle = Shot("EnemyNeedle", 0.16f, EnemyShotLooks.Needle);

    static Template Shot(string name, float radius, Action<SceneObject> look) => new(name, o =>
    {
        o.tag = "Enemy Bullet";
        o.layer = Layers.EnemyShots;
        var body = new Body { lockZ = true };
        var screen = new ScreenBoundsCheck { despawnOffsetX = 0.5f, despawnOffsetY = 0.5f };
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
