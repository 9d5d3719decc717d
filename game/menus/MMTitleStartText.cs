/*
 * Shows the start prompt and sets its opacity from a swing, whose pace and depth depend on whether
 * SetBlinking was called since the prompt was last enabled.
 */
namespace Shardwake;

/// <summary>What to press to start: it breathes, and blinks once the player does.</summary>
public sealed class MMTitleStartText : Component
{
    [Needed] public KeyLabel prompt = null!;
    [Needed] public CanvasGroup group = null!;

    bool isBlinking;
    float sineProg;

    public static MMTitleStartText Add(SceneObject canvas)
    {
        var prompt = new KeyLabel(canvas, "label_gen_start", Signs.Key(Actions.Confirm), Signs.Pad(Actions.Confirm), HandHeldIcons.SecondButton, Ui.Bottom, 0, 130, 56);
        prompt.label.color = UIColors.Text;
        var start = new MMTitleStartText { prompt = prompt, group = new CanvasGroup() };
        prompt.box.Add(start.group).Add(start);
        return start;
    }

    public void SetBlinking() => isBlinking = true;

    /// <summary>
    /// The title hides its canvas while this still blinks, so a return to it has to begin calmly
    /// again.
    /// </summary>
    protected override void OnEnabled() => isBlinking = false;

    protected override void OnFrame()
    {
        // For a swing between -1 and 1, blinking runs from 0 to 1. Breathing would run from 0.4 to
        // 1.6, so the clamp holds it at full for half the time.
        var (speed, middle, reach) = isBlinking ? (60, 0.5f, 0.5f) : (15, 1, 0.6f);
        group.alpha = Math.Clamp(middle + reach * Clock.Swing(ref sineProg, speed), 0, 1);
        prompt.Lay();
    }
}
