using System.Buffers.Binary;
using System.Text;

namespace Shardwake.Link;

/// <summary>Puts a packet together: numbers with their low byte first, fields of bits from the lowest bit up. Nothing is clamped.</summary>
public sealed class Writer(int capacity = 64)
{
    byte[] buffer = new byte[capacity];

    /// <summary>In bits. Whatever isn't a field of bits begins and ends with a whole byte.</summary>
    public int position { get; private set; }

    public int length => position + 7 >> 3;
    public ReadOnlySpan<byte> bytes => buffer.AsSpan(0, length);

    /// <summary>Goes on writing at this byte.</summary>
    public Writer Seek(int start)
    {
        position = start * 8;
        return this;
    }

    public Writer WriteBits(uint value, int count)
    {
        for (int i = 0; i < count; i++, position++)
        {
            Reserve((position >> 3) + 1);
            byte bit = (byte)(1 << (position & 7));
            if ((value >> i & 1) != 0) buffer[position >> 3] |= bit;
            else buffer[position >> 3] &= (byte)~bit;
        }
        return this;
    }

    public Writer WriteByte(int value)
    {
        Next(1)[0] = (byte)value;
        return this;
    }

    public Writer WriteBoolByte(bool value) => WriteByte(value ? 1 : 0);

    public Writer WriteInt16(int value)
    {
        BinaryPrimitives.WriteInt16LittleEndian(Next(2), (short)value);
        return this;
    }

    public Writer WriteInt32(int value)
    {
        BinaryPrimitives.WriteInt32LittleEndian(Next(4), value);
        return this;
    }

    public Writer WriteUint32(uint value) => WriteInt32((int)value);

    public Writer WriteBytes(ReadOnlySpan<byte> value)
    {
        value.CopyTo(Next(value.Length));
        return this;
    }

    /// <summary>The count of its bytes, then the text in UTF-8.</summary>
    public Writer WriteString(string? value)
    {
        byte[] text = Encoding.UTF8.GetBytes(value ?? "");
        return WriteInt16(text.Length).WriteBytes(text);
    }

    public Writer WriteColorRGB(Vector4 color) => WriteByte(Level(color.X)).WriteByte(Level(color.Y)).WriteByte(Level(color.Z));
    public Writer WriteColor(Vector4 color) => WriteColorRGB(color).WriteByte(Level(color.W));

    /// <summary>To the nearest step; the sign is one of the whole bits.</summary>
    public Writer WriteFixed(float value, int wholeBits, int fractionBits) =>
        WriteBits((uint)(int)MathF.Floor(value * (1 << fractionBits) + 0.5f), wholeBits + fractionBits);

    /// <summary>As controllers count the brightness of a colour.</summary>
    static int Level(float channel) => (int)MathF.Floor(channel * 255);

    Span<byte> Next(int size)
    {
        int start = position >> 3;
        Reserve(start + size);
        position = (start + size) * 8;
        return buffer.AsSpan(start, size);
    }

    void Reserve(int size)
    {
        if (size > buffer.Length) Array.Resize(ref buffer, Math.Max(size, buffer.Length * 2));
    }
}
