/*
 * Holds the recipes for the rail gun, the two-step laser and the energy ball. Each recipe builds
 * its objects first and then hands those same objects to a B04 component, which works on them
 * through these references. What hurts is the object that has the DamageArea tag, the EnemyShots
 * layer and a trigger collider: the root of the rail gun, but a child in the other two.
 */
namespace Shardwake;

/// <summary>What the wheel sends out.</summary>
public static class EngineZeroTemplates
{
    /// <summary>
    /// Sizes the collider (0.85 of it, 2.21), the halo and the core. The mesh has its own radius of
    /// 2.5 and doesn't follow a change here.
    /// </summary>
    const float BallRadius = 2.6f;

    static readonly ParticleStyle sparking = new()
    {
        rate = 110,
        speed = (4, 11),
        life = (0.15f, 0.45f),
        size = (0.1f, 0.24f),
        radius = 0.2f,
        color = new(2.4f, 1.3f, 1.8f),
        endColor = Paints.Magenta.WithAlpha(0),
        drag = 2,
        streak = 0.06f,
    };

    public static readonly Template RailGun = new("WheelRailGun", o =>
    {
        o.tag = Tags.DamageArea;
        o.layer = Layers.EnemyShots;
        // Start hangs on the car and moves with it, while Target hangs on the root and can be
        // placed apart from it. Bolt and gun hold the same two objects, so the lightning and both
        // bursts of sparks agree on where the ends are.
        SceneObject start = new("Start") { localPosition = new Vector3(0, 0, 1.4f) }, target = new("Target");
        var bolt = new LightningBolt { start = start, end = target, color = new(1.7f, 0.45f, 0.9f), width = 0.4f };
        var gun = new B04_RailGun
        {
            beamStart = start,
            beamTarget = target,
            car = new SceneObject("Car").Add(new MeshRenderer(EngineZeroModels.RailGun)),
            lightning = bolt,
            coll = new BoxCollider(0.5f, 1, 1) { isTrigger = true },
            screenBoundsCheck = new ScreenBoundsCheck { despawnOffsetX = 2, despawnOffsetY = 2 },
            pfxEmitter = new Particles(sparking) { playsAtOnce = false },
            pfxTarget = new Particles(sparking) { playsAtOnce = false },
        };
        start.Add(gun.pfxEmitter);
        target.Add(gun.pfxTarget);
        o.Child(gun.car.Child(start)).Child(target).Add(gun.coll).Add(gun.screenBoundsCheck).Add(gun)
            .Child("Bolt", build: b => b.Add(bolt));
    });

    public static readonly Template TwoStepLaser = new("WheelTwoStepLaser", o =>
    {
        // The beam is an object of its own, so the glow beside it has no collider and does no
        // harm.
        var beam = new SceneObject("Beam") { tag = Tags.DamageArea, layer = Layers.EnemyShots }
            .Add(new MeshRenderer(ShotModels.EnemyBeam) { surface = Surface.Light }).Add(new BoxCollider(1, 0.3f, 0.6f) { isTrigger = true });
        var glow = new SpriteRenderer { size = new(1.5f), color = Paints.Ember };
        o.Child(beam).Child("Glow", build: g => g.Add(glow)).Add(new B04_TwoStepLaser { beamPlane = beam, glow = glow });
    });

    public static readonly Template EnergyBall = new("WheelEnergyBall", o =>
    {
        var coll = new SphereCollider(BallRadius * 0.85f) { isTrigger = true };
        var ball = new SceneObject("Ball") { tag = Tags.DamageArea, layer = Layers.EnemyShots }
            .Add(coll)
            .Add(new MeshRenderer(EngineZeroModels.Ball) { surface = Surface.Light }).Add(new RotateConstantly(2, 5, 3))
            .Child("Halo", build: h => h.Add(new SpriteRenderer { size = new(BallRadius * 4.4f), color = Paints.Ember }))
            .Child("Core", build: h => h.Add(new SpriteRenderer { size = new(BallRadius * 2), color = Color.White * 0.8f }));
        // The light and the charge stay on the root, outside the ball. Something that grows by
        // GrowRate each tick needs 1 / GrowRate ticks to get from 0 to 1, and the charge is given
        // just that time.
        o.Child(ball).Add(new PointLight { color = Paints.Ember, range = 16, intensity = 2 })
            .Add(new B04_EnergyBall { ball = ball, coll = coll, charge = o.Charge(at: new(-0.5f, 0, 0), size: 1.4f, ticks: 1 / B04_EnergyBall.GrowRate) });
    });
}
