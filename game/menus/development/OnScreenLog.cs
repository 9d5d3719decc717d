/*
 * Puts itself in front of the listener of the log, keeps the last 16 lines and joins them into the
 * text in each frame. The former listener is still called, and gets its place back when the
 * component is destroyed.
 */
namespace Shardwake;

/// <summary>The latest lines of the log. It hears them from its creation on, whether they are shown or not.</summary>
public sealed class OnScreenLog : Component
{
    const int MaxLines = 16;

    /// <summary>
    /// Made on first use by log, since an initializer on a thread static field runs for one thread
    /// alone.
    /// </summary>
    [ThreadStatic] static List<string>? lines;
    static List<string> log => lines ??= [];

    [Needed] public UIText text = null!;

    Action<LogLevel, string>? before;

    public static void Add(string msg)
    {
        // One message must stay one line, or MaxLines would not limit the height.
        string line = msg.ReplaceLineEndings(" ");
        Console.WriteLine($"[APP] {line}");
        log.Add(line);
        if (log.Count > MaxLines) log.RemoveAt(0);
    }

    public static void Clear() => log.Clear();

    protected override void OnCreated()
    {
        before = Log.listener;
        Log.listener = (level, msg) =>
        {
            Add(level == LogLevel.Info ? msg : $"{level}: {msg}");
            before?.Invoke(level, msg);
        };
    }

    protected override void OnDestroyed() => Log.listener = before;

    protected override void OnFrame() => text.text = string.Join('\n', log);
}
