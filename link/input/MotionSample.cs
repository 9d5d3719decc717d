namespace Shardwake.Link;

/// <summary>What one report says about how a controller moves.</summary>
public readonly record struct MotionSample(Vector3? acceleration, Quaternion? rotation, ushort time);
