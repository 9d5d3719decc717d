/*
 * Builds the note about a connected controller: a panel with two lines of text, a SlidingNote that
 * holds its two positions, and the component that fills in the text.
 */
using static Shardwake.Ui;

namespace Shardwake;

public static class PadPanel
{
    public static void Add(SceneObject root)
    {
        var canvas = root.Canvas("Pads", UILayers.Notices);
        // above the panel that shows which button to press
        var box = canvas.PanelBox("Pad", BottomRight, 0, 234, 480, 104);
        // The panel is 480 wide and hangs from the right edge, so x = 480 puts it just outside the
        // screen and x = -36 leaves a margin of 36.
        var note = new SlidingNote { panel = box.Get<UIRect>()!, group = canvas.Get<CanvasGroup>()!, compactX = 480, detailedX = -36 };
        canvas.Add(note).Add(new AndroidControllerConnectionUI
        {
            note = note,
            status = box.Text("Status", TopLeft, 24, -16, 432, 28, UIColors.Text),
            controller = box.Text("Controller", BottomLeft, 24, 16, 432, 22, UIColors.Label),
        });
    }
}
