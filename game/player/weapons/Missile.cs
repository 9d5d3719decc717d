namespace Shardwake;

/// <summary>All that makes a missile. It flies beside whatever the main weapon fires.</summary>
public sealed record Missile(string name)
{
    public required Template template { get; init; }
    public required string sound { get; init; }

    /// <summary>Where a volley leaves and how it is tilted: first that of the first level, then what the second adds.</summary>
    public required Muzzle[][] muzzles { get; init; }

    /// <summary>Ticks from one volley to the next.</summary>
    public required float pause { get; init; }

    public required Picture icon { get; init; }

    /// <summary>Brings it; also what a dying ship lets go.</summary>
    public required Template item { get; init; }

    /// <summary>Key of its name in the texts.</summary>
    public required string label { get; init; }

    /// <summary>What Ziri says when it is taken in training.</summary>
    public required int comment { get; init; }
}
