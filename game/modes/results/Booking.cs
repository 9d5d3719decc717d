namespace Shardwake;

/// <summary>Something that was counted in an arcade stage, and the points for each.</summary>
/// <param name="all">How many there were, if that is known.</param>
public sealed record Feat(string key, int counted, int each, int all = 0)
{
    public int points => counted * each;
}

/// <summary>What was written down of a run.</summary>
/// <param name="toBeat">The record before it: points, or the milliseconds of a boss rush.</param>
/// <param name="points">Without what the feats are worth.</param>
public sealed record Booking(float toBeat = 0, bool isRecord = false, int points = 0)
{
    /// <summary>Only of a finished arcade stage.</summary>
    public Feat[] feats { get; init; } = [];

    public int bonus => feats.Sum(feat => feat.points);
    public int total => points + bonus;
}
