/*
 * Holds the particle styles of moving sand and the templates that use them. Spray, Burst and Wake
 * each throw up one burst and despawn by themselves. Fall shows nothing: it is a tagged trigger
 * space, which SandfallPlayerController looks for in its contacts. AddToShip puts that controller
 * on the ship, together with the particles it switches.
 */
namespace Shardwake;

/// <summary>Sand that moves: what falls, what the wind carries, and what sprays up where something digs.</summary>
public static class SandTemplates
{
    /// <summary>
    /// Static fields are set in the order they are written, so these colours must stay above the
    /// styles that read them, and spraying above its two variants.
    /// </summary>
    static readonly Color grain = Color.Hex(0xffdca8), dust = Color.Hex(0xd89c6c);

    static readonly ParticleStyle pouring = new()
    {
        rate = 70,
        speed = (1, 4),
        life = (0.25f, 0.6f),
        size = (0.06f, 0.16f),
        radius = 0.8f,
        color = grain,
        endColor = Paints.Sand.WithAlpha(0),
        pull = new(0, -26, 0),
        streak = 0.05f,
    };

    static readonly ParticleStyle wind = new()
    {
        rate = 42,
        speed = (24, 36),
        life = (1.2f, 1.6f),
        size = (0.03f, 0.06f),
        endSize = 1,
        spread = 2,
        radius = 10,
        color = grain.WithAlpha(0.5f),
        endColor = grain.WithAlpha(0.2f),
        streak = 0.05f,
        isLocal = true,
    };

    /// <summary>
    /// The longest life in a style must not exceed the AutoDespawn time of its template, or grains
    /// would vanish in mid-air: here 0.9 against 1.2, for bursting 1.4 against 1.6, for rolling 1.3
    /// against 1.3.
    /// </summary>
    static readonly ParticleStyle spraying = new()
    {
        burst = 26,
        speed = (4, 13),
        spread = 24,
        life = (0.4f, 0.9f),
        size = (0.5f, 1.2f),
        endSize = 1.8f,
        radius = 0.8f,
        drag = 1.5f,
        color = dust.WithAlpha(0.8f),
        endColor = dust.WithAlpha(0),
        pull = new(0, -14, 0),
    };

    static readonly ParticleStyle bursting = spraying with
    {
        burst = 40,
        speed = (6, 19),
        spread = 34,
        life = (0.6f, 1.4f),
        size = (0.9f, 2.2f),
        radius = 1.6f,
    };

    /// <summary>
    /// Clearing the inherited pull keeps this slow dust from being dragged down.
    /// </summary>
    static readonly ParticleStyle rolling = spraying with { burst = 6, speed = (1, 4), spread = 70, life = (0.6f, 1.3f), size = (0.8f, 1.6f), pull = default };

    /// <summary>The room in which a sandfall presses.</summary>
    public static readonly Template Fall = new("SandfallArea", o =>
    {
        o.tag = Tags.SandfallArea;
        // The centre lies half the height below the origin, so the box hangs from y 0 down to -15.
        o.Add(new BoxCollider(7, 15, 6) { isTrigger = true, center = new(0, -7.5f, 0) });
    });

    /// <summary>Something breaks through the sand.</summary>
    public static readonly Template Spray = new("SandSpray", o => o
        .Add(new AutoDespawn(1.2f))
        .Child("Sand", turn: new(-90, 0, 0), build: s => s.Add(new Particles(spraying) { surface = EffectPictures.Soot })));

    /// <summary>Something great does.</summary>
    public static readonly Template Burst = new("SandBurst", o => o
        .Add(new AutoDespawn(1.6f))
        .Child("Sand", turn: new(-90, 0, 0), build: s => s.Add(new Particles(bursting) { surface = EffectPictures.Soot })));

    /// <summary>Low dust before the feet of a giant that crawls.</summary>
    public static readonly Template Wake = new("SandWake", o => o
        .Add(new AutoDespawn(1.3f))
        .Child("Sand", at: new(0, -0.8f, -3.4f), turn: new(-90, 0, 0), build: s => s.Add(new Particles(rolling) { surface = EffectPictures.Soot })));

    /// <summary>The ship feels the falls, and wind blows past it.</summary>
    public static void AddToShip(StageScene stage)
    {
        // The child and the controller share this one instance, so the controller's Play and Stop
        // act on what is seen. It starts silent, as the ship is not yet in a fall.
        var pour = new Particles(pouring) { playsAtOnce = false };
        stage.ship.Child("Sand", build: s => s.Add(pour))
            .Add(new SandfallPlayerController { ship = stage.ship.Get<PlayerShip>()!, pfxSand = pour });
        stage.anchor.Child("Wind", at: new(24, 0, 0), turn: new(0, 270, 0), build: w => w.Add(new Particles(wind)));
    }
}
