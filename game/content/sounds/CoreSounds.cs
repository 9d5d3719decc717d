/*
 * Describes the sounds of the cores and the mask as recipes for a synthesizer, with no recordings.
 * Each entry of All names a sound, its length and its place in the mix, then lists the layers that
 * are heard together: tones, hiss and crackle. Knock and Voice return layers that several entries
 * or beats share, so a change to Voice alters the waking, the pain and the breaking of the mask
 * alike.
 */
using static Shardwake.Engine.Wave;

namespace Shardwake;

/// <summary>The cores, which knock, sing and break, and the mask that the last one wears.</summary>
static class CoreSounds
{
    /// <summary>
    /// Pitches in hertz. D4 is twice D3, an octave. E flat lies only a semitone above D3, 155.6
    /// against 146.8, and the two rub against each other; the mask uses that clash when it wakes
    /// and when it is hurt.
    /// </summary>
    const float D3 = 146.8f, EFlat3 = 155.6f, A3 = 220, D4 = 293.7f;

    /// <summary>
    /// When changing times, check them against the length in the second argument. The slowest voice
    /// of MaskWake takes 1.6 + 0.3 + 1 = 2.9 of its 3 seconds, and because its attack is the
    /// longest, the clashing E flat arrives last. CoreAway swells for 1.68 of 1.8 seconds and then
    /// drops within 0.02.
    /// </summary>
    public static readonly Sound[] All =
    [
        new(Sounds.CorePulse, 0.4f, volume: -5, spread: 0.1f, limit: 2)
        {
            // A double beat: the second knock starts 0.15 seconds after the first, when the first,
            // with its decay of 0.1, has mostly faded.
            Knock(0), Knock(0.15f),
        },
        new(Sounds.CoreShot, 0.45f, volume: -6, spread: 0.6f)
        {
            new(Sine, 440, 147) { glide = 0.16f, decay = 0.35f, bend = 0.4f, bendRatio = 1.5f, bendDecay = 0.25f },
            new(Sine, 130, 52) { glide = 0.1f, decay = 0.3f },
            new(Hiss) { decay = 0.07f, lowPass = 2000, volume = 0.4f },
        },
        new(Sounds.CoreHit, 0.25f, volume: -10, spread: 0.8f, variations: 2, limit: 2)
        {
            new(Sine, D4) { bend = 0.4f, bendRatio = 2.76f, bendDecay = 0.08f, decay = 0.2f },
            new(Sine, 160, 80) { decay = 0.12f }, new(Hiss) { decay = 0.03f, lowPass = 2600, volume = 0.5f },
        },
        new(Sounds.CorePain, 1.4f, volume: -1, spread: 0.5f, limit: 2, drive: 1.7f, room: 0.3f)
        {
            new(Saw, 311, 73) { glide = 0.8f, copies = 4, apart = 0.8f, attack = 0.02f, hold = 0.1f, decay = 1, vibrato = 1, vibratoRate = 21, lowPass = 1800, lowPassTo = 400, lowPassTime = 0.8f },
            new(Sine, 466, 220) { glide = 0.9f, bend = 0.5f, bendRatio = 1.41f, bendDecay = 0.7f, decay = 0.9f, volume = 0.5f },
            new(Sine, 120, 38) { glide = 0.2f, decay = 0.8f, volume = 1.2f },
        },
        // as if played backwards
        new(Sounds.CoreAway, 1.8f, volume: 0, spread: 0.2f, limit: 1)
        {
            new(Hiss) { attack = 1.68f, decay = 0.02f, lowPass = 200, lowPassTo = 2400, lowPassTime = 1.8f, resonance = 0.5f },
            new(Saw, 49, 196) { glide = 2.4f, copies = 3, apart = 0.3f, attack = 1.68f, decay = 0.02f, lowPass = 250, lowPassTo = 1600, lowPassTime = 1.8f },
            new(Sine, 41, 82) { glide = 2.4f, attack = 1.68f, decay = 0.02f, volume = 0.8f },
        },
        new(Sounds.WaveShot, 0.8f, volume: -5, spread: 0.3f, limit: 3, room: 0.15f)
        {
            new(Sine, 98, 294) { glide = 0.5f, attack = 0.12f, decay = 0.6f, bend = 0.5f, bendRatio = 0.5f, bendDecay = 0.8f },
            new(Hiss) { attack = 0.2f, decay = 0.5f, lowPass = 400, lowPassTo = 1700, lowPassTime = 0.4f, resonance = 0.6f, volume = 0.7f },
        },
        new(Sounds.MaskWake, 3, volume: 0, spread: 0, limit: 1, drive: 1.5f, room: 0.5f)
        {
            Voice(D3 / 2, 0.9f), Voice(D3, 1), Voice(A3, 1.1f), Voice(EFlat3, 1.6f),
            new(Sine, 37) { attack = 0.8f, hold = 0.8f, decay = 1.2f, volume = 1.2f },
        },
        new(Sounds.MaskPain, 1.3f, volume: -2, spread: 0.4f, limit: 2, drive: 1.6f, room: 0.3f)
        {
            Voice(EFlat3, 0.03f), Voice(D3, 0.03f), Voice(208, 0.03f),
            new(Hiss) { decay = 0.3f, lowPass = 2200, lowPassTo = 500, volume = 0.6f }, new(Sine, 140, 45) { decay = 0.5f },
        },
        new(Sounds.MaskBreak, 2.6f, volume: 2, spread: 0, limit: 1, drive: 2, room: 0.5f)
        {
            new(Crackle, 110) { decay = 2, lowPass = 3400, highPass = 300, resonance = 0.6f, volume = 1.8f },
            new(Sine, 622) { bend = 0.5f, bendRatio = 1.41f, bendDecay = 0.3f, decay = 0.9f, volume = 0.3f },
            new(Hiss) { decay = 0.9f, lowPass = 4200, lowPassTo = 400, lowPassTime = 0.5f },
            new(Sine, 130, 31) { glide = 0.4f, decay = 1.5f, volume = 1.4f },
            Voice(D3 / 2, 0.05f),
        },
    ];

    /// <summary>
    /// The pitch drops from 210 to 88 within 0.025 seconds, too fast to be heard as a slide, so it
    /// sounds like a blow. The ratio of 1.41 is no whole number, which gives the start a hard,
    /// metallic edge. The parameter moves the whole layer within its sound.
    /// </summary>
    static Layer Knock(float at) => new(Sine, 210, 88) { at = at, glide = 0.025f, decay = 0.1f, bend = 0.3f, bendRatio = 1.41f, bendDecay = 0.03f };

    /// <summary>Many throats, none of them human.</summary>
    static Layer Voice(float pitch, float attack) =>
        new(Saw, pitch) { copies = 4, apart = 0.5f, attack = attack, hold = 0.3f, decay = 1, lowPass = 620, resonance = 0.75f, vibrato = 0.15f };
}
