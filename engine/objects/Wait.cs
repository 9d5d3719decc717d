namespace Shardwake.Engine;

/// <summary>What a routine can wait for, beside <c>yield return null</c> (a frame) and another routine.</summary>
public abstract class Wait
{
    internal abstract bool Over();

    public static Wait Frames(int count) => new FrameWait { left = count };

    /// <summary>Seconds of game time: they stand still while paused.</summary>
    public static Wait Seconds(float seconds) => new TimeWait { left = seconds };

    public static Wait Until(Func<bool> condition) => new ConditionWait { condition = condition };

    sealed class FrameWait : Wait
    {
        public int left;
        internal override bool Over() => --left <= 0;
    }

    sealed class TimeWait : Wait
    {
        public float left;
        internal override bool Over() => (left -= Time.delta) <= 0;
    }

    sealed class ConditionWait : Wait
    {
        public required Func<bool> condition;
        internal override bool Over() => condition();
    }
}
