/*
 * Makes the sounds of the Force, the blade, pickups and rescues, with most of their pitches taken
 * from one small set of named notes. Force builds the four level sounds from a list of notes,
 * while Bell and Warm turn a pitch and a start time into a layer. The spoken "One up!" differs
 * from the rest: its content comes from Voice.Speak, called while the table is being built, and it
 * has no layers.
 */
using static Shardwake.Engine.Wave;

namespace Shardwake;

/// <summary>
/// The Force, the blade and everything that is picked up. Their chords are of fourths and fifths: these suit a piece in
/// minor as well as one in major.
/// </summary>
static class ItemSounds
{
    /// <summary>
    /// As constants these are ready before All is built. Static readonly fields placed below All
    /// would still be 0 when its initialiser reads them.
    /// </summary>
    const float A3 = 220, D4 = 293.7f, G4 = 392, A4 = 440, D5 = 587.3f, G5 = 784, A5 = 880, D6 = 1174.7f;

    /// <summary>
    /// The sounds marked tuned keep spread at 0 or 0.1 and ask for no variations, so that their
    /// notes stay close to the written pitch. Orb isn't tuned but climbs.
    /// </summary>
    public static readonly Sound[] All =
    [
        new(Sounds.ForceLeft, 0.3f, volume: -7, spread: 0.1f, tuned: true)
        {
            // ForceLeft falls an octave, 440 to 220, and its noise darkens; ForceRight mirrors
            // both, so the ear can tell the two apart.
            new(Triangle, A4, A3) { glide = 0.12f, decay = 0.22f, lowPass = 1800 },
            new(Hiss) { attack = 0.04f, decay = 0.2f, lowPass = 1600, lowPassTo = 500, resonance = 0.5f, volume = 0.4f },
        },
        new(Sounds.ForceRight, 0.3f, volume: -7, spread: 0.1f, tuned: true)
        {
            new(Triangle, A3, A4) { glide = 0.12f, decay = 0.24f, lowPass = 1800 },
            new(Hiss) { attack = 0.04f, decay = 0.2f, lowPass = 500, lowPassTo = 1800, resonance = 0.5f, volume = 0.4f },
        },
        new(Sounds.ForceAbsorb, 0.22f, volume: -10, spread: 0.1f, limit: 3, tuned: true)
        {
            new(Sine, D4, D5) { glide = 0.07f, attack = 0.01f, decay = 0.17f, bend = 0.15f, bendRatio = 2 },
            new(Hiss) { attack = 0.03f, decay = 0.1f, lowPass = 900, resonance = 0.6f, volume = 0.4f },
        },
        new(Sounds.Blade, 0.55f, volume: -2, spread: 0.2f, limit: 2, room: 0.2f)
        {
            new(Hiss) { attack = 0.07f, decay = 0.36f, lowPass = 700, lowPassTo = 3400, lowPassTime = 0.14f, resonance = 0.7f },
            new(Sine, D5, D4) { glide = 0.2f, bend = 0.3f, bendRatio = 2.76f, bendDecay = 0.25f, decay = 0.42f, volume = 0.6f },
            new(Sine, 130, 60) { glide = 0.1f, decay = 0.25f },
        },
        new(Sounds.Orb, 0.18f, volume: -14, spread: 0, limit: 4, climbs: true)
        {
            new(Sine, D5) { attack = 0.004f, decay = 0.13f, bend = 0.08f, bendRatio = 2 },
            new(Sine, A5) { at = 0.025f, attack = 0.004f, decay = 0.13f, volume = 0.5f },
        },
        new(Sounds.Item, 0.55f, volume: -4, spread: 0, limit: 2, room: 0.2f, tuned: true)
        {
            new(Triangle, D5) { decay = 0.2f, lowPass = 3000 },
            new(Triangle, A5) { at = 0.07f, decay = 0.35f, lowPass = 3000 },
            new(Sine, D4) { decay = 0.3f, volume = 0.7f },
        },
        Force(Sounds.ForceLevel1, D4, G4, A4),
        Force(Sounds.ForceLevel2, G4, A4, D5),
        Force(Sounds.ForceLevel3, A4, D5, A5),
        Force(Sounds.ForceLevel4, D5, G5, A5, D6),
        new(Sounds.OneUp, 1.2f, volume: -2, spread: 0, limit: 1, room: 0.3f, tuned: true)
        {
            Bell(D5, 0), Bell(G5, 0.09f), Bell(A5, 0.18f), Bell(D6, 0.27f), Bell(A5, 0.45f), Bell(D6, 0.54f),
            new(Triangle, D4) { attack = 0.02f, decay = 0.9f, lowPass = 900 },
        },
        new(Sounds.OneUpVoice, Voice.Speak("One up!", language: 1)),
        new(Sounds.Rescue, 1.3f, volume: -3, spread: 0, limit: 2, room: 0.35f, tuned: true)
        {
            Warm(A3, 0), Warm(D4, 0.16f), Warm(A4, 0.32f),
            new(Sine, D4 / 2) { at = 0.32f, attack = 0.03f, decay = 0.8f, volume = 0.6f },
        },
    ];

    /// <summary>Each level climbs higher than the one before.</summary>
    static Sound Force(string name, params float[] notes)
    {
        // The pad lies an octave below the first note: 293.7 / 2 = 146.85 for level 1. At least
        // one note is needed, since an empty list fails at notes[0].
        var sound = new Sound(name, 0.9f, volume: -3, spread: 0, limit: 1, room: 0.3f, tuned: true)
        {
            new(Saw, notes[0] / 2) { copies = 3, attack = 0.04f, decay = 0.7f, lowPass = 500, lowPassTo = 1600, lowPassTime = 0.3f, volume = 0.8f },
        };
        // The bells start 0.075 apart and last 0.5, so the fourth ends at 0.225 + 0.5 = 0.725. Six
        // notes fit into the 0.9 seconds; a seventh would end at 0.95.
        for (int i = 0; i < notes.Length; i++) sound.Add(Bell(notes[i], i * 0.075f));
        return sound;
    }

    /// <summary>
    /// A soft, slow note for Rescue. The last starts at 0.32 and ends at 1.2 of 1.3 seconds.
    /// </summary>
    static Layer Warm(float pitch, float at) =>
        new(Triangle, pitch) { at = at, copies = 2, apart = 0.1f, attack = 0.03f, hold = 0.05f, decay = 0.8f, lowPass = 1500 };

    /// <summary>
    /// A struck note that needs 0.5 seconds after its start; in OneUp the last begins at 0.54 and
    /// ends at 1.04 of 1.2.
    /// </summary>
    static Layer Bell(float pitch, float at) =>
        new(Sine, pitch) { at = at, decay = 0.5f, bend = 0.15f, bendRatio = 3, bendDecay = 0.1f, volume = 0.8f };
}
