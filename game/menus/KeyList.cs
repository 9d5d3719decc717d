/*
 * Builds a sliding panel with one row for each entry of KeyHint.All and gives each row a chooser
 * that holds both its key text and its pad picture.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>On the right of a screen: what to press in flight, on whatever is in use.</summary>
public static class KeyList
{
    public static void Add(SceneObject canvas, float x = MenuScreen.RightX, float top = MenuScreen.UpperEdge)
    {
        var panel = MenuScreen.Facts(canvas, KeyHint.All.Length, x, top, from: 40);
        for (int row = 0; row < KeyHint.All.Length; row++)
        {
            var hint = KeyHint.All[row];
            var keys = MenuScreen.Fact(panel, hint.label, row);
            keys.text = string.Join(" / ", hint.keys);
            // The picture takes its height from the key text of the same row, so it follows when
            // MenuScreen.Fact lays its rows out differently.
            var pad = panel.Image("Pad", hint.pad, TopRight, -24, keys.owner.Get<UIRect>()!.position.Y, 40, 40);
            panel.Add(new AndroidButtonChooser { goCanvTouchInfo = keys.owner, goCanvPadInfo = pad, mouse = hint.mouse, pad = hint.pad, handHeld = hint.handHeld });
        }
    }
}
