namespace Shardwake.Engine;

/// <summary>What the players press, by numbered action. Which key means which action is the game's own table.</summary>
public static class Input
{
    [ThreadStatic] static InputPlayer[]? all;

    /// <summary>Two players; the first also has keyboard and mouse.</summary>
    public static IReadOnlyList<InputPlayer> players => all ??= [new InputPlayer(), new InputPlayer()];

    public static InputPlayer player => players[0];

    /// <summary>Where the mouse is, (0, 0) top left to (1, 1) bottom right.</summary>
    [ThreadStatic] public static Vector2 pointer;

    /// <summary>The left button, which serves as a finger.</summary>
    [ThreadStatic] public static bool pointerHeld;

    /// <summary>Connected game pads.</summary>
    [ThreadStatic] public static int padCount;

    [ThreadStatic] public static Action? padConnected, padLost;

    internal static void Reset()
    {
        all = null;
        pointer = default;
        pointerHeld = false;
        padCount = 0;
        padConnected = padLost = null;
    }
}

/// <summary>One player's actions. Devices and tests write it with <see cref="Set"/>; the game reads it.</summary>
public sealed class InputPlayer
{
    const int ActionCount = 64;
    readonly float[] next = new float[ActionCount], now = new float[ActionCount], before = new float[ActionCount];

    /// <summary>-1 to 1.</summary>
    public float Axis(int action) => now[action];
    public bool Held(int action) => MathF.Abs(now[action]) > 0.5f;
    public bool Pressed(int action) => Held(action) && MathF.Abs(before[action]) <= 0.5f;
    public bool Released(int action) => !Held(action) && MathF.Abs(before[action]) > 0.5f;

    public bool anyPressed
    {
        get
        {
            for (int i = 0; i < ActionCount; i++)
                if (Pressed(i)) return true;
            return false;
        }
    }

    /// <summary>What the pad's motors do: low and high, 0 to 1 each.</summary>
    public Vector2 rumble;

    /// <summary>Counts from the next frame on, until it is set again.</summary>
    public void Set(int action, float value) => next[action] = value;

    internal void Advance()
    {
        now.CopyTo(before, 0);
        next.CopyTo(now, 0);
    }
}
