namespace Shardwake;

/// <summary>
/// Turns an encoding into the colours of the console's ring. It begins with its kind: 0 when colours are three bytes each, 16
/// when they are numbers of a palette, which then follows. After that come runs: how many lights, how many key colours, how
/// many steps lie between two of them, where in its cycle the run begins, and the key colours. A run without any skips its lights.
/// </summary>
public sealed class LedDecoder
{
    const byte Rgb = 0, Paletted = 16;

    byte[]? data;
    int fulfillCount;

    public readonly Color[] ledColors = new Color[LEDSimulator.NUM_CONSOLE_LEDS];

    /// <param name="fulfillCount">Its runs are repeated until so many lights are done; 0 is once.</param>
    public void Load(byte[] data, int fulfillCount) => (this.data, this.fulfillCount) = ([.. data], fulfillCount);

    public void Copy(LedDecoder other)
    {
        (data, fulfillCount) = (other.data, other.fulfillCount);
        other.ledColors.CopyTo(ledColors, 0);
    }

    /// <summary>What was done before a mistake stays.</summary>
    /// <param name="crawlOffset">How far the colours have moved along in their runs, as far as those move.</param>
    public LedDecodeResult Decode(int crawlOffset, int startOffset)
    {
        if (data == null) return LedDecodeResult.errNullData;
        var reader = new Reader(data);
        if (reader.bytesLeft < 1) return LedDecodeResult.errEndOfData;
        byte encoding = reader.ReadByte();
        if (encoding is not (Rgb or Paletted)) return LedDecodeResult.errUnkownEncodeType;
        Vector4[]? palette = null;
        if (encoding == Paletted)
        {
            palette = new Vector4[reader.ReadByte()];
            foreach (ref var color in palette.AsSpan()) color = reader.ReadColorRGB();
            if (reader.isBroken) return LedDecodeResult.errEndOfData;
        }

        var runs = reader;
        int led = Wrap(startOffset, ledColors.Length), remaining = fulfillCount, atPassStart = remaining;
        while (true)
        {
            if (reader.bytesLeft < 2) return LedDecodeResult.errEndOfData;
            int count = reader.ReadByte(), keys = reader.ReadByte();
            if (keys > 0 && Paint(ref reader, palette, led, count, keys, crawlOffset) is var mistake and not LedDecodeResult.success) return mistake;
            led = (led + count) % ledColors.Length;
            remaining -= count;
            if (remaining != 0 && reader.bytesLeft > 0) continue;
            if (remaining <= 0) return LedDecodeResult.success;
            // runs without a light would go on for ever
            if (remaining == atPassStart) return LedDecodeResult.errEndOfData;
            reader = runs;
            atPassStart = remaining;
        }
    }

    LedDecodeResult Paint(ref Reader reader, Vector4[]? palette, int led, int count, int keys, int crawlOffset)
    {
        if (reader.bytesLeft < 2) return LedDecodeResult.errEndOfData;
        int period = reader.ReadByte() + 1, phase = reader.ReadInt8(), way = Math.Sign(phase);
        if (reader.bytesLeft < keys * (palette == null ? 3 : 1)) return LedDecodeResult.errNotEnoughColors;
        Span<Vector4> colors = stackalloc Vector4[keys];
        foreach (ref var color in colors)
        {
            int index = palette == null ? 0 : reader.ReadByte();
            if (index >= palette?.Length) return LedDecodeResult.errPaletteIndex;
            color = palette == null ? reader.ReadColorRGB() : palette[index];
        }
        int place = Wrap(phase - way + way * crawlOffset, period * keys);
        for (; count > 0; count--, led++, place++)
        {
            int key = place / period % keys;
            var color = Vector4.Lerp(colors[key], colors[(key + 1) % keys], place % period / (float)period);
            ledColors[led % ledColors.Length] = new(color.X, color.Y, color.Z);
        }
        return LedDecodeResult.success;
    }

    static int Wrap(int value, int length) => (value % length + length) % length;
}
