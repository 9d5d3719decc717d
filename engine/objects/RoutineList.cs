using System.Collections;

namespace Shardwake.Engine;

/// <summary>All routines of a world, in the order in which they began.</summary>
sealed class RoutineList
{
    readonly List<Routine> routines = [];

    /// <summary>In their first stretch, which may end their own object.</summary>
    readonly Stack<Routine> beginning = new();

    public Routine Start(Component owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        beginning.Push(routine);
        Resume(routine);
        beginning.Pop();
        if (!routine.done) routines.Add(routine);
        return routine;
    }

    public void Run()
    {
        int count = routines.Count;
        for (int i = 0; i < count; i++)
            if (!routines[i].done && routines[i].lastFrame != Time.frame) Resume(routines[i]);
        routines.RemoveAll(r => r.done);
    }

    /// <summary>Those of an object, or of one of its components alone.</summary>
    public void StopAll(SceneObject owner, Component? component = null)
    {
        foreach (var routine in routines) Stop(routine);
        foreach (var routine in beginning) Stop(routine);

        void Stop(Routine routine)
        {
            if (routine.owner.owner == owner && (component == null || routine.owner == component)) routine.Stop();
        }
    }

    static void Resume(Routine routine)
    {
        try
        {
            routine.Resume();
        }
        catch (Exception failure)
        {
            routine.Stop();
            routine.owner.Report("routine", failure);
        }
    }
}
