/*
 * Holds the recipes from which the player's shots and missiles are built. Straight, Seen, Bouncing
 * and Missile first call Shot, which gives the object what they have in common (tag, layer, body,
 * box, bounds check, stats and a child with the mesh), and then add the component that moves it.
 * Volleys pairs the shots of the main weapons with sounds and starting points.
 */
namespace Shardwake;

/// <summary>All that the player fires.</summary>
public static class ShotTemplates
{
    /// <summary>A little more than that of the ship: what a shot cuts through, its wings pass too.</summary>
    const float LeastHeight = 0.34f;

    /// <summary>
    /// Strength counts for one shot, so it has to be read with the number fired: from the ship
    /// alone Spread sends four of 0.4, 1.6 in all, and Laser two of 1.
    /// </summary>
    public static readonly Template
        Default = Straight("ShotDefault", ShotModels.Bolt, speed: 84),
        Laser = Seen("ShotLaser", ShotModels.Beam),
        Spread = Straight("ShotSpread", ShotModels.Dart, speed: 76, strength: 0.4f),
        Rebound = Bouncing("ShotRebound", ShotModels.Crescent, strength: 2, size: 1.2f),
        ReboundSmall = Bouncing("ShotReboundSmall", ShotModels.Crescent, strength: 0.8f, size: 0.7f);

    /// <summary>
    /// ReboundGauge is written out because it moves by ProjectileMoveRebound, while Bouncing adds
    /// ProjectileMoveReboundNew and doesn't mark a charge shot.
    /// </summary>
    public static readonly Template
        DefaultGauge = Straight("ShotDefaultGauge", ShotModels.Bolt, speed: 92, strength: 1.7f, size: 1.8f, isGauge: true),
        LaserGauge = Seen("ShotLaserGauge", ShotModels.Beam, strength: 0.9f, size: 1.5f, isGauge: true),
        SpreadGauge = Straight("ShotSpreadGauge", ShotModels.Dart, speed: 84, size: 1.6f, isGauge: true),
        ReboundGauge = new("ShotReboundGauge", o => o
            .Shot(ShotModels.Crescent, 1.7f, new BulletStats { strength = 1.8f, isChargeShot = true })
            .Add(new ProjectileMoveRebound { impact = EffectTemplates.HeavyShotImpact }));

    public static readonly Template
        Homing = Missile("MissileHoming", 2.2f, () => new ProjectileMoveMissileHoming { impact = EffectTemplates.HeavyShotImpact }),
        Twin = Missile("MissileTwin", 2.4f, () => new ProjectileMoveMissileTwin { impact = EffectTemplates.HeavyShotImpact }),
        Ground = Missile("MissileGround", 1.8f, () => new ProjectileMoveMissileGround { impact = EffectTemplates.HeavyShotImpact });

    static Template Straight(string name, Mesh mesh, float speed, float strength = 1, float size = 1, bool isGauge = false) =>
        new(name, o => o.Shot(mesh, size, new BulletStats { speed = speed, strength = strength, isChargeShot = isGauge })
            .Add(new ProjectileMove { impact = isGauge ? EffectTemplates.HeavyShotImpact : EffectTemplates.ShotImpact }));

    static Template Seen(string name, Mesh mesh, float strength = 1, float size = 1, bool isGauge = false) =>
        new(name, o => o.Shot(mesh, size, new BulletStats { strength = strength, isChargeShot = isGauge })
            .Add(new ProjectileMoveRaycast { impact = isGauge ? EffectTemplates.HeavyShotImpact : EffectTemplates.ShotImpact }));

    /// <summary>
    /// Shot has to come first in the chain: it makes the child whose renderer is then looked up for
    /// the mover. The speed is given to the mover here, not to the stats.
    /// </summary>
    static Template Bouncing(string name, Mesh mesh, float strength, float size) =>
        new(name, o => o.Shot(mesh, size, new BulletStats { strength = strength })
            .Add(new ProjectileMoveReboundNew { impact = EffectTemplates.ShotImpact, speed = 64, look = o.GetInChildren<MeshRenderer>() }));

    /// <summary>
    /// The mover comes as a function because the recipe may run many times, and each missile needs
    /// a component of its own.
    /// </summary>
    static Template Missile(string name, float strength, Func<Projectile> mover) => new(name, o =>
    {
        o.Shot(ShipModels.Missile, 1.7f, new BulletStats { strength = strength }, Surface.Solid, beyond: 1).Add(mover());
        o.Child("Trail", at: new(0, 0, -0.4f), build: t => t
            .Add(new TrailRenderer { width = 0.16f, seconds = 0.4f, color = Paints.PlayerFire * 0.8f })
            .Add(new SpriteRenderer { size = new(0.5f), color = Paints.PlayerFire * 1.3f }));
    });

    /// <param name="beyond">
    /// How far past the edges of the screen it ends. What is fast gets there in its last step, and not to those who are about to come in.
    /// </param>
    static SceneObject Shot(this SceneObject shot, Mesh mesh, float size, BulletStats stats, Surface? surface = null, float beyond = -1)
    {
        shot.tag = Tags.PlayerShot;
        shot.layer = Layers.PlayerShots;
        // Width and height of the box grow with the size, its length of 0.8 doesn't. The least
        // height holds up to a size of about 1.42: at 1.2 the product is 0.288, so 0.34 is used;
        // at 1.8 it is 0.432.
        return shot.Add(new Body { lockZ = true })
            .Add(new BoxCollider(0.3f * size, MathF.Max(LeastHeight, 0.24f * size), 0.8f))
            .Add(new ScreenBoundsCheck { despawnOffsetX = beyond, despawnOffsetY = 1 })
            .Add(stats)
            .Child("Look", build: look =>
            {
                // Only the look is scaled, since the box has the size worked in already.
                look.localScale = new Vector3(size);
                look.Add(new MeshRenderer(mesh) { surface = surface ?? Surface.Light });
            });
    }
}
