namespace Shardwake.Engine;

/// <summary>
/// Everything alive, and the order of a frame. A thread has one world at a time; it needs no window, so tests step
/// it as fast as the machine can.
/// </summary>
public sealed partial class World : IDisposable
{
    [ThreadStatic] static World? active;

    readonly List<SceneObject> rootList = [];
    readonly HookList physicsSteps = new(Hook.PhysicsStep), frames = new(Hook.Frame), lateFrames = new(Hook.LateFrame);

    /// <summary>Counts the runs of all hooks; see <see cref="Component.wokeInRun"/>.</summary>
    internal int hookRuns { get; private set; }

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
        PictureArea.spare = 0;
        Audio.Reset();
        Rng.Seed(1);
    }

    public static World current => active ?? throw new InvalidOperationException("No world on this thread.");

    public IReadOnlyList<SceneObject> roots => rootList;

    /// <summary>All that is switched on. Whoever looks for something in here should do so once, not in every frame.</summary>
    public IEnumerable<SceneObject> activeObjects => rootList.SelectMany(root => root.Tree()).Where(item => item.activeInWorld);

    public T? Find<T>() where T : class => activeObjects.Select(item => item.Get<T>()).FirstOrDefault(found => found != null);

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
            physicsSteps.Run(++hookRuns);
            physics.Step();
        }
        RunStarts();
        frames.Run(++hookRuns);
        routines.Run();
        lateFrames.Run(++hookRuns);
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
}
