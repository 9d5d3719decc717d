namespace Shardwake;

/// <summary>Who clicks here presses the key that it names.</summary>
public sealed class ClickSpot : Component
{
    public int action;

    bool wasHeld, presses;

    protected override void OnEnabled() => wasHeld = true;

    protected override void OnFrame()
    {
        bool clicks = Input.pointerHeld && !wasHeld && !Focus.isBlocked && owner.Get<UIRect>()!.worldRect.Contains(Canvas.FromScreen(Input.pointer));
        wasHeld = Input.pointerHeld;
        Press(clicks);
    }

    protected override void OnDisabled() => Press(false);

    void Press(bool down)
    {
        if (down != presses) Input.player.Set(action, down ? 1 : 0);
        presses = down;
    }
}
