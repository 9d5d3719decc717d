/*
 * Holds the particle settings for the player's shots, pick-ups and engine as shared static styles.
 * PlayerTemplates hands PickUp and Exhaust to the ship it builds, so a change here shows on the
 * next ship without touching that code.
 */
namespace Shardwake;

/// <summary>Sparks, flashes and flames around the player's ship.</summary>
public static class PlayerEffects
{
    /// <summary>
    /// These have to stand above the styles: static fields are set in the order they are written,
    /// and a style further up would read an empty colour.
    /// </summary>
    static readonly Color fire = Paints.PlayerFire * 2.2f, white = Color.White * 2.5f, green = Paints.PickUp * 2, ember = Color.Hex(0xff8030) * 2.4f;

    /// <summary>Tongues of light that lick forward.</summary>
    public static readonly ParticleStyle Muzzle = new()
    {
        life = (0.05f, 0.09f),
        speed = (8, 18),
        size = (0.35f, 0.6f),
        endSize = 0.5f,
        spread = 16,
        drag = 12,
        streak = 0.08f,
        color = white,
        endColor = Color.Clear,
        isLocal = true,
    };

    /// <summary>A ball of light that outlasts the pause between two gauge shots: it burns, and doesn't flicker.</summary>
    public static readonly ParticleStyle Discharge = new()
    {
        life = (0.16f, 0.26f),
        speed = (1, 4),
        size = (1, 2),
        endSize = 0.3f,
        spread = 10,
        color = Color.Lerp(Paints.PlayerFire, Color.White, 0.3f) * 1.4f,
        endColor = Paints.PlayerFire.WithAlpha(0),
        isLocal = true,
    };

    /// <summary>
    /// The pull bends their path down: over the longest life of 0.45 seconds that is about 0.5 * 9
    /// * 0.45 * 0.45 = 0.9 units.
    /// </summary>
    public static readonly ParticleStyle Shells = new()
    {
        life = (0.25f, 0.45f),
        speed = (2, 4),
        size = (0.035f, 0.06f),
        endSize = 0.5f,
        spread = 25,
        pull = new(0, -9, 0),
        color = ember,
        endColor = Color.Hex(0x802000, 0),
    };

    /// <summary>Light that gathers in one point.</summary>
    public static readonly ParticleStyle Charge = new()
    {
        rate = 110,
        life = (0.2f, 0.3f),
        speed = (-7, -4.5f),
        size = (0.1f, 0.2f),
        endSize = 0.5f,
        radius = 1.8f,
        streak = 0.07f,
        color = fire,
        endColor = white,
        isLocal = true,
    };

    /// <summary>
    /// One puff and not a stream: 36 sparks, slowed by drag, each gone after at most 0.7 seconds.
    /// </summary>
    public static readonly ParticleStyle PickUp = new()
    {
        burst = 36,
        duration = 0.1f,
        life = (0.3f, 0.7f),
        speed = (3, 7),
        size = (0.06f, 0.14f),
        drag = 3,
        streak = 0.05f,
        color = green,
        endColor = Color.Clear,
        isLocal = true,
    };

    /// <summary>
    /// At 50 a second and a mean life of 0.21 seconds, about ten sparks are in the air at once; the
    /// fastest gets 9 * 0.3 = 2.7 units far.
    /// </summary>
    public static readonly ParticleStyle Exhaust = new()
    {
        rate = 50,
        life = (0.12f, 0.3f),
        speed = (5, 9),
        size = (0.04f, 0.08f),
        endSize = 0.2f,
        spread = 6,
        streak = 0.03f,
        color = Paints.Thrust * 1.6f,
        endColor = Color.Hex(0x2040c0, 0),
    };
}
