namespace Shardwake.Engine;

/// <summary>What the player can make louder or softer; all goes through the master.</summary>
public enum AudioBus { Master, Music, Sounds, Speech }
