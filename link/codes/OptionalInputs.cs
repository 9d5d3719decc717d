namespace Shardwake.Link;

/// <summary>What a controller should send besides its buttons. The wheel is the disc with a bit of its own.</summary>
[Flags]
public enum OptionalInputs : byte
{
    None = 0, Accelerometer = 1, Gyroscope = 2, Disc = 4, Touchscreen = 8, MotionControl = 16, DiscWheel = 36,
}
