namespace Shardwake.Link;

/// <summary>When a controller needs a file.</summary>
public enum AssetKind : byte
{
    RequiredForSplash = 0, RequiredForPlay = 1, Regular = 2, Transient = 3, System = 4,
}
