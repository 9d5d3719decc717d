namespace Shardwake;

/// <summary>The field around the ship that pulls energy orbs.</summary>
public sealed class Attract : Component
{
    /// <summary>The field is fully up: it slows the ship.</summary>
    public bool attractActive;
}
