using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>A buffer on the graphics card that is written anew for every picture.</summary>
sealed unsafe class StreamBuffer(GL gl, int capacity) : IDisposable
{
    readonly uint buffer = gl.GenBuffer();
    int used = int.MaxValue;

    public void Bind() => gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);

    /// <summary>Copies the data in and leaves the buffer bound. Says where it begins, in bytes.</summary>
    public int Write<T>(ReadOnlySpan<T> data) where T : unmanaged
    {
        int size = data.Length * sizeof(T);
        Bind();
        if (used > capacity - size)
        {
            // fresh memory: the card may still read the old one
            while (capacity < size) capacity *= 2;
            gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)capacity, null, BufferUsageARB.StreamDraw);
            used = 0;
        }
        int at = used;
        void* memory = gl.MapBufferRange(BufferTargetARB.ArrayBuffer, at, (nuint)size,
            MapBufferAccessMask.WriteBit | MapBufferAccessMask.UnsynchronizedBit | MapBufferAccessMask.InvalidateRangeBit);
        data.CopyTo(new Span<T>(memory, data.Length));
        gl.UnmapBuffer(BufferTargetARB.ArrayBuffer);
        used += size;
        return at;
    }

    public void Dispose() => gl.DeleteBuffer(buffer);
}
