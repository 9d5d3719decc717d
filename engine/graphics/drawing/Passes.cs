using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>
/// Where draws go. Without a graphics card, threads of the driver do them, and Mesa's llvmpipe (seen in 22.3.6) frees the
/// condition that such a thread signals its end with while it still does so: after hours of play the game would crash or
/// stand still. What is held here stays.
/// </summary>
static class Passes
{
    /// <summary>Those of some pictures: on a busy machine a thread may have to wait for its turn.</summary>
    const int Held = 64;

    [ThreadStatic] static GL? card;
    [ThreadStatic] static Queue<nint>? ends;

    /// <summary>Into this framebuffer from now on.</summary>
    public static void DrawInto(this GL gl, uint frame)
    {
        if (!ReferenceEquals(gl, card)) (card, ends) = (gl, RenderQuality.HasCard(gl) ? null : new());
        if (ends != null)
        {
            ends.Enqueue(gl.FenceSync(SyncCondition.SyncGpuCommandsComplete, SyncBehaviorFlags.None));
            if (ends.Count > Held) gl.DeleteSync(ends.Dequeue());
        }
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
    }
}
