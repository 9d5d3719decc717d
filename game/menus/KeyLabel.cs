using static Shardwake.Ui;

namespace Shardwake;

/// <summary>A key or a button, whichever the player uses, and beside it what it does.</summary>
public sealed class KeyLabel
{
    const float Gap = 0.3f, Air = 0.6f;

    readonly float height;
    readonly SceneObject keyboard;
    readonly UIText cap;

    public readonly SceneObject box;
    public readonly UIText label;

    /// <param name="key">Of the text.</param>
    /// <param name="cap">What is printed on the key.</param>
    public KeyLabel(SceneObject parent, string key, string cap, Picture pad, Picture? handHeld, Vector2 place, float x, float y, float height)
    {
        this.height = height;
        box = parent.Box(key, place, x, y, 400, height);
        keyboard = box.PanelBox("Key", Left, 0, 0, height, height);
        this.cap = keyboard.Text("Cap", Center, 0, 0, 90, height / 2, UIColors.Text);
        (this.cap.text, this.cap.shrinks) = (cap, false);
        var button = box.Image("Pad", pad, Left, 0, 0, height, height);
        box.Add(new AndroidButtonChooser { goCanvTouchInfo = keyboard, goCanvPadInfo = button, mouse = MouseIcons.Left, pad = pad, handHeld = handHeld });
        label = box.Label(key, Left, 0, 0, 300, height * 0.6f);
    }

    /// <summary>Texts change with the language, and keys with the way to steer.</summary>
    /// <returns>How wide it is now.</returns>
    public float Lay()
    {
        float icon = keyboard.active ? MathF.Max(cap.measured.X + height * Air, height) : height;
        float textAt = icon + height * Gap, width = textAt + label.measured.X;
        keyboard.Get<UIRect>()!.size.X = icon;
        label.owner.Get<UIRect>()!.position.X = textAt;
        box.Get<UIRect>()!.size.X = width;
        return width;
    }
}
