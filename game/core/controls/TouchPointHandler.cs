namespace Shardwake;

/// <summary>Where the finger is to which the ship flies. On a desktop the mouse is the finger.</summary>
[Order(Acts.Session)]
public sealed class TouchPointHandler : Component
{
    /// <summary>The click that ends a pause is no wish to fly and to fire. Only who holds on for so long means that.</summary>
    const float SecondsOfClick = 0.25f;

    float untilMeant;

    /// <summary>(0, 0) top left to (1, 1) bottom right.</summary>
    public Vector2 touchPos { get; private set; }
    public bool isBeingTouched { get; private set; }

    protected override void OnEnabled() => untilMeant = SecondsOfClick;

    protected override void OnFrame()
    {
        if (Input.pointerHeld) Clock.CountDownInSeconds(ref untilMeant);
        else untilMeant = 0;
        (touchPos, isBeingTouched) = (Input.pointer, Input.pointerHeld && untilMeant == 0);
    }

    protected override void OnDisabled() => (touchPos, isBeingTouched) = (default, false);
}
