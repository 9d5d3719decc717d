namespace Shardwake;

/// <summary>The numbers of what players can do; the key table gives each its keys and buttons.</summary>
public static class Actions
{
    public const int Horizontal = 0, Vertical = 1;
    public const int Fire = 2, GaugeShot = 3, Blade = 4, Attract = 5, ForceLeft = 6, ForceRight = 7;
    public const int Pause = 8;
    public const int Up = 10, Right = 11, Down = 12, Left = 13;

    /// <summary>Back also skips a cutscene when it is held.</summary>
    public const int Confirm = 14, Back = 15;
    public const int EndDemo = 20;

    /// <summary>Opens the developers' menu, where there is one.</summary>
    public const int Developer = 30;

    /// <summary>The first of ten keys with which developers arm the ship.</summary>
    public const int Arm = 31;
}
