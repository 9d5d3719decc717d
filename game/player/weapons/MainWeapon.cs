namespace Shardwake;

/// <summary>All that makes a main weapon.</summary>
public sealed record MainWeapon(string name)
{
    public required Volley volley { get; init; }
    public required Volley chargedVolley { get; init; }

    /// <summary>Ticks from one volley to the next.</summary>
    public required float pause { get; init; }
    public float chargedPause { get; init; } = 2;

    /// <summary>The shards join in every so many volleys. Charged, they always do.</summary>
    public int shardsFireEvery { get; init; } = 1;

    /// <summary>Where the four shards stand beside the ship, ahead of its middle. Behind it, it is the mirror image.</summary>
    public required ShardPose[] formation { get; init; }

    /// <summary>Only of the flash: the shots themselves have the colour of <see cref="Paints.PlayerFire"/>.</summary>
    public required Color muzzleLight { get; init; }
    public required Color shardLight { get; init; }

    /// <summary>Hand-held controllers glow in it.</summary>
    public required Color controllerLight { get; init; }

    public required Picture icon { get; init; }

    /// <summary>Brings it; also what a dying ship lets go.</summary>
    public Template? item { get; init; }

    /// <summary>Key of its name in the texts.</summary>
    public string label { get; init; } = "";

    /// <summary>What Ziri says when it is taken in training.</summary>
    public int comment { get; init; }
}
