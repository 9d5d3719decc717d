/*
 * Builds the blasts, from a small pop to a distant rumble, out of the same few parts: a short
 * bright crack, a falling sine for the punch, noise whose low pass closes, and crackle for debris.
 * Size comes from stretching those parts and starting some of them later. Crack is public because
 * EnemySounds uses it too, while Chord serves the orb bomb alone. Both return a new layer on each
 * call, so no two sounds share one.
 */
using static Shardwake.Engine.Wave;

namespace Shardwake;

/// <summary>Explosions: a punch, a cloud that darkens, and for the big ones pieces that fall.</summary>
static class ExplosionSounds
{
    /// <summary>
    /// Small, Medium, Large and Huge form a scale, and several values rise together along it:
    /// length 0.6, 1.1, 2, 3.6 and volume -7, -3, 0, 2, with more drive and room at each step. The
    /// punch also ends lower each time, at 50, 40, 32 and 27. A change to one size should keep its
    /// place between its neighbours. FarBlast and OrbBomb stand outside the scale and have no
    /// Crack.
    /// </summary>
    public static readonly Sound[] All =
    [
        new(Sounds.ExplosionSmall, 0.6f, volume: -7, spread: 1.5f, variations: 3)
        {
            // The three layers part in time as well as in pitch: the crack is gone after 0.09
            // seconds, the punch after 0.32 and the cloud after 0.36, its filter having closed
            // from 5400 to 700 in the first 0.16.
            Crack(0.7f),
            new(Sine, 170, 50) { glide = 0.09f, decay = 0.32f, volume = 0.8f },
            new(Hiss) { decay = 0.36f, lowPass = 5400, lowPassTo = 700, lowPassTime = 0.16f },
        },
        new(Sounds.ExplosionMedium, 1.1f, volume: -3, spread: 1.2f, variations: 3, drive: 1.7f, room: 0.2f)
        {
            Crack(0.7f),
            new(Sine, 145, 40) { glide = 0.15f, decay = 0.6f, volume = 1f },
            new(Hiss) { decay = 0.75f, lowPass = 5000, lowPassTo = 440, lowPassTime = 0.3f },
            new(Crackle, 50) { at = 0.12f, decay = 0.7f, lowPass = 3200, resonance = 0.5f },
        },
        new(Sounds.ExplosionLarge, 2, volume: 0, spread: 1, variations: 2, limit: 3, drive: 2.2f, room: 0.35f)
        {
            Crack(0.7f),
            new(Sine, 125, 32) { glide = 0.28f, decay = 1.1f, volume = 1.1f },
            new(Hiss) { decay = 1.2f, lowPass = 4700, lowPassTo = 300, lowPassTime = 0.5f },
            new(Hiss) { at = 0.13f, decay = 0.6f, lowPass = 2700, lowPassTo = 500 },
            new(Crackle, 45) { at = 0.3f, decay = 1.3f, lowPass = 2700, resonance = 0.5f, volume = 1.2f },
        },
        new(Sounds.ExplosionHuge, 3.6f, volume: 2, spread: 0.6f, variations: 2, limit: 2, drive: 2.5f, room: 0.5f)
        {
            Crack(0.7f),
            new(Sine, 110, 27) { glide = 0.6f, decay = 2.2f, volume = 1.2f },
            new(Hiss) { decay = 2.4f, lowPass = 5400, lowPassTo = 220, lowPassTime = 1 },
            new(Hiss) { at = 0.25f, decay = 1.2f, lowPass = 2300, lowPassTo = 360, lowPassTime = 0.5f },
            new(Hiss) { at = 0.6f, decay = 1.6f, lowPass = 1600, lowPassTo = 240, lowPassTime = 0.7f },
            new(Crackle, 55) { at = 0.6f, decay = 2.4f, lowPass = 2500, resonance = 0.5f, volume = 1.3f },
        },
        new(Sounds.ExplosionMetal, 1.2f, volume: -3, spread: 1.2f, variations: 2, drive: 1.5f, room: 0.2f, apart: 10)
        {
            Crack(0.7f),
            new(Sine, 150, 45) { glide = 0.12f, decay = 0.5f, volume = 0.9f },
            new(Hiss) { decay = 0.5f, lowPass = 5000, lowPassTo = 600, lowPassTime = 0.2f },
            new(Sine, 233) { at = 0.02f, bend = 0.5f, bendRatio = 2.76f, bendDecay = 0.5f, decay = 0.9f, volume = 0.5f },
            new(Sine, 347) { at = 0.15f, bend = 0.4f, bendRatio = 1.41f, bendDecay = 0.4f, decay = 0.7f, volume = 0.35f },
        },
        new(Sounds.ExplosionRock, 1.1f, volume: -3, spread: 1.5f, variations: 3, drive: 1.6f)
        {
            Crack(0.7f),
            new(Sine, 120, 42) { glide = 0.1f, decay = 0.45f, volume = 0.9f },
            new(Hiss) { decay = 0.45f, lowPass = 2300, lowPassTo = 500, lowPassTime = 0.2f },
            new(Crackle, 80) { at = 0.05f, decay = 0.9f, lowPass = 1400, resonance = 0.7f, volume = 2 },
        },
        // too far away for its bang
        new(Sounds.FarBlast, 4.5f, volume: -1, spread: 0.3f, limit: 1, room: 0.6f)
        {
            new(Hiss) { attack = 1, hold = 0.4f, decay = 2.8f, lowPass = 120, lowPassTo = 420, lowPassTime = 1.2f, resonance = 0.4f },
            new(Sine, 36, 55) { glide = 2, attack = 1.1f, hold = 0.3f, decay = 2.6f },
        },
        new(Sounds.OrbBomb, 2.4f, volume: 1, spread: 0, limit: 1, drive: 1.6f, room: 0.4f, tuned: true)
        {
            new(Sine, 130, 34) { glide = 0.3f, decay = 1.1f, volume = 1.2f },
            new(Hiss) { decay = 1, lowPass = 5000, lowPassTo = 400, lowPassTime = 0.4f, volume = 0.8f },
            Chord(146.8f), Chord(220), Chord(293.7f), Chord(440),
        },
    ];

    /// <summary>What cuts through the music, on top of everything that strikes close by.</summary>
    public static Layer Crack(float volume) => new(Hiss) { decay = 0.09f, lowPass = 11000, highPass = 5000, volume = volume };

    /// <summary>
    /// One note of the orb bomb's chord. The four calls give 146.8, 220, 293.7 and 440, steps of a
    /// fifth, a fourth and a fifth, with no third to make it major or minor. It enters 0.03 after
    /// the punch and lasts until 0.03 + 0.02 + 1.9 = 1.95, well past the punch's 1.1, so the blast
    /// leaves the chord ringing within its 2.4 seconds.
    /// </summary>
    static Layer Chord(float pitch) =>
        new(Saw, pitch) { at = 0.03f, copies = 3, attack = 0.02f, decay = 1.9f, lowPass = 2400, lowPassTo = 500, lowPassTime = 0.9f, volume = 0.7f };
}
