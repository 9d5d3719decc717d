/*
 * Describes the hums, creaks and great guns of the large machines as recipes that SoundBank merges
 * by name. WheelHum and TubeHum are loops, quiet at -22 and -25; the others are single events that
 * are far louder. SpinUp and BeamCharge gain their tension by raising pitch and filter together,
 * and BeamFire lets both fall again.
 */
using static Shardwake.Engine.Wave;

namespace Shardwake;

/// <summary>The great turning machines: the satellite, and what drives the station under the ice.</summary>
static class WheelSounds
{
    /// <summary>
    /// The layers of BeamCharge add up to 0.59 of 0.6, for instance 0.35 + 0.22 + 0.02, and stop
    /// almost at once, so that the shot can follow without a gap. Their glide of 1.2 is twice the
    /// length of the sound: the pitch is still climbing when it breaks off and doesn't get to 880
    /// or 1760.
    /// </summary>
    public static readonly Sound[] All =
    [
        // one turn; its pitch follows the speed
        new(Sounds.WheelHum, 2, volume: -22, loops: true)
        {
            // Two swells of slightly different pitch, half a loop apart, make the turning audible.
            // With equal pitches the loop would seem to last 1 and not 2. The steady sine an
            // octave below 55 fills the dips between them.
            Swell(55, 0), Swell(52, 1),
            new(Sine, 27.5f) { sustain = 1, volume = 0.3f },
        },
        new(Sounds.TubeHum, 2, volume: -25, loops: true)
        {
            new(Saw, 73.5f) { sustain = 1, copies = 3, apart = 0.12f, lowPass = 230 },
            new(Sine, 110) { sustain = 1, vibrato = 0.1f, vibratoRate = 3, volume = 0.5f },
            new(Hiss) { sustain = 1, lowPass = 260, resonance = 0.6f, volume = 0.3f },
        },
        new(Sounds.SpinUp, 1.8f, volume: -5, spread: 0.1f, limit: 2, drive: 1.5f, room: 0.25f)
        {
            new(Saw, 37, 165) { glide = 1.6f, copies = 3, apart = 0.3f, attack = 0.5f, hold = 0.7f, decay = 0.5f, lowPass = 200, lowPassTo = 1200, lowPassTime = 1.3f },
            new(Hiss) { attack = 1, hold = 0.2f, decay = 0.5f, lowPass = 300, lowPassTo = 1700, lowPassTime = 1.2f, resonance = 0.6f, volume = 0.6f },
        },
        new(Sounds.Creak, 1.4f, volume: -8, spread: 1.2f, variations: 2, limit: 2, room: 0.4f)
        {
            new(Saw, 92, 66) { glide = 0.8f, copies = 2, apart = 0.5f, attack = 0.25f, hold = 0.2f, decay = 0.8f, vibrato = 1.5f, vibratoRate = 11, lowPass = 700, resonance = 0.7f },
            new(Crackle, 70) { attack = 0.2f, decay = 0.8f, lowPass = 1200, resonance = 0.7f, volume = 1.3f },
        },
        // the great guns: as long as they gather and fire
        new(Sounds.BeamCharge, 0.6f, volume: -4, spread: 0.1f, limit: 2)
        {
            new(Saw, 82, 880) { glide = 1.2f, copies = 3, attack = 0.35f, hold = 0.22f, decay = 0.02f, lowPass = 300, lowPassTo = 3000, lowPassTime = 0.9f },
            new(Sine, 165, 1760) { glide = 1.2f, attack = 0.45f, hold = 0.12f, decay = 0.02f, volume = 0.5f },
        },
        new(Sounds.BeamFire, 1.7f, volume: 0, spread: 0.2f, limit: 2, drive: 2, room: 0.3f)
        {
            new(Saw, 165, 55) { glide = 0.3f, copies = 4, apart = 0.5f, hold = 1, decay = 0.5f, vibrato = 0.3f, vibratoRate = 29, lowPass = 3000, lowPassTo = 900, lowPassTime = 0.5f },
            new(Sine, 110, 37) { glide = 0.25f, hold = 0.9f, decay = 0.5f, volume = 0.8f },
            new(Hiss) { hold = 0.9f, decay = 0.5f, lowPass = 2600, lowPassTo = 800, lowPassTime = 0.4f, volume = 0.5f },
        },
        new(Sounds.FireBall, 1.1f, volume: -6, spread: 0.4f, limit: 3, apart: 10, drive: 1.6f, room: 0.15f)
        {
            new(Sine, 150, 42) { glide = 0.25f, decay = 0.8f, volume = 1.2f },
            new(Hiss) { attack = 0.04f, decay = 0.9f, lowPass = 2600, lowPassTo = 400, lowPassTime = 0.6f },
            new(Saw, 110, 62) { glide = 0.5f, copies = 3, apart = 0.6f, attack = 0.05f, decay = 0.7f, vibrato = 1, vibratoRate = 19, lowPass = 700, volume = 0.6f },
        },
    ];

    /// <summary>
    /// One pass of the wheel. It lasts 0.4 + 0.1 + 0.9 = 1.4, longer than the distance of 1 between
    /// two swells, so the next one rises while this one fades and the hum doesn't break off.
    /// </summary>
    static Layer Swell(float pitch, float at) =>
        new(Saw, pitch) { at = at, copies = 3, apart = 0.2f, attack = 0.4f, hold = 0.1f, decay = 0.9f, lowPass = 210 };
}
