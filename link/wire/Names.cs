namespace Shardwake.Link;

/// <summary>The numbers by which controllers know names, and tell whether a file is whole.</summary>
public static class Names
{
    /// <summary>With its case kept, as the texts of a page are named.</summary>
    public static uint Hash(string? name)
    {
        uint hash = 0;
        foreach (char letter in name ?? "") hash = hash * 31 + letter;
        return hash;
    }

    /// <summary>In small letters, as files and the elements of a page are named.</summary>
    public static uint HashLC(string? name) => Hash(name?.ToLowerInvariant());

    public static uint Hash(ReadOnlySpan<byte> content)
    {
        uint hash = 0;
        foreach (byte part in content) hash = hash * 31 + part;
        return hash;
    }
}
