namespace Shardwake;

/// <summary>The boards of a desktop shop that the game isn't sold in: their names are there, and every question ends in nothing.</summary>
public sealed class LeaderboardsManager : Component
{
    public static readonly string[] Ids = [.. Boards.Ids.Select(id => "vardo_" + id), "vardo_lb_Challenge", "vardo_lb_Infinite"];

    public int Lb_UploadScore(int _score) => 0;
    public int Lb_DownloadScores(int _filter) => 0;
    public string Lb_GetLeaderboardEntry(int _index, int _globalRank, int _nScore) => "NULL";
    public int Lb_GetDownloadedEntries() => 0;
    public int Lb_GetFindLeaderboardStatus() => 0;
    public int Lb_GetDownloadScoreStatus() => 0;
    public int Lb_GetUploadScoreStatus() => 0;
}
