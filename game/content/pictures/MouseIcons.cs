/*
 * Draws the same mouse outline for each icon and fills the parts that are meant, given as path
 * text.
 */
namespace Shardwake;

/// <summary>A mouse with what is meant on it filled.</summary>
public static class MouseIcons
{
    /// <summary>
    /// Each outline is closed, so they can be joined into one path, as Both does.
    /// </summary>
    const string LeftButton = "M28 42C28 20 36 13 47 12V42Z", RightButton = "M72 42C72 20 64 13 53 12V42Z", WheelButton = "M43 16H57V40H43Z";

    public static readonly Picture
        Left = Mouse("Left", LeftButton),
        Right = Mouse("Right", RightButton),
        Both = Mouse("Both", LeftButton + RightButton),
        Wheel = Mouse("Wheel", WheelButton),
        WheelUp = Mouse("Wheel up", WheelButton + "M50 48L66 68H34Z"),
        WheelDown = Mouse("Wheel down", WheelButton + "M50 72L34 52H66Z");

    public static readonly Picture Pause = Sketch.Make("Pause", 64, [new("M28 22H42V78H28Z M58 22H72V78H58Z", 0xf2f7ff)]);

    /// <summary>
    /// The filled part is drawn second, over the body's outline.
    /// </summary>
    static Picture Mouse(string name, string meant) =>
        Sketch.Make($"Mouse {name}", 96, [new("M24 42C24 4 76 4 76 42V62C76 102 24 102 24 62Z", 0x7fdcf5, 5), new(meant, 0xf2f7ff)]);
}
