namespace Shardwake.Engine;

/// <summary>What a component is told when its object touches another.</summary>
public readonly record struct Contact(Collider own, Collider other, Vector3 point, Vector3 normal)
{
    /// <summary>The object of the other collider.</summary>
    public SceneObject obj => other.owner;
    public string tag => other.owner.tag;
    public int layer => other.owner.layer;
}
