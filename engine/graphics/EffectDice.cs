namespace Shardwake.Engine;

/// <summary>Dice for what is only seen: a changed effect must not change the flight.</summary>
struct EffectDice
{
    uint state;

    /// <summary>No two bursts look the same, unless they are at the same place.</summary>
    public EffectDice(Vector3 place)
    {
        uint mixed = (BitConverter.SingleToUInt32Bits(place.X) * 31 + BitConverter.SingleToUInt32Bits(place.Y)) * 0x9e3779b1;
        state = mixed ^ mixed >> 15;
    }

    /// <summary>From 0 up to 1.</summary>
    public float Next()
    {
        state = state * 1664525 + 1013904223;
        return (state >> 8) / 16777216f;
    }

    public float Between((float min, float max) range) => range.min + (range.max - range.min) * Next();
}
