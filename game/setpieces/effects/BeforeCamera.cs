namespace Shardwake;

/// <summary>Keeps its object so far before the camera, wherever its parents are.</summary>
public sealed class BeforeCamera(float distance) : Component
{
    protected override void OnLateFrame()
    {
        if (Camera.main is { } camera) owner.position = camera.owner.position + camera.owner.forward * distance;
    }
}
