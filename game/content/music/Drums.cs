/*
 * Builds the unpitched part of the band: a table from percussion names to instruments, each
 * layered from a few short waves and bursts of noise. An entry's constructor takes the settings of
 * the whole instrument, and the braces after it add the layers that sound together. The table is
 * filled once, when the class is first touched, and Instruments.All begins as a copy of it, so a
 * score read through Music can name a drum just as it names a melody instrument.
 */
using static Shardwake.Engine.Wave;

namespace Shardwake;

/// <summary>
/// Not public, because the rest of the game gets the drums from Instruments.All. Reading All there
/// runs this initializer first, so the order of the two classes needs no care.
/// </summary>
static class Drums
{
    /// <summary>
    /// Keys are matched exactly, case included, and a key written twice doesn't fail: the later
    /// entry replaces the earlier. The clap shows how layers make a sound: three bursts start at 0,
    /// 0.014 and 0.028, and the last decays over 0.2 instead of 0.02, so it is heard as a quick
    /// stutter with a tail. Where a layer has two pitches, the second is the lower, except in the
    /// drip, which rises from 700 to 1500.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Instrument> All = new Dictionary<string, Instrument>
    {
        ["kick"] = new(volume: -5, drive: 1.8f, leads: true)
        {
            new(Sine, 200, 55) { glide = 0.05f, hold = 0.02f, decay = 0.26f },
            new(Hiss) { decay = 0.012f, lowPass = 3500, volume = 0.3f },
        },
        ["snare"] = new(volume: -2, drive: 1.6f, room: 0.18f)
        {
            new(Triangle, 260, 170) { glide = 0.03f, decay = 0.13f },
            new(Hiss) { decay = 0.2f, lowPass = 8000, highPass = 900, volume = 0.8f },
        },
        ["clap"] = new(volume: -7, room: 0.3f)
        {
            new(Hiss) { decay = 0.02f, lowPass = 3200, highPass = 700 },
            new(Hiss) { at = 0.014f, decay = 0.02f, lowPass = 3200, highPass = 700 },
            new(Hiss) { at = 0.028f, decay = 0.2f, lowPass = 3000, highPass = 700 },
        },
        ["hat"] = new(volume: -7, side: 0.25f, accent: 0.4f)
        {
            new(Hiss) { decay = 0.05f, lowPass = 11000, highPass = 6000 },
        },
        ["ride"] = new(volume: -9, side: -0.25f, room: 0.1f, accent: 0.4f)
        {
            new(Hiss) { decay = 0.25f, lowPass = 11000, highPass = 5500 },
        },
        ["crash"] = new(volume: -3, side: 0.2f, room: 0.3f)
        {
            new(Hiss) { decay = 1.7f, lowPass = 9000, lowPassTo = 3500, lowPassTime = 1, highPass = 2500 },
        },
        ["tom"] = new(volume: -7, side: -0.2f, room: 0.25f, drive: 1.4f)
        {
            new(Sine, 170, 82) { glide = 0.08f, decay = 0.38f },
            new(Hiss) { decay = 0.03f, lowPass = 2000, volume = 0.3f },
        },
        ["darbuka"] = new(volume: -9, side: 0.3f, room: 0.2f)
        {
            new(Sine, 320, 210) { glide = 0.03f, decay = 0.16f, bend = 0.3f, bendRatio = 1.6f, bendDecay = 0.05f },
            new(Hiss) { decay = 0.03f, lowPass = 4000, volume = 0.4f },
        },
        ["drip"] = new(volume: -17, side: -0.5f, room: 0.7f, echo: 0.8f)
        {
            new(Sine, 700, 1500) { glide = 0.06f, decay = 0.12f },
        },
        ["hammer"] = new(volume: -9, side: -0.15f, room: 0.3f, drive: 1.8f)
        {
            new(Sine, 196) { bend = 0.7f, bendRatio = 2.76f, bendDecay = 0.25f, decay = 0.5f },
            new(Hiss) { decay = 0.05f, lowPass = 4000 },
            new(Sine, 140, 60) { decay = 0.2f },
        },
        ["chain"] = new(volume: -12, side: 0.35f, room: 0.15f, accent: 0.4f)
        {
            new(Crackle, 220) { decay = 0.2f, lowPass = 7000, highPass = 2500, resonance = 0.6f },
            new(Hiss) { decay = 0.04f, lowPass = 8000, highPass = 3000, volume = 0.5f },
        },
        ["wind"] = new(volume: -20, room: 0.4f)
        {
            new(Hiss) { attack = 1.6f, decay = 2.3f, lowPass = 500, lowPassTo = 1100, lowPassTime = 2, resonance = 0.7f },
        },
        ["boom"] = new(volume: -11, room: 0.4f, drive: 1.8f)
        {
            new(Sine, 110, 36) { glide = 0.12f, decay = 1.2f },
            new(Hiss) { decay = 0.5f, lowPass = 500, volume = 0.4f },
        },
    };
}
