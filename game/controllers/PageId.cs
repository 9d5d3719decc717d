namespace Shardwake;

/// <summary>An element of a page, by its name in any case or by the number that this stands for.</summary>
public readonly record struct PageId(uint number)
{
    public static implicit operator PageId(string name) => new(Names.HashLC(name));
    public static implicit operator PageId(uint number) => new(number);
    public static implicit operator uint(PageId id) => id.number;
}
