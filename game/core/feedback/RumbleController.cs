namespace Shardwake;

/// <summary>Mixes all running rumbles for the two motors of the pad.</summary>
public sealed class RumbleController : Component
{
    /// <summary>Ends all rumble in the next frame.</summary>
    public bool joyRumbleStop;
}
