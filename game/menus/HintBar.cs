using static Shardwake.Ui;

namespace Shardwake;

/// <summary>What the player can do on a screen.</summary>
[Flags]
public enum Hints { None = 0, Select = 1, Change = 2, Back = 4, Refresh = 8, Filter = 16, Usual = Select | Back }

/// <summary>Keys or buttons, whichever the player uses, and what they do; one beside the other.</summary>
public sealed class HintBar : Component
{
    const float Edge = 96, Foot = 34, IconHeight = 40, Apart = 40;

    /// <summary>Up to here it needs the lower edge of every screen.</summary>
    public const float Height = Foot + IconHeight;

    /// <summary>A hint with an action can be clicked on. The others say what lines of the screen do.</summary>
    static readonly (Hints hint, string key, string cap, Picture pad, Picture? handHeld, int? action)[] all =
    [
        (Hints.Select, "label_hint_select", Signs.Key(Actions.Confirm), Signs.Pad(Actions.Confirm), HandHeldIcons.SecondButton, null),
        (Hints.Change, "label_hint_change", "◂ ▸", MenuIcons.SidePad, HandHeldIcons.DiscSides, null),
        (Hints.Back, "label_hint_back", Signs.Key(Actions.Back), Signs.Pad(Actions.Back), HandHeldIcons.FirstButton, Actions.Back),
        (Hints.Refresh, "label_hint_refresh", Signs.Key(Actions.GaugeShot), Signs.Pad(Actions.GaugeShot), null, Actions.GaugeShot),
        (Hints.Filter, "label_hint_filter", Signs.Key(Actions.Attract), Signs.Pad(Actions.Attract), null, Actions.Attract),
    ];

    KeyLabel[] labels = [];
    Hints shown;

    public static HintBar Add(SceneObject menu)
    {
        var canvas = menu.Canvas("Hints", UILayers.Scene);
        var bar = new HintBar { labels = [.. all.Select(one => new KeyLabel(canvas, one.key, one.cap, one.pad, one.handHeld, BottomLeft, Edge, Foot, IconHeight))] };
        foreach (var (one, label) in all.Zip(bar.labels))
            if (one.action is { } action) label.box.Add(new ClickSpot { action = action });
        canvas.Add(bar);
        return bar;
    }

    public void Show(Hints hints) => shown = hints;

    protected override void OnLateFrame()
    {
        float x = Edge;
        for (int i = 0; i < all.Length; i++)
        {
            var box = labels[i].box;
            box.active = shown.HasFlag(all[i].hint) && IsNeeded(all[i].handHeld, all[i].action);
            if (!box.active) continue;
            box.Get<UIRect>()!.position.X = x;
            x += labels[i].Lay() + Apart;
        }
    }

    /// <summary>Hand-held controllers can't do everything, and whoever has a mouse only needs what there is to click on.</summary>
    static bool IsNeeded(Picture? handHeld, int? action) =>
        game.controllerManager.isHandHeldFlying ? handHeld != null : !Input.isMouseInUse || action != null;
}
