namespace Shardwake;

/// <summary>A point of the surface that has no wave of its own: it stays between its neighbours, nearer to the one before.</summary>
[Order(1)]
public sealed class LavaWaveIntermediateCollider : Component
{
    [Needed] public SceneObject goPrevCollider = null!, goNextCollider = null!;

    protected override void OnFrame()
    {
        Vector3 before = goPrevCollider.position, after = goNextCollider.position;
        owner.position = ((before + after) / 2) with { Y = Mathfx.Sinerp(before.Y, after.Y, 0.25f) };
    }
}
