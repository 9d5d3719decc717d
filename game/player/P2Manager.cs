namespace Shardwake;

/// <summary>Marks what a second player brings into a stage.</summary>
public sealed class P2Manager : Component;
