namespace Shardwake.Link;

/// <summary>A file that controllers can ask for, with the hash by which they tell whether it came whole.</summary>
public sealed record Blob(string name, byte[] bytes, uint hash);
