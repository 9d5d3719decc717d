using System.Buffers.Binary;
using System.Text;

namespace Shardwake.Link;

/// <summary>
/// Takes a packet apart that a <see cref="Writer"/> has put together. Whoever asks for more than there is gets zeros from
/// then on and finds it broken, so that a packet is judged once, at its end.
/// </summary>
public ref struct Reader(ReadOnlySpan<byte> bytes, int start = 0)
{
    readonly ReadOnlySpan<byte> bytes = bytes;

    /// <summary>In bits.</summary>
    public int position { get; private set; } = start * 8;

    public bool isBroken { get; private set; }

    public readonly int bytesLeft => bytes.Length - (position + 7 >> 3);

    /// <summary>All that hasn't been read.</summary>
    public readonly ReadOnlySpan<byte> rest => bytesLeft > 0 ? bytes[^bytesLeft..] : default;

    public uint ReadBits(int count)
    {
        if (isBroken || position + count > bytes.Length * 8)
        {
            isBroken = true;
            return 0;
        }
        uint value = 0;
        for (int i = 0; i < count; i++, position++) value |= (uint)(bytes[position >> 3] >> (position & 7) & 1) << i;
        return value;
    }

    public byte ReadByte() => Next(1)[0];
    public int ReadInt8() => (sbyte)ReadByte();
    public bool ReadBoolByte() => ReadByte() != 0;
    public short ReadInt16() => BinaryPrimitives.ReadInt16LittleEndian(Next(2));
    public ushort ReadUint16() => (ushort)ReadInt16();
    public int ReadInt32() => BinaryPrimitives.ReadInt32LittleEndian(Next(4));
    public uint ReadUint32() => (uint)ReadInt32();
    public float ReadFloat() => BinaryPrimitives.ReadSingleLittleEndian(Next(4));

    public string ReadString()
    {
        int count = ReadInt16();
        if (count < 0 || count > bytesLeft) isBroken = true;
        return isBroken ? "" : Encoding.UTF8.GetString(Next(count));
    }

    public Vector4 ReadColorRGB() => new(ReadByte() / 255f, ReadByte() / 255f, ReadByte() / 255f, 1);

    public float ReadFixed(int wholeBits, int fractionBits)
    {
        int unused = 32 - wholeBits - fractionBits;
        return ((int)ReadBits(wholeBits + fractionBits) << unused >> unused) / (float)(1 << fractionBits);
    }

    public Vector2 ReadVector2(int wholeBits, int fractionBits) =>
        new(ReadFixed(wholeBits, fractionBits), ReadFixed(wholeBits, fractionBits));

    public Vector3 ReadVector3(int wholeBits, int fractionBits) =>
        new(ReadVector2(wholeBits, fractionBits), ReadFixed(wholeBits, fractionBits));

    /// <summary>Its largest part is left out and follows from the others. Bits that no rotation has give no number.</summary>
    public Quaternion ReadRotation()
    {
        uint largest = ReadBits(2);
        float a = ReadPart(), b = ReadPart(), c = ReadPart(), left = MathF.Sqrt(1 - a * a - b * b - c * c);
        return Quaternion.Normalize(largest switch
        {
            0 => new(left, a, b, c),
            1 => new(a, left, b, c),
            2 => new(a, b, left, c),
            _ => new(a, b, c, left),
        });
    }

    float ReadPart() => ReadBits(10) * 0.0009775171f * 1.4142131f - 0.70710653f;

    ReadOnlySpan<byte> Next(int size)
    {
        int start = position >> 3;
        if (isBroken || start + size > bytes.Length)
        {
            isBroken = true;
            return [0, 0, 0, 0];
        }
        position = (start + size) * 8;
        return bytes.Slice(start, size);
    }
}
