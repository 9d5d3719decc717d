namespace Shardwake.Engine;

/// <summary>
/// Everything alive, and the order of a frame. A thread has one world at a time; it needs no window, so tests step
/// it as fast as the machine can.
/// </summary>
public sealed class World : IDisposable
{
    [ThreadStatic] static World? active;

    readonly List<SceneObject> rootList = [];
    readonly HookList physicsSteps = new(), frames = new(), lateFrames = new();
    List<Component> starting = [], startingNext = [];
    int nextSerial;
    internal int hookRuns;

    internal readonly RoutineList routines = new();

    public readonly SceneLoader scenes;
    public readonly PhysicsWorld physics = new();
    public readonly Atmosphere atmosphere = new();
    public readonly Visuals visuals = new();

    public World()
    {
        active = this;
        scenes = new SceneLoader(this);
        Time.Reset();
        Input.Reset();
        Focus.Reset();
        Audio.Reset();
        Rng.Seed(1);
    }

    public static World current => active ?? throw new InvalidOperationException("No world on this thread.");

    public IReadOnlyList<SceneObject> roots => rootList;

    /// <summary>Reads the devices; attached from outside.</summary>
    public Action? readInput;

    /// <summary>After everything else in a frame: sound and other followers.</summary>
    public Action? afterFrame;

    public event Action<bool>? focusChanged;
    public event Action? quitting;

    public void TellFocus(bool focused) => focusChanged?.Invoke(focused);
    public void TellQuitting() => quitting?.Invoke();

    /// <summary>The player has asked to leave: the game ends after this frame.</summary>
    public bool isLeaving { get; private set; }

    public void Leave() => isLeaving = true;

    /// <summary>Puts an object into the world, on its own.</summary>
    public SceneObject Add(SceneObject root)
    {
        Enter(root);
        return root;
    }

    /// <summary>One frame of 1/60 s. What happens in it happens in this order.</summary>
    public void Step()
    {
        Time.Advance();
        scenes.Advance();
        readInput?.Invoke();
        foreach (var player in Input.players) player.Advance();
        RunStarts();
        if (Time.scale > 0)
        {
            physicsSteps.Run(this, Hook.PhysicsStep);
            physics.Step();
        }
        RunStarts();
        frames.Run(this, Hook.Frame);
        routines.Run();
        lateFrames.Run(this, Hook.LateFrame);
        afterFrame?.Invoke();
    }

    public void Step(int count)
    {
        for (int i = 0; i < count; i++) Step();
    }

    public void Dispose()
    {
        foreach (var root in rootList.ToArray()) root.Destroy();
        if (ReferenceEquals(active, this)) active = null;
    }

    // ---- life of objects ----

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
            if (component.created) Call(component, Hook.Created);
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
                if (component.hooks.Has(Hook.PhysicsStep)) physicsSteps.Add(component);
                if (component.hooks.Has(Hook.Frame)) frames.Add(component);
                if (component.hooks.Has(Hook.LateFrame)) lateFrames.Add(component);
                Call(component, Hook.Started);
            }
            starting.Clear();
        }
    }

    // ---- calls ----

    /// <summary>A failing hook ends that call alone.</summary>
    internal void Call(Component component, Hook hook)
    {
        if (!component.hooks.Has(hook)) return;
        try
        {
            switch (hook)
            {
                case Hook.Created: component.OnCreated(); break;
                case Hook.Enabled: component.OnEnabled(); break;
                case Hook.Disabled: component.OnDisabled(); break;
                case Hook.Started: component.OnStarted(); break;
                case Hook.PhysicsStep: component.OnPhysicsStep(); break;
                case Hook.Frame: component.OnFrame(); break;
                case Hook.LateFrame: component.OnLateFrame(); break;
                case Hook.Spawned: component.OnSpawned(); break;
                case Hook.Despawned: component.OnDespawned(); break;
                case Hook.Destroyed: component.OnDestroyed(); break;
            }
        }
        catch (Exception failure)
        {
            Report(component, hook.ToString(), failure);
        }
    }

    internal void Call(Component component, Hook hook, in Contact contact)
    {
        if (!component.hooks.Has(hook)) return;
        try
        {
            switch (hook)
            {
                case Hook.TriggerEntered: component.OnTriggerEntered(contact); break;
                case Hook.TriggerStays: component.OnTriggerStays(contact); break;
                case Hook.TriggerLeft: component.OnTriggerLeft(contact); break;
                case Hook.ContactEntered: component.OnContactEntered(contact); break;
                case Hook.ContactStays: component.OnContactStays(contact); break;
                case Hook.ContactLeft: component.OnContactLeft(contact); break;
            }
        }
        catch (Exception failure)
        {
            Report(component, hook.ToString(), failure);
        }
    }

    internal static void Report(Component component, string call, Exception failure) =>
        Log.Error($"{component.owner.path}: {component.GetType().Name}, {call}: {failure}");
}
