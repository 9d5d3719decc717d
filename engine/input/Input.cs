namespace Shardwake.Engine;

/// <summary>What the players press, by numbered action. Which key means which action is the game's own table.</summary>
public static class Input
{
    [ThreadStatic] static InputPlayer[]? all;
    [ThreadStatic] static string? names;
    [ThreadStatic] static bool hasClicked;

    /// <summary>Two players; the first also has keyboard and mouse.</summary>
    public static IReadOnlyList<InputPlayer> players => all ??= [new InputPlayer(), new InputPlayer()];

    public static InputPlayer player => players[0];

    /// <summary>Where the mouse is, (0, 0) top left to (1, 1) bottom right.</summary>
    [ThreadStatic] public static Vector2 pointer;

    /// <summary>The left button, which serves as a finger.</summary>
    [ThreadStatic] public static bool pointerHeld;

    /// <summary>Connected game pads.</summary>
    [ThreadStatic] public static int padCount;

    /// <summary>The first player has last used a pad, not keys or mouse.</summary>
    [ThreadStatic] public static bool isPadInUse;

    /// <summary>Counts how often keys, mouse and pads were used: who also writes actions can tell whether that was later.</summary>
    [ThreadStatic] public static int uses;

    /// <summary>The first player has last clicked, not pressed a key.</summary>
    public static bool isMouseInUse
    {
        get => hasClicked && !isPadInUse;
        set => hasClicked = value;
    }

    /// <summary>Their names, for the player to read.</summary>
    public static string padNames
    {
        get => names ?? "";
        internal set => names = value;
    }

    /// <summary>The second pad belongs to the second player; otherwise all of them are the first player's.</summary>
    [ThreadStatic] public static bool isShared;

    /// <summary>Only the pad that was used last is told as lost.</summary>
    [ThreadStatic] public static Action? padConnected, padLost;

    internal static void Reset()
    {
        all = null;
        pointer = default;
        pointerHeld = false;
        padCount = 0;
        isPadInUse = isMouseInUse = false;
        uses = 0;
        names = null;
        isShared = false;
        padConnected = padLost = null;
    }
}
