/*
 * Holds the hive's particle effects: private styles say how particles look and move, and the
 * public templates and methods turn them into objects or components. The templates are for single
 * events and remove themselves through AutoDespawn. Spores and Puffs return bare components for
 * the caller to attach, as Hive does with the spores.
 */
namespace Shardwake;

/// <summary>What the hive breathes, spills and throws up.</summary>
public static class HiveEffects
{
    /// <summary>
    /// Keep these first: static fields are set in the order of the text, and the styles below read
    /// both colours at once.
    /// </summary>
    static readonly Color spore = Color.Hex(0xc890a8), slime = Color.Hex(0xe0a8b0);

    /// <summary>
    /// The longest life, 1.6, stays just under the 1.7 after which Breath and Hatch despawn. Raise
    /// them together, or the last puffs may be cut off.
    /// </summary>
    static readonly ParticleStyle breathing = new()
    {
        burst = 7,
        speed = (0.3f, 1.2f),
        life = (0.8f, 1.6f),
        size = (0.3f, 0.7f),
        endSize = 2,
        radius = 0.5f,
        drag = 1,
        color = spore.WithAlpha(0.28f),
        endColor = spore.WithAlpha(0),
    };

    /// <summary>
    /// Here too the longest life, 0.7, fits within the 0.9 of Spray.
    /// </summary>
    static readonly ParticleStyle spilling = new()
    {
        burst = 16,
        speed = (4, 12),
        spread = 40,
        life = (0.3f, 0.7f),
        size = (0.14f, 0.4f),
        endSize = 0.4f,
        radius = 0.3f,
        drag = 1.5f,
        color = slime,
        endColor = HivePaints.Crust.WithAlpha(0),
        pull = new(0, -14, 0),
    };

    /// <summary>Motes in the air, too faint to be taken for anything.</summary>
    static readonly ParticleStyle drifting = new()
    {
        rate = 12,
        speed = (0.2f, 1.1f),
        life = (5, 9),
        size = (0.05f, 0.13f),
        endSize = 0.6f,
        radius = 15,
        color = spore.WithAlpha(0.6f),
        endColor = spore.WithAlpha(0),
    };

    /// <summary>Something that hides is alive.</summary>
    public static readonly Template Breath = new("HiveBreath", o => o.Add(new AutoDespawn(1.7f)).Add(new Particles(breathing) { surface = EffectPictures.Soot }));

    /// <summary>Slime and dirt, thrown forward.</summary>
    public static readonly Template Spray = new("HiveSpray", o => o.Add(new AutoDespawn(0.9f)).Add(new Particles(spilling) { surface = EffectPictures.Soot }));

    /// <summary>An egg splits.</summary>
    public static readonly Template Hatch = new("HiveHatch", o => o
        .Add(new AutoDespawn(1.7f))
        .Flash(Paints.Ember, 3.4f, 0.25f)
        .Ring(slime * 0.6f, 4, 0.35f)
        .Burst(breathing with { burst = 10, speed = (1, 4) }, EffectPictures.Soot)
        .Burst(spilling with { burst = 22, spread = 180 }, EffectPictures.Soot));

    /// <summary>
    /// Seeds 1 to 3 give three different rocks, each pressed to 0.4 of its depth so that it looks
    /// like a flake of shell.
    /// </summary>
    static readonly Mesh[] shells = [.. Enumerable.Range(1, 3)
        .Select(seed => new MeshBuilder("EggShell").Paint(HivePaints.PaleShade)
            .Rock(default, 0.2f, seed, detail: 1).Shaped(p => p * new Vector3(1.2f, 1.2f, 0.4f)).Build())];

    /// <summary>Its pieces fill the place of the egg at once.</summary>
    public static readonly Template Shell = new("HiveShell", o => o.Add(new AutoDespawn(1.4f)).Debris(shells, 16, speed: 6, size: 2.6f, delay: 0));

    public static Particles Spores() => new(drifting);

    /// <summary>
    /// It does not start by itself, so its owner must set it off. Each call makes a new component,
    /// while the style is shared.
    /// </summary>
    public static Particles Puffs() => new(breathing) { surface = EffectPictures.Soot, playsAtOnce = false };
}
