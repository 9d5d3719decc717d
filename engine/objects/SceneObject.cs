namespace Shardwake.Engine;

/// <summary>
/// A thing in the world: a place in space, a parent, children and components. Building one is cheap and free of
/// side effects; it comes to life when it enters the world through a scene, the pool or a living parent.
/// </summary>
public sealed partial class SceneObject(string name = "")
{
    readonly List<SceneObject> childList = [];
    readonly List<Component> componentList = [];
    bool activeFlag = true;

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

    /// <summary>False once destroyed or returned to the pool. The place in space stays readable.</summary>
    public bool alive { get; private set; } = true;

    /// <summary>True from entering the world until the end.</summary>
    public bool inWorld { get; private set; }

    /// <summary>Survives scene changes. Asked of objects without parent.</summary>
    public bool persistent;

    /// <summary>Its own switch; <see cref="activeInWorld"/> also asks its parents.</summary>
    public bool active
    {
        get => activeFlag;
        set
        {
            if (activeFlag == value) return;
            activeFlag = value;
            Spread();
        }
    }

    public bool activeInWorld { get; private set; }

    // ---- building ----

    public SceneObject Add(Component component)
    {
        component.owner = this;
        component.hooks = HookTable.Of(component.GetType());
        componentList.Add(component);
        if (inWorld && alive) World.current.Awaken([component]);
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

    // ---- life ----

    /// <summary>Ends it and everything below, now. Harmless when repeated, and inside any hook.</summary>
    public void Destroy()
    {
        if (!alive) return;
        SceneObject[] tree = childList.Count == 0 ? [this] : [.. Tree()];
        foreach (var item in tree) item.alive = false;
        foreach (var item in tree) item.Leave();
        if (inWorld && parent == null) World.current.RemoveRoot(this);
        if (parent is { alive: true }) parent.childList.Remove(this);
    }

    void Leave()
    {
        activeInWorld = false;
        if (!inWorld) return;
        World.current.routines.StopAll(this);
        RefreshComponents();
        for (int i = 0; i < componentList.Count; i++)
        {
            var component = componentList[i];
            if (!component.created) continue;
            World.current.Call(component, Hook.Destroyed);
            component.Unregister();
        }
    }

    /// <summary>A hook may add more while this runs; those have been told already.</summary>
    void RefreshComponents()
    {
        int count = componentList.Count;
        for (int i = 0; i < count; i++) componentList[i].Refresh();
    }

    internal void MarkEntered()
    {
        inWorld = true;
        foreach (var child in childList) child.MarkEntered();
    }

    /// <summary>Works out who is active below, then tells the components of those that changed.</summary>
    internal void Spread()
    {
        if (!inWorld || !alive) return;
        var woken = new List<Component>();
        Spread(woken);
        if (woken.Count > 0) World.current.Awaken(woken);
    }

    internal void Spread(List<Component> woken)
    {
        List<SceneObject>? asleep = null;
        Spread(woken, ref asleep);
        if (asleep != null)
        {
            foreach (var item in asleep)
            {
                World.current.routines.StopAll(item);
                item.RefreshComponents();
            }
        }
    }

    void Spread(List<Component> woken, ref List<SceneObject>? asleep)
    {
        bool now = activeFlag && (parent == null || parent.activeInWorld);
        if (now == activeInWorld) return;
        activeInWorld = now;
        if (now) woken.AddRange(componentList);
        else (asleep ??= []).Add(this);
        foreach (var child in childList) child.Spread(woken, ref asleep);
    }

    static Vector3 Divide(Vector3 a, Vector3 b) =>
        new(b.X == 0 ? 0 : a.X / b.X, b.Y == 0 ? 0 : a.Y / b.Y, b.Z == 0 ? 0 : a.Z / b.Z);
}
