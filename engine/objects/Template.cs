namespace Shardwake.Engine;

/// <summary>A named recipe for an object. Every life starts from it, so nothing of an earlier one can leak.</summary>
public sealed class Template(string name, Action<SceneObject> build)
{
    public readonly string name = name;

    /// <summary>A fresh object, not yet in the world.</summary>
    public SceneObject Build()
    {
        var made = new SceneObject(name) { template = this };
        build(made);
        return made;
    }

    public override string ToString() => name;
}
