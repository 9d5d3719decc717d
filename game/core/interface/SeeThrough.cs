namespace Shardwake;

/// <summary>Lets a panel fade while something flies behind it that the player must see.</summary>
public sealed class SeeThrough : Component
{
    const float BeforeDanger = 0.5f, BeforeShip = 0.3f, WordsBeforeShip = 0.55f, FadeSeconds = 0.2f, ReturnSeconds = 0.7f;
    const int FramesBetweenLooks = 5, Dangers = Layers.Enemies | 1 << Layers.EnemyShots;

    /// <summary>From the middle of the ship to its ends, and a little more: it is fast.</summary>
    static readonly Vector2 reach = new(120, 30);

    [Needed] public UIRect panel = null!;
    [Needed] public CanvasGroup group = null!;

    /// <summary>Shots behind it don't take its words away, and the ship leaves them readable.</summary>
    public bool isRead;

    bool hidesDanger;

    protected override void OnFrame()
    {
        bool isFlown = CameraManager.exists && Camera.main != null && view.playerShip is { controlAbility: 1 };
        if (!isFlown || isRead) hidesDanger = false;
        else if (Time.frame % FramesBetweenLooks == 0) hidesDanger = HidesDanger(Camera.main!);
        float target = isFlown && HidesShip(Camera.main!) ? isRead ? WordsBeforeShip : BeforeShip : hidesDanger ? BeforeDanger : 1;
        group.alpha = Math.Clamp(target, group.alpha - Time.Step / FadeSeconds, group.alpha + Time.Step / ReturnSeconds);
    }

    bool HidesShip(Camera camera)
    {
        var covered = panel.worldRect;
        return new Rect(covered.min - reach, covered.max + reach).Contains(Canvas.FromScreen(camera.WorldToScreen(view.playerShip!.owner.position)));
    }

    /// <summary>Shots and enemies whose middle is behind it, in the plane of play.</summary>
    bool HidesDanger(Camera camera)
    {
        var covered = panel.worldRect;
        var (middle, corner) = (InPlay(camera, covered.center), InPlay(camera, covered.max));
        foreach (var thing in Physics.Near(middle, Vector3.Distance(middle, corner), Dangers))
            if (covered.Contains(Canvas.FromScreen(camera.WorldToScreen(thing.owner.position)))) return true;
        return false;
    }

    static Vector3 InPlay(Camera camera, Vector2 place)
    {
        var onScreen = place / Canvas.Size;
        return camera.ScreenToWorld(new(onScreen.X, 1 - onScreen.Y), -view.CamDistance);
    }
}
