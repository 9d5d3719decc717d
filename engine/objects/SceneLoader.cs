namespace Shardwake.Engine;

/// <summary>Changes scenes between two frames. Objects marked persistent come along, all others end.</summary>
public sealed class SceneLoader(World world)
{
    SceneLoad? pending, current;

    /// <summary>All scenes by name.</summary>
    public IReadOnlyDictionary<string, Action<Scene>> known = new Dictionary<string, Action<Scene>>();

    public string currentName => current?.name ?? "";

    /// <summary>After the new objects are created and enabled, before any of them starts.</summary>
    public event Action<string>? loaded;

    /// <summary>Before the old scene's objects end.</summary>
    public event Action? unloading;

    /// <summary>Loads between this frame and the next ones; ask the result how far it is.</summary>
    public SceneLoad LoadSoon(string name, bool allowActivation = true)
    {
        pending?.Fail();
        return pending = new SceneLoad(name) { allowActivation = allowActivation };
    }

    /// <summary>Loads at once. False when there is no such scene or it can't be built; then the old one stays.</summary>
    public bool Load(string name)
    {
        var load = new SceneLoad(name);
        Activate(load);
        return !load.failed;
    }

    internal void Advance()
    {
        if (pending == null) return;
        if (pending.progress < 0.9f)
        {
            pending.progress = 0.9f;
            return;
        }
        if (!pending.allowActivation) return;
        var load = pending;
        pending = null;
        Activate(load);
    }

    void Activate(SceneLoad load)
    {
        var scene = new Scene();
        try
        {
            if (!known.TryGetValue(load.name, out var build)) throw new KeyNotFoundException("there is no such scene");
            build(scene);
        }
        catch (Exception failure)
        {
            Log.Error($"Scene \"{load.name}\" can't be loaded: {failure}");
            load.Fail();
            return;
        }
        unloading?.Invoke();
        foreach (var root in world.roots.ToArray())
            if (!root.persistent) root.Destroy();
        current = load;
        Time.sinceSceneLoad = 0;
        world.Enter([.. scene.objects]);
        load.progress = 1;
        load.done = true;
        // its objects may have led on to another scene already
        if (current == load) loaded?.Invoke(load.name);
    }
}
