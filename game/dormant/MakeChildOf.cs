namespace Shardwake;

/// <summary>Hangs its object under another one when it begins, or sets it free: what a template can't say.</summary>
public sealed class MakeChildOf : Component
{
    /// <summary>Without one it stands on its own.</summary>
    public SceneObject? parent;

    /// <summary>Where it goes, seen from the parent; without one it stays in its place.</summary>
    public Vector3? initialOffset;

    protected override void OnStarted()
    {
        if (parent != null && initialOffset is { } offset) owner.position = parent.position + offset;
        owner.SetParent(parent);
    }
}
