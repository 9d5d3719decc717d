/*
 * Gives Ui one shared palette from which it tints panels, labels, buttons and bars.
 */
namespace Shardwake;

/// <summary>The colours of the whole interface.</summary>
public static class UIColors
{
    /// <summary>
    /// Text and Inactive repeat one hex value at different opacity, as do Label, Faint and Border,
    /// and OnAccent and Glass; change each group together.
    /// </summary>
    public static readonly Color
        Text = Color.Hex(0xf2f7ff),
        Label = Color.Hex(0x7fdcf5),
        Accent = Color.Hex(0xff9145),
        OnAccent = Color.Hex(0x0b1526),
        Inactive = Color.Hex(0xf2f7ff, 0.64f),
        Danger = Color.Hex(0xff4b6e),
        Line = Color.Hex(0x263f57, 0.92f),
        Chosen = Color.Hex(0x28708f),
        Faint = Color.Hex(0x7fdcf5, 0.22f),
        Glass = Color.Hex(0x0b1526, 0.86f),
        Border = Color.Hex(0x7fdcf5, 0.62f);
}
