/*
 * Defines what is heard aboard and in the cockpit: alarms, terminal, footsteps, the lid and the
 * flight out. Signals are short runs of notes made by Horn and Blip, which take a pitch and a
 * start time; the mechanical sounds write out their layers. The signals and machines use a spread
 * of 0, so they repeat at the same pitch, while Step and PassBy are given room to vary.
 */
using static Shardwake.Engine.Wave;

namespace Shardwake;

/// <summary>Aboard the Lantern and in the cockpit.</summary>
static class LanternSounds
{
    /// <summary>
    /// The shared names have the same values as in ItemSounds, but each class holds its own copy,
    /// so retuning means changing both. F4 and F5 are added here: with D and A they make D minor,
    /// which CockpitStart spells out from A3 up to D5.
    /// </summary>
    const float A3 = 220, D4 = 293.7f, F4 = 349.2f, A4 = 440, D5 = 587.3f, F5 = 698.5f, A5 = 880;

    /// <summary>
    /// LidClose is the one to retime with care. The motor stops at 0.15 + 1.1 + 0.2 = 1.45, the lid
    /// strikes at 1.55 in two layers, and the air follows from 1.7 to 2.35 of 2.4 seconds. Lengthen
    /// the motor and the later starts must move with it.
    /// </summary>
    public static readonly Sound[] All =
    [
        new(Sounds.Alarm, 1.2f, volume: -10, spread: 0, limit: 1, room: 0.3f)
        {
            // Sounds at 440 and then 349.25, because Horn halves the pitch it is given. The first
            // ends at 0.48, just before the second at 0.55.
            Horn(A5, 0), Horn(F5, 0.55f),
        },
        new(Sounds.Warning, 1.5f, volume: -4, spread: 0, limit: 1, room: 0.25f)
        {
            Horn(D4, 0), Horn(D4, 0.5f), Horn(D4, 1),
            new(Sine, 73) { hold = 0.3f, decay = 0.9f },
        },
        new(Sounds.Beep, 0.12f, volume: -4, spread: 0, limit: 2)
        {
            new(Square, D5 * 2) { hold = 0.05f, decay = 0.05f, lowPass = 2800 },
        },
        new(Sounds.TerminalReceive, 0.5f, volume: -11, spread: 0, limit: 2)
        {
            Blip(D5, 0), Blip(A4, 0.07f), Blip(D5, 0.14f), Blip(F5, 0.21f),
        },
        new(Sounds.TerminalConfirm, 0.4f, volume: -10, spread: 0, limit: 2, room: 0.15f)
        {
            Blip(A4, 0), new(Triangle, D5) { at = 0.08f, hold = 0.06f, decay = 0.22f, lowPass = 2400 },
        },
        new(Sounds.Step, 0.2f, volume: -10, spread: 1.5f, variations: 3)
        {
            new(Sine, 130, 62) { glide = 0.03f, decay = 0.12f, volume = 1.2f },
            new(Hiss) { decay = 0.05f, lowPass = 1500 },
            new(Sine, 290) { bend = 0.4f, bendRatio = 1.41f, decay = 0.1f, volume = 0.25f },
        },
        new(Sounds.CockpitStart, 2, volume: -5, spread: 0, limit: 1, room: 0.15f)
        {
            new(Saw, 37, 110) { glide = 1.6f, copies = 3, attack = 0.8f, hold = 0.4f, decay = 0.7f, lowPass = 200, lowPassTo = 1000, lowPassTime = 1.2f },
            Blip(A3, 0.1f), Blip(D4, 0.35f), Blip(F4, 0.6f), Blip(A4, 0.85f), Blip(D5, 1.1f),
        },
        new(Sounds.TakeOff, 2.8f, volume: 1, variations: 1, limit: 1, drive: 1.8f, room: 0.3f)
        {
            new(Hiss) { attack = 0.5f, hold = 0.6f, decay = 1.7f, lowPass = 300, lowPassTo = 2400, lowPassTime = 1, resonance = 0.4f },
            new(Saw, 49, 110) { glide = 1.6f, copies = 3, attack = 0.3f, hold = 0.8f, decay = 1.6f, lowPass = 600 },
            new(Sine, 90, 36) { glide = 0.5f, hold = 0.4f, decay = 1.6f, volume = 1.3f },
        },
        new(Sounds.PassBy, 1.4f, volume: -1, spread: 1, variations: 2, room: 0.2f)
        {
            new(Saw, 165, 87) { glide = 0.9f, copies = 3, apart = 0.4f, attack = 0.45f, decay = 0.8f, lowPass = 900 },
            new(Hiss) { attack = 0.5f, decay = 0.8f, lowPass = 2200, lowPassTo = 400, lowPassTime = 0.9f, resonance = 0.5f },
        },
        new(Sounds.LidClose, 2.4f, volume: -4, spread: 0, limit: 1, room: 0.2f)
        {
            new(Saw, 62, 92) { glide = 0.6f, copies = 2, attack = 0.15f, hold = 1.1f, decay = 0.2f, lowPass = 500 },
            new(Triangle, 185, 277) { glide = 0.6f, attack = 0.15f, hold = 1.1f, decay = 0.2f, lowPass = 900, volume = 0.3f },
            new(Sine, 130, 44) { at = 1.55f, glide = 0.06f, decay = 0.35f, volume = 1.7f }, new(Hiss) { at = 1.55f, decay = 0.08f, lowPass = 1800 },
            new(Hiss) { at = 1.7f, attack = 0.05f, decay = 0.6f, lowPass = 3000, lowPassTo = 700, lowPassTime = 0.4f, volume = 0.5f },
        },
    ];

    /// <summary>
    /// Plays an octave below the pitch passed in, so Horn(D4, 0) sounds at 146.85. Each takes 0.02
    /// + 0.26 + 0.2 = 0.48 seconds, which just fits the spacing of 0.5 in Warning; the third ends
    /// there at 1.48 of 1.5.
    /// </summary>
    static Layer Horn(float pitch, float at) =>
        new(Saw, pitch / 2) { at = at, copies = 3, attack = 0.02f, hold = 0.26f, decay = 0.2f, lowPass = 1100, resonance = 0.4f };

    /// <summary>
    /// A terminal tick of 0.02 + 0.07 = 0.09 seconds at the pitch given. At the 0.07 spacing of
    /// TerminalReceive each tick fades under the next; at the 0.25 of CockpitStart they stand
    /// apart.
    /// </summary>
    static Layer Blip(float pitch, float at) => new(Triangle, pitch) { at = at, hold = 0.02f, decay = 0.07f, lowPass = 2200 };
}
