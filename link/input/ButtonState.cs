namespace Shardwake.Link;

/// <summary>A button of a controller that reports when it likes; each frame sees it go down or up exactly once.</summary>
public struct ButtonState
{
    const int Before = 1, Now = 2, Live = 4, Release = 8;

    byte bits;

    /// <summary>How often it was let go between the last two frames.</summary>
    public byte numReleases { get; private set; }

    /// <summary>What the controller reported last.</summary>
    public bool downVolatile
    {
        readonly get => (bits & Live) != 0;
        set
        {
            if (value) bits |= Live;
            else if (downVolatile) bits = (byte)((bits & ~Live) + Release);
        }
    }

    public readonly bool down => (bits & Now) != 0;

    /// <summary>Has gone down, or up, in this frame.</summary>
    public readonly bool depressed => (bits & (Before | Now)) == Now;
    public readonly bool released => (bits & (Before | Now)) == Before;

    public void UpdateFrameState()
    {
        numReleases = (byte)(bits / Release);
        bits = (byte)(bits & Live | (bits & (Now | Live)) >> 1);
    }

    public readonly override string ToString() => depressed ? "depressed" : released ? "released" : down ? "down" : "up";
}
