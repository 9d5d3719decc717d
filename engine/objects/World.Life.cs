namespace Shardwake.Engine;

/// <summary>How objects come to life: created, enabled, and started before their first step.</summary>
public sealed partial class World
{
    List<Component> starting = [], startingNext = [];
    int nextSerial;

    internal void Enter(params IReadOnlyList<SceneObject> arrivals)
    {
        var woken = new List<Component>();
        foreach (var arrival in arrivals)
        {
            if (arrival.parent == null && !arrival.inWorld) AddRoot(arrival);
            arrival.MarkEntered();
            arrival.Spread(woken);
        }
        Awaken(woken);
    }

    internal void AddRoot(SceneObject root) => rootList.Add(root);

    /// <summary>What ends was mostly made a moment ago: it is found fastest from the end.</summary>
    internal void RemoveRoot(SceneObject root)
    {
        int at = rootList.LastIndexOf(root);
        if (at >= 0) rootList.RemoveAt(at);
    }

    /// <summary>All are created before the first is enabled, so that they find each other.</summary>
    internal void Awaken(List<Component> components)
    {
        foreach (var component in components)
            if (component.serial == 0) component.serial = ++nextSerial;
        components.Sort(HookList.Compare);
        foreach (var component in components)
        {
            if (component.created || !component.alive) continue;
            component.created = component.Register();
            if (component.created) component.Call(Hook.Created);
        }
        foreach (var component in components)
            if (component.created) component.Refresh();
    }

    internal void QueueStart(Component component)
    {
        component.queued = true;
        startingNext.Add(component);
    }

    void RunStarts()
    {
        while (startingNext.Count > 0)
        {
            (starting, startingNext) = (startingNext, starting);
            starting.Sort(HookList.Compare);
            foreach (var component in starting)
            {
                component.queued = false;
                if (!component.running || component.started) continue;
                component.started = true;
                physicsSteps.Add(component);
                frames.Add(component);
                lateFrames.Add(component);
                component.Call(Hook.Started);
            }
            starting.Clear();
        }
    }
}
