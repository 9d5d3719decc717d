namespace Shardwake.Engine;

/// <summary>
/// Lower numbers act first in every hook; equal numbers act in the order of their creation. The default is 0.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class OrderAttribute(int number) : Attribute
{
    public readonly int number = number;
}
