/*
 * Says whether decoding succeeded, or which mistake stopped it.
 */
namespace Shardwake;

public enum LedDecodeResult
{
    success, errNullData, errDataLenShort, errUnkownEncodeType, errEndOfData, errNotEnoughColors, errColorIndex, errPaletteIndex,
}
