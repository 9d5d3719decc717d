namespace Shardwake.Engine;

/// <summary>All that decides where letters go. Without a width, lines may be as long as they like.</summary>
readonly record struct TextSetting(string text, float size, bool isBold, float spacing, string? language)
{
    /// <summary>Lines break at it, or the letters get smaller.</summary>
    public float width { get; init; }
    public bool shrinks { get; init; }
}
