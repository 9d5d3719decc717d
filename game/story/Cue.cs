namespace Shardwake;

/// <summary>Something that happens once in a shot: after so many seconds, or as soon as something is true.</summary>
public sealed record Cue(Func<float, bool> isDue, Action act)
{
    public Cue(float after, Action act) : this(time => time >= after, act) { }
    public Cue(Func<bool> when, Action act) : this(_ => when(), act) { }
}
