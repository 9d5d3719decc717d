namespace Shardwake.Link;

/// <summary>One thing to set when a page is filled.</summary>
public readonly record struct PageItem(uint objID, uint tmpID, PageFill kind, int property, int value, string? text);
