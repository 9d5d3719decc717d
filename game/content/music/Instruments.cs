/*
 * Holds the full set of instruments that a score can call on: the drums, copied from Drums.All,
 * and the pitched instruments that are added here. Music.Read hands the table to Score.Parse
 * together with the text of a score, so a key here is part of the format of those texts, and
 * renaming one means changing the scores that use it. The table is built once, at first use, and
 * offered through a read-only interface. Each entry has settings for the whole instrument and then
 * the layers that sound together.
 */
using static Shardwake.Engine.Wave;

namespace Shardwake;

/// <summary>Who plays, by the names that the scores use. The middle belongs to shots and speech: leads are wide, pads thin.</summary>
public static class Instruments
{
    /// <summary>
    /// The constructor copies the drum entries before the ones below are set. They are set by
    /// index, so a name that is also a drum's would quietly replace the drum here, while Drums.All
    /// would keep it. Unlike the drums, each entry starts with a note name, from a1 for the low
    /// ones to d5. Layers are balanced against each other: in the organ the second and third sines
    /// have volumes 0.5 and 0.25, attacks of 0.05 and 0.06 after the first one's 0.04, and shorter
    /// releases, so the upper tones come later and leave sooner.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Instrument> All = new Dictionary<string, Instrument>(Drums.All)
    {
        // ---- low ----
        ["bass"] = new("a1", volume: -8, gate: 0.85f, accent: 0.3f, yields: 0.5f)
        {
            new(Saw) { copies = 2, apart = 0.12f, decay = 0.25f, sustain = 0.35f, lowPass = 2600, lowPassTo = 650, lowPassTime = 0.08f, resonance = 0.45f },
            new(Sine) { decay = 0.4f, sustain = 0.6f },
        },
        ["growl"] = new("a1", volume: -10.5f, gate: 0.85f, drive: 2.5f, accent: 0.3f, yields: 0.5f)
        {
            new(Saw) { copies = 3, apart = 0.3f, decay = 0.4f, sustain = 0.6f, lowPass = 700, lowPassTo = 2400, lowPassTime = 0.1f, resonance = 0.5f },
            new(Square) { decay = 0.5f, sustain = 0.5f, lowPass = 300 },
        },
        ["sub"] = new("a1", volume: -14, yields: 0.35f)
        {
            new(Sine) { attack = 0.02f, sustain = 0.9f, release = 0.15f },
            new(Triangle, 2) { attack = 0.02f, sustain = 0.5f, volume = 0.25f, lowPass = 500 },
        },

        // ---- harmony ----
        ["pad"] = new("a3", volume: -11, width: 0.16f, room: 0.4f, yields: 0.45f)
        {
            new(Saw) { copies = 3, apart = 0.2f, attack = 0.35f, sustain = 0.8f, release = 0.7f, lowPass = 2000, highPass = 200 },
        },
        ["choir"] = new("f3", volume: -11, width: 0.2f, room: 0.55f, yields: 0.25f)
        {
            new(Saw) { copies = 4, apart = 0.3f, attack = 0.3f, sustain = 0.85f, release = 0.8f, lowPass = 720, resonance = 0.72f, vibrato = 0.08f },
            new(Triangle) { attack = 0.35f, sustain = 0.7f, release = 0.8f, volume = 0.5f },
        },
        ["organ"] = new("c3", volume: -12, room: 0.5f)
        {
            new(Sine) { attack = 0.04f, sustain = 1, release = 0.25f },
            new(Sine, 2) { attack = 0.05f, sustain = 1, release = 0.2f, volume = 0.5f },
            new(Sine, 3) { attack = 0.06f, sustain = 1, release = 0.15f, volume = 0.25f },
        },
        ["strings"] = new("d3", volume: -8, width: 0.18f, room: 0.4f, yields: 0.2f)
        {
            new(Saw) { copies = 4, apart = 0.25f, attack = 0.07f, decay = 0.5f, sustain = 0.7f, release = 0.3f, lowPass = 4200, highPass = 220, vibrato = 0.1f },
        },

        // ---- plucked and struck ----
        ["pluck"] = new("d4", volume: -9, side: -0.25f, width: 0.14f, room: 0.25f, echo: 0.5f, yields: 0.2f)
        {
            new(Saw) { copies = 2, decay = 0.24f, lowPass = 6000, lowPassTo = 1200, highPass = 250 },
        },
        ["glass"] = new("b4", volume: -9, side: 0.3f, room: 0.5f, echo: 0.45f)
        {
            new(Sine) { decay = 0.9f, release = 0.7f, bend = 0.2f, bendRatio = 3.51f, bendDecay = 0.25f },
            new(Sine, 2) { decay = 0.4f, volume = 0.25f },
        },
        ["clock"] = new("d5", volume: -13, side: 0.2f, room: 0.3f, echo: 0.3f)
        {
            new(Triangle) { decay = 0.07f, lowPass = 2500 },
            new(Hiss) { decay = 0.012f, lowPass = 3000, volume = 0.5f },
        },

        // ---- melody ----
        ["lead"] = new("d5", volume: -2.5f, width: 0.14f, room: 0.3f, echo: 0.35f)
        {
            new(Saw) { copies = 4, apart = 0.22f, attack = 0.012f, decay = 0.5f, sustain = 0.65f, release = 0.16f, lowPass = 6500, lowPassTo = 3800, highPass = 300, vibrato = 0.1f, vibratoRate = 5.5f },
            new(Square, 0.5f) { attack = 0.01f, sustain = 0.5f, release = 0.12f, lowPass = 1200, volume = 0.3f },
        },
        ["reed"] = new("e4", volume: -7, side: 0.15f, width: 0.08f, room: 0.45f, echo: 0.25f)
        {
            new(Square) { attack = 0.03f, decay = 0.4f, sustain = 0.7f, release = 0.1f, lowPass = 2600, resonance = 0.5f, highPass = 250, vibrato = 0.25f, vibratoRate = 5.8f },
            new(Hiss) { attack = 0.02f, sustain = 0.3f, release = 0.08f, lowPass = 2200, resonance = 0.5f, volume = 0.08f },
        },
        ["horn"] = new("d4", volume: -6, width: 0.12f, room: 0.45f)
        {
            new(Saw) { copies = 3, apart = 0.12f, attack = 0.05f, decay = 0.6f, sustain = 0.75f, release = 0.25f, lowPass = 700, lowPassTo = 2800, lowPassTime = 0.12f },
            new(Triangle) { attack = 0.04f, sustain = 0.6f, release = 0.2f, volume = 0.5f },
        },
        ["flute"] = new("d5", volume: -7, room: 0.6f, echo: 0.4f)
        {
            new(Sine) { attack = 0.05f, sustain = 0.85f, release = 0.25f, vibrato = 0.15f },
            new(Sine, 2) { attack = 0.06f, sustain = 0.4f, release = 0.15f, volume = 0.25f },
            new(Hiss) { attack = 0.03f, decay = 0.2f, sustain = 0.2f, lowPass = 2500, resonance = 0.6f, volume = 0.06f },
        },
    };
}
