/*
 * Gives numbers to the words a property can be set to. The type is an int because some numbers are
 * negative; Send_PavoSetValue and PageItem carry values in four bytes, which keeps the sign.
 */
namespace Shardwake.Link;

/// <summary>Words that stand for values of a property.</summary>
public enum PageValue
{
    Absolute = 1, Relative = 2, Flex = 3, AutoVal = 4, Left = 5, Right = 6, Center = 7, EaseIn = 8, EaseOut = 9,
    EaseInOut = 10, Linear = 11, Steps = 12, Infinite = 13, JumpStart = 14, JumpEnd = 15, JumpNone = 16, JumpBoth = 17,
    Normal = 18, Screen = 19, Alternate = 20, Reverse = 21, AlternateReverse = 22, Multiply = 23, Font = 24,
    FontBlock = 25, Ltr = 26, Rtl = 27, Inline = 28, Block = 29, None = 30, Fill = 31, Stretch = 32, Repeat = 33,
    CubicBezier = 34, Hidden = 35, Visible = 36, Scroll = 37, Text = 38, Color = 39, InlineBlock = 40, Paused = 41,
    /// <summary>
    /// The negative twins follow no single rule: Absolute is 1 and AbsoluteVal -2, but Left is 5
    /// and LeftVal -5. Look a twin up, don't compute it.
    /// </summary>
    Running = 42, Initial = 43, Middle = 44, TextTop = 45, TextBottom = 46, AbsoluteVal = -2, RelativeVal = -3,
    FlexVal = -4, LeftVal = -5, RightVal = -6, CenterVal = -7,
}
