namespace Shardwake.Link;

/// <summary>What the microphone should do.</summary>
public enum MicCommand : byte
{
    StartPitchStream = 5, StopPitchStream = 6,
}
