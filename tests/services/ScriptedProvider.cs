/*
 * Stands in for an online service in the tests, with flags and public fields in place of a
 * network. While answers is true, sign-in, synchronization and score reports are answered within
 * the call itself; otherwise they stay silent, and a test can raise the inherited events when it
 * likes.
 */
namespace Shardwake.Tests;

/// <summary>A service that answers only when the test says so, and as the test says.</summary>
sealed class ScriptedProvider : ServiceProvider
{
    /// <summary>
    /// One store for whichever player is signed in; a change of player doesn't exchange it.
    /// </summary>
    public readonly Preferences progress = new("");
    public readonly List<string> achievements = [];
    public readonly List<(string board, long value)> scores = [];
    public Action<IReadOnlyList<RankedRun>?>? scoresAsked;
    public string asked = "";
    public int signOuts;

    /// <summary>Answers at once to all that is asked; else the test calls the events.</summary>
    public bool answers = true, isThere = true, takesScores = true;

    public override bool isAvailable => isThere;
    public override string playerName => "Nova";
    public override Preferences cloud => progress;

    public override void Authenticate()
    {
        if (answers) authStatusChanged?.Invoke(AuthStatus.Authenticated, null);
    }

    public override void SignOut() => signOuts++;

    public override void Synchronize()
    {
        if (answers) synchronized?.Invoke(true);
    }

    /// <summary>
    /// Hands out a copy, so that achievements reported later don't change a list the game already
    /// holds.
    /// </summary>
    public override void LoadAchievements(Action<IReadOnlyCollection<string>?> answer) => answer([.. achievements]);
    public override void ReportAchievement(string id) => achievements.Add(id);
    public override void LoadBoards(Action<IReadOnlyCollection<string>?> answer) => answer(Boards.Ids);
    /// <summary>
    /// Never answers by itself: the test calls scoresAsked when the answer is due. A further
    /// question replaces the one before.
    /// </summary>
    public override void LoadScores(string board, RankScope scope, Action<IReadOnlyList<RankedRun>?> answer) => (asked, scoresAsked) = (board, answer);

    /// <summary>
    /// Noting and answering are separate, so a score can be taken without the game hearing of it,
    /// as when an answer gets lost.
    /// </summary>
    public override void ReportScore(string board, long value, Action<bool> answer)
    {
        if (takesScores) scores.Add((board, value));
        if (answers) answer(takesScores);
    }
}
