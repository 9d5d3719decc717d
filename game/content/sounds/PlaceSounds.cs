/*
 * Builds the looping background of each place from layers that either hold steady or come back at
 * set times. Steady layers have a sustain of 1 and no start time, so they run through the whole
 * loop; the helpers at the end make the events that are placed on top of them. SoundBank collects
 * the list by name.
 */
using static Shardwake.Engine.Wave;

namespace Shardwake;

/// <summary>
/// What a place sounds like when nobody shoots. They run in loops far below the music, and leave the middle to shots and
/// speech; only wind would be a mere hum without it.
/// </summary>
static class PlaceSounds
{
    /// <summary>
    /// An event's first argument is its start within the loop. The hammers of Factory fall on steps
    /// of half a second, apart from the one at 3.25, and the loop of 4 brings the first one back on
    /// the beat; another length would make it stumble.
    /// </summary>
    public static readonly Sound[] All =
    [
        new(Sounds.Sandfall, 2.5f, volume: -21, loops: true)
        {
            // The two high passes, at 6000 and 7500, and the low pass at 160 below keep this sound
            // out of the range between them, where shots and speech are.
            new(Crackle, 2400) { sustain = 1, highPass = 6000, volume = 1.4f },
            new(Hiss) { sustain = 1, highPass = 7500, volume = 0.16f },
            new(Hiss) { sustain = 1, lowPass = 160, volume = 0.35f },
        },
        new(Sounds.StormWind, 7, volume: -17, loops: true)
        {
            Gust(0, 600), Gust(2.1f, 850), Gust(4.6f, 500),
            new(Hiss) { sustain = 1, lowPass = 110, volume = 0.5f },
        },
        new(Sounds.Sea, 6, volume: -19, loops: true)
        {
            Foam(0.3f), Foam(3.1f),
            new(Hiss) { attack = 1.4f, decay = 3, lowPass = 130, volume = 0.8f }, new(Hiss) { at = 2.8f, attack = 1.4f, decay = 3, lowPass = 110, volume = 0.8f },
        },
        new(Sounds.Factory, 4, volume: -20, loops: true)
        {
            Hammer(0, 1), Hammer(0.5f, 0.4f), Hammer(1.5f, 0.8f), Hammer(2, 1), Hammer(3, 0.5f), Hammer(3.25f, 0.6f),
            new(Saw, 49) { sustain = 1, copies = 3, apart = 0.1f, lowPass = 180, volume = 0.25f },
        },
        new(Sounds.LavaPour, 3, volume: -20, loops: true)
        {
            new(Hiss) { sustain = 1, lowPass = 130, volume = 0.25f },
            Bubble(0.1f, 62), Bubble(0.42f, 80), Bubble(0.6f, 55), Bubble(1.05f, 72), Bubble(1.3f, 90), Bubble(1.75f, 58), Bubble(2.2f, 76), Bubble(2.6f, 66),
        },
        // each voice climbs an octave to where the next one began
        new(Sounds.Wormhole, 4, volume: -21, loops: true)
        {
            Climb(27.5f) with { attack = 4 }, Climb(55), Climb(110), Climb(220) with { sustain = 0, decay = 4 },
        },
        new(Sounds.NightWatch, 4, volume: -22, loops: true)
        {
            new(Saw, 50) { sustain = 1, lowPass = 200 }, new(Sine, 100.25f) { sustain = 1, volume = 0.4f },
            new(Hiss) { sustain = 1, highPass = 7000, volume = 0.05f },
            new(Hiss) { at = 1.2f, decay = 0.02f, highPass = 6000, volume = 0.25f }, new(Hiss) { at = 3.3f, decay = 0.02f, highPass = 6000, volume = 0.2f },
        },
    ];

    /// <summary>
    /// One swell of wind, not related to Sounds.Gust. The filter opens from 0.6 of the pitch up to
    /// the pitch, so 850 starts at 510, and it does so in 1.5, about as long as the attack of 1.3.
    /// A gust lasts 3.5, which lets the one at 2.1 begin before the first has died away.
    /// </summary>
    static Layer Gust(float at, float pitch) =>
        new(Hiss) { at = at, attack = 1.3f, decay = 2.2f, lowPass = pitch * 0.6f, lowPassTo = pitch, lowPassTime = 1.5f, resonance = 0.75f };

    /// <summary>
    /// The hiss of a breaking wave, kept above 7000 so that it stays apart from the low surge in
    /// the same loop.
    /// </summary>
    static Layer Foam(float at) => new(Hiss) { at = at, attack = 0.9f, decay = 2.2f, highPass = 7000, volume = 0.16f };

    /// <summary>
    /// The bend at a ratio of 1.41, which is no whole number, makes the tone ring like metal, and
    /// the low pass at 260 keeps it distant.
    /// </summary>
    static Layer Hammer(float at, float volume) =>
        new(Sine, 98) { at = at, attack = 0.01f, bend = 0.35f, bendRatio = 1.41f, bendDecay = 0.3f, decay = 0.6f, lowPass = 260, volume = volume };

    /// <summary>
    /// A short blip that rises to 2.4 times its pitch: 62 goes up to 148.8.
    /// </summary>
    static Layer Bubble(float at, float pitch) => new(Sine, pitch, pitch * 2.4f) { at = at, glide = 0.12f, attack = 0.03f, decay = 0.16f };

    /// <summary>
    /// The far target and the glide of 160 belong together: within the loop of 4 only the first
    /// octave of the climb is heard, 27.5 to 55, 55 to 110 and so on. The lowest voice fades in and
    /// the highest fades out, which hides the jump back and makes the rise seem endless. Change the
    /// target, the glide or the loop length alone and the voices no longer meet.
    /// </summary>
    static Layer Climb(float pitch) => new(Saw, pitch, pitch * 14690) { glide = 160, copies = 3, apart = 0.1f, sustain = 1, lowPass = 330, volume = 0.7f };
}
