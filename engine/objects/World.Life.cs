namespace Shardwake.Engine;

/// <summary>How objects come to life: created, enabled, and started before their first step.</summary>
public sealed partial class World
{
    List<Component> starting = [], startingNext = [];
    int nextSerial;

    /// <summary>For those who are waking up. Their hooks may wake others, so one list isn't enough.</summary>
    readonly Stack<List<Component>> spareLists = [];

    internal List<Component> TakeList() => spareLists.TryPop(out var list) ? list : [];

    internal void Enter(params ReadOnlySpan<SceneObject> arrivals)
    {
        var woken = TakeList();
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

    /// <summary>All are created before the first is enabled, so that they find each other. Takes the list back.</summary>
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
        components.Clear();
        spareLists.Push(components);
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
