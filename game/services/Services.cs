namespace Shardwake;

/// <summary>Whatever reaches outside the game. Tests, tools and rehearsals can leave it all out: then nothing is written to the disk.</summary>
public sealed record Services
{
    /// <summary>Where progress and options are kept.</summary>
    public Preferences preferences { get; init; } = new("");

    /// <summary>Who keeps rankings and achievements; nobody given, they last as long as the game.</summary>
    public ServiceProvider? provider { get; init; }

    /// <summary>What the player likes to read, the favourite first, such as "de" or "pt-BR".</summary>
    public string[] languages { get; init; } = [];

    /// <summary>What the player can make as large as the screen.</summary>
    public Window? window { get; init; }

    /// <summary>With the menu of those who work on the game.</summary>
    public bool isDeveloper { get; init; }

    /// <summary>For them: what the game is drawn with.</summary>
    public SceneView? view { get; init; }

    /// <summary>Only when the game was started for them.</summary>
    public Controllers? controllers { get; init; }
}
