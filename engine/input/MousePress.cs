namespace Shardwake.Engine;

/// <summary>What a mouse has beside its left button, which is the finger. The right one means something else while both are held.</summary>
public enum MousePress { Right, RightWithLeft, Wheel, WheelUp, WheelDown }
