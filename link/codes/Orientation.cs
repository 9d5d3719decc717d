namespace Shardwake.Link;

/// <summary>How a controller is held, and how its screen is turned.</summary>
public enum Orientation : byte
{
    None = 0, Portrait = 1, PortraitUpsideDown = 2, LandscapeLeft = 3, LandscapeRight = 4, FaceUp = 5, FaceDown = 6,
}
