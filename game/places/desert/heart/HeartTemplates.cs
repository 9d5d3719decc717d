/*
 * Builds the storm's core, its controller and the sparks it sends. Battle is the way in: it has
 * Core put the enemy together, then ties core and controller to each other and hangs the core
 * under the controller's object. Core shares single instances between the behaviour and the scene,
 * so what the behaviour switches, turns or plays is what is seen. Spark is the template the core
 * spawns in its releasing state, and it names the sphere to come.
 */
namespace Shardwake;

/// <summary>The glowing core of the storm, and what it sends out.</summary>
public static class HeartTemplates
{
    /// <summary>
    /// Both looks start from these two: the body takes them as they are, the rim takes a quarter of
    /// calm and half of danger.
    /// </summary>
    static readonly Color calm = Paints.Amber, danger = Paints.Ember;

    static readonly ParticleStyle scorching = new()
    {
        rate = 60,
        speed = (1, 4),
        life = (0.4f, 1),
        size = (0.8f, 1.9f),
        endSize = 1.3f,
        radius = 2.7f,
        color = new(1.7f, 0.7f, 0.3f, 0.6f),
        endColor = new(0.2f, 0.08f, 0.08f, 0),
    };

    static readonly ParticleStyle sparking = new()
    {
        rate = 50,
        speed = (0.5f, 2.5f),
        life = (0.2f, 0.5f),
        size = (0.06f, 0.14f),
        radius = 0.3f,
        color = Paints.Magenta * 1.8f,
        endColor = Paints.Magenta.WithAlpha(0),
    };

    /// <summary>On its way to become a sphere.</summary>
    public static readonly Template Spark = new("HeartSpark", o =>
    {
        // facesCamera is off, which leaves the turning to the spark's OnFrame. The two stars spin
        // against each other there.
        SceneObject Blink(string name) => new SceneObject(name)
            .Add(new SpriteRenderer { size = new(2.4f), surface = EffectPictures.Star, color = Paints.Magenta * 1.6f, facesCamera = false });
        var spark = new B02Mid_PlasmaSphereSpawner
        {
            sphereEnemy = EnemyTemplates.PlasmaSphere,
            blinkObj1 = Blink("Blink 1"),
            blinkObj2 = Blink("Blink 2"),
        };
        o.Child(spark.blinkObj1).Child(spark.blinkObj2).Add(new Particles(sparking)).Add(spark);
    });

    /// <summary>The whole fight. Wake it when the rail stands.</summary>
    public static SceneObject Battle(TreadmillBg storm)
    {
        // The core comes first, because the controller needs its health manager; only then can the
        // behaviour be given its controller.
        var core = Core(out var behaviour);
        behaviour.battleController = new B02Mid_Controller { bg = storm, coreHPmanager = core.Get<Enm_HP_Manager>()! };
        return new SceneObject("HeartBattle").Add(behaviour.battleController).Child(core);
    }

    static SceneObject Core(out B02Mid_RigidCore behaviour)
    {
        const float size = 1.6f;
        var heart = new MeshRenderer(HeartModels.Heart);
        var shine = new SpriteRenderer { size = new(38, 26), color = Color.Black, emission = danger * 0.3f };
        var cage = new SceneObject("Cage").Add(new MeshRenderer(HeartModels.HeartCage));
        // It gets the same heart and cage that are hung under Look below; other instances would
        // change colour unseen.
        var look = new CoreMaterialController
        {
            coreRenderer = heart,
            spikes = cage,
            colBaseBody = calm,
            colDangerBody = danger,
            colBaseRim = calm * 0.25f,
            colDangerRim = danger * 0.5f,
        };
        var muzzle = new Vector3(0, 0, 2.4f);
        // The shine stays off until Glide brings the core forward, and the scorching until Flee
        // plays it. battleController and hits are still missing here: both need the finished core
        // and are set later.
        behaviour = new B02Mid_RigidCore
        {
            foresight = new("Foresight"),
            dustShine = new("Shine in the dust") { localPosition = new(7, 0, 0), active = false },
            plasmaSphereSpawner = Spark,
            pfxScorch = new Particles(scorching) { surface = EffectPictures.Fire, playsAtOnce = false },
            objShake = new PerlinObjectShake(),
        };
        // Turned by 270 degrees about Y, the muzzle's local Z points to negative X, away from the
        // right border where the core has its home. Only Look is scaled, so the collider on the
        // core multiplies by size itself: 1.6 * 1.6 = 2.56.
        var core = new SceneObject("Heart") { localEulerAngles = new Vector3(0, 270, 0) }
            .Enemy(hp: (240, 240, 220), score: 10000)
            .Add(new SphereCollider(1.6f * size))
            .Child("Look", build: l =>
            {
                l.localScale = new Vector3(size);
                l.Add(heart).Add(look).Child(cage);
            })
            .Child("Glow", build: g => g.Add(new SpriteRenderer { size = new(9), color = calm * 0.5f }))
            .Child(behaviour.dustShine.Add(shine).Add(new GlowSine { rends = [shine], glowSpeed = 7, glowMinFactor = 0.3f }))
            .Gun(muzzle, Gun(aims: true))
            .Child(behaviour.foresight.Gun(muzzle, Gun(aims: false)))
            .Add(new PointLight { color = calm, range = 16, intensity = 1.6f })
            .Add(behaviour.pfxScorch).Add(new FxScorch { pfxSystem = behaviour.pfxScorch }).Add(behaviour.objShake).Add(behaviour);
        // The core starts beyond the left border and passes beyond the right one before the fight,
        // so leaving mustn't destroy it.
        core.Get<Enm_Kill>()!.destroyOnLeave = false;
        // Takes the same look as the scene, so the calm that Flee writes here reaches the colours
        // shown.
        behaviour.hits = new CoreHitReaction { hpManager = core.Get<Enm_HP_Manager>()!, coreMaterialController = look };
        return core.Add(behaviour.hits);
    }

    /// <summary>
    /// The gun on the core aims by itself; the one on foresight shoots where FireNext has turned
    /// it. The speed must stay ShotSpeed, since FireNext divides by it to lead the ship: at a
    /// distance of 18 and a speed of 9 it looks 2 steps of movement ahead.
    /// </summary>
    static Enm_Weapon Gun(bool aims) => new()
    {
        projectile = EnemyShotTemplates.BigBullet,
        aimAtPlayer = aims,
        bulletSpeed = B02Mid_RigidCore.ShotSpeed,
        sndGrpShotSound = Sounds.EnemyShotHeavy,
    };
}
