/*
 * Runs iterators as routines spread over many frames. RoutineList.Start takes a routine to its
 * first yield at once and lists it if it isn't finished; Run later resumes the listed ones, and
 * each asks its Wait or awaited Routine before it moves on. Stopping only sets done, and Run takes
 * finished routines out after its loop.
 */
using System.Collections;

namespace Shardwake.Engine;

/// <summary>What a routine can wait for, beside <c>yield return null</c> (a frame) and another routine.</summary>
public abstract class Wait
{
    /// <summary>
    /// Asking counts the frame and time waits down, so it must happen only once a frame; the
    /// lastFrame check in Run sees to that.
    /// </summary>
    internal abstract bool Over();

    /// <summary>
    /// Frames(2) yielded in frame 10 is asked in 11 (left 1) and in 12 (left 0), where the routine
    /// goes on; 0 acts like 1.
    /// </summary>
    public static Wait Frames(int count) => new FrameWait { left = count };

    /// <summary>Seconds of game time: they stand still while paused.</summary>
    public static Wait Seconds(float seconds) => new TimeWait { left = seconds };

    public static Wait Until(Func<bool> condition) => new ConditionWait { condition = condition };

    sealed class FrameWait : Wait
    {
        public int left;
        internal override bool Over() => --left <= 0;
    }

    sealed class TimeWait : Wait
    {
        public float left;
        internal override bool Over() => (left -= Time.delta) <= 0;
    }

    sealed class ConditionWait : Wait
    {
        public required Func<bool> condition;
        internal override bool Over() => condition();
    }
}

/// <summary>A running routine; another one can wait for it.</summary>
public sealed class Routine
{
    internal readonly Component owner;
    readonly Stack<IEnumerator> stack = new();
    object? waitingFor;
    internal int lastFrame;

    internal Routine(Component owner, IEnumerator steps)
    {
        this.owner = owner;
        stack.Push(steps);
    }

    public bool done { get; private set; }

    public void Stop() => done = true;

    internal void Resume()
    {
        lastFrame = Time.frame;
        if (waitingFor is Wait wait && !wait.Over()) return;
        // A stopped or failed routine is done too, so one that waits for it goes on.
        if (waitingFor is Routine { done: false }) return;
        waitingFor = null;
        while (!done && stack.TryPeek(out var steps))
        {
            if (!steps.MoveNext())
            {
                stack.Pop();
                continue;
            }
            if (steps.Current is IEnumerator inner)
            {
                // The loop starts the inner steps in the same call, and when they end the outer
                // ones go on without waiting a frame.
                stack.Push(inner);
                continue;
            }
            waitingFor = steps.Current;
            return;
        }
        done = true;
    }
}

sealed class RoutineList
{
    readonly List<Routine> routines = [];

    public Routine Start(Component owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        Resume(routine);
        if (!routine.done) routines.Add(routine);
        return routine;
    }

    public void Run()
    {
        // Routines begun during the loop are appended beyond this count, so they are first resumed
        // in a later Run.
        int count = routines.Count;
        for (int i = 0; i < count; i++)
            if (!routines[i].done && routines[i].lastFrame != Time.frame) Resume(routines[i]);
        routines.RemoveAll(r => r.done);
    }

    public void StopAll(Component owner)
    {
        foreach (var routine in routines)
            if (ReferenceEquals(routine.owner, owner)) routine.Stop();
    }

    public void StopAll(SceneObject owner)
    {
        foreach (var routine in routines)
            if (ReferenceEquals(routine.owner.owner, owner)) routine.Stop();
    }

    /// <summary>
    /// A routine that throws is stopped and reported here, so the others still get their turn.
    /// </summary>
    static void Resume(Routine routine)
    {
        try
        {
            routine.Resume();
        }
        catch (Exception failure)
        {
            routine.Stop();
            World.Report(routine.owner, "routine", failure);
        }
    }
}
