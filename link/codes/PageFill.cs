namespace Shardwake.Link;

/// <summary>What one row of a filled page sets.</summary>
public enum PageFill : byte
{
    Attribute = 0, Property = 1, Text = 2, String = 3, Populate = 4, Hover = 5, ChildAttribute = 6, ChildText = 7,
    ChildInput = 8, Localize = 9,
}
