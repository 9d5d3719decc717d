namespace Shardwake;

/// <summary>Lets a panel fade while the player flies behind it.</summary>
public sealed class SeeThrough : Component
{
    const float Faint = 0.3f, FadeSeconds = 0.2f;

    /// <summary>From the middle of the ship to its ends.</summary>
    static readonly Vector2 reach = new(80, 30);

    [Needed] public UIRect panel = null!;
    [Needed] public CanvasGroup group = null!;

    protected override void OnFrame() =>
        group.alpha = Math.Clamp(group.alpha + (HidesShip() ? -Time.Step : Time.Step) / FadeSeconds, Faint, 1);

    bool HidesShip()
    {
        if (!CameraManager.exists || view.playerShip is not { controlAbility: 1 } ship || Camera.main is not { } camera)
            return false;
        var covered = panel.worldRect;
        return new Rect(covered.min - reach, covered.max + reach).Contains(Canvas.FromScreen(camera.WorldToScreen(ship.owner.position)));
    }
}
