using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Shardwake.Engine;

/// <summary>Makes sounds and music on a few threads that give way to the game.</summary>
static class SoundThreads
{
    static readonly BlockingCollection<Action> urgent = [], patient = [];
    static readonly BlockingCollection<Action>[] jobs = [urgent, patient];

    static SoundThreads()
    {
        for (int i = 0; i < Math.Clamp(Environment.ProcessorCount / 2, 2, 4); i++)
            new Thread(Work) { IsBackground = true, Priority = ThreadPriority.BelowNormal, Name = "sounds" }.Start();
    }

    /// <param name="canWait">Behind everything that somebody is waiting for.</param>
    public static void Do(Action job, bool canWait = false) => (canWait ? patient : urgent).Add(job);

    static void Work()
    {
        while (true) DoNext();
    }

    /// <summary>On its own, so that a waiting thread holds on to no finished job and what it made.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static void DoNext()
    {
        BlockingCollection<Action>.TakeFromAny(jobs, out var job);
        try
        {
            job!();
        }
        catch (Exception failure)
        {
            Log.Error($"A sound can't be made: {failure}");
        }
    }
}
