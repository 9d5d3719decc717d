namespace Shardwake.Engine;

public enum LogLevel { Info, Warning, Error }

/// <summary>Lines for the developer. Safe from any thread.</summary>
public static class Log
{
    /// <summary>Sees every line; tests fail on errors through it.</summary>
    [ThreadStatic] public static Action<LogLevel, string>? listener;

    public static void Info(string text) => Write(LogLevel.Info, text);
    public static void Warning(string text) => Write(LogLevel.Warning, text);
    public static void Error(string text) => Write(LogLevel.Error, text);

    static void Write(LogLevel level, string text)
    {
        try
        {
            if (listener is { } hear)
            {
                hear(level, text);
                return;
            }
            var writer = level == LogLevel.Info ? Console.Out : Console.Error;
            writer.WriteLine(level == LogLevel.Info ? text : $"{level.ToString().ToLowerInvariant()}: {text}");
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // its terminal has been closed, or there never was any, and the game goes on
        }
    }
}
