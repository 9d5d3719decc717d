namespace Shardwake;

/// <summary>A player as a controller has described him. The hash of his password is kept for him and told to nobody.</summary>
public sealed record PlayerAccount(string nickName, string lastName, string passwordHash, string guid, string language);
