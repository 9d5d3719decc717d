namespace Shardwake;

/// <summary>The sphere that the second player steers.</summary>
public sealed class P2ForceController : Craft;
