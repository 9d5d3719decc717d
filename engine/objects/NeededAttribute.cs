namespace Shardwake.Engine;

/// <summary>Marks a reference that a component cannot work without.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NeededAttribute : Attribute;
