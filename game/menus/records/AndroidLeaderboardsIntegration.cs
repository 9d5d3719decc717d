using System.Globalization;

namespace Shardwake;

/// <summary>What a line of a board says.</summary>
public readonly record struct BoardLine(string rank, string name, string score, bool isOwn = false)
{
    /// <summary>A place that nobody has taken.</summary>
    public static BoardLine Free(int rank) => new(rank.ToString(CultureInfo.InvariantCulture), "", "");
}

/// <summary>Asks for the places on a board and puts them into words. Only the answer to the latest question counts.</summary>
public sealed class AndroidLeaderboardsIntegration
{
    public const int Lines = 10;
    const int LongestName = 24;

    public readonly BoardLine[] lines = new BoardLine[Lines];

    /// <summary>How the latest question was answered; nothing while it is open.</summary>
    public bool? lbUpdateSuccessful { get; private set; }

    int question;

    public void RefreshLeaderboardData(BoardFilter filter)
    {
        int asked = ++question;
        lbUpdateSuccessful = null;
        var account = AndroidManager.instance;
        string board = filter.board;
        if (!account.gameServices.isAuthenticated || !account.iLeaderboardList.Contains(board)) Answer(null);
        else account.gameServices.provider.LoadScores(board, (RankScope)filter.who, Answer);

        void Answer(IReadOnlyList<RankedRun>? runs)
        {
            if (asked != question || lbUpdateSuccessful != null) return;
            lbUpdateSuccessful = runs != null;
            if (runs != null) Log.Info($"{board}: RefreshDone...");
            int count = runs?.Count ?? 0, last = count > 0 ? runs![^1].rank : 0;
            for (int i = 0; i < Lines; i++) lines[i] = i < count ? Write(runs![i], Boards.IsTimed(board)) : BoardLine.Free(last + 1 + i - count);
        }
    }

    static BoardLine Write(RankedRun run, bool isTime) => new(
        run.rank.ToString(CultureInfo.InvariantCulture),
        Plain(run.name),
        isTime ? RecordTable.Time(run.value) : run.value.ToString("n0", CultureInfo.InvariantCulture),
        run.isOwn);

    /// <summary>Names come from outside: whatever isn't a letter to read stays there.</summary>
    static string Plain(string name)
    {
        string letters = string.Concat(name.Where(letter => !char.IsControl(letter) && char.GetUnicodeCategory(letter) != UnicodeCategory.Format));
        return letters.Length > LongestName ? letters[..LongestName] : letters;
    }
}
