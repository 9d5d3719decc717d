/*
 * Defines doors, servos, impacts, rings and discharges, the noises of moving machinery. Every
 * layer is written out in the table, with no helper methods, so each entry can be changed without
 * touching another. Motion is mostly a gliding tone with filtered noise, and impact a sine that
 * drops fast or a bent one that rings like metal. Entries that move and then strike use at to
 * place the blow near the end of the movement.
 */
using static Shardwake.Engine.Wave;

namespace Shardwake;

/// <summary>
/// Some pitches are tied to each other and should move together. RamWhine doubles its Saw with a
/// Sine an octave higher, 880 to 428 over 440 to 214. RingPassage is tuned and built on 147, 294,
/// 587 and 880, close to the D and A notes of the pickups, with spread 0 to hold it there. Blink
/// steps from 1046.5 to 1108.7, a semitone, which is what makes it uneasy.
/// </summary>
static class MachineSounds
{
    /// <summary>
    /// Open and Close are a pair: the motor rises from 73 to 147 in one and falls back in the
    /// other. Their blows differ. In Open a soft Sine comes at 0.45 while the motor fades, which
    /// ends at 0.6; in Close a louder Sine and a burst of noise fall together at 0.36, just before
    /// the motor ends at 0.43. Keep those two starts equal, or the slam splits in two.
    /// </summary>
    public static readonly Sound[] All =
    [
        new(Sounds.Whoosh, 0.7f, volume: -5, spread: 1, variations: 2)
        {
            // The swell lasts 0.22 seconds and the low pass goes on opening until 0.3, so the
            // noise is brightest just after it is loudest. The Sine beneath peaks earlier, at
            // 0.15. The whole is over by 0.64 of 0.7 seconds; WhooshLarge has the same shape at
            // more than twice the length.
            new(Hiss) { attack = 0.22f, decay = 0.42f, lowPass = 400, lowPassTo = 1900, lowPassTime = 0.3f, resonance = 0.6f },
            new(Sine, 82, 55) { attack = 0.15f, decay = 0.4f, volume = 0.8f },
        },
        new(Sounds.WhooshLarge, 1.6f, volume: -1, spread: 0.8f, variations: 2, room: 0.3f)
        {
            new(Hiss) { attack = 0.55f, decay = 1, lowPass = 200, lowPassTo = 1300, lowPassTime = 0.7f, resonance = 0.6f },
            new(Saw, 65, 41) { glide = 1, copies = 3, attack = 0.5f, decay = 0.9f, lowPass = 300 },
        },
        new(Sounds.Open, 0.8f, volume: -5, spread: 0.3f, limit: 3, room: 0.15f)
        {
            new(Saw, 73, 147) { glide = 0.5f, copies = 2, attack = 0.05f, hold = 0.25f, decay = 0.3f, lowPass = 700 },
            new(Hiss) { attack = 0.03f, decay = 0.5f, lowPass = 1800, lowPassTo = 500, volume = 0.5f },
            new(Sine, 110, 55) { at = 0.45f, decay = 0.25f, volume = 1.2f },
        },
        new(Sounds.Close, 0.75f, volume: -5, spread: 0.3f, limit: 3, room: 0.15f)
        {
            new(Saw, 147, 73) { glide = 0.4f, copies = 2, attack = 0.03f, hold = 0.2f, decay = 0.2f, lowPass = 700 },
            new(Sine, 140, 45) { at = 0.36f, glide = 0.06f, decay = 0.3f, volume = 1.6f },
            new(Hiss) { at = 0.36f, decay = 0.12f, lowPass = 1500 },
        },
        new(Sounds.Servo, 0.6f, volume: -10, spread: 0.8f)
        {
            new(Square, 110, 165) { glide = 0.2f, attack = 0.04f, hold = 0.3f, decay = 0.2f, lowPass = 900 },
            new(Triangle, 330, 494) { glide = 0.2f, attack = 0.04f, hold = 0.3f, decay = 0.2f, lowPass = 1500, volume = 0.4f },
        },
        new(Sounds.Thud, 0.5f, volume: -4, spread: 1, variations: 2)
        {
            new(Sine, 120, 42) { glide = 0.07f, decay = 0.38f, volume = 1.5f },
            new(Hiss) { decay = 0.1f, lowPass = 900 },
        },
        new(Sounds.Clang, 1, volume: -6, spread: 1, limit: 3, room: 0.25f)
        {
            new(Sine, 196) { bend = 0.6f, bendRatio = 2.76f, bendDecay = 0.4f, decay = 0.9f },
            new(Sine, 311) { bend = 0.4f, bendRatio = 1.41f, bendDecay = 0.3f, decay = 0.6f, volume = 0.6f },
            new(Hiss) { decay = 0.04f, lowPass = 3000, volume = 0.6f },
        },
        new(Sounds.Crusher, 1, volume: 0, spread: 0.5f, variations: 2, limit: 3, drive: 2, room: 0.3f)
        {
            new(Sine, 110, 34) { glide = 0.12f, decay = 0.7f, volume = 1.7f },
            new(Hiss) { decay = 0.25f, lowPass = 1600, lowPassTo = 300 },
            new(Sine, 147) { bend = 0.7f, bendRatio = 1.73f, bendDecay = 0.3f, decay = 0.6f, volume = 0.5f },
        },
        new(Sounds.RingPassage, 1, volume: -3, spread: 0, limit: 2, room: 0.3f, tuned: true)
        {
            new(Saw, 147, 294) { glide = 0.3f, copies = 4, attack = 0.03f, decay = 0.8f, lowPass = 600, lowPassTo = 2400, lowPassTime = 0.25f },
            new(Triangle, 587) { at = 0.05f, decay = 0.4f }, new(Triangle, 880) { at = 0.12f, decay = 0.5f },
            new(Hiss) { attack = 0.12f, decay = 0.6f, lowPass = 700, lowPassTo = 2600, resonance = 0.5f, volume = 0.5f },
        },
        new(Sounds.Discharge, 1.1f, volume: -3, spread: 0.8f, variations: 3, limit: 3, drive: 2, room: 0.3f)
        {
            new(Hiss) { decay = 0.16f, lowPass = 7000, lowPassTo = 900, lowPassTime = 0.1f, volume = 1.3f },
            new(Crackle, 320) { hold = 0.28f, decay = 0.35f, lowPass = 4200, resonance = 0.5f, volume = 1.5f },
            new(Saw, 98, 82) { copies = 3, hold = 0.28f, decay = 0.2f, vibrato = 3, vibratoRate = 37, lowPass = 1500, volume = 0.8f },
            new(Sine, 120, 38) { glide = 0.2f, decay = 0.7f, volume = 1.2f },
        },
        // falls by an octave, and then it comes
        new(Sounds.RamWhine, 1, volume: -3, spread: 0.2f, limit: 1, room: 0.15f)
        {
            new(Saw, 440, 214) { glide = 1, copies = 3, apart = 0.25f, attack = 0.06f, hold = 0.75f, decay = 0.12f, lowPass = 1900 },
            new(Sine, 880, 428) { glide = 1, attack = 0.1f, hold = 0.7f, decay = 0.12f, vibrato = 0.3f, vibratoRate = 23, volume = 0.4f },
        },
        new(Sounds.Blink, 0.7f, volume: -7, spread: 0, limit: 2, room: 0.4f)
        {
            new(Sine, 1046.5f) { decay = 0.25f, bend = 0.2f, bendRatio = 2.76f }, new(Sine, 1108.7f) { at = 0.09f, decay = 0.5f, bend = 0.2f, bendRatio = 2.76f },
            new(Sine, 131, 65) { decay = 0.3f, volume = 0.6f },
        },
    ];
}
