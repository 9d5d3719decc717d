/*
 * Defines the shots, charges, beams and hits of enemies as a table of layered sounds. Most entries
 * write their layers out in place; the volley repeats one layer through Bolt, and the plain shot
 * borrows its sharp front from ExplosionSounds.Crack. Both helpers only build a new layer from
 * their argument and read no static field, so it doesn't matter which of the two classes is
 * initialised first.
 */
using static Shardwake.Engine.Wave;

namespace Shardwake;

/// <summary>Enemies and their weapons: lower and rougher than the player's own weapons, so that the ear can tell who shoots.</summary>
static class EnemySounds
{
    /// <summary>
    /// The charges are timed to the end of their length. LaserCharge fills its 1.4 seconds exactly
    /// in both layers, 0.7 + 0.4 + 0.3 and 0.9 + 0.2 + 0.3, and BossCharge uses 5.89 of 5.9. The
    /// boss tone has a glide of 12, about twice its length, so it is still climbing when the decay
    /// of 0.04 stops it; a glide of 5.9 would let it arrive. When one of attack, hold or length
    /// changes, the others have to follow.
    /// </summary>
    public static readonly Sound[] All =
    [
        new(Sounds.EnemyShot, 0.26f, volume: -6, spread: 0.8f)
        {
            // Shared with the explosions, which ask for 0.7, so a change inside Crack alters this
            // shot as well. Below it the Square follows the Sine an octave lower, 280 to 105
            // against 560 to 210 with the same glide of 0.1; shift both together or the two drift
            // out of tune.
            ExplosionSounds.Crack(0.6f),
            new(Sine, 560, 210) { glide = 0.1f, bend = 0.4f, bendRatio = 0.5f, bendDecay = 0.2f, decay = 0.2f },
            new(Square, 280, 105) { glide = 0.1f, decay = 0.16f, lowPass = 1500, resonance = 0.6f, highPass = 200, volume = 0.4f },
            new(Hiss) { decay = 0.05f, lowPass = 1800, volume = 0.4f },
        },
        new(Sounds.EnemyShotHeavy, 0.5f, volume: -5, variations: 2, drive: 1.8f)
        {
            new(Sine, 180, 48) { glide = 0.12f, bend = 0.3f, bendRatio = 0.5f, decay = 0.4f, volume = 0.8f },
            new(Hiss) { decay = 0.2f, lowPass = 1800, lowPassTo = 300 },
            new(Square, 294, 98) { glide = 0.2f, decay = 0.3f, lowPass = 1400, resonance = 0.5f, highPass = 180, volume = 0.9f },
        },
        new(Sounds.EnemyVolley, 0.5f, volume: -9, spread: 0.6f, apart: 6)
        {
            Bolt(0), Bolt(0.07f), Bolt(0.14f), Bolt(0.21f),
            new(Sine, 130, 55) { decay = 0.3f },
        },
        new(Sounds.EnemyMissile, 0.8f, volume: -6, variations: 2)
        {
            new(Hiss) { attack = 0.05f, decay = 0.7f, lowPass = 500, lowPassTo = 1900, lowPassTime = 0.4f, resonance = 0.6f },
            new(Saw, 82, 165) { glide = 0.5f, copies = 2, decay = 0.6f, lowPass = 600, volume = 0.6f },
            new(Sine, 140, 50) { decay = 0.25f },
        },
        new(Sounds.EnemyHit, 0.11f, volume: -15, spread: 0.8f, variations: 2, limit: 3, apart: 8)
        {
            new(Sine, 420, 240) { glide = 0.03f, bend = 0.3f, bendRatio = 1.41f, bendDecay = 0.05f, decay = 0.09f },
            new(Hiss) { decay = 0.03f, lowPass = 2600, volume = 0.6f },
        },
        new(Sounds.LaserCharge, 1.4f, volume: -2, spread: 0.1f, limit: 2, room: 0.2f)
        {
            new(Saw, 62, 247) { glide = 1.3f, copies = 3, attack = 0.7f, hold = 0.4f, decay = 0.3f, lowPass = 200, lowPassTo = 1800, lowPassTime = 1 },
            new(Sine, 185, 740) { glide = 1.3f, attack = 0.9f, hold = 0.2f, decay = 0.3f, vibrato = 0.4f, vibratoRate = 17, volume = 0.7f },
        },
        new(Sounds.LaserFire, 1.2f, volume: -4, spread: 0.2f, limit: 2, apart: 15, drive: 2, room: 0.2f)
        {
            new(Saw, 220, 73) { glide = 0.25f, copies = 4, apart = 0.5f, hold = 0.3f, decay = 0.8f, lowPass = 2600, lowPassTo = 700, lowPassTime = 0.5f },
            new(Sine, 120, 41) { glide = 0.2f, hold = 0.2f, decay = 0.8f, volume = 0.7f },
            new(Hiss) { decay = 0.5f, lowPass = 2200, lowPassTo = 500, volume = 0.5f },
        },
        // one rising tone of six seconds, cut dead a moment before the beam
        new(Sounds.BossCharge, 5.9f, volume: -3, spread: 0, limit: 1)
        {
            new(Saw, 41, 880) { glide = 12, copies = 3, attack = 2.5f, hold = 3.35f, decay = 0.04f, lowPass = 180, lowPassTo = 3600, lowPassTime = 9 },
            new(Sine, 82, 1760) { glide = 12, attack = 4, hold = 1.85f, decay = 0.04f, vibrato = 0.5f, vibratoRate = 15, volume = 0.7f },
        },
        new(Sounds.BossBeam, 2.6f, volume: -2, spread: 0.2f, limit: 1, drive: 3, room: 0.3f)
        {
            new(Saw, 165, 55) { glide = 0.3f, copies = 5, apart = 0.6f, hold = 1.9f, decay = 0.5f, lowPass = 3200, lowPassTo = 900, lowPassTime = 1.4f },
            new(Sine, 110, 33) { glide = 0.25f, hold = 1.7f, decay = 0.7f, volume = 1.2f },
            new(Hiss) { hold = 1.6f, decay = 0.7f, lowPass = 2600, lowPassTo = 600, lowPassTime = 1.8f, volume = 0.7f },
        },
        new(Sounds.Electric, 0.7f, volume: -7, variations: 3)
        {
            new(Crackle, 240) { hold = 0.2f, decay = 0.45f, lowPass = 3000, resonance = 0.5f, volume = 1.4f },
            new(Saw, 98) { hold = 0.2f, decay = 0.4f, vibrato = 2, vibratoRate = 31, lowPass = 1300, volume = 0.5f },
        },
        new(Sounds.Warp, 0.8f, volume: -5, spread: 0.2f, limit: 3, room: 0.3f)
        {
            new(Sine, 110, 660) { glide = 0.25f, attack = 0.1f, decay = 0.35f, bend = 0.3f, bendRatio = 1.5f },
            new(Sine, 440, 55) { at = 0.3f, glide = 0.15f, decay = 0.45f },
            new(Hiss) { attack = 0.25f, decay = 0.3f, lowPass = 400, lowPassTo = 3000, lowPassTime = 0.2f, resonance = 0.6f, volume = 0.6f },
        },
    ];

    /// <summary>
    /// One shot of the volley, starting at the given second. The starts are 0.07 apart and each
    /// bolt fades for 0.1, so neighbours overlap by 0.03 and the burst runs together; the last ends
    /// at 0.21 + 0.1 = 0.31, about when the low Sine beneath them does. In "at = at" the left side
    /// is the layer's member and the right side the parameter.
    /// </summary>
    static Layer Bolt(float at) => new(Saw, 420, 150) { at = at, glide = 0.05f, decay = 0.1f, lowPass = 3000, lowPassTo = 900, lowPassTime = 0.06f };
}
