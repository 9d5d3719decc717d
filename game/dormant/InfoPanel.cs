namespace Shardwake;

/// <summary>Opens with the one button and stays until one of the others is chosen. What isn't chosen is fainter.</summary>
public sealed class InfoPanel : Component
{
    const float Faint = 0.666f, FadeSpeed = 0.8f;

    [Needed] public UIButton opens = null!;
    public UIButton[] closes = [];
    [Needed] public SceneObject panel = null!;
    [Needed] public CanvasGroup label = null!;

    protected override void OnFrame()
    {
        bool isChosen = ReferenceEquals(Focus.current, opens);
        label.alpha += ((isChosen ? 1 : Faint) - label.alpha) * FadeSpeed * Time.delta;
        if (isChosen) panel.active = true;
        else if (closes.Any(button => ReferenceEquals(Focus.current, button))) panel.active = false;
    }
}
