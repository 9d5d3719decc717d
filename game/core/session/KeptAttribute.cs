namespace Shardwake;

/// <summary>What holds when two running games have both written a value.</summary>
public enum Merge
{
    /// <summary>What was changed last.</summary>
    Latest,
    Higher,
    /// <summary>0 is none.</summary>
    Shorter,

    /// <summary>Several values that only make sense together, the greatest unit last: all come from the game in which they are higher.</summary>
    Date, PlayTime,
}

/// <summary>
/// A value of progress that is kept under the field's own name, or, for a table of them, under a pattern: {0} is the
/// row from 0, {1} the row from 1, {2} the difficulty.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SavedAttribute(string? key = null) : KeptAttribute(key, Merge.Higher);

/// <summary>A setting of the player's, kept under this key.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class OptionAttribute(string key) : KeptAttribute(key, Merge.Latest);

public abstract class KeptAttribute(string? key, Merge merge) : Attribute
{
    public readonly string? key = key;
    public Merge merge = merge;

    /// <summary>What lies outside was never written by the game.</summary>
    public float min, max = int.MaxValue;
}
