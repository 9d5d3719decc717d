using static Shardwake.Ui;

namespace Shardwake;

/// <summary>For players who don't look at their hands: where the pilot's finger is on the disc, and on the buttons.</summary>
public sealed class TouchLocators : Component
{
    const float DiscRadius = 38, ButtonRadius = 11, FracFadeStart = 0.6f, AlphaInput = 0.75f, AlphaNoInput = 0.25f;

    static readonly Color[] buttonColors = [new(1, 0, 0), new(0, 0.4941f, 1), new(1, 1, 0), new(0, 1, 0)];

    [Needed] public Controllers console = null!;
    [Needed] public UIImage disc = null!;
    [Needed] public UIImage[] buttons = null!;

    /// <summary>Within the lights of the console, which are round as well.</summary>
    public static void Add(SceneObject ring, Controllers console) => ring.Add(new TouchLocators
    {
        console = console,
        disc = ring.Image("Disc", null, Center, 0, 0, 26, 26),
        buttons = [.. Enumerable.Range(0, KorvoPlayer.MAX_ACTION_BUTTONS).Select(i => ring.Image("Button", PlayerIcons.Finger, Center, 0, 0, 16, 16))],
    });

    protected override void OnLateFrame()
    {
        var pilot = console.players.pilot;
        disc.enabled = pilot is { doShowDiscTouchLocator: true, isDiscTouched: true, isHardwareController: false };
        if (disc.enabled) ShowDisc(pilot!);
        for (int i = 0; i < buttons.Length; i++)
        {
            buttons[i].enabled = pilot?.doShowButtonsTouchLocator == true && pilot.GetActionButton(i).down;
            if (buttons[i].enabled) ShowButton(i, pilot!.GetActionButtonLocus(i));
        }
    }

    /// <summary>An arrow that way, or a mark as long as the finger rests in the middle. Beyond the edge it fades.</summary>
    void ShowDisc(KorvoPlayer pilot)
    {
        float far = pilot.discLocus.Length();
        disc.picture = pilot.isDiscInput ? PlayerIcons.Pointer : PlayerIcons.Finger;
        disc.color = Color.White.WithAlpha(far > 1 ? Math.Max(2 - far, 0) * AlphaInput : pilot.isDiscInput ? AlphaInput : AlphaNoInput);
        disc.owner.Get<UIRect>()!.position = pilot.discLocus * DiscRadius;
        disc.owner.localEulerAngles = new(0, 0, pilot.isDiscInput ? MathF.Atan2(pilot.discVector.Y, pilot.discVector.X) * 180 / MathF.PI : 0);
    }

    /// <summary>Each in its quarter of the ring; near the edge of the button it fades.</summary>
    void ShowButton(int i, Vector2 finger)
    {
        var middle = new Vector2(i % 2 == 0 ? -1 : 1, i < 2 ? 1 : -1) * DiscRadius / 2;
        buttons[i].color = buttonColors[i].WithAlpha(Math.Clamp((1 - finger.Length()) / (1 - FracFadeStart), 0, 1));
        buttons[i].owner.Get<UIRect>()!.position = middle + finger * ButtonRadius / FracFadeStart;
    }
}
