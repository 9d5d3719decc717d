using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>Draws fewer pixels when the graphics card, or the processor in its place, can't keep up.</summary>
sealed class RenderQuality(GL gl) : IDisposable
{
    static readonly (float scale, bool isSmooth, bool hasShadows)[] levels =
    [
        (1, true, true), (1, false, true), (0.8f, false, true), (0.65f, false, false),
        (0.5f, true, false), (0.5f, false, false), (0.4f, false, false), (0.3f, false, false),
    ];

    /// <summary>How many pictures are timed before it decides; the very first are always slow and don't count.</summary>
    const int Sample = 10, Ignored = 8, SecondsToRetry = 10;

    static readonly string[] withoutCard = ["llvmpipe", "softpipe", "SwiftShader", "Microsoft Basic Render"];

    readonly uint[] timers = [gl.GenQuery(), gl.GenQuery(), gl.GenQuery(), gl.GenQuery()];
    int level, next, taken, timed;
    double sum;
    long lowered;
    bool adapts;

    /// <summary>Everything is drawn at its best until this is switched on.</summary>
    public bool isAdaptive
    {
        get => adapts;
        set
        {
            adapts = value;
            level = value && !HasCard(gl) ? 5 : 0;
        }
    }

    public static bool HasCard(GL gl) => !withoutCard.Any(gl.GetStringS(StringName.Renderer).Contains);

    /// <summary>The next coarser pictures, whatever they cost; after the coarsest it decides again.</summary>
    public void Coarsen()
    {
        if (level == levels.Length - 1) isAdaptive = true;
        else (adapts, level) = (false, level + 1);
    }

    public float scale => levels[level].scale;
    public bool isSmooth => levels[level].isSmooth;
    public bool hasShadows => levels[level].hasShadows;

    /// <summary>60 pictures a second; where that would look coarse, 30 will do.</summary>
    static double Limit(int level) => levels[level].scale > 0.5f ? 0.014 : 0.028;

    /// <summary>Only with time to spare. The smallest pictures look so coarse that a little is enough.</summary>
    bool CanRise(double each) => each * (scale < 0.5f ? 1.25 : 1.8) < Math.Min(Limit(level - 1), 0.016);

    public void Begin()
    {
        if (!adapts) return;
        while (taken < next && (taken == next - timers.Length || IsReady(taken)))
        {
            gl.GetQueryObject(timers[taken % timers.Length], QueryObjectParameterName.Result, out ulong nanoseconds);
            if (taken++ > Ignored) Take(nanoseconds / 1e9);
        }
        gl.BeginQuery(QueryTarget.TimeElapsed, timers[next % timers.Length]);
    }

    public void End()
    {
        if (!adapts) return;
        gl.EndQuery(QueryTarget.TimeElapsed);
        next++;
    }

    public void Dispose()
    {
        foreach (uint timer in timers) gl.DeleteQuery(timer);
    }

    bool IsReady(int picture)
    {
        gl.GetQueryObject(timers[picture % timers.Length], QueryObjectParameterName.ResultAvailable, out int isReady);
        return isReady != 0;
    }

    void Take(double seconds)
    {
        double limit = Limit(level);
        // one hitch says little
        sum += Math.Min(seconds, limit * 3);
        if (++timed < Sample && sum < limit * Sample) return;
        double each = sum / timed;
        (sum, timed) = (0, 0);
        if (each > limit && level < levels.Length - 1)
        {
            level = Math.Min(level + (each > limit * 2 ? 2 : 1), levels.Length - 1);
            lowered = Environment.TickCount64;
        }
        else if (level > 0 && CanRise(each) && Environment.TickCount64 - lowered > SecondsToRetry * 1000)
        {
            level--;
        }
    }
}
