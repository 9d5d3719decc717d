/*
 * Holds the templates for what comes out of the satellite during its fight: the shot from the
 * depth, the helpers and the burst of smoke. BgShot is wired by hand, as its mover, its B01_BGShot
 * and its screen check work on the same few objects.
 */
namespace Shardwake;

/// <summary>What the satellite sends out.</summary>
public static class WardenTemplates
{
    const float DepthSpeed = 20;

    /// <summary>Flies out of the depth towards the camera, through the plane of play.</summary>
    public static readonly Template BgShot = new("SatelliteBgShot", o =>
    {
        o.tag = Tags.EnemyShot;
        o.layer = Layers.EnemyShots;
        // The mover gets the way, whose half turn around y points its +z towards the camera. The
        // look is a separate child, so it isn't turned along.
        SceneObject way = new("Way") { localEulerAngles = new Vector3(0, 180, 0) }, look = new("Look");
        // Has to come before the renderers are gathered for B01_BGShot below, or its list would
        // lack them.
        EnemyShotLooks.Bullet(look, 1.7f);
        // Hidden at first; B01_BGShot holds it.
        var mark = new SpriteRenderer { surface = EffectPictures.Ring, color = Paints.Ember * 0.9f, enabled = false };
        var body = new Body();
        // The mover holds this same check, with a margin of 4 on both axes.
        var screen = new ScreenBoundsCheck { despawnOffsetX = 4, despawnOffsetY = 4 };
        o.Child(way).Child(look).Child("Mark", build: m => m.Add(mark))
            .Add(body).Add(screen).Add(new SphereCollider(0.32f))
            .Add(new B01_BGShot { looks = [.. look.components.OfType<Renderer>()], mark = mark })
            .Add(new Enm_ProjectileMove
            {
                speed = DepthSpeed,
                lockToPlayArea = false,
                blinkStart = 0,
                altTransform = way,
                myRb = body,
                screenBoundsCheck = screen,
                impactParticle = EffectTemplates.EnemyShotImpact,
            });
    });

    public static readonly Template Supports = BossParts.Help("SatelliteSupports", EnemyTemplates.GradshipSupport, (3, 4, 4));

    /// <summary>Old air bursts out of the seams.</summary>
    public static readonly Template Smoke = new("SatelliteSmoke", o => o
        .Add(new AutoDespawn(2))
        .Burst(new ParticleStyle
        {
            burst = 26,
            speed = (2, 9),
            life = (0.5f, 1.6f),
            size = (0.8f, 2),
            endSize = 2.2f,
            color = new(0.6f, 0.55f, 0.7f, 0.5f),
            endColor = new(0.3f, 0.25f, 0.4f, 0),
            radius = 1,
            drag = 3,
        }, EffectPictures.Soot)
        .Flash(Paints.Ember * 1.4f, 7, 0.4f)
        .Ring(Paints.Ember, 9, 0.5f)
        .Lamp(Paints.Ember, 12, 0.5f));
}
