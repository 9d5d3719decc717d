/*
 * Describes the sounds of the player's ship, from its arrival to its end, for SoundBank to merge
 * by name. Four of them are single events, while EngineHum is a loop of steady layers. ShipHit
 * borrows its first layer from ExplosionSounds.Crack, so a change to that helper is heard here as
 * well.
 */
using static Shardwake.Engine.Wave;

namespace Shardwake;

static class ShipSounds
{
    /// <summary>
    /// The saw of EngineHum is tuned to 73.4, but its high pass at 140 takes away that lowest tone
    /// and leaves the overtones; the sine sits an octave above at 146.8. ShipDeath is staggered: a
    /// second burst follows at 0.16 and the crackle at 0.3, which ends at 0.3 + 0.3 + 1.4 = 2 of
    /// 2.4.
    /// </summary>
    public static readonly Sound[] All =
    [
        new(Sounds.ShipSpawn, 1.5f, room: 0.3f)
        {
            // The attack of 0.5 ends just when the low sine below sets in at 0.5, so the ship
            // swells up and then lands with a thud. Move the two together.
            new(Saw, 55, 147) { glide = 0.9f, copies = 3, attack = 0.5f, decay = 0.9f, lowPass = 300, lowPassTo = 1800, lowPassTime = 0.7f },
            new(Hiss) { volume = 0.5f, attack = 0.45f, decay = 0.8f, lowPass = 500, lowPassTo = 2600, lowPassTime = 0.6f, resonance = 0.5f },
            new(Sine, 120, 45) { at = 0.5f, glide = 0.2f, decay = 0.6f, volume = 1.2f },
        },
        new(Sounds.ShipLeave, 1.8f, room: 0.3f)
        {
            new(Saw, 73, 220) { glide = 1.2f, copies = 3, attack = 0.15f, hold = 0.5f, decay = 1.1f, lowPass = 500, lowPassTo = 2400, lowPassTime = 0.8f },
            new(Hiss) { volume = 0.7f, attack = 0.3f, hold = 0.2f, decay = 1.2f, lowPass = 3000, lowPassTo = 400, lowPassTime = 1.2f, resonance = 0.4f },
            new(Sine, 160, 40) { glide = 0.3f, decay = 0.7f },
        },
        new(Sounds.ShipHit, 0.5f, volume: 1, variations: 2, drive: 2.5f)
        {
            ExplosionSounds.Crack(0.8f),
            new(Sine, 190, 52) { glide = 0.12f, decay = 0.35f, volume = 1.4f },
            new(Hiss) { decay = 0.16f, lowPass = 2600, lowPassTo = 400, lowPassTime = 0.12f },
            new(Sine, 310) { bend = 0.6f, bendRatio = 1.73f, decay = 0.22f, volume = 1.2f },
        },
        new(Sounds.ShipDeath, 2.4f, volume: 3, variations: 2, drive: 2.2f, room: 0.4f)
        {
            new(Sine, 150, 32) { glide = 0.4f, decay = 1.4f, volume = 1.5f },
            new(Hiss) { decay = 1.3f, lowPass = 3200, lowPassTo = 180, lowPassTime = 0.7f },
            new(Hiss) { at = 0.16f, decay = 0.5f, lowPass = 1600, lowPassTo = 300, volume = 0.9f },
            new(Saw, 330, 60) { at = 0.05f, glide = 0.8f, decay = 1.1f, lowPass = 900, copies = 2, volume = 0.4f },
            new(Crackle, 60) { at = 0.3f, hold = 0.3f, decay = 1.4f, lowPass = 2400, resonance = 0.6f, volume = 1.2f },
        },
        // always there, so it leaves the bass to the music
        new(Sounds.EngineHum, 2, loops: true)
        {
            new(Saw, 73.4f) { sustain = 1, copies = 3, apart = 0.2f, lowPass = 420, highPass = 140 },
            new(Sine, 146.8f) { sustain = 1, vibrato = 0.1f, vibratoRate = 3, volume = 0.3f },
            new(Hiss) { sustain = 1, lowPass = 900, highPass = 200, volume = 0.5f },
        },
    ];
}
