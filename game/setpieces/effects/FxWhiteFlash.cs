namespace Shardwake;

/// <summary>The short flash of something large that explodes. It stays before the camera, wherever it was spawned.</summary>
public sealed class FxWhiteFlash : FxBigFlash
{
    public FxWhiteFlash() => (maxAlpha, timeFactorOut) = (1, 0.45f);

    protected override void OnSpawned()
    {
        if (CameraManager.instance.linkedEntCenter is not { } entCenter) return;
        if (owner.parent == null) owner.SetParent(entCenter);
        (owner.position, owner.rotation) = (entCenter.position, Quaternion.Identity);
    }
}
