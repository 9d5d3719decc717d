namespace Shardwake.Link;

/// <summary>All stands before the four levels in one event.</summary>
public enum VolumeKind : byte
{
    Master = 0, Music = 1, Sfx = 2, Voice = 3, All = 4,
}
