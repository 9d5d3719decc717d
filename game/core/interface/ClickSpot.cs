namespace Shardwake;

/// <summary>Who clicks here presses the key that it names. It grows a little under the pointer.</summary>
public sealed class ClickSpot : Component
{
    const float Grown = 1.12f;

    public int action;

    bool wasHeld, presses;

    protected override void OnEnabled() => wasHeld = true;

    protected override void OnFrame()
    {
        bool isPointedAt = !Focus.isBlocked && owner.Get<UIRect>()!.worldRect.Contains(Canvas.FromScreen(Input.pointer));
        owner.localScale = new(isPointedAt ? Grown : 1);
        Press(isPointedAt && Input.pointerHeld && !wasHeld);
        wasHeld = Input.pointerHeld;
    }

    protected override void OnDisabled() => Press(false);

    void Press(bool down)
    {
        if (down != presses) Input.player.Set(action, down ? 1 : 0);
        presses = down;
    }
}
