/*
 * Eases one shared colour towards the one that the button's state calls for and gives it to the
 * listed texts and images each frame.
 */
namespace Shardwake;

/// <summary>What is written and drawn on a line changes its colour with it.</summary>
public sealed class ColorMatchButton : Component
{
    const float FadeSpeed = 30;

    [Needed] public UIButton button = null!;
    public UIText[] texts = [];
    public UIImage[] imagesFg = [];

    Color now = UIColors.Text;

    /// <summary>
    /// Focus is asked first, so it outranks an inactive button's colour.
    /// </summary>
    Color target => ReferenceEquals(Focus.current, button) ? UIColors.OnAccent : button.isInteractable ? UIColors.Text : UIColors.Inactive;

    protected override void OnEnabled() => now = target;

    protected override void OnFrame()
    {
        now = Color.Lerp(now, target, FadeSpeed * Time.Step);
        foreach (var text in texts) text.color = now;
        foreach (var image in imagesFg) image.color = now;
    }
}
