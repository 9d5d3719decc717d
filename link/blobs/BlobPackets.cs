namespace Shardwake.Link;

/// <summary>How a file is cut into packets. Each carries its place, its bytes and their sum.</summary>
public static class BlobPackets
{
    /// <summary>Places have 15 bits. The last bit marks the last packet of a file whose length was only guessed.</summary>
    public const int Most = 1 << 15, FinalMark = 1 << 15;

    public const int PlaceLength = 2, SumLength = 1;

    public static int Count(int length, int packetSize) => (int)(((long)length + packetSize - 1) / packetSize);
    public static int SizeOf(int index, int length, int packetSize) => Math.Min(packetSize, length - index * packetSize);

    public static byte Sum(ReadOnlySpan<byte> placeAndBytes)
    {
        byte sum = 0;
        foreach (byte part in placeAndBytes) sum += part;
        return sum;
    }
}
