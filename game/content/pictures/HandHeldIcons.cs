namespace Shardwake;

/// <summary>What to press on hand-held controllers and phones: each has a disc, three buttons that count, and a screen to stroke.</summary>
public static class HandHeldIcons
{
    const int Size = 96;
    const uint White = 0xf2f7ff, Cyan = 0x7fdcf5;

    public static readonly Picture
        Disc = Sketch.Make("Disc", Size,
            [new("M50 8A42 42 0 1 0 50.1 8Z", Cyan, 5), new("M66 22A13 13 0 1 0 66.1 22Z", White), new("M50 50L60 42", White, 6)]),
        DiscSides = Sketch.Make("Disc to the sides", Size,
            [new("M50 8A42 42 0 1 0 50.1 8Z", Cyan, 5), new("M40 32V68L20 50Z M60 32V68L80 50Z", White)]),
        FirstButton = Button("First button", 17),
        SecondButton = Button("Second button", 50),
        ThirdButton = Button("Third button", 83),
        StrokeLeft = Stroke("Stroke to the left", "M80 50H36 M44 34L24 50L44 66Z"),
        StrokeRight = Stroke("Stroke to the right", "M20 50H64 M56 34L76 50L56 66Z"),
        ByItself = Sketch.Make("By itself", Size, [new("M76 24A37 37 0 1 0 87 50", Cyan, 7), new("M86 6V36H58Z", Cyan), new("M34 50H66", White, 12)]);

    /// <summary>All three are drawn, the one that is meant is filled.</summary>
    static Picture Button(string name, int x) => Sketch.Make(name, Size,
        [.. from at in new[] { 17, 50, 83 } select at == x ? new Stroke(Circle(at, 17), White) : new Stroke(Circle(at, 12), Cyan, 5)]);

    static string Circle(int x, int radius) => $"M{x - radius} 50A{radius} {radius} 0 1 0 {x + radius} 50A{radius} {radius} 0 1 0 {x - radius} 50Z";

    static Picture Stroke(string name, string arrow) => Sketch.Make(name, Size,
        [new("M16 20H84Q92 20 92 28V72Q92 80 84 80H16Q8 80 8 72V28Q8 20 16 20Z", Cyan, 5), new(arrow, White, 8)]);
}
