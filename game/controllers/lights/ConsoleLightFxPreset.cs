namespace Shardwake;

/// <summary>How the ring of the console goes with what is played.</summary>
public enum ConsoleLightFxPreset { Default, Loading, Continue, InGameYellow, InGameBlue, InGameOrange, InGameGreen, InGameExplosion }
