/*
 * Furnish builds one row for each entry of KeyHint.All, and the base card calls Listen until a
 * held button hides it.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>Shows what the buttons do until one of them is pressed.</summary>
public sealed class DemoControlsPanelStartText : DemoCard<DemoControlsPanelStartText>
{
    const float Width = 560, RowHeight = 48;

    static readonly int[] starts = [Actions.Fire, Actions.GaugeShot, Actions.Blade, Actions.Attract, Actions.Pause];

    protected override (float, float) pace => (1.75f, 0.15f);

    public override void Furnish(SceneObject prompt)
    {
        // The rows hang on the card and not on the prompt, so they can be read while the prompt
        // still waits.
        var rows = canvas.Box("Controls", Top, 0, -450, Width, KeyHint.All.Length * RowHeight);
        foreach (var (i, hint) in KeyHint.All.Index())
        {
            var row = rows.Box("Row", TopLeft, 0, -i * RowHeight, Width, RowHeight);
            row.Label(hint.label, Left, 0, 0, Width - 140, 28);
            var key = row.Text("Key", Right, 0, 0, 120, 28, UIColors.Accent);
            key.text = hint.keys[0];
            var button = row.Image("Pad", hint.pad, Right, 0, 0, RowHeight - 8, RowHeight - 8);
            row.Add(new AndroidButtonChooser { goCanvTouchInfo = key.owner, goCanvPadInfo = button, pad = hint.pad, handHeld = hint.handHeld });
        }
    }

    protected override void Listen()
    {
        // Held is enough: a button that was down before counts as soon as the fade has ended on 1.
        if (baseAlphaFac == 1 && starts.Any(Input.player.Held)) Hide();
    }
}
