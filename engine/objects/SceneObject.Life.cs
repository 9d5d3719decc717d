namespace Shardwake.Engine;

/// <summary>Whether the object lives and acts.</summary>
public sealed partial class SceneObject
{
    bool activeFlag = true;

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

    /// <summary>Ends it and everything below, now. Harmless when repeated, and inside any hook.</summary>
    public void Destroy()
    {
        if (!alive) return;
        var tree = new List<SceneObject>(childList.Count + 1);
        Gather(tree);
        foreach (var item in tree) item.alive = false;
        foreach (var item in tree) item.Leave();
        if (inWorld && parent == null) World.current.RemoveRoot(this);
        if (parent is { alive: true }) parent.childList.Remove(this);
    }

    void Gather(List<SceneObject> tree)
    {
        tree.Add(this);
        foreach (var child in childList) child.Gather(tree);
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
            component.Call(Hook.Destroyed);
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
        var woken = World.current.TakeList();
        Spread(woken);
        World.current.Awaken(woken);
    }

    internal void Spread(List<Component> woken)
    {
        List<SceneObject>? asleep = null;
        Spread(woken, ref asleep);
        if (asleep == null) return;
        foreach (var item in asleep)
        {
            World.current.routines.StopAll(item);
            item.RefreshComponents();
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
}
