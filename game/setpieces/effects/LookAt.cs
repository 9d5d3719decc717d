namespace Shardwake;

/// <summary>Keeps the front of its object turned to another one.</summary>
public sealed class LookAt : Component
{
    [Needed] public SceneObject target = null!;

    protected override void OnLateFrame() => owner.LookAt(target.position);
}
