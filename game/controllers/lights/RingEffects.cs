namespace Shardwake;

/// <summary>What the ring of the console can show, as it is encoded, in three shades of a colour.</summary>
public static class RingEffects
{
    /// <summary>All lights go through the shades together.</summary>
    public static byte[] Pulsate(Color low, Color mid, Color high) => [0, .. Run(1, 20, 1, low, mid, high)];

    /// <summary>Both sides flow, and the middle rests.</summary>
    public static byte[] CenterCrawl(Color low, Color mid, Color high) =>
        [0, .. Run(15, 15, 1, low, mid, high), .. Run(10, 10, 0, mid), .. Run(15, 15, 1, low, mid, high)];

    /// <summary>Everything flows, from one place away in both directions.</summary>
    public static byte[] FullCrawl(Color low, Color mid, Color high) =>
        [0, .. Run(15, 15, -1, low, mid, high), .. Run(10, 15, -1, mid, high, low), .. Run(15, 15, 1, mid, high, low)];

    static byte[] Run(byte lights, byte steps, sbyte phase, params Color[] keys) =>
        [lights, (byte)keys.Length, steps, (byte)phase, .. keys.SelectMany(key => new[] { key.r, key.g, key.b }.Select(level => (byte)(level * 255)))];
}
