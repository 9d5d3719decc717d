namespace Shardwake.Link;

/// <summary>Only the low eight bits travel: a slider arrives as NonClosing.</summary>
[Flags]
public enum DialogItemKind
{
    Wide = 0, Tight = 1, Field = 2, NoBack = 4, NoSelect = 8, Image = 16, NonClosing = 32, Gray = 64, TextWrap = 128,
    SliderFlag = 256, TightField = 3, Unselectable = 12, ImageButton = 17, DecorativeImage = 25, GrayButton = 72,
    Paragraph = 140, Slider = 288,
}
