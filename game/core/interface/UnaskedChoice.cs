namespace Shardwake;

/// <summary>
/// Buttons that come while somebody may still be firing, which would press them. They wait for a moment, and until
/// the weapons have been at rest. Who presses on and on means them.
/// </summary>
public sealed class UnaskedChoice : Component
{
    const float SecondsToRead = 1, SecondsOfRest = 0.4f, MostSeconds = 3, Dimmed = 0.4f;

    [Needed] public CanvasGroup group = null!;
    [Needed] public UIButton first = null!;

    float wait, patience;

    protected override void OnEnabled()
    {
        group.isInteractable = false;
        group.alpha = Dimmed;
        (wait, patience) = (SecondsToRead, MostSeconds);
    }

    protected override void OnFrame()
    {
        if (group.isInteractable) return;
        wait -= Time.Step;
        patience -= Time.Step;
        bool isFiring = Input.pointerHeld || Input.player.Held(Actions.Fire) || Input.player.Held(Actions.Confirm);
        if (isFiring) wait = MathF.Max(wait, MathF.Min(SecondsOfRest, patience));
        if (wait > 0) return;
        group.isInteractable = true;
        group.alpha = 1;
        // the question may be over by now, and another one in front
        if (first.isUsable) Focus.Select(first);
    }
}
