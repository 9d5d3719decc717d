namespace Shardwake;

/// <summary>A place for what a run may bring along some day.</summary>
public sealed class Arsenal : Component;
