namespace Shardwake;

/// <summary>The light reaches as far as its mark is large, and has the colour of its stage.</summary>
public sealed class LampReach : Component
{
    protected override void OnStarted()
    {
        var light = owner.Get<PointLight>()!;
        light.range = owner.Get<MeshRenderer>()!.bounds.extents.X;
        if (StageManager.exists) (light.color, light.intensity) = stage.lampLight;
    }
}
