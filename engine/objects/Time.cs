namespace Shardwake.Engine;

/// <summary>The game's clock: 60 steps a second, whatever the screen does.</summary>
public static class Time
{
    public const float Step = 1f / 60f;

    /// <summary>1 while the game runs, 0 while it is paused.</summary>
    [ThreadStatic] public static float scale;

    /// <summary>Seconds this frame stands for; 0 while paused.</summary>
    [ThreadStatic] public static float delta;

    /// <summary>Seconds of game time since the world began.</summary>
    [ThreadStatic] public static double now;

    /// <summary>The same, but it also runs while paused.</summary>
    [ThreadStatic] public static double unscaledNow;

    /// <summary>Seconds of game time since the current scene was loaded.</summary>
    [ThreadStatic] public static double sinceSceneLoad;

    [ThreadStatic] public static int frame;

    internal static void Reset()
    {
        scale = 1;
        delta = 0;
        now = unscaledNow = sinceSceneLoad = 0;
        frame = 0;
    }

    internal static void Advance()
    {
        delta = Step * scale;
        now += delta;
        unscaledNow += Step;
        sinceSceneLoad += delta;
        frame++;
    }
}
