namespace Shardwake.Link;

/// <summary>A device made for the game, or a phone.</summary>
public enum ControllerKind : sbyte
{
    Unknown = -1, Hardware = 0, Software = 1,
}
