/*
 * Bits to be joined with |, which Send_KeyboardInput sends as one byte; Any is no bit at all.
 */
namespace Shardwake.Link;

/// <summary>What may be typed.</summary>
[Flags]
public enum KeyboardFilter : byte
{
    Any = 0, Letter = 1, Uppercase = 2, Lowercase = 4, Digit = 8, Whitespace = 16, Punctuation = 32, Symbol = 64,
}
