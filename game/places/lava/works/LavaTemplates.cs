/*
 * Holds the recipes for everything molten: short sprays, the rolling surface, the taps and the
 * things that float. The spray styles are variations of one, and the short-lived effects take
 * themselves away. Wave builds a row of colliders under one object and returns its LavaWave, which
 * Stir takes to change its pace. Flow wires bones, strands, drops and an animation to a LavaFlow,
 * which moves the strands to fit the bones.
 */
namespace Shardwake;

/// <summary>Melt that moves: what rolls below, what pours from taps, and what sprays up where something breaks through.</summary>
public static class LavaTemplates
{
    /// <summary>Points of the rolling surface, and how far they lie apart.</summary>
    const int Points = 19;
    /// <summary>
    /// The row is 18 gaps, 39.6 units, long. Points must be odd: each odd point needs a neighbour
    /// on both sides, and with 20 the last would reach past the end of the array.
    /// </summary>
    const float Gap = 2.2f;

    static readonly Color hot = new(2.2f, 1, 0.25f), cooling = new(0.8f, 0.12f, 0.03f, 0);

    /// <summary>
    /// The base of the three styles below, so it has to be set before them. What they do not name,
    /// such as colours and pull, changes with it.
    /// </summary>
    static readonly ParticleStyle spraying = new()
    {
        burst = 16,
        speed = (4, 13),
        spread = 26,
        life = (0.4f, 1.1f),
        size = (0.12f, 0.4f),
        endSize = 0.4f,
        color = hot,
        endColor = cooling,
        pull = new(0, -20, 0),
        radius = 0.6f,
    };

    static readonly ParticleStyle plunging = spraying with { burst = 90, speed = (7, 24), radius = 2, size = (0.3f, 0.9f), life = (0.6f, 1.7f) };

    /// <summary>
    /// No burst but a steady rate: this turns the single splash into a stream that lasts until it
    /// is stopped.
    /// </summary>
    static readonly ParticleStyle dripping = spraying with { burst = 0, rate = 60, speed = (1, 5), spread = 70, size = (0.08f, 0.26f), life = (0.3f, 0.8f) };

    static readonly ParticleStyle boiling = spraying with { burst = 0, rate = 45, speed = (2, 6), spread = 40, life = (0.3f, 0.7f), radius = 1.1f };

    /// <summary>
    /// Each despawn time is a little longer than the longest life or flare within, such as 1.3
    /// against 1.1 for Splatter, so nothing is cut off in sight.
    /// </summary>
    public static readonly Template
        Boil = new("LavaBoil", o => o.Add(new AutoDespawn(1.2f))
            .Child("Spray", turn: new(-90, 0, 0), build: s => s.Add(new Particles(boiling) { surface = EffectPictures.Fire }))
            .Child("Glow", build: g => g.Add(new SpriteRenderer { size = new(5), color = hot * 0.5f }))),
        Splatter = new("LavaSplatter", o => o.Add(new AutoDespawn(1.3f))
            .Child("Spray", turn: new(-90, 0, 0), build: s => s.Add(new Particles(spraying) { surface = EffectPictures.Fire }))),
        Plunge = new("LavaPlunge", o => o.Add(new AutoDespawn(1.8f))
            .Child("Spray", turn: new(-90, 0, 0), build: s => s.Add(new Particles(plunging) { surface = EffectPictures.Fire }))
            .Flash(hot, 9, 0.4f)
            .Lamp(hot, 22, 0.9f)),
        Ripple = new("LavaRipple", o => o.Add(new AutoDespawn(1.2f))
            .Child("Ring", turn: new(90, 0, 0), build: r => r
                .Add(new SpriteRenderer { surface = EffectPictures.Ring, color = hot * 0.5f, facesCamera = false })
                .Add(new Flare { size = 1, endSize = 11, seconds = 1.1f })));

    /// <summary>The melt that rolls at this height.</summary>
    public static LavaWave Wave(Scene scene, float height)
    {
        // Points / 2 is a whole 9, so point 9 lies at x 0 and the ends at -19.8 and 19.8.
        SceneObject[] points = [.. Enumerable.Range(0, Points).Select(i => Segment((i - Points / 2) * Gap))];
        // The nine odd points get their two even neighbours to go by; LavaWave still receives the
        // whole row.
        for (int i = 1; i < Points; i += 2) points[i].Add(new LavaWaveIntermediateCollider { goPrevCollider = points[i - 1], goNextCollider = points[i + 1] });
        var surface = new SceneObject("Surface").Add(new MeshRenderer(LavaWaveModels.Surface) { surface = Surfaces.Melt });
        var wave = new LavaWave { goSurfaceColliders = points, goSurface = surface };
        scene.Add("LavaWave", at: new(0, height, 0), build: o =>
        {
            // As children of the wave's object, points and surface take their height from it, so
            // height is given only once.
            foreach (var point in points) o.Child(point);
            o.Child(surface).Add(wave);
        });
        return wave;
    }

    /// <summary>It sleeps until something great rises out of it.</summary>
    public static SceneObject Stir(Scene scene, LavaWave lava) =>
        scene.Add("Lava stirs", o => o.Add(new LavaWaveAnimSpeedController { lavaWave = lava, targetSpeed = 2.2f }));

    /// <summary>It burns a little below what is seen.</summary>
    static SceneObject Segment(float x) => new SceneObject("Point") { layer = Layers.Shields, localPosition = new Vector3(x, 0, 0) }
        .Add(new BoxCollider(3, 1, 1) { center = new(0, -1, 0.5f) });

    /// <summary>A tap. Its mouth is at its origin and looks along +x, which its tables turn down.</summary>
    public static readonly Template Flow = new("LavaFlow", o =>
    {
        // A key that puts a bone at a share of the full fall: 0.5 is 8.5 units along x. Bone3 runs
        // down first, Bone2 waits halfway, and Bone1 leaves the mouth last, so the strand grows,
        // holds and then drains after its lower end.
        static PoseKey Fallen(float at, float share) => new(at, new(LavaFlow.Depth * share, 0, 0));
        // The track names are those of the three bone objects below; rename both or neither. The
        // tracks always use the full Depth, and LavaFlow cuts the bones short where ground is
        // nearer.
        var flow = new LavaFlow
        {
            screenBoundsCheck = new ScreenBoundsCheck { despawnOffsetX = 1, despawnOffsetY = 3 },
            animLavaFlow = new Animator(new AnimationState(LavaFlow.Pour, 4.2f)
            {
                tracks =
                [
                    new("Bone1", Fallen(0.66f, 0), Fallen(0.9f, 1)),
                    new("Bone2", Fallen(0, 0), Fallen(0.2f, 0.5f), Fallen(0.7f, 0.5f), Fallen(0.92f, 1)),
                    new("Bone3", Fallen(0, 0), Fallen(0.2f, 1)),
                ],
            }),
            pfxSpawn = Drops(),
            pfxFlow = Drops(),
            goBone1 = new("Bone1"),
            goBone2 = new("Bone2"),
            goBone3 = new("Bone3"),
            goColliderBottom = Strand(1),
            goColliderTop = Strand(0.85f),
        };
        // The strands are siblings of the bones, not their children, because LavaFlow places them
        // itself between two bones. The bones' local x is thus the distance from the mouth.
        foreach (var part in (SceneObject[])[flow.goBone1, flow.goBone2, flow.goBone3, flow.goColliderBottom, flow.goColliderTop]) o.Child(part);
        // These drops stay at the mouth, and the quarter turn points their z along the flow's x.
        o.Child("Splashes", turn: new(0, 90, 0), build: s => s.Add(flow.pfxSpawn));
        // These hang on the lowest bone and so travel with the falling end.
        flow.goBone3.Child("Drops", turn: new(0, 90, 0), build: s => s.Add(flow.pfxFlow));
        o.Add(flow.screenBoundsCheck).Add(flow.animLavaFlow).Add(flow);
    });

    /// <summary>Scenery that floats.</summary>
    public static Template Buoy(string kind) => new(kind, o =>
    {
        // One instance, added to the object and read by the buoy.
        var screen = new ScreenBoundsCheck { despawnOffsetX = 12, despawnOffsetY = 30 };
        // The kind names the template, the picture and the collider's mesh alike, so it must be
        // known to both PropBehaviours and SceneryModels.
        o.Add(PropBehaviours.Picture(kind)).Add(new MeshCollider(SceneryModels.Find(kind))).Add(screen).Add(new LavaWaveBuoy { screenBoundsCheck = screen });
    });

    /// <summary>
    /// Makes a new set on each call, since LavaFlow starts and stops mouth and lower end at
    /// different times.
    /// </summary>
    static Particles Drops() => new(dripping) { surface = EffectPictures.Fire, playsAtOnce = false };

    /// <summary>
    /// The box fills z from 0 to 1, so a z scale equal to the distance between two bones reaches
    /// exactly from one to the other. LavaFlow rewrites only z, and the width given here stays.
    /// </summary>
    static SceneObject Strand(float width) => new SceneObject("Strand") { tag = Tags.DamageArea, layer = Layers.EnemyShots, localScale = new Vector3(width, width, 1) }
        .Add(new MeshRenderer(LavaWaveModels.Strand))
        .Add(new BoxCollider(1, 1, 1) { center = new(0, 0, 0.5f), isTrigger = true });
}
