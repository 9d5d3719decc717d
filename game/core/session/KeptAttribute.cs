namespace Shardwake;

/// <summary>
/// A value of progress that is kept under the field's own name, or, for a table of them, under a pattern: {0} is the
/// row from 0, {1} the row from 1, {2} the difficulty.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SavedAttribute(string? key = null) : KeptAttribute(key);

/// <summary>A setting of the player's, kept under this key.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class OptionAttribute(string key) : KeptAttribute(key);

public abstract class KeptAttribute(string? key) : Attribute
{
    public readonly string? key = key;
}
