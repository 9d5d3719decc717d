/*
 * Prepares the pictures for the ship's instruments as static fields, in two ways. Weapons, ship
 * and signs go through Sketch.Make, on its sheet of 100 x 100. The gauges for power and hull are
 * wider than high, so Pips and Plates make their own pictures and draw in the pictures' own units,
 * without that scaling. The gauges come as arrays with a picture for each state, to be picked by
 * index.
 */
namespace Shardwake;

/// <summary>What the instruments of the ship show: weapons, their power, and the hull.</summary>
public static class FlightIcons
{
    /// <summary>
    /// Pixels, not drawing units: shapes stay on the sheet of 100 and are scaled by 0.96.
    /// </summary>
    const int Size = 96;
    const uint White = 0xf2f7ff, Cyan = 0x7fdcf5, Orange = 0xff9145, Red = 0xff4b6e;

    /// <summary>
    /// Later shapes cover earlier ones, so the laser's pale glow of 18 must come before its white
    /// core of 7. Round caps add half the width at each end: the glow from 10 to 90 really reaches
    /// from 1 to 99.
    /// </summary>
    public static readonly Picture
        DefaultShot = Sketch.Make("Default shot", Size,
        [
            new("M12 50H28 M42 34H54 M42 66H54", Cyan, 7), new("M46 50H84", White, 14),
        ]),
        Laser = Sketch.Make("Laser", Size,
        [
            new("M10 50H90", Cyan, 18, 0.45f), new("M10 50H90", White, 7), new("M26 30H54 M46 70H74", Cyan, 5),
        ]),
        Spread = Sketch.Make("Spread shot", Size,
        [
            new("M16 50H48 M18 42L46 30 M18 58L46 70", Cyan, 6), new("M62 50H88 M60 24L82 14 M60 76L82 86", White, 10),
        ]),
        Rebound = Sketch.Make("Rebound", Size,
        [
            new("M10 18H90 M10 82H90", Cyan, 5, 0.6f), new("M12 62L32 28L56 72L74 40", Cyan, 7), new("M74 40L84 24", White, 11),
        ]);

    public static readonly Picture
        NoMissile = Sketch.Make("No sub-weapon", Size, [new("M34 50H66", Cyan, 7, 0.4f)]),
        HomingMissile = Sketch.Make("Homing missile", Size,
        [
            new("M12 76C40 84 60 70 66 48", Cyan, 7), new("M52 48L70 18L82 52Z", Orange),
            new("M70 18L82 52L66 46Z", White),
        ]),
        TwinMissile = Sketch.Make("Twin missile", Size,
        [
            new("M12 32H40 M12 68H40", Cyan, 7), new("M48 20H70L88 32L70 44H48Z M48 56H70L88 68L70 80H48Z", Orange),
            new("M70 20L88 32L70 44Z M70 56L88 68L70 80Z", White),
        ]),
        GroundMissile = Sketch.Make("Ground missile", Size,
        [
            new("M8 86H92", Cyan, 6), new("M14 22C30 24 36 40 40 60", Cyan, 7),
            new("M40 58H66L86 69L66 80H40Z", Orange), new("M66 58L86 69L66 80Z", White),
        ]);

    /// <summary>
    /// The index is the number of lit pips, and none lit counts too, so 4 pips need 5 pictures.
    /// Change both numbers together.
    /// </summary>
    public static readonly Picture[] MainPower = [.. Enumerable.Range(0, 5).Select(level => Pips(4, level, Cyan))];
    public static readonly Picture[] SubPower = [.. Enumerable.Range(0, 3).Select(level => Pips(2, level, Orange))];

    /// <summary>By the hits that a whole ship stands (1 to 3), then by those that are left.</summary>
    public static readonly Picture[][] Hull =
        [.. Enumerable.Range(0, 4).Select(whole => Enumerable.Range(0, whole + 1).Select(left => Plates(whole, left)).ToArray())];

    public static readonly Picture Ship = Sketch.Make("Ship", Size, [new("M8 22L94 50L8 78L26 50Z", Orange)]);

    /// <summary>
    /// The dot of the exclamation mark is a line of length 1; its width of 10 and the round caps
    /// make it a dot.
    /// </summary>
    public static readonly Picture Warning = Sketch.Make("Warning", Size,
        [new("M50 8L94 50L50 92L6 50Z", Red, 9), new("M50 30V54 M50 69V70", White, 10)]);

    /// <summary>A dish that listens.</summary>
    public static readonly Picture Signal = Sketch.Make("Signal", Size,
        [new("M50 12A38 38 0 0 1 88 50 M50 88A38 38 0 0 1 12 50", Cyan, 9), new("M42 50A8 8 0 1 0 58 50A8 8 0 1 0 42 50Z", Cyan)]);

    static Picture Pips(int count, int lit, uint color) => new($"{lit} of {count} power", 120, 12, canvas =>
    {
        float step = 120f / count;
        for (int i = 0; i < count; i++)
        {
            float x = i * step;
            // A slanted pip. With 4 pips the step is 30, and the second has its top from 35 to 58
            // and its bottom from 30 to 53, which leaves a gap of 7 before the next.
            string shape = FormattableString.Invariant($"M{x + 5} 0H{x + step - 2}L{x + step - 7} 12H{x}Z");
            Sketch.Draw(canvas, new(shape, color, 0, i < lit ? 1 : 0.2f));
        }
    });

    /// <summary>The last plate is red: one more hit ends the flight.</summary>
    static Picture Plates(int count, int left) => new($"{left} of {count} hull", 180, 40, canvas =>
    {
        // A hull of 0 draws no plates; Max only keeps the step finite for it.
        float step = 180f / Math.Max(count, 1);
        for (int i = 0; i < count; i++)
        {
            float x = i * step;
            string shape = FormattableString.Invariant($"M{x + 12} 2H{x + step - 4}L{x + step - 16} 38H{x}Z");
            // A ship that stands a single hit keeps its plate white, or it would show red from the
            // start.
            uint color = left == 1 && count > 1 ? Red : White;
            if (i < left) Sketch.Draw(canvas, new(shape, color));
            else Sketch.Draw(canvas, new(shape, Cyan, 2, 0.4f));
        }
    });
}
