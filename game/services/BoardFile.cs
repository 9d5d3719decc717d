using System.Text.Encodings.Web;
using System.Text.Json;

namespace Shardwake;

/// <summary>A run that somebody has flown: points, or milliseconds.</summary>
public sealed record Run(string name, long value, DateTime at);

/// <summary>
/// The best runs of every board, best first, in one readable file that several games may write. All work on it is done in
/// the background, one after the other. Without a file the runs last as long as this.
/// </summary>
public sealed class BoardFile
{
    const int Length = 50;

    static readonly JsonSerializerOptions style = new() { WriteIndented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    readonly SafeFile? file;

    /// <summary>Those that the disk hasn't taken yet; the next run takes them along, or the end of the game.</summary>
    readonly List<(string board, Run run, TaskCompletionSource written)> unwritten = [];

    Dictionary<string, Run[]> known = [];
    Task last = Task.CompletedTask;

    public BoardFile(string path)
    {
        if (path.Length == 0) return;
        file = new(path);
        Queue(Read);
    }

    /// <summary>Ends when the disk has taken it, which may be never.</summary>
    public Task Add(string board, Run run)
    {
        var written = new TaskCompletionSource();
        Queue(() =>
        {
            unwritten.Add((board, run, written));
            return Write();
        });
        return written.Task;
    }

    /// <param name="choose">Picks what is wanted of all runs of the board.</param>
    public Task<T> Load<T>(string board, Func<Run[], T> choose) => Queue(() => choose(With(Read()).GetValueOrDefault(board) ?? []));

    /// <summary>Waits until all is written, or can't be.</summary>
    public void Finish() => Queue(() => unwritten.Count == 0 || Write()).Wait();

    Dictionary<string, Run[]> Read() => known = file?.Read(Parse) ?? known;

    Task<T> Queue<T>(Func<T> work)
    {
        var task = last.ContinueWith(_ => work(), file == null ? TaskContinuationOptions.ExecuteSynchronously : default);
        last = task;
        return task;
    }

    bool Write()
    {
        var joined = With(known);
        if (file?.Write(old => Text(joined = With(Others(old) ?? known))) == false) return false;
        known = joined;
        foreach (var (_, _, written) in unwritten) written.SetResult();
        unwritten.Clear();
        return true;
    }

    Dictionary<string, Run[]> With(Dictionary<string, Run[]> boards)
    {
        var joined = new Dictionary<string, Run[]>(boards);
        foreach (var (board, run, _) in unwritten) joined[board] = Rank(board, [.. joined.GetValueOrDefault(board) ?? [], run]);
        return joined;
    }

    /// <summary>Of equal runs the first one flown is the better. The same one may come twice: nobody knew that it had arrived.</summary>
    static Run[] Rank(string board, Run[] runs) =>
    [
        .. runs.GroupBy(run => (run.name, run.value)).Select(same => same.MaxBy(run => run.at)!)
            .OrderBy(run => Boards.IsTimed(board) ? run.value : -run.value).ThenBy(run => run.at).Take(Length),
    ];

    static Dictionary<string, Run[]>? Others(byte[]? old)
    {
        try
        {
            return old == null ? null : Parse(old);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    static Dictionary<string, Run[]> Parse(byte[] text)
    {
        var boards = JsonSerializer.Deserialize<Dictionary<string, Run[]>>(text) ?? [];
        if (!boards.Keys.Any(Boards.Ids.Contains)) throw new JsonException("There are no boards in it.");
        if (boards.Values.Any(runs => runs == null || runs.Any(run => run?.name == null))) throw new JsonException("A run is not whole.");
        return boards;
    }

    static byte[] Text(Dictionary<string, Run[]> boards) => JsonSerializer.SerializeToUtf8Bytes(boards, style);
}
