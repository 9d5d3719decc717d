namespace Shardwake.Engine;

/// <summary>A scene being put together: add objects, in the order in which they shall be created.</summary>
public sealed class Scene
{
    internal readonly List<SceneObject> objects = [];

    public SceneObject Add(SceneObject item)
    {
        objects.Add(item);
        return item;
    }

    public SceneObject Add(string objectName, Action<SceneObject>? build = null, Vector3 at = default)
    {
        var made = new SceneObject(objectName) { localPosition = at };
        build?.Invoke(made);
        return Add(made);
    }
}
