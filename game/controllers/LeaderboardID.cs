/*
 * Identifies a score by the hashes of its players, compared by their values and not by the array;
 * the order given is kept, as nothing here sorts.
 */
using System.Text.Json.Serialization;

namespace Shardwake;

/// <summary>Who has made a score: one player, or several whose order counts.</summary>
[method: JsonConstructor]
public readonly struct LeaderboardID(params uint[]? sortedHashes) : IEquatable<LeaderboardID>
{
    public uint[]? sortedHashes { get; } = sortedHashes;

    public override string ToString() => string.Concat(sortedHashes ?? []);

    /// <summary>
    /// Null equals only null, not an empty list.
    /// </summary>
    public bool Equals(LeaderboardID other) => sortedHashes == null || other.sortedHashes == null
        ? sortedHashes == other.sortedHashes : sortedHashes.AsSpan().SequenceEqual(other.sortedHashes);

    public override bool Equals(object? other) => other is LeaderboardID id && Equals(id);
    /// <summary>
    /// Depends on the order too; 5 alone gives 31 + 5 = 36.
    /// </summary>
    public override int GetHashCode() => (sortedHashes ?? []).Aggregate(1, (hash, next) => (int)((uint)(hash * 31) + next) % int.MaxValue);

    public static bool operator ==(LeaderboardID x, LeaderboardID y) => x.Equals(y);
    public static bool operator !=(LeaderboardID x, LeaderboardID y) => !x.Equals(y);
}
