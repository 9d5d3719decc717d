namespace Shardwake.Link;

/// <summary>Who holds a controller.</summary>
public sealed record PlayerIdentity(string nickName, string lastName, string playerId);
