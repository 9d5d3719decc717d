/*
 * Runs queued jobs, oldest first, on background threads that start when the class is first used.
 */
using System.Collections.Concurrent;

namespace Shardwake.Engine;

/// <summary>Makes sounds and music on a few threads that give way to the game.</summary>
static class Workshop
{
    static readonly BlockingCollection<Action> jobs = [];

    static Workshop()
    {
        // Half the processors, within two and four: 6 give 3 threads, 16 give 4.
        for (int i = 0; i < Math.Clamp(Environment.ProcessorCount / 2, 2, 4); i++)
            new Thread(Work) { IsBackground = true, Priority = ThreadPriority.BelowNormal, Name = "sound workshop" }.Start();
    }

    public static void Do(Action job) => jobs.Add(job);

    static void Work()
    {
        foreach (var job in jobs.GetConsumingEnumerable())
        {
            // Uncaught, a job's exception would end the whole process.
            try
            {
                job();
            }
            catch (Exception failure)
            {
                Log.Error($"A sound can't be made: {failure}");
            }
        }
    }
}
