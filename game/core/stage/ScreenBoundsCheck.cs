namespace Shardwake;

/// <summary>Tells whether an object is in the play field, and whether it has been and is gone.</summary>
[Order(Acts.ScreenTest)]
public sealed class ScreenBoundsCheck : Component
{
    /// <summary>Widen the field for this object; below 0 they narrow it.</summary>
    public float despawnOffsetX, despawnOffsetY;

    public bool enmInside;

    /// <summary>Stays set until the next life; never set for what was never inside.</summary>
    public bool enmLeaving;

    protected override void OnFrame()
    {
        if (!CameraManager.exists) return;
        bool inside = view.CheckPosOffset(owner, despawnOffsetX, despawnOffsetY);
        if (inside == enmInside) return;
        enmInside = inside;
        if (!inside) enmLeaving = true;
    }
}
