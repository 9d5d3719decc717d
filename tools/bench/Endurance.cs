namespace Shardwake.Bench;

/// <summary>
/// A day at the game, shared by several visitors who all begin as new players. It tells of logged errors, of stages that
/// nobody gets out of, of lost saves, and of memory that grows.
/// </summary>
static class Endurance
{
    const int Hours = 24, Players = 8, MinutesInRound = 20, Rounds = Hours * 60 / Players / MinutesInRound;

    static readonly Barrier pause = new(Players, barrier => Console.WriteLine(FormattableString.Invariant(
        $"{(barrier.CurrentPhaseNumber + 1) * Players * MinutesInRound / 60f,5:0.0} hours, {GC.GetTotalMemory(forceFullCollection: true) / 1e6:0} MB")));

    public static int Print()
    {
        var visitors = Enumerable.Range(0, Players).Select(seed => new Visitor(seed)).ToArray();
        var threads = visitors.Select(visitor => new Thread(() => Play(visitor))).ToArray();
        foreach (var thread in threads) thread.Start();
        foreach (var thread in threads) thread.Join();

        int faults = visitors.Sum(visitor => visitor.faults);
        var missed = StageTable.stages.Select(stage => stage.id).Except(visitors.SelectMany(visitor => visitor.seen)).Order();
        Console.WriteLine($"{faults} faults, {visitors.Sum(visitor => visitor.starts)} starts, never seen: {string.Join(" ", missed)}");
        return faults == 0 ? 0 : 1;
    }

    static void Play(Visitor visitor)
    {
        using (visitor)
        {
            visitor.Open();
            for (int round = 0; round < Rounds; round++)
            {
                for (int frame = 0; frame < MinutesInRound * 3600; frame++) visitor.Step();
                pause.SignalAndWait();
            }
        }
    }
}
