namespace Shardwake;

public enum AuthStatus { NotAvailable, Authenticating, Authenticated }

/// <summary>Whose runs are ranked: the best, those around the player's own, or only his friends'.</summary>
public enum RankScope { Everyone = 1, AroundMe, Friends }

/// <summary>A place on a board: points, or whole milliseconds.</summary>
public sealed record RankedRun(int rank, string name, long value, bool isOwn);

/// <summary>
/// Keeps achievements, rankings and progress beyond this game: a service on the network, or the player's own disk. It
/// answers when it likes, perhaps never, and always between two frames. An answer of nothing is a failure.
/// </summary>
public abstract class ServiceProvider
{
    public virtual bool isAvailable => true;

    /// <summary>It tells itself about achievements, and has lists of its own to look at.</summary>
    public virtual bool hasScreens => false;

    /// <summary>What the player who is signed in is called.</summary>
    public abstract string playerName { get; }

    /// <summary>Told after every change, with the trouble when there was one.</summary>
    public Action<AuthStatus, string?>? authStatusChanged;

    public abstract void Authenticate();
    public abstract void SignOut();

    /// <summary>Called every frame: here is the time to answer.</summary>
    public virtual void Update() { }

    /// <summary>The program ends: whatever is still to be written has to be written now.</summary>
    public virtual void Finish() { }

    // ---- achievements and boards ----

    /// <summary>Answers with those that it counts as reached.</summary>
    public abstract void LoadAchievements(Action<IReadOnlyCollection<string>?> answer);
    public abstract void ReportAchievement(string id);
    public virtual void ShowAchievements() { }

    /// <summary>Answers with all boards that it has.</summary>
    public abstract void LoadBoards(Action<IReadOnlyCollection<string>?> answer);

    /// <summary>At most ten, in the order of their ranks.</summary>
    public abstract void LoadScores(string board, RankScope scope, Action<IReadOnlyList<RankedRun>?> answer);

    /// <summary>Answers whether it has been taken.</summary>
    public abstract void ReportScore(string board, long value, Action<bool> answer);
    public virtual void ShowLeaderboards() { }

    // ---- progress ----

    /// <summary>What it keeps of the player's progress. It may be the very file in which the game keeps it anyway.</summary>
    public virtual Preferences? cloud => null;

    /// <summary>Exchanges <see cref="cloud"/> with the other side, which ends in <see cref="synchronized"/>.</summary>
    public virtual void Synchronize() { }
    public Action<bool>? synchronized;

    /// <summary>Another device has changed <see cref="cloud"/>.</summary>
    public Action? savedDataChanged;

    /// <summary>Whose progress is in <see cref="cloud"/> from now on.</summary>
    public Action<string>? userChanged;
}
