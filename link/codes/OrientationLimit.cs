namespace Shardwake.Link;

/// <summary>How a controller's screen may be turned.</summary>
public enum OrientationLimit : byte
{
    None = 0, PortraitOnly = 1, LandscapeOnly = 2,
}
