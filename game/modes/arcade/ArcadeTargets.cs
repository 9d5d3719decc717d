/*
 * Builds the templates that are met on an arcade way: an astronaut to pick up, a bomb that is an
 * enemy, and the points that float up for a group. OrbBomb leaves two more templates behind,
 * Blast, which carries the damage, and flash, which is only seen. Each template is a recipe that
 * adds components and children to the object it is given. Components that must know each other are
 * created first and then both linked and added, so that both sides hold the same instance.
 */
namespace Shardwake;

/// <summary>What stands on the way in arcade mode only.</summary>
public static class ArcadeTargets
{
    /// <summary>
    /// Sets the length of the progress array as well as the angle between two lights, here 360 / 12
    /// = 30 degrees.
    /// </summary>
    const int Lights = 12;
    static readonly Color green = Paints.PickUp * 1.4f;

    static readonly Mesh drifting = new MeshBuilder("Astronaut")
        .Model(PilotModels.Trunk)
        .At(new(0.05f, 0.54f, 0), m => m.Model(PilotModels.Head), turn: new(0, 0, -12))
        .At(new(0, 0, 0.1f), m => Limb(m, PilotModels.Thigh, PilotModels.Shin, 0.44f, -55), turn: new(0, 0, 40))
        .At(new(0, 0, -0.1f), m => Limb(m, PilotModels.Thigh, PilotModels.Shin, 0.44f, -30), turn: new(0, 0, 8))
        .At(new(0.02f, 0.48f, 0.25f), m => Limb(m, PilotModels.UpperArm, PilotModels.Forearm, 0.3f, 40), turn: new(-60, 0, 30))
        .At(new(0.02f, 0.48f, -0.25f), m => Limb(m, PilotModels.UpperArm, PilotModels.Forearm, 0.3f, 55), turn: new(110, 0, 20))
        .Build();

    public static readonly Template Astronaut = new("Astronaut", o =>
    {
        var tether = new BeamRenderer { width = 0.12f, color = green * 0.5f, enabled = false };
        // The array starts with empty places; the loop at the end has to fill each of them, since
        // ArcAstronaut gets at the lights through it.
        var rescue = new ArcAstronaut { tether = tether, progress = new SpriteRenderer[Lights] };
        o.Add(rescue).Add(tether)
            .Child("Body", at: new(0, -0.3f, 0), turn: new(0, 160, 0), build: b =>
            {
                // Scale and rotation belong to the body alone. Beacon and lights are its siblings,
                // so the ring keeps still while the astronaut tumbles.
                b.localScale = new(1.15f);
                b.Add(new MeshRenderer(drifting)).Add(new RotateConstantly(0.6f, 0.9f, 0.4f));
            })
            .Child("Beacon", build: b => b.Add(new SpriteRenderer { size = new(3.4f), color = Paints.PickUp * 0.35f }));
        for (int i = 0; i < Lights; i++)
        {
            // Sine goes to x and cosine to y, so light 0 is at the top, (0, 1.45), and light 3 at
            // (1.45, 0): the index runs from the top towards positive x.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Lights);
            rescue.progress[i] = new SpriteRenderer { size = new(0.42f), color = green };
            o.Child("Light", at: new Vector3(sin, cos, 0) * 1.45f, build: l => l.Add(rescue.progress[i]));
        }
    });

    static readonly Mesh wave = new MeshBuilder("Blast").Paint(Paints.PickUp * 0.5f, 1).Ball(default, 1, 2).Build();

    /// <summary>It strikes enemies like a shot of the player's.</summary>
    static readonly Template Blast = new("OrbBombBlast", o =>
    {
        o.tag = Tags.PlayerShot;
        o.layer = Layers.PlayerShots;
        // Mesh and collider are kept in variables because ArcOrbBombExplo needs the very ones that
        // are drawn and that hit.
        var sphere = new MeshRenderer(wave) { surface = Surface.Light };
        var area = new SphereCollider(1);
        o.Add(new Body { isKinematic = true }).Add(area).Add(new BulletStats { strength = 12, isChargeShot = true })
            .Add(sphere).Add(new ArcOrbBombExplo { rendExploSphere = sphere, collDamageArea = area });
    });

    static readonly Template flash = new("OrbBombFlash", o => o
        .Add(new AutoDespawn(1))
        .Flash(Color.White * 1.5f, 15, 0.2f)
        .Flash(green, 22, 0.35f, shape: EffectPictures.Star)
        .Ring(green, 15, 0.5f)
        .Sparks(green, 40, speed: 26, size: 0.12f)
        .Lamp(green, 24, 0.5f));

    public static readonly Template OrbBomb = new("OrbBomb", o =>
    {
        o.Enemy(hp: (6, 9, 12), score: 500)
            .Model(FleetModels.Barrel, new BoxCollider(1.5f, 1.9f, 1.5f))
            .Child("Glow", build: g => g.Add(new SpriteRenderer { size = new(3.4f), color = Paints.PickUp * 0.9f }))
            .Bursts(EffectTemplates.Explosion, Sounds.OrbBomb, CameraShakes.Small)
            .Leaves(Blast)
            .Leaves(flash)
            .Add(new ArcOrbBomb());
        // Enemy() has to come before this, as the kill component is taken from the object without
        // a check for null.
        var kill = o.Get<Enm_Kill>()!;
        kill.hpManager!.ignoreZeroHp = kill.hpManager.dontCountInKillStats = true;
        kill.countForEscapeAchievement = false;
    });

    /// <summary>What the result will count for a whole group.</summary>
    public static readonly Template WavePlus = new("WavePlus", o => o
        .Add(new AutoDespawn(1.3f))
        .Ring(UIColors.Accent, 7, 0.5f)
        .Child("Points", at: new(0, 0, -1.5f), build: t => t
            .Add(new TextRenderer { color = UIColors.Accent * 1.5f })
            .Add(new Flare { size = 0.8f, endSize = 1.5f, seconds = 1.2f, speed = new(0, 1.4f, 0) })));

    /// <summary>
    /// The upper part hangs from the origin and the lower one starts at its end, length further
    /// down, bent there around Z. The turn given by the caller swings both together, so length has
    /// to fit the upper mesh or the joint opens.
    /// </summary>
    static void Limb(MeshBuilder m, Mesh upper, Mesh lower, float length, float bend) => m
        .Model(upper).At(new(0, -length, 0), below => below.Model(lower), turn: new(0, 0, bend));
}
