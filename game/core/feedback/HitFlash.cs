namespace Shardwake;

/// <summary>Lights a model up for a moment when it is hit.</summary>
public sealed class HitFlash : Component
{
    public Renderer[] renderersToHitFlash = [];
    public Color hitFlashColor = new(0.929f, 0.875f, 0.652f);
    public float hitFlashDuration = 0.02f;

    public void DoHitFlash() { }
}
