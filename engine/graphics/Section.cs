namespace Shardwake.Engine;

/// <summary>One cut through a hull: where it is along z, how wide and high, and how far off the axis.</summary>
public readonly record struct Section(float z, float width, float height, float y = 0, float x = 0);
