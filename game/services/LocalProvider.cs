namespace Shardwake;

/// <summary>Needs no account and no network: achievements are part of the progress on this disk, and boards are a file beside it.</summary>
public sealed class LocalProvider(Preferences progress, BoardFile boards) : ServiceProvider
{
    const int Lines = 10;

    readonly List<(Task<RankedRun[]> task, Action<IReadOnlyList<RankedRun>?> answer)> asked = [];

    public override string playerName =>
        Environment.UserName is { Length: > 0 } name ? name : LocalizationManager.instance.GetLocalizedValue("label_gen_pilot");

    public override Preferences cloud => progress;

    public override void Authenticate() => authStatusChanged?.Invoke(AuthStatus.Authenticated, null);
    public override void SignOut() => authStatusChanged?.Invoke(AuthStatus.NotAvailable, null);
    public override void Synchronize() => synchronized?.Invoke(true);

    /// <summary>It knows none beside those of the progress.</summary>
    public override void LoadAchievements(Action<IReadOnlyCollection<string>?> answer) => answer([]);
    public override void ReportAchievement(string id) { }
    public override void LoadBoards(Action<IReadOnlyCollection<string>?> answer) => answer(Boards.Ids);

    public override void LoadScores(string board, RankScope scope, Action<IReadOnlyList<RankedRun>?> answer) =>
        asked.Add((boards.Load(board, runs => Choose(runs, scope)), answer));

    public override void ReportScore(string board, long value, Action<bool> answer)
    {
        boards.Add(board, new(playerName, value, DateTime.UtcNow));
        answer(true);
    }

    public override void Update()
    {
        for (int i = 0; i < asked.Count; i++)
        {
            var (task, answer) = asked[i];
            if (!task.IsCompleted) continue;
            asked.RemoveAt(i--);
            answer(task.IsCompletedSuccessfully ? task.Result : null);
        }
    }

    public override void Finish() => boards.Finish();

    /// <summary>All runs were flown here: the newest is the one that the player looks for.</summary>
    static RankedRun[] Choose(Run[] runs, RankScope scope)
    {
        int own = Array.IndexOf(runs, runs.MaxBy(run => run.at));
        int first = scope == RankScope.Everyone ? 0 : Math.Clamp(own - Lines / 2, 0, Math.Max(0, runs.Length - Lines));
        return [.. runs.Select((run, i) => new RankedRun(i + 1, run.name, run.value, i == own)).Skip(first).Take(Lines)];
    }
}
