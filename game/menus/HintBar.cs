using static Shardwake.Ui;

namespace Shardwake;

/// <summary>What the player can do on a screen.</summary>
[Flags]
public enum Hints { None = 0, Select = 1, Change = 2, Back = 4, Refresh = 8, Filter = 16, Usual = Select | Back }

/// <summary>Keys or pad buttons, whichever the player uses, and what they do; one beside the other.</summary>
public sealed class HintBar : Component
{
    const float IconHeight = 40, Gap = 12, Apart = 40;

    static readonly (Hints hint, string key, string cap, Picture pad)[] all =
    [
        (Hints.Select, "label_hint_select", "Enter", MenuIcons.SouthButton),
        (Hints.Change, "label_hint_change", "◂ ▸", MenuIcons.SidePad),
        (Hints.Back, "label_hint_back", "Esc", MenuIcons.EastButton),
        (Hints.Refresh, "label_hint_refresh", KeyNames.Printed("K"), MenuIcons.WestButton),
        (Hints.Filter, "label_hint_filter", KeyNames.Printed("I"), MenuIcons.NorthButton),
    ];

    readonly List<(Hints hint, SceneObject box, UIText cap, UIText label)> shown = [];

    public static HintBar Add(SceneObject menu)
    {
        var canvas = menu.Canvas("Hints", UILayers.Scene);
        var bar = new HintBar();
        canvas.Add(bar);
        foreach (var (hint, key, cap, pad) in all)
        {
            var box = canvas.Box(key, BottomLeft, 96, 34, 400, IconHeight);
            var keyboard = box.PanelBox("Key", Left, 0, 0, IconHeight, IconHeight);
            var letters = keyboard.Text("Cap", Center, 0, 0, 90, 20, UIColors.Text);
            letters.text = cap;
            letters.shrinks = false;
            var button = box.Image("Pad", pad, Left, 0, 0, IconHeight, IconHeight).owner;
            box.Add(new AndroidButtonChooser { goCanvTouchInfo = keyboard, goCanvPadInfo = button });
            bar.shown.Add((hint, box, letters, box.Label(key, Left, 0, 0, 300, 24)));
        }
        return bar;
    }

    public void Show(Hints hints)
    {
        foreach (var (hint, box, _, _) in shown) box.active = hints.HasFlag(hint);
    }

    protected override void OnLateFrame()
    {
        float x = 96;
        foreach (var (_, box, cap, label) in shown)
        {
            if (!box.active) continue;
            var key = cap.owner.parent!;
            float icon = key.active ? MathF.Max(cap.measured.X + 24, IconHeight) : IconHeight;
            key.Get<UIRect>()!.size.X = icon;
            label.owner.Get<UIRect>()!.position.X = icon + Gap;
            box.Get<UIRect>()!.position.X = x;
            x += icon + Gap + label.measured.X + Apart;
        }
    }
}
