/*
 * Describes the sounds of menus, notices and logos as data: an entry names a sound group, sets its
 * overall values and lists the wave layers that make it up. Nothing is played here; SoundBank
 * joins this list with those of the other sound classes and finds an entry by its name. The
 * direction of the notes tells the player what happened: MenuConfirm steps up from D4 to A4 and
 * MenuBack steps down again, Pause slides down an octave and Resume slides back up. Each entry
 * sets a limit of 1 or 2 and hardly any spread, so the notes keep their pitch.
 */
using static Shardwake.Engine.Wave;

namespace Shardwake;

static class MenuSounds
{
    /// <summary>
    /// Pitches in hertz, taken from the D minor chord, so that layers sounding together stay in
    /// tune. D5, F5 and A5 are twice D4, F4 and A4. Lower octaves are written as divisions: D4 / 2
    /// is about 146.9 and D4 / 4 about 73.4. Retuning a constant moves it in each recipe that uses
    /// it, but not the bass layers with bare numbers, such as 110 to 73.
    /// </summary>
    const float D4 = 293.7f, F4 = 349.2f, A4 = 440, D5 = 587.3f, F5 = 698.5f, A5 = 880;

    /// <summary>
    /// After the name comes the length, against which the times of the layers are set. In
    /// MenuConfirm the second note starts at 0.06 and decays for 0.26, so it is over at 0.32 of
    /// 0.35. A name may occur once across all the lists, because ToDictionary in SoundBank throws
    /// on a duplicate and then no sound can be looked up. The order of the entries has no meaning.
    /// </summary>
    public static readonly Sound[] All =
    [
        new(Sounds.MenuMove, 0.09f, volume: -9, spread: 0.1f, limit: 2)
        {
            // Two pitches make a slide, here a fifth down from 440 to 293.7. The glide of 0.05 is
            // shorter than the decay of 0.07, so the drop happens while the layer can still be
            // heard.
            new(Triangle, A4, D4) { glide = 0.05f, decay = 0.07f, lowPass = 1800 },
            new(Hiss) { decay = 0.01f, lowPass = 2500, volume = 0.3f },
        },
        new(Sounds.MenuConfirm, 0.35f, volume: -8, spread: 0, limit: 2, room: 0.15f)
        {
            new(Triangle, D4) { decay = 0.2f, lowPass = 2000 },
            new(Triangle, A4) { at = 0.06f, decay = 0.26f, lowPass = 2400 },
            new(Sine, 110, 73) { decay = 0.15f },
        },
        new(Sounds.MenuBack, 0.3f, volume: -9, spread: 0, limit: 2, room: 0.15f)
        {
            new(Triangle, A4) { decay = 0.12f, lowPass = 2000 },
            new(Triangle, D4) { at = 0.06f, decay = 0.2f, lowPass = 1600 },
        },
        new(Sounds.MenuStart, 1.4f, volume: -2, spread: 0, limit: 1, room: 0.4f)
        {
            new(Saw, D4 / 2) { copies = 4, attack = 0.02f, decay = 1.1f, lowPass = 2600, lowPassTo = 300, lowPassTime = 0.6f },
            new(Triangle, D5) { decay = 0.6f }, new(Triangle, A5) { at = 0.08f, decay = 0.8f },
            new(Sine, 110, 36) { glide = 0.2f, decay = 0.8f, volume = 1.3f },
        },
        new(Sounds.Pause, 0.5f, volume: -7, spread: 0, limit: 1, room: 0.2f)
        {
            new(Triangle, D5, D4) { glide = 0.15f, decay = 0.35f, lowPass = 1800 },
            new(Sine, 98, 49) { glide = 0.15f, decay = 0.35f },
        },
        new(Sounds.Resume, 0.45f, volume: -7, spread: 0, limit: 1, room: 0.2f)
        {
            new(Triangle, D4, D5) { glide = 0.12f, decay = 0.32f, lowPass = 2200 },
            new(Sine, 73, 110) { glide = 0.1f, decay = 0.25f },
        },
        new(Sounds.Achievement, 1.3f, volume: -4, spread: 0, limit: 1, room: 0.35f)
        {
            new(Triangle, F4) { decay = 0.4f }, new(Triangle, A4) { at = 0.1f, decay = 0.4f }, new(Triangle, F5) { at = 0.2f, decay = 0.9f },
            new(Triangle, A5) { at = 0.2f, decay = 0.9f, volume = 0.5f },
            new(Saw, F4 / 2) { at = 0.2f, copies = 3, attack = 0.03f, decay = 0.9f, lowPass = 700 },
        },
        new(Sounds.Message, 0.5f, volume: -4, spread: 0, limit: 1, room: 0.2f)
        {
            new(Sine, F5) { decay = 0.25f, bend = 0.1f, bendRatio = 2 }, new(Sine, D5) { at = 0.1f, decay = 0.35f, bend = 0.1f, bendRatio = 2 },
        },
        new(Sounds.Tick, 0.08f, volume: -12, spread: 0.2f, limit: 2)
        {
            new(Triangle, D5) { decay = 0.06f, lowPass = 1800 }, new(Hiss) { decay = 0.008f, lowPass = 2600, volume = 0.5f },
        },
        new(Sounds.Marker, 0.6f, volume: -8, spread: 0, limit: 2, room: 0.3f)
        {
            new(Triangle, A4) { hold = 0.03f, decay = 0.12f, lowPass = 2200 }, new(Triangle, D5) { at = 0.09f, hold = 0.03f, decay = 0.35f, lowPass = 2400 },
            new(Sine, 110, 73) { decay = 0.2f, volume = 0.7f },
        },
        new(Sounds.CountBell, 2.6f, volume: -2, spread: 0, limit: 2, room: 0.5f)
        {
            new(Sine, D4 / 2) { decay = 2, bend = 0.45f, bendRatio = 2.76f, bendDecay = 0.5f },
            new(Sine, D4 / 4) { attack = 0.01f, decay = 2.2f }, new(Sine, D4) { decay = 0.9f, volume = 0.25f },
            new(Hiss) { decay = 0.03f, lowPass = 1800, volume = 0.5f },
        },
        new(Sounds.LogoLamp, 2.2f, volume: -6, spread: 0, limit: 1, room: 0.3f)
        {
            new(Hiss) { at = 0.25f, decay = 0.02f, lowPass = 5000 }, new(Hiss) { at = 0.45f, decay = 0.02f, lowPass = 5000 },
            new(Hiss) { at = 0.6f, decay = 0.03f, lowPass = 4000 },
            new(Saw, D4 / 2) { at = 0.6f, copies = 4, attack = 0.08f, decay = 1.4f, lowPass = 500, lowPassTo = 1800, lowPassTime = 0.5f },
            new(Triangle, F4) { at = 0.6f, attack = 0.1f, decay = 1.3f }, new(Triangle, A4) { at = 0.75f, attack = 0.1f, decay = 1.3f },
        },
        new(Sounds.LogoLake, 2.2f, volume: -6, spread: 0, limit: 1, room: 0.6f)
        {
            new(Sine, 420, 1300) { at = 0.44f, glide = 0.05f, decay = 0.09f }, new(Sine, 700, 1900) { at = 0.56f, glide = 0.04f, decay = 0.06f, volume = 0.5f },
            new(Triangle, D4) { at = 0.5f, attack = 0.3f, decay = 1.2f, volume = 0.4f }, new(Triangle, A4) { at = 0.7f, attack = 0.3f, decay = 1.2f, volume = 0.4f },
            new(Triangle, D5) { at = 0.9f, attack = 0.3f, decay = 1.1f, volume = 0.3f },
        },
    ];
}
