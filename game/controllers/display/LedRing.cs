/*
 * Mirrors the console's lights as a circle of dots, with the pilot's short name in the middle.
 * Assign and Crawl hand a pattern to the simulator and switch the ring on; OnFrame steps the
 * simulator and copies its colors to the dots. The ring starts hidden, and within this class only
 * the debug command hides it again.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>The lights of the console on the big screen, and in their midst who flies.</summary>
public sealed class LedRing : Component
{
    const float Radius = 52, Dot = 9;

    /// <summary>
    /// One picture serves for all dots; OnFrame gives each its color.
    /// </summary>
    static readonly Picture Lamp = Sketch.Make("Lamp", 16, [new("M50 6A44 44 0 1 0 50 94A44 44 0 1 0 50 6Z")]);

    [Needed] public Controllers console = null!;
    [Needed] public SceneObject container = null!;
    [Needed] public UIImage[] myLEDs = null!;
    [Needed] public UIText pilot = null!;

    public readonly LEDSimulator ledSimulator = new();

    public static LedRing Add(SceneObject root, Controllers console)
    {
        // within the panel that shows which button to press
        var canvas = root.Canvas("Console lights", UILayers.Flight + 1);
        // The dots are centered on the circle and reach half a dot beyond it, hence 2 * 52 + 9 =
        // 113 for the box.
        var box = canvas.Box("Ring", BottomRight, -48, 40, 2 * Radius + Dot, 2 * Radius + Dot);
        var ring = new LedRing
        {
            console = console,
            container = canvas,
            myLEDs = [.. Enumerable.Range(0, LEDSimulator.NUM_CONSOLE_LEDS).Select(i =>
            {
                // Sine for x and cosine for y put light 0 at the top and let the numbers run
                // clockwise: a quarter of the way round gives (52, 0), the right side.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / LEDSimulator.NUM_CONSOLE_LEDS);
                return box.Image("Light", Lamp, Center, Radius * sin, Radius * cos, Dot, Dot);
            })],
            pilot = box.Text("Pilot", Center, 0, 0, 2 * (Radius - Dot), 22, UIColors.Text),
        };
        TouchLocators.Add(box, console);
        canvas.active = false;
        root.Add(ring);
        return ring;
    }

    protected override void OnCreated() => console.system.OnDebugStatsCommand += OnDebugCommand;
    protected override void OnDestroyed() => console.system.OnDebugStatsCommand -= OnDebugCommand;

    void OnDebugCommand(DebugCommand command)
    {
        if (command == DebugCommand.ToggleLedOverlay) container.active = !container.active;
    }

    /// <summary>Shows an encoding, and the ring with it.</summary>
    public void Assign(byte[] data, int indexStartLED, int fulfillCount)
    {
        container.active = true;
        ledSimulator.Assign(data, indexStartLED, fulfillCount);
    }

    /// <summary>Steps a second.</summary>
    public void Crawl(float speed)
    {
        container.active = true;
        ledSimulator.crawler.Start(speed);
    }

    protected override void OnFrame()
    {
        // A film hides the ring by alpha, because the active flag holds whether it was switched on
        // and has to outlast the film.
        container.Get<CanvasGroup>()!.alpha = ControllerScreen.isFilm ? 0 : 1;
        pilot.text = console.players.pilot?.shortName ?? "";
        ledSimulator.Update();
        // Alpha goes back to 1 after the scaling, so a brightness of 0 leaves black dots instead
        // of transparent ones.
        for (int i = 0; i < myLEDs.Length; i++) myLEDs[i].color = (ledSimulator.leds[i] * console.levels.brightnessLevel).WithAlpha(1);
    }
}
