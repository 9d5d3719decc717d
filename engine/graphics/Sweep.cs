namespace Shardwake.Engine;

/// <summary>
/// A front of light that crosses the picture from right to left. What was seen when it set out is torn into lines before
/// it; behind it the world as it is now takes shape, first as a drawing of light.
/// </summary>
/// <param name="seconds">How long it takes.</param>
public sealed class Sweep(float seconds)
{
    readonly double start = Time.now;

    public Color color { get; init; } = Color.White;

    /// <summary>How far its lines run apart: 0 is a clean front, 1 as wide as the picture.</summary>
    public float spread { get; init; } = 0.12f;

    /// <summary>How much of the picture is still a drawing behind it.</summary>
    public float sketch { get; init; } = 0.3f;

    /// <summary>Without a front and its lines: what was seen fades away, and hides how the rest wakes up.</summary>
    public bool isSoft { get; init; }

    /// <summary>0 to 1.</summary>
    public float way => Math.Clamp((float)(Time.now - start) / seconds, 0, 1);
}
