/*
 * Defines the sounds of the living walls: heartbeat, breath, eyes, mouths, claws, bells and wasps.
 * Many are small sequences, in which at starts one layer after another, so the gaps between starts
 * matter as much as the pitches. Claw makes the repeated tick of Skitter, and the other entries
 * spell out their layers. WaspBuzz is the exception in kind: it loops, and its layers sustain
 * where the others fade.
 */
using static Shardwake.Engine.Wave;

namespace Shardwake;

/// <summary>What lives in the walls: wet, soft, and never quite an animal.</summary>
static class HiveSounds
{
    /// <summary>
    /// Pairs of close pitches beat against each other here. WaspBuzz has 98 and 103, five beats a
    /// second, and in its two seconds they make 196 and 206 whole cycles, which helps the end of
    /// the loop to meet its start; 98.3 would make 196.6 and break off in mid-wave. Gaze begins
    /// with 660 and 667, seven beats a second, which quicken as both climb towards twice their
    /// pitch. Its glide of 2 outlasts the 1.4 seconds, so it stops while still rising.
    /// </summary>
    public static readonly Sound[] All =
    [
        new(Sounds.HeartBeat, 0.8f, volume: -17, spread: 0.1f, limit: 2)
        {
            // Two beats in one entry: the second starts at 0.27, lower and a little softer, and is
            // over at 0.27 + 0.02 + 0.36 = 0.65, which leaves 0.15 seconds of the 0.8 empty. The
            // attack of 0.02 eases each Sine in, since a low tone that starts at full strength
            // tends to click.
            new(Sine, 74, 46) { glide = 0.12f, attack = 0.02f, decay = 0.3f }, new(Sine, 62, 41) { at = 0.27f, glide = 0.12f, attack = 0.02f, decay = 0.36f, volume = 0.8f },
        },
        new(Sounds.Gust, 3, volume: -1, spread: 0.5f, variations: 2, limit: 1, room: 0.25f)
        {
            new(Hiss) { attack = 0.6f, hold = 1.2f, decay = 0.9f, lowPass = 250, lowPassTo = 1200, lowPassTime = 1, resonance = 0.7f },
            new(Hiss) { attack = 1, hold = 0.7f, decay = 0.9f, lowPass = 420, resonance = 0.85f, volume = 0.7f },
            new(Saw, 49, 41) { glide = 2, copies = 3, apart = 0.8f, attack = 0.5f, hold = 1, decay = 1, vibrato = 0.8f, vibratoRate = 13, lowPass = 260, volume = 0.8f },
        },
        new(Sounds.Gaze, 1.4f, volume: -9, spread: 0.1f, limit: 2, room: 0.2f)
        {
            new(Sine, 660, 1320) { glide = 2, attack = 0.15f, hold = 1.1f, decay = 0.1f, bend = 0.12f, bendRatio = 3.51f, bendDecay = 2 },
            new(Sine, 667, 1334) { glide = 2, attack = 0.4f, hold = 0.85f, decay = 0.1f, volume = 0.6f },
        },
        new(Sounds.EyeOpen, 0.7f, volume: -6, spread: 0.8f, variations: 2)
        {
            new(Hiss) { attack = 0.15f, decay = 0.4f, lowPass = 300, lowPassTo = 1500, lowPassTime = 0.25f, resonance = 0.8f },
            new(Sine, 82, 247) { glide = 0.25f, attack = 0.08f, decay = 0.4f, bend = 0.3f, bendRatio = 0.5f },
            new(Crackle, 70) { attack = 0.05f, decay = 0.3f, lowPass = 1100, resonance = 0.7f },
        },
        new(Sounds.EyeClose, 0.45f, volume: -7, spread: 0.8f, variations: 2)
        {
            new(Hiss) { attack = 0.06f, decay = 0.2f, lowPass = 1300, lowPassTo = 300, lowPassTime = 0.12f, resonance = 0.7f },
            new(Sine, 190, 62) { at = 0.06f, glide = 0.06f, decay = 0.28f, volume = 1.4f },
        },
        new(Sounds.Spit, 0.55f, volume: -8, spread: 1, variations: 3, apart: 5)
        {
            new(Hiss) { attack = 0.02f, decay = 0.2f, lowPass = 700, lowPassTo = 2200, lowPassTime = 0.07f, resonance = 0.7f },
            new(Sine, 85, 260) { glide = 0.09f, decay = 0.2f, bend = 0.6f, bendRatio = 0.5f },
            new(Sine, 180, 65) { at = 0.1f, glide = 0.1f, decay = 0.3f },
        },
        // wet lips, and a long breath through them
        new(Sounds.MouthIdle, 1.6f, volume: -9, spread: 0.8f, variations: 3, limit: 1, room: 0.25f)
        {
            new(Sine, 210, 68) { glide = 0.08f, decay = 0.2f }, new(Sine, 175, 58) { at = 0.17f, glide = 0.08f, decay = 0.22f, volume = 0.7f },
            new(Crackle, 60) { decay = 0.4f, lowPass = 1100, resonance = 0.7f },
            new(Hiss) { at = 0.3f, attack = 0.4f, decay = 0.8f, lowPass = 500, lowPassTo = 240, lowPassTime = 0.8f, resonance = 0.75f, volume = 0.6f },
            new(Saw, 52, 44) { at = 0.3f, glide = 0.9f, copies = 2, apart = 0.6f, attack = 0.35f, decay = 0.9f, vibrato = 0.8f, vibratoRate = 11, lowPass = 240, volume = 0.6f },
        },
        new(Sounds.Whip, 0.5f, volume: -4, spread: 0.8f, variations: 2)
        {
            new(Hiss) { attack = 0.17f, decay = 0.03f, lowPass = 300, lowPassTo = 1900, lowPassTime = 0.17f, resonance = 0.7f },
            new(Hiss) { at = 0.18f, decay = 0.05f, lowPass = 5000, lowPassTo = 1400, lowPassTime = 0.03f, volume = 1.2f },
            new(Sine, 200, 60) { at = 0.18f, glide = 0.05f, decay = 0.25f, volume = 1.2f },
        },
        new(Sounds.Skitter, 0.5f, volume: -10, spread: 1.2f, variations: 3)
        {
            Claw(0), Claw(0.05f), Claw(0.09f), Claw(0.15f), Claw(0.19f), Claw(0.26f),
            new(Saw, 140, 210) { glide = 0.2f, attack = 0.05f, decay = 0.3f, vibrato = 2, vibratoRate = 33, lowPass = 900, volume = 0.4f },
        },
        new(Sounds.BellWake, 1.4f, volume: -5, spread: 0.4f, limit: 3, room: 0.4f)
        {
            new(Sine, 185) { attack = 0.03f, decay = 1.1f, bend = 0.35f, bendRatio = 2.4f, bendDecay = 0.6f, vibrato = 0.3f, vibratoRate = 6 },
            new(Sine, 196) { at = 0.06f, attack = 0.05f, decay = 0.9f, volume = 0.6f },
            new(Hiss) { attack = 0.1f, decay = 0.5f, lowPass = 900, resonance = 0.8f, volume = 0.3f },
        },
        new(Sounds.BellExhale, 1.2f, volume: -8, spread: 0.6f, variations: 2, limit: 3)
        {
            new(Hiss) { attack = 0.12f, decay = 1, lowPass = 1500, lowPassTo = 300, lowPassTime = 0.8f, resonance = 0.7f },
            new(Sine, 185, 110) { glide = 0.7f, attack = 0.05f, decay = 0.8f, volume = 0.5f },
        },
        new(Sounds.WaspBuzz, 2, volume: -23, loops: true)
        {
            new(Saw, 98) { sustain = 1, lowPass = 260 }, new(Saw, 103) { sustain = 1, lowPass = 260 },
            new(Hiss) { sustain = 1, highPass = 6500, volume = 0.05f },
        },
    ];

    /// <summary>
    /// One tick of a claw. Skitter places six, at 0, 0.05, 0.09, 0.15, 0.19 and 0.26; the uneven
    /// gaps keep it from sounding like a machine. The smallest gap is 0.04 and a tick fades in
    /// 0.03, so they stay separate; a decay above 0.04 would begin to smear them together. The last
    /// one ends at 0.29 of 0.5 seconds.
    /// </summary>
    static Layer Claw(float at) => new(Crackle, 900) { at = at, decay = 0.03f, lowPass = 2600, resonance = 0.7f, volume = 1.5f };
}
