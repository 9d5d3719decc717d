namespace Shardwake;

/// <summary>Needs no account and no network: achievements are part of the progress on this disk, and boards are a file beside it.</summary>
/// <param name="pilot">The name of whoever flies with a controller of the network, if that one has told any.</param>
public sealed class LocalProvider(Preferences progress, BoardFile boards, Func<string?>? pilot = null) : ServiceProvider
{
    const int Lines = 10;

    /// <summary>The last run on each board since the start.</summary>
    readonly Dictionary<string, Run> flown = [];

    readonly List<(Task task, Action answer)> asked = [];

    /// <summary>Asked for once: the system reads its whole list of users for it.</summary>
    readonly string userName = Environment.UserName;

    public override string playerName =>
        pilot?.Invoke() is { Length: > 0 } guest ? guest : userName != "" ? userName : LocalizationManager.instance.GetLocalizedValue("label_gen_pilot");

    public override Preferences cloud => progress;

    public override void Authenticate() => authStatusChanged?.Invoke(AuthStatus.Authenticated, null);
    public override void SignOut() => authStatusChanged?.Invoke(AuthStatus.NotAvailable, null);
    public override void Synchronize() => synchronized?.Invoke(true);

    /// <summary>It knows none beside those of the progress.</summary>
    public override void LoadAchievements(Action<IReadOnlyCollection<string>?> answer) => answer([]);
    public override void ReportAchievement(string id) { }
    public override void LoadBoards(Action<IReadOnlyCollection<string>?> answer) => answer(Boards.Ids);

    public override void LoadScores(string board, RankScope scope, Action<IReadOnlyList<RankedRun>?> answer)
    {
        var last = flown.GetValueOrDefault(board);
        var chosen = boards.Load(board, runs => Choose(runs, scope, last));
        asked.Add((chosen, () => answer(chosen.IsCompletedSuccessfully ? chosen.Result : null)));
    }

    /// <summary>Until it is written the run also waits in the saves.</summary>
    public override void ReportScore(string board, long value, Action<bool> answer)
    {
        flown[board] = new(playerName, value, DateTime.UtcNow);
        asked.Add((boards.Add(board, flown[board]), () => answer(true)));
    }

    public override void Update()
    {
        for (int i = 0; i < asked.Count; i++)
        {
            var (task, answer) = asked[i];
            if (!task.IsCompleted) continue;
            asked.RemoveAt(i--);
            answer();
        }
    }

    public override void Finish()
    {
        boards.Finish();
        Update();
    }

    /// <summary>
    /// All runs were flown here: the last one is what the player looks for. It may be none of the best; then the end of the
    /// board is nearest to it. After a start it is the newest; dates to come are from a clock that was wrong.
    /// </summary>
    static RankedRun[] Choose(Run[] runs, RankScope scope, Run? last)
    {
        last ??= runs.MaxBy(run => run.at <= DateTime.UtcNow ? run.at : default);
        int own = Array.FindIndex(runs, run => (run.name, run.value) == (last?.name, last?.value));
        int middle = own < 0 ? runs.Length : own;
        int first = scope == RankScope.Everyone ? 0 : Math.Clamp(middle - Lines / 2, 0, Math.Max(0, runs.Length - Lines));
        return [.. runs.Select((run, i) => new RankedRun(i + 1, run.name, run.value, i == own)).Skip(first).Take(Lines)];
    }
}
