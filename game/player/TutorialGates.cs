namespace Shardwake;

/// <summary>What the player may do: everything, except in the tutorial, which opens one thing after the other.</summary>
public static class TutorialGates
{
    public const int Steering = 0, Fire = 1, Charge = 2, Attract = 3, ForceLeft = 4, ForceRight = 5, Blade = 6;

    /// <summary>The tutorial that is being played.</summary>
    public static TutLogic? current => game.gameMode == Modes.Tutorial && StageManager.exists ? stage.tutLogic : null;

    public static bool Allow(int gate) => current is not { } tutorial || tutorial.tutEnable[gate];
}
