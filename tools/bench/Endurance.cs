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

    /// <summary>One alone: where several play, what one leaves behind is collected for another.</summary>
    /// <returns>How many faults there were.</returns>
    static int SpendEvening()
    {
        const int Quarters = 8;
        long most = GarbageCollection.Room + 150_000_000;
        using var visitor = new Visitor(Players, () => GarbageCollection.PutOff());
        visitor.Open();
        bool grows = false;
        for (int quarter = 1; quarter <= Quarters; quarter++)
        {
            long used = 0;
            for (int frame = 0; frame < 15 * 3600; frame++)
            {
                visitor.Step();
                // as it stands: who collects before he looks sees nothing grow
                if (frame % 60 == 0) used = Math.Max(used, GC.GetTotalMemory(forceFullCollection: false));
            }
            grows |= used > most;
            Console.WriteLine(FormattableString.Invariant($"{quarter / 4f,5:0.00} hours alone, up to {used / 1e6:0} MB{(used > most ? ": too much" : "")}"));
        }
        return visitor.faults + (grows ? 1 : 0);
    }

    public static int Print()
    {
        int faults = SpendEvening();
        var visitors = Enumerable.Range(0, Players).Select(seed => new Visitor(seed)).ToArray();
        var threads = visitors.Select(visitor => new Thread(() => Play(visitor))).ToArray();
        foreach (var thread in threads) thread.Start();
        foreach (var thread in threads) thread.Join();

        faults += visitors.Sum(visitor => visitor.faults);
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
