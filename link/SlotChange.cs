namespace Shardwake.Link;

/// <summary>A controller has got a slot, or lost it.</summary>
public readonly record struct SlotChange(Slot slot, Controller controller, bool isConnect);
