namespace Shardwake.Engine;

/// <summary>
/// A thing in the world: a place in space, a parent, children and components. Building one is cheap and free of
/// side effects; it comes to life when it enters the world through a scene, the pool or a living parent.
/// </summary>
public sealed partial class SceneObject(string name = "")
{
    readonly List<SceneObject> childList = [];
    readonly List<Component> componentList = [];

    public string name = name;
    public string tag = "";
    public int layer;

    public SceneObject? parent { get; private set; }
    public IReadOnlyList<SceneObject> children => childList;
    public IReadOnlyList<Component> components => componentList;

    /// <summary>What the pool made it from, if it did.</summary>
    public Template? template { get; internal init; }
    internal bool despawning;

    /// <summary>The body on this object, if there is one.</summary>
    internal Body? body;

    // ---- building ----

    public SceneObject Add(Component component)
    {
        component.owner = this;
        component.hooks = HookTable.Of(component.GetType());
        componentList.Add(component);
        if (!inWorld || !alive) return this;
        var woken = World.current.TakeList();
        woken.Add(component);
        World.current.Awaken(woken);
        return this;
    }

    public SceneObject Child(SceneObject child)
    {
        child.SetParent(this, keepPlace: false);
        return this;
    }

    public SceneObject Child(string childName, Vector3 at = default, Action<SceneObject>? build = null, Vector3 turn = default)
    {
        var child = new SceneObject(childName) { layer = layer, localPosition = at };
        if (turn != default) child.localEulerAngles = turn;
        build?.Invoke(child);
        return Child(child);
    }

    /// <summary>Hangs it under another object; with <paramref name="keepPlace"/> it stays where it is in the world.</summary>
    public void SetParent(SceneObject? newParent, bool keepPlace = true)
    {
        if (newParent == parent) return;
        var (place, turn, size) = keepPlace ? (position, rotation, worldScale) : default;
        parent?.childList.Remove(this);
        if (parent == null && inWorld) World.current.RemoveRoot(this);
        parent = newParent;
        newParent?.childList.Add(this);
        MarkMoved();
        if (keepPlace)
        {
            position = place;
            rotation = turn;
            localScale = newParent == null ? size : Divide(size, newParent.worldScale);
        }
        if (newParent == null)
        {
            if (inWorld) World.current.AddRoot(this);
            Spread();
        }
        else if (newParent.inWorld && !inWorld)
        {
            World.current.Enter(this);
        }
        else
        {
            Spread();
        }
    }

    // ---- looking around ----

    public T? Get<T>() where T : class
    {
        foreach (var component in componentList)
            if (component is T found) return found;
        return null;
    }

    public T? GetInParents<T>() where T : class
    {
        for (var at = this; at != null; at = at.parent)
            if (at.Get<T>() is { } found) return found;
        return null;
    }

    public T? GetInChildren<T>() where T : class => All<T>().FirstOrDefault();

    /// <summary>On itself and everything below, switched off or not.</summary>
    public IEnumerable<T> All<T>() where T : class
    {
        foreach (var item in Tree())
            for (int i = 0; i < item.componentList.Count; i++)
                if (item.componentList[i] is T found) yield return found;
    }

    public SceneObject? Find(string childName)
    {
        foreach (var item in Tree())
            if (item.name == childName && item != this) return item;
        return null;
    }

    /// <summary>Itself and everything below, parents first.</summary>
    public IEnumerable<SceneObject> Tree()
    {
        yield return this;
        for (int i = 0; i < childList.Count; i++)
            foreach (var item in childList[i].Tree()) yield return item;
    }

    public string path => parent == null ? name : parent.path + "/" + name;

    public override string ToString() => path;
}
