namespace Shardwake.Engine;

/// <summary>How one child moves during a state: keys at 0 to 1, eased between. What stays null is left alone.</summary>
public sealed record PoseTrack(string child, params PoseKey[] keys);

public readonly record struct PoseKey(float at, Vector3? position = null, Vector3? turn = null, Vector3? scale = null);
