namespace Shardwake.Engine;

/// <summary>Where everything short-lived comes from and goes to.</summary>
public static class Pool
{
    /// <summary>
    /// Builds, places and wakes an object and tells its components that they are spawned. The caller writes its
    /// fields afterwards; what must see them waits a frame.
    /// </summary>
    public static SceneObject Spawn(Template template, Vector3 position, Quaternion rotation, SceneObject? parent = null)
    {
        var made = template.Build();
        if (parent == null)
        {
            made.localPosition = position;
            made.localRotation = rotation;
            World.current.Add(made);
        }
        else
        {
            made.localPosition = parent.ToLocal(position);
            made.localRotation = Quaternion.Inverse(parent.rotation) * rotation;
            made.SetParent(parent, keepPlace: false);
        }
        Tell(made, Hook.Spawned);
        return made;
    }

    public static SceneObject Spawn(Template template, Vector3 position) => Spawn(template, position, Quaternion.Identity);

    /// <summary>Ends an object's life. One that the pool did not make is only switched off.</summary>
    public static void Despawn(SceneObject item)
    {
        if (!item.alive || item.despawning) return;
        if (item.template == null)
        {
            item.active = false;
            return;
        }
        item.despawning = true;
        Tell(item, Hook.Despawned);
        item.Destroy();
    }

    static void Tell(SceneObject item, Hook hook)
    {
        List<Component>? listeners = null;
        Gather(item, hook, ref listeners);
        if (listeners == null) return;
        listeners.Sort(HookList.Compare);
        foreach (var listener in listeners) listener.Call(hook);
    }

    static void Gather(SceneObject item, Hook hook, ref List<Component>? listeners)
    {
        for (int i = 0; i < item.components.Count; i++)
            if (item.components[i].hooks.Has(hook)) (listeners ??= []).Add(item.components[i]);
        for (int i = 0; i < item.children.Count; i++) Gather(item.children[i], hook, ref listeners);
    }
}
