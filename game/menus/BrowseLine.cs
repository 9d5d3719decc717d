namespace Shardwake;

/// <summary>A line that is stepped left and right: by keys, by the stick once a push, and by clicks on either side of its value.</summary>
public sealed class BrowseLine : Component
{
    [Needed] public UIButton button = null!;
    [Needed] public UIImage leftArrow = null!, rightArrow = null!;

    /// <summary>Asked and told with 1 for right and -1 for left.</summary>
    public Func<int, bool> canStep = static _ => true;
    public Action<int>? stepped;

    /// <summary>What a key that confirms does, and a click on the name. Without it both step to the right.</summary>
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
        bool wasOut = stickIsOut;
        stickIsOut = UIInput.IsOut(stick, wasOut);
        bool pushes = stickIsOut && !wasOut;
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

    /// <summary>On the value the mouse tells which way. On the name a click is as good as a key.</summary>
    void Click()
    {
        var value = leftArrow.owner.parent!.Get<UIRect>()!.worldRect;
        float x = Canvas.FromScreen(Input.pointer).X;
        if (Input.pointerHeld && x >= value.min.X) Browse(x < value.center.X ? -1 : 1);
        else if (confirmed != null) Ui.Confirm(confirmed);
        else Browse(1);
    }

    void Step(int way)
    {
        if (!canStep(way)) return;
        stepped?.Invoke(way);
        Audio.Play(Sounds.MenuMove, Camera.main!.owner);
        if (MenuShards.exists) MenuShards.instance.Nudge(way);
    }

    Color Arrow(int way)
    {
        var color = ReferenceEquals(Focus.current, button) ? UIColors.OnAccent : UIColors.Text;
        return canStep(way) ? color : color.WithAlpha(UIColors.Faint.a);
    }
}
