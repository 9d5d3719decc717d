namespace Shardwake;

/// <summary>
/// Timers and progress. Enemies, bosses and effects are timed in ticks: one second has <see cref="Lib.vadTimeFac"/>.
/// </summary>
public static class Clock
{
    /// <summary>The ticks that this frame stands for; 0 while paused.</summary>
    public static float ticks => Time.delta * Lib.vadTimeFac;

    /// <summary>Runs a timer down. True once it is at 0, and in every frame that it stays there.</summary>
    public static bool CountDown(ref float timer)
    {
        timer = Math.Clamp(timer - ticks, 0, 999);
        return timer == 0;
    }

    /// <summary>Like <see cref="CountDown"/>, for a timer in seconds.</summary>
    public static bool CountDownInSeconds(ref float timer)
    {
        timer = Math.Max(0, timer - Time.delta);
        return timer == 0;
    }

    /// <summary>Takes progress on towards 1, by so much a tick. True once it is there.</summary>
    public static bool Advance(ref float progress, float rate)
    {
        progress = Math.Clamp(progress + rate * ticks, 0, 1);
        return progress == 1;
    }

    /// <summary>Like <see cref="Advance"/>, by so much a second.</summary>
    public static bool AdvanceInSeconds(ref float progress, float rate)
    {
        progress = Math.Clamp(progress + rate * Time.delta, 0, 1);
        return progress == 1;
    }

    /// <summary>A wave from -1 to 1: takes its angle on by so many degrees a tick.</summary>
    public static float Swing(ref float angle, float rate)
    {
        angle = (angle + rate * ticks) % 360;
        return MathF.Sin(angle * MathF.PI / 180);
    }

    /// <summary>A full unit of time becomes one of the next greater. What is left over stays.</summary>
    public static void Carry(ref float low, float full, ref float high)
    {
        if (low < full) return;
        low -= full;
        high++;
    }

    /// <summary>Eases towards a target by a share of what is left for each tick.</summary>
    public static float Toward(float value, float target, float rate) => value + (target - value) * rate * ticks;

    public static Vector3 Toward(Vector3 value, Vector3 target, float rate) => value + (target - value) * (rate * ticks);
}
