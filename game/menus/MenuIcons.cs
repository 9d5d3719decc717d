/*
 * Holds the icons of the menus as static pictures, which Sketch.Make turns from path texts into
 * images when the class is first used. The shapes are laid out round a middle of 50, 50,
 * independent of Size. The four pad buttons share PadButton, which in turn has Circle write its
 * paths.
 */
namespace Shardwake;

public static class MenuIcons
{
    const int Size = 64;
    const uint White = 0xf2f7ff, Cyan = 0x7fdcf5;

    public static readonly Picture
        LeftArrow = Sketch.Make("Left arrow", Size, [new("M72 12L26 50L72 88Z", White)]),
        RightArrow = Sketch.Make("Right arrow", Size, [new("M28 12L74 50L28 88Z", White)]),
        SidePad = Sketch.Make("Side pad", Size, [new("M36 12H64V36H88V64H64V88H36V64H12V36H36Z", Cyan, 4), new("M30 40V60L16 50Z M70 40V60L84 50Z", White)]);

    /// <summary>
    /// A shape without a number after its colour is filled, like the body of the lock; with one it
    /// is drawn as a line, like the bow above it.
    /// </summary>
    public static readonly Picture
        Lock = Sketch.Make("Lock", Size, [new("M30 46V32A20 20 0 0 1 70 32V46", Cyan, 9), new("M18 46H82V90H18Z", Cyan)]),
        Tick = Sketch.Make("Tick", Size, [new("M14 52L40 78L88 22", White, 13)]),
        Throbber = Sketch.Make("Throbber", Size, [new("M50 10A40 40 0 1 1 10 50", Cyan, 11)]);

    /// <summary>Modes of play: a ship ahead, points that multiply, a clock, a ring to fly through.</summary>
    public static readonly Picture
        Mission = Sketch.Make("Mission", Size, [new("M10 20L92 50L10 80L30 50Z", White)]),
        Arcade = Sketch.Make("Arcade", Size, [new("M50 6L62 38L96 40L70 61L79 94L50 75L21 94L30 61L4 40L38 38Z", White)]),
        BossRush = Sketch.Make("Boss rush", Size, [new("M50 18A36 36 0 1 0 50.1 18Z", White, 9), new("M50 54V32M50 54L64 62M40 5H60", White, 9)]),
        Training = Sketch.Make("Training", Size, [new("M50 10A40 40 0 1 0 50.1 10Z M50 32A18 18 0 1 0 50.1 32Z", White, 9)]);

    /// <summary>Four in a diamond on every pad, whatever is printed on them: the one that is meant is filled.</summary>
    public static readonly Picture
        NorthButton = PadButton("North button", 50, 26),
        EastButton = PadButton("East button", 74, 50),
        SouthButton = PadButton("South button", 50, 74),
        WestButton = PadButton("West button", 26, 50);

    /// <summary>
    /// Goes through the four places and fills the one equal to x and y, so these must match a place
    /// exactly. For 50, 74 the third circle is filled with radius 13, and the others become rings
    /// of radius 10.
    /// </summary>
    static Picture PadButton(string name, int x, int y) => Sketch.Make(name, Size,
        [.. from at in new[] { (x: 50, y: 26), (x: 74, y: 50), (x: 50, y: 74), (x: 26, y: 50) }
            select at == (x, y) ? new Stroke(Circle(at.x, at.y, 13), White) : new Stroke(Circle(at.x, at.y, 10), Cyan, 4)]);

    /// <summary>
    /// Two half circles, because an arc that ends where it begins draws nothing. Circle(50, 26, 13)
    /// goes from 37, 26 to 63, 26 and back. The clock and the ring above avoid the same problem by
    /// ending at 50.1 instead of 50.
    /// </summary>
    static string Circle(int x, int y, int radius) =>
        $"M{x - radius} {y}A{radius} {radius} 0 1 0 {x + radius} {y}A{radius} {radius} 0 1 0 {x - radius} {y}Z";
}
