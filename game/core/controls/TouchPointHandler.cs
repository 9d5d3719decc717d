namespace Shardwake;

/// <summary>Where the finger is to which the ship flies. On a desktop the mouse is the finger.</summary>
[Order(Acts.Session)]
public sealed class TouchPointHandler : Component
{
    /// <summary>(0, 0) top left to (1, 1) bottom right.</summary>
    public Vector2 touchPos { get; private set; }
    public bool isBeingTouched { get; private set; }

    protected override void OnFrame() => (touchPos, isBeingTouched) = (Input.pointer, Input.pointerHeld);

    protected override void OnDisabled() => (touchPos, isBeingTouched) = (default, false);
}
