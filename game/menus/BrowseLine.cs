namespace Shardwake;

/// <summary>A line that is stepped left and right: by keys, by the stick once a push, and by clicks on either side of its value.</summary>
public sealed class BrowseLine : Component
{
    const float StickStep = 0.8f;

    [Needed] public UIButton button = null!;
    [Needed] public UIImage leftArrow = null!, rightArrow = null!;

    /// <summary>Asked and told with 1 for right and -1 for left.</summary>
    public Func<int, bool> canStep = static _ => true;
    public Action<int>? stepped;

    /// <summary>What a key that confirms does; nothing lets it go on to the right.</summary>
    public Action? confirmed;

    /// <summary>While the last step can still be seen a click waits, and a key is lost.</summary>
    public Func<bool> isMoving = static () => false;

    int request;
    bool stickIsOut;

    /// <summary>Asks for a step, whoever is chosen.</summary>
    public void Browse(int way) => request = way;

    protected override void OnCreated() => button.clicked += Click;
    protected override void OnEnabled() => stickIsOut = true;

    protected override void OnFrame()
    {
        float stick = Input.player.Axis(Actions.Horizontal);
        bool pushes = MathF.Abs(stick) > StickStep && !stickIsOut;
        stickIsOut = MathF.Abs(stick) > StickStep;
        if (isMoving()) return;
        if (request != 0 || ReferenceEquals(Focus.current, button) && !Focus.isBlocked)
        {
            if (request > 0 || Input.player.Pressed(Actions.Right) || pushes && stick > 0) Step(1);
            if (request < 0 || Input.player.Pressed(Actions.Left) || pushes && stick < 0) Step(-1);
        }
        request = 0;
        leftArrow.color = Arrow(-1);
        rightArrow.color = Arrow(1);
    }

    /// <summary>The mouse tells which way.</summary>
    void Click()
    {
        if (!Input.pointerHeld && confirmed != null)
        {
            confirmed();
            return;
        }
        float middle = (Place(leftArrow).max.X + Place(rightArrow).min.X) / 2;
        Browse(Input.pointerHeld && Canvas.FromScreen(Input.pointer).X < middle ? -1 : 1);
    }

    static Rect Place(UIImage arrow) => arrow.owner.Get<UIRect>()!.worldRect;

    void Step(int way)
    {
        if (!canStep(way)) return;
        stepped?.Invoke(way);
        if (MenuShards.exists) MenuShards.instance.Nudge(way);
    }

    Color Arrow(int way)
    {
        var color = ReferenceEquals(Focus.current, button) ? UIColors.OnAccent : UIColors.Text;
        return canStep(way) ? color : color.WithAlpha(UIColors.Faint.a);
    }
}
