namespace Shardwake;

/// <summary>Shows its face to the field, however its parent turns.</summary>
public sealed class StaysLevel : Component
{
    protected override void OnLateFrame() => owner.rotation = Quaternion.Identity;
}
