/*
 * Describes the sounds of earth, fire, lava, ice and rock as a list of recipes that SoundBank
 * merges into its dictionary. They are mainly mixed from three materials: Hiss for dust and
 * flames, Crackle for what breaks, and a falling Sine for the weight below. RockWake is different,
 * with two pure tones, no spread and the only "climbs" in the list, since it is heard as a note
 * and not as a noise.
 */
using static Shardwake.Engine.Wave;

namespace Shardwake;

static class NatureSounds
{
    /// <summary>
    /// Arguments that an entry leaves out, such as the spread of Dig, take the defaults of the
    /// Sound constructor, so a change there is heard here too. LavaPlunge is one falling tone
    /// followed by three rising bubbles at 0.35, 0.6 and 0.9. IcicleFall has a glide of 0.7 in a
    /// sound of 0.5, so its pitch is still falling when it ends. RockWake repeats the D4 and D5 of
    /// MenuSounds as numbers, because those constants are private there; retune both together.
    /// </summary>
    public static readonly Sound[] All =
    [
        new(Sounds.Dig, 1.3f, volume: -3, variations: 2, drive: 1.6f)
        {
            // Attack, hold and decay add up to 0.12 + 0.2 + 0.9 = 1.22, just inside the length of
            // 1.3. Lengthen one of them and the end may be cut off.
            new(Hiss) { attack = 0.12f, hold = 0.2f, decay = 0.9f, lowPass = 350, lowPassTo = 900, lowPassTime = 0.4f },
            new(Crackle, 130) { attack = 0.1f, hold = 0.2f, decay = 0.9f, lowPass = 1000, resonance = 0.5f, volume = 1.6f },
            new(Sine, 62, 38) { attack = 0.1f, hold = 0.3f, decay = 0.8f, volume = 1.3f },
        },
        new(Sounds.Scorch, 1, volume: -5, variations: 2)
        {
            new(Hiss) { attack = 0.04f, decay = 0.9f, lowPass = 3200, lowPassTo = 700, lowPassTime = 0.5f, highPass = 300 },
            new(Crackle, 160) { decay = 0.8f, lowPass = 2200, volume = 1.4f },
            new(Sine, 90, 45) { decay = 0.5f, volume = 0.8f },
        },
        new(Sounds.LavaPlunge, 1.6f, volume: -2, variations: 2, room: 0.2f)
        {
            new(Sine, 130, 36) { glide = 0.3f, decay = 0.9f, volume = 1.5f },
            new(Hiss) { attack = 0.03f, decay = 1.3f, lowPass = 900, lowPassTo = 300, lowPassTime = 0.6f },
            new(Sine, 70, 190) { at = 0.35f, glide = 0.1f, decay = 0.15f }, new(Sine, 85, 230) { at = 0.6f, glide = 0.1f, decay = 0.15f },
            new(Sine, 60, 160) { at = 0.9f, glide = 0.12f, decay = 0.18f },
        },
        new(Sounds.IceBreak, 1.2f, volume: -3, spread: 1, variations: 2, room: 0.25f, apart: 10)
        {
            new(Crackle, 140) { decay = 0.9f, lowPass = 3400, highPass = 500, resonance = 0.6f, volume = 1.6f },
            new(Sine, 880) { bend = 0.4f, bendRatio = 1.41f, bendDecay = 0.2f, decay = 0.5f, volume = 0.25f },
            new(Sine, 140, 48) { glide = 0.1f, decay = 0.45f, volume = 1.2f },
            new(Hiss) { decay = 0.3f, lowPass = 2600, lowPassTo = 600 },
        },
        new(Sounds.IceCrack, 0.3f, volume: -9, spread: 1.5f, variations: 3)
        {
            new(Hiss) { decay = 0.03f, lowPass = 3400, resonance = 0.5f },
            new(Crackle, 160) { decay = 0.25f, lowPass = 2800, resonance = 0.7f, volume = 1.5f },
            new(Sine, 210, 110) { decay = 0.12f, volume = 0.8f },
        },
        new(Sounds.Rumble, 2.6f, volume: -2, variations: 2, limit: 2, drive: 1.5f)
        {
            new(Hiss) { attack = 0.6f, hold = 0.5f, decay = 1.6f, lowPass = 170, resonance = 0.4f },
            new(Sine, 41, 34) { attack = 0.5f, hold = 0.5f, decay = 1.5f, vibrato = 1, vibratoRate = 7, volume = 0.5f },
            new(Crackle, 30) { attack = 0.5f, hold = 0.4f, decay = 1.5f, lowPass = 500, volume = 1.5f },
        },
        new(Sounds.IcicleFall, 0.5f, volume: -10, spread: 0.8f, limit: 3, apart: 8)
        {
            new(Sine, 1480, 520) { glide = 0.7f, attack = 0.06f, hold = 0.25f, decay = 0.12f },
            new(Hiss) { attack = 0.1f, hold = 0.2f, decay = 0.15f, lowPass = 2400, lowPassTo = 900, lowPassTime = 0.5f, resonance = 0.8f, volume = 0.5f },
        },
        new(Sounds.RockWake, 0.7f, volume: -10, spread: 0, limit: 4, room: 0.3f, climbs: true)
        {
            new(Sine, 293.7f) { decay = 0.6f, bend = 0.2f, bendRatio = 3.51f, bendDecay = 0.2f },
            new(Sine, 587.3f) { attack = 0.02f, decay = 0.4f, volume = 0.3f },
        },
    ];
}
