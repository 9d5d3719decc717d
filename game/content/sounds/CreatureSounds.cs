/*
 * Describes the cries, bites and movements of creatures as data; nothing is played from here. Each
 * entry gives a name, a length in seconds and settings for the whole sound in its parentheses, and
 * the braces then add layers of tone or noise, each with its own start, envelope and filter. The
 * table is built once, when the class is initialised, and later code reads it from All.
 */
using static Shardwake.Engine.Wave;

namespace Shardwake;

/// <summary>
/// Two volume scales meet in this table. A sound's own volume may be zero or negative, from -9 for
/// Slither to 1 for Roar, while a layer's volume is a small positive number such as 0.15 or 1.5, so
/// a value can't be moved from one to the other.
/// </summary>
static class CreatureSounds
{
    /// <summary>
    /// In each layer at + attack + hold + decay stays within the length of its sound. Cry has no
    /// slack: its Hiss takes 0.3 + 0.4 + 0.8 = 1.5 of 1.5 seconds, so a longer fade there needs a
    /// longer sound as well.
    /// </summary>
    public static readonly Sound[] All =
    [
        new(Sounds.Growl, 1.5f, volume: -3, spread: 1, limit: 2, drive: 2.2f, room: 0.3f)
        {
            // The pitch sinks from 110 to 73 while the low pass opens from 500 to 1300, so the
            // growl gets deeper and harsher at once. Its envelope takes 0.15 + 0.3 + 1 = 1.45 of
            // the 1.5 seconds.
            new(Saw, 110, 73) { glide = 0.9f, copies = 3, apart = 0.9f, attack = 0.15f, hold = 0.3f, decay = 1, vibrato = 1.2f, vibratoRate = 23, lowPass = 500, lowPassTo = 1300, lowPassTime = 0.5f, highPass = 150, resonance = 0.85f },
            new(Hiss) { attack = 0.2f, hold = 0.2f, decay = 0.9f, lowPass = 600, resonance = 0.6f, volume = 0.15f },
        },
        new(Sounds.Screech, 0.7f, volume: -7, spread: 1, limit: 2, room: 0.2f)
        {
            new(Saw, 520, 390) { glide = 0.4f, copies = 3, apart = 0.7f, attack = 0.05f, hold = 0.1f, decay = 0.5f, vibrato = 1, vibratoRate = 37, lowPass = 1700, resonance = 0.5f },
            new(Hiss) { attack = 0.05f, decay = 0.4f, lowPass = 1500, resonance = 0.7f, volume = 0.5f },
        },
        new(Sounds.Pain, 0.9f, volume: -3, spread: 1.2f, limit: 2, drive: 1.8f)
        {
            new(Saw, 262, 117) { glide = 0.5f, copies = 3, apart = 0.8f, attack = 0.03f, hold = 0.1f, decay = 0.7f, vibrato = 1, vibratoRate = 27, lowPass = 1700, lowPassTo = 1000, lowPassTime = 0.5f, highPass = 200, resonance = 0.8f },
            new(Hiss) { decay = 0.3f, lowPass = 900, volume = 0.3f },
        },
        new(Sounds.Bite, 0.4f, volume: -4, variations: 2)
        {
            new(Hiss) { at = 0.09f, decay = 0.1f, lowPass = 1800, resonance = 0.5f },
            new(Sine, 160, 60) { at = 0.09f, glide = 0.06f, decay = 0.25f, volume = 1.3f },
            new(Hiss) { attack = 0.08f, decay = 0.05f, lowPass = 700, volume = 0.6f },
        },
        new(Sounds.Slither, 1.1f, volume: -9, variations: 2)
        {
            new(Hiss) { attack = 0.35f, decay = 0.7f, lowPass = 400, lowPassTo = 1100, lowPassTime = 0.5f, resonance = 0.6f },
            new(Crackle, 90) { attack = 0.3f, decay = 0.7f, lowPass = 900, resonance = 0.7f, volume = 1.5f },
        },
        new(Sounds.Squelch, 0.5f, volume: -6, spread: 1.2f, variations: 3)
        {
            new(Sine, 98, 310) { glide = 0.14f, attack = 0.02f, decay = 0.16f, bend = 0.5f, bendRatio = 0.5f },
            new(Sine, 210, 70) { at = 0.12f, glide = 0.1f, decay = 0.26f },
            new(Hiss) { decay = 0.3f, lowPass = 500, lowPassTo = 1500, resonance = 0.8f, volume = 0.5f },
        },
        // begins below hearing
        new(Sounds.Roar, 3.2f, volume: 1, spread: 0.5f, variations: 2, limit: 1, drive: 2.2f, room: 0.4f)
        {
            new(Saw, 15, 82) { glide = 1.3f, copies = 4, apart = 1.2f, attack = 0.9f, hold = 0.9f, decay = 1.2f, vibrato = 1.3f, vibratoRate = 19, lowPass = 130, lowPassTo = 1100, lowPassTime = 1.3f, resonance = 0.6f },
            new(Hiss) { attack = 1.1f, hold = 0.6f, decay = 1.3f, lowPass = 200, lowPassTo = 900, lowPassTime = 1.2f, resonance = 0.6f, volume = 0.6f },
        },
        new(Sounds.Cry, 1.5f, volume: -3, spread: 0.6f, limit: 2, room: 0.35f)
        {
            new(Saw, 196, 415) { glide = 0.35f, copies = 3, apart = 0.6f, attack = 0.08f, hold = 0.25f, decay = 0.6f, vibrato = 0.7f, vibratoRate = 9, lowPass = 1500, resonance = 0.6f },
            new(Hiss) { at = 0.3f, attack = 0.4f, decay = 0.8f, lowPass = 1700, lowPassTo = 500, lowPassTime = 0.9f, resonance = 0.7f, volume = 0.7f },
        },
    ];
}
