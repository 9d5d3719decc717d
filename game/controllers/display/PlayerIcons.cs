/*
 * Draws the signs for players and their controllers from short vector paths, once when the class
 * is first used, and shares the finished pictures. The avatars take Phone or HandHeld, the pause
 * panel and the badges take the signs for states and actions.
 */
namespace Shardwake;

/// <summary>What players with controllers are doing.</summary>
public static class PlayerIcons
{
    /// <summary>
    /// Size is for the signs of states and actions, Device for the two pictures of controllers.
    /// </summary>
    const int Size = 72, Device = 132;
    const uint White = 0xf2f7ff, Cyan = 0x7fdcf5, Orange = 0xff9145, Red = 0xff4b6e, Green = 0x7cf0a4, Screen = 0x123a63;

    /// <summary>
    /// Paths use the commands of SVG, with coordinates between 0 and 100 whatever the picture's
    /// size. Order within a picture matters: the body of Phone spans 22 to 78 across and would
    /// cover its screen, 28 to 72, if it came later. Disconnected and Reconnected share the same
    /// arcs and differ in color and in the white slash, so a change to one shape belongs in both.
    /// </summary>
    public static readonly Picture
        Ready = Sketch.Make("Player ready", Size, [new("M20 52L42 74L82 28", Green, 13)]),
        Finger = Sketch.Make("Finger", Size, [new("M50 14A36 36 0 1 0 50 86A36 36 0 1 0 50 14Z", White)]),
        Pointer = Sketch.Make("Pointer", Size, [new("M16 18L92 50L16 82L34 50Z", White)]),
        Paused = Sketch.Make("Player paused", Size, [new("M34 22V78 M66 22V78", Cyan, 16)]),
        Stopped = Sketch.Make("Player not ready", Size, [new("M24 24H76V76H24Z", Orange, 9)]),
        Disconnected = Sketch.Make("Controller lost", Size,
            [new("M14 40C36 20 64 20 86 40 M30 58C42 47 58 47 70 58", Red, 8, 0.5f), new("M50 78V79", Red, 14), new("M18 84L82 16", White, 7)]),
        Reconnected = Sketch.Make("Controller back", Size,
            [new("M14 40C36 20 64 20 86 40 M30 58C42 47 58 47 70 58", Green, 8), new("M50 78V79", Green, 14)]),
        Eject = Sketch.Make("Player removed", Size, [new("M50 18L82 56H18Z", Orange), new("M20 76H80", White, 10)]),
        EndPlay = Sketch.Make("To the menu", Size, [new("M20 28H80 M20 50H80 M20 72H80", White, 9)]),
        Withdraw = Sketch.Make("Player withdraws", Size, [new("M56 20H20V80H56", Cyan, 8), new("M42 50H84 M68 32L86 50L68 68", White, 9)]),
        Audio = Sketch.Make("Volume", Size,
            [new("M14 38H30L50 20V80L30 62H14Z", White), new("M64 36C72 44 72 56 64 64 M76 24C90 38 90 62 76 76", Cyan, 7)]),
        Phone = Sketch.Make("Phone", Device,
        [
            new("M30 4H70Q78 4 78 12V88Q78 96 70 96H30Q22 96 22 88V12Q22 4 30 4Z", White), new("M28 12H72V88H28Z", Screen),
            new("M50 58A14 14 0 1 0 50 86A14 14 0 1 0 50 58Z", Cyan, 4), new("M38 30V31 M62 30V31", Orange, 13),
        ]),
        HandHeld = Sketch.Make("Hand-held", Device,
        [
            new("M18 24H82Q98 24 98 42V62Q98 80 82 78L70 72H30L18 78Q2 80 2 62V42Q2 24 18 24Z", White),
            new("M32 30H68V64H32Z", Screen), new("M17 38A10 10 0 1 0 17 58A10 10 0 1 0 17 38Z", Cyan, 5), new("M83 40V41 M83 57V58", Orange, 10),
        ]);
}
