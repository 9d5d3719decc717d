/*
 * Describes the shots, charged shots, missiles and impacts of the player as recipes that SoundBank
 * merges by name. Loudness follows how often a sound is heard: the plain shots lie at -12 to -14
 * and the impact at -15, the missiles at -9 and the charged Gauge shots at -5. The Gauge shots are
 * also the only ones here with drive. Frequent sounds ask for up to three variations, so that the
 * ear doesn't catch the same clip over and over.
 */
using static Shardwake.Engine.Wave;

namespace Shardwake;

/// <summary>The player's weapons. Heard ten times a second for an hour: short, soft on top, with a little weight below.</summary>
static class WeaponSounds
{
    /// <summary>
    /// The volume of a sound and the volume of a layer are different scales: the first is mostly
    /// negative here, the second is a factor around 1 that balances a layer against its neighbours.
    /// The word "apart" has two uses as well: ShotImpact sets it for the whole sound, next to its
    /// limit, while in a layer it goes with "copies". The two layers of Charge rise side by side an
    /// octave apart, 110 to 294 and 220 to 587, so a change to one pitch needs the same change in
    /// the other.
    /// </summary>
    public static readonly Sound[] All =
    [
        new(Sounds.ShotDefault, 0.13f, volume: -12, spread: 0.9f, variations: 3)
        {
            // The high pass at 250 clears the bottom of the saw for the sine below, which falls
            // from 250 to 130; ShotLaser and ShotSpread are split in the same way near 220.
            // Without it the two would pile up in the bass. Filter and pitch both fall in 0.05,
            // which makes the shot duller as it drops. At ten shots a second a new one starts
            // every 0.1, so a length of 0.13 already overlaps the next by 0.03.
            new(Saw, 830, 330) { glide = 0.05f, decay = 0.09f, lowPass = 2600, lowPassTo = 800, lowPassTime = 0.05f, highPass = 250 },
            new(Sine, 250, 130) { glide = 0.04f, decay = 0.08f, volume = 0.3f },
            new(Hiss) { decay = 0.02f, lowPass = 4200, volume = 0.3f },
        },
        new(Sounds.ShotLaser, 0.16f, volume: -14, spread: 0.6f, variations: 3)
        {
            new(Saw, 700, 330) { glide = 0.09f, decay = 0.13f, copies = 2, apart = 0.25f, lowPass = 3600, lowPassTo = 1000, highPass = 220 },
            new(Sine, 220, 120) { glide = 0.06f, decay = 0.1f, volume = 0.3f },
        },
        new(Sounds.ShotSpread, 0.17f, volume: -12, spread: 0.9f, variations: 3)
        {
            new(Square, 470, 210) { glide = 0.06f, decay = 0.11f, lowPass = 2200, highPass = 220, volume = 0.7f },
            new(Hiss) { decay = 0.07f, lowPass = 4200, lowPassTo = 1000, lowPassTime = 0.05f, volume = 0.9f },
            new(Sine, 210, 110) { glide = 0.05f, decay = 0.1f, volume = 0.3f },
        },
        new(Sounds.ShotRebound, 0.22f, volume: -12, spread: 0.6f)
        {
            new(Sine, 590, 440) { glide = 0.05f, bend = 0.4f, bendRatio = 3, bendDecay = 0.08f, decay = 0.18f },
            new(Sine, 220, 120) { glide = 0.05f, decay = 0.1f, volume = 0.3f },
        },
        new(Sounds.GaugeDefault, 0.34f, volume: -5, drive: 1.8f)
        {
            new(Saw, 620, 95) { glide = 0.12f, copies = 2, decay = 0.26f, lowPass = 2800, lowPassTo = 500 },
            new(Sine, 170, 46) { glide = 0.1f, decay = 0.3f, volume = 0.8f },
            new(Hiss) { decay = 0.06f, lowPass = 3500, volume = 0.5f },
        },
        new(Sounds.GaugeLaser, 0.42f, volume: -5, spread: 0.25f, drive: 1.8f)
        {
            new(Saw, 740, 220) { glide = 0.2f, copies = 3, apart = 0.4f, decay = 0.36f, lowPass = 3600, lowPassTo = 600, lowPassTime = 0.2f },
            new(Sine, 147, 55) { glide = 0.15f, decay = 0.34f, volume = 1.2f },
        },
        new(Sounds.GaugeSpread, 0.38f, volume: -5, drive: 2)
        {
            new(Square, 330, 70) { glide = 0.12f, decay = 0.26f, lowPass = 1500 },
            new(Hiss) { decay = 0.22f, lowPass = 2800, lowPassTo = 300, lowPassTime = 0.12f },
            new(Sine, 140, 42) { glide = 0.1f, decay = 0.32f, volume = 0.9f },
        },
        new(Sounds.GaugeRebound, 0.45f, volume: -5, drive: 1.4f)
        {
            new(Sine, 440, 294) { glide = 0.1f, bend = 0.5f, bendRatio = 1.5f, bendDecay = 0.2f, decay = 0.36f },
            new(Sine, 130, 55) { glide = 0.1f, decay = 0.3f, volume = 1.2f },
        },
        new(Sounds.Charge, 0.75f, volume: -7, spread: 0.1f, limit: 1)
        {
            new(Saw, 110, 294) { glide = 0.7f, copies = 3, attack = 0.35f, hold = 0.25f, decay = 0.2f, lowPass = 400, lowPassTo = 2000, lowPassTime = 0.6f },
            new(Sine, 220, 587) { glide = 0.7f, attack = 0.4f, hold = 0.2f, decay = 0.2f, vibrato = 0.3f, vibratoRate = 22, volume = 0.4f },
        },
        new(Sounds.HomingMissile, 0.5f, volume: -9, variations: 2)
        {
            new(Hiss) { attack = 0.03f, decay = 0.42f, lowPass = 900, lowPassTo = 2600, lowPassTime = 0.25f, resonance = 0.5f },
            new(Triangle, 196, 392) { glide = 0.3f, decay = 0.35f, lowPass = 1400, volume = 0.5f },
        },
        new(Sounds.TwinMissile, 0.5f, volume: -9, variations: 2)
        {
            new(Hiss) { attack = 0.02f, decay = 0.25f, lowPass = 700, lowPassTo = 2000, resonance = 0.5f },
            new(Hiss) { at = 0.07f, attack = 0.02f, decay = 0.32f, lowPass = 900, lowPassTo = 2600, resonance = 0.5f },
            new(Sine, 150, 70) { decay = 0.2f },
        },
        new(Sounds.GroundMissile, 0.45f, volume: -9, variations: 2)
        {
            new(Hiss) { attack = 0.02f, decay = 0.35f, lowPass = 2200, lowPassTo = 400, lowPassTime = 0.3f, resonance = 0.5f },
            new(Triangle, 330, 98) { glide = 0.35f, decay = 0.36f, lowPass = 1200, volume = 0.7f },
        },
        new(Sounds.ShotImpact, 0.12f, volume: -15, spread: 1.2f, variations: 3, limit: 3, apart: 8)
        {
            new(Hiss) { decay = 0.06f, lowPass = 4500, lowPassTo = 1200, lowPassTime = 0.04f },
            new(Sine, 320, 160) { glide = 0.03f, decay = 0.08f, volume = 0.6f },
        },
    ];
}
