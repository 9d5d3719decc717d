/*
 * Pins down the bytes that Writer produces and Reader takes apart, with the hashes, colours and
 * angles that go with them. Expected values are written out instead of sending a value there and
 * back, since a mistake made alike on both sides would pass unseen. A Reader reports damage
 * through isBroken and goes on returning empty values, so callers check it after reading.
 */
namespace Shardwake.Tests;

public class WireTests
{
    /// <summary>
    /// Bits fill a byte from its low end: 0x2ab moved up by 3 and joined with 5 is 0x155d, sent as
    /// 5d 15, and a following byte starts afresh. Strings count their UTF-8 bytes, and null is
    /// written as empty. Fixed numbers are rounded, not clamped: 7.9999 times 4096 becomes 0x8000.
    /// Colour parts are multiplied by 255, rounded down and cut to the low byte: 1.5 gives 382, or
    /// 0x17e, hence 7e.
    /// </summary>
    public static TheoryData<string, Action<Writer>> written => new()
    {
        { "5d 15", w => w.WriteBits(5, 3).WriteBits(0x2ab, 10) },
        { "5d aa", w => w.WriteBits(5, 3).WriteBits(0x2ab, 10).WriteByte(0xaa) },
        { "00 00 03 00 61 62 63", w => w.WriteString(null).WriteString("abc") },
        { "02 00 c3 a9", w => w.WriteString("é") },
        { "00 18 00 f0 00 04 00 80", w => w.WriteFixed(1.5f, 4, 12).WriteFixed(-1, 4, 12).WriteFixed(0.25f, 4, 12).WriteFixed(7.9999f, 4, 12) },
        { "00 28 00 00", w => w.WriteFixed(2.5f, 20, 12) },
        { "00 0e 10", w => w.WriteFixed(-0.5f, 2, 10).WriteFixed(0.25f, 2, 10) },
        { "ff 7f 00 ff", w => w.WriteColor(new(1, 0.5f, 0, 1)) },
        { "7e e6 00", w => w.WriteColorRGB(new(1.5f, -0.1f, 0, 1)) },
    };

    [Theory, MemberData(nameof(written))]
    public void ValuesTravelInTheirFormats(string bytes, Action<Writer> write)
    {
        var writer = new Writer(1);
        write(writer);
        Assert.Equal(bytes, Hex(writer.bytes));
    }

    [Fact]
    public void AReaderTakesTheSameFormatsApart()
    {
        var reader = new Reader([0x5d, 0x15, 0xff, 0x07, 0x80, 0xff, 3, 0, 0x61, 0x62, 0x63, 0, 0xf0, 0xff]);
        Assert.Equal((5u, 0x2abu), (reader.ReadBits(3), reader.ReadBits(10)));
        // Unlike the writer, which begins a new byte here, the reader returns the very byte from
        // which it has just taken five bits.
        Assert.Equal(0x15, reader.ReadByte());
        Assert.Equal(new Vector2(2047 / 1024f, -2), reader.ReadVector2(2, 10));
        Assert.Equal(-1, reader.ReadInt8());
        Assert.Equal(("abc", -1f), (reader.ReadString(), reader.ReadFixed(12, 12)));
        Assert.Equal((0, false), (reader.bytesLeft, reader.isBroken));
    }

    [Theory]
    [InlineData(0, 0x80, 1, 2, 3)]
    [InlineData(9, 0, 1, 2, 3)]
    [InlineData(1)]
    public void ATextThatIsntThereBreaksThePacketAndNothingElse(params int[] bytes)
    {
        // The lengths are 0x8000, then 9 with three bytes left, then a length that is itself cut
        // short.
        var reader = new Reader([.. bytes.Select(part => (byte)part)]);
        Assert.Equal(("", 0, true), (reader.ReadString(), reader.ReadInt32(), reader.isBroken));
    }

    [Fact]
    public void ARotationTravelsInFourBytes()
    {
        var rotation = new Reader([0x03, 0xf8, 0x1f, 0x80]).ReadRotation();
        // Read as 0x801ff803, the low two bits say that W is left out, and three times ten bits
        // follow: 512, 511, 512. They become plus or minus 1/1023 of the root of one half, about
        // 0.000691, and W completes the unit length. With all bits set the squares add up to 1.5,
        // no W fits, and it is NaN.
        Assert.Equal(0, (rotation - new Quaternion(0.000691f, -0.000691f, 0.000691f, 0.999999f)).Length(), 5);
        Assert.True(float.IsNaN(new Reader([255, 255, 255, 255]).ReadRotation().W));
    }

    [Fact]
    public void NamesAndFilesHaveTheHashesThatControllersKnow()
    {
        // Each step multiplies by 31 and adds the next character: 97, 98, 99 give 96354. HashLC
        // lowers the case first, longer names wrap within 32 bits, and bytes count as unsigned:
        // 255 * 31 + 255 is 8160.
        Assert.Equal((96354u, 65602u, 2201088264u), (Names.HashLC("Abc"), Names.Hash("Abc"), Names.Hash("abcdefghijklmnop")));
        Assert.Equal((0u, 119714897u, 0x531FF38Au), (Names.HashLC(null), Names.HashLC("~mic:"), Names.Hash(Assets.DirectoryName)));
        Assert.Equal((96354u, 8160u), (Names.Hash("abc"u8), Names.Hash([255, 255])));
    }

    [Fact]
    public void ColoursAndDirectionsAreCountedAsOnControllers()
    {
        Assert.Equal(0xFFFF7F00u, Measures.ArgbU32(new(1, 0.5f, 0, 1)));
        // Angles run from 0 up to a full turn. The last vector is a rounding error longer than 1
        // and must still give 0 and not NaN.
        Assert.Equal(
            [0, 1.5707964f, 3.1415927f, 4.712389f, 0],
            new Vector2[] { new(1, 0), new(0, 1), new(-1, 0), new(0, -1), new(1.0000001f, 0) }.Select(Measures.RadiansAngleOfUnitVector));
    }

    static string Hex(ReadOnlySpan<byte> bytes) => string.Join(' ', bytes.ToArray().Select(part => part.ToString("x2")));
}
