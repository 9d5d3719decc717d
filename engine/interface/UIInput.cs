namespace Shardwake.Engine;

/// <summary>
/// Hands the first player's actions and the mouse to the interface. It reacts only while one of these is running.
/// </summary>
[Order(-1000)]
public sealed class UIInput : Component
{
    /// <summary>How far a stick must go to count as a step, and how far back before the next one.</summary>
    const float StickStep = 0.8f, StickRest = 0.5f;

    /// <summary>The numbers of the actions that it follows.</summary>
    public required int horizontal, vertical, up, right, down, left, submit;

    Vector2 lastPointer;
    bool wasHeld, stickIsOut;
    UISlider? dragged;

    /// <summary>Whether a stick is pushed: a hand that trembles still pushes once.</summary>
    public static bool IsOut(float way, bool wasOut) => MathF.Abs(way) > (wasOut ? StickRest : StickStep);

    protected internal override void OnEnabled()
    {
        lastPointer = Input.pointer;
        wasHeld = stickIsOut = true;
        dragged = null;
    }

    protected internal override void OnFrame()
    {
        Focus.DropUnusable();
        bool clicks = Input.pointerHeld && !wasHeld, points = clicks || Input.pointer != lastPointer;
        wasHeld = Input.pointerHeld;
        lastPointer = Input.pointer;
        if (!wasHeld || Focus.isBlocked) dragged = null;
        var way = Wanted();
        Focus.isPressing &= !Focus.isBlocked && (wasHeld || Input.player.Held(submit));
        if (Focus.isBlocked) return;
        if (dragged != null) dragged.Drag(Canvas.FromScreen(Input.pointer));
        else if (points && UnderPointer() is { } button) Point(button, clicks);
        else if (Input.player.Pressed(submit)) Focus.Submit();
        else if (way is { } there) Focus.Move(there);
    }

    void Point(UIButton button, bool clicks)
    {
        Focus.Select(button);
        if (!clicks) return;
        var point = Canvas.FromScreen(Input.pointer);
        dragged = button.owner.Get<UISlider>() is { } slider && slider.IsGrabbed(point) ? slider : null;
        dragged?.Drag(point);
        Focus.Submit();
    }

    Way? Wanted()
    {
        var player = Input.player;
        float x = player.Axis(horizontal), y = player.Axis(vertical), far = MathF.Max(MathF.Abs(x), MathF.Abs(y));
        bool wasOut = stickIsOut;
        stickIsOut = IsOut(far, wasOut);
        if (player.Pressed(up)) return Way.Up;
        if (player.Pressed(down)) return Way.Down;
        if (player.Pressed(left)) return Way.Left;
        if (player.Pressed(right)) return Way.Right;
        if (!stickIsOut || wasOut) return null;
        return MathF.Abs(x) > MathF.Abs(y) ? x > 0 ? Way.Right : Way.Left : y > 0 ? Way.Up : Way.Down;
    }

    /// <summary>The front one; later children lie over earlier ones.</summary>
    static UIButton? UnderPointer()
    {
        var point = Canvas.FromScreen(Input.pointer);
        UIButton? found = null;
        Canvas.SortActive();
        foreach (var canvas in Canvas.active) Search(canvas.owner, UIPlace.Of(canvas.owner), point, ref found);
        return found;
    }

    static void Search(SceneObject item, UIPlace place, Vector2 point, ref UIButton? found)
    {
        if (item.Get<CanvasGroup>() is { running: true } group && (!group.isInteractable || group.alpha <= 0)) return;
        if (item.Get<UIButton>() is { isUsable: true } button && place.Covers(point)) found = button;
        for (int i = 0; i < item.children.Count; i++)
        {
            var child = item.children[i];
            if (child.activeInWorld && child.Get<Canvas>() == null) Search(child, place.Below(child, child.Get<UIRect>()), point, ref found);
        }
    }
}
