using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>Four-cornered pieces, collected and drawn at once.</summary>
/// <typeparam name="TCorner">All that the shader is told about a corner: numbers, side by side.</typeparam>
sealed unsafe class QuadList<TCorner> : IDisposable where TCorner : unmanaged
{
    const int Most = 8192;

    static readonly ushort[] order = [0, 1, 2, 0, 2, 3];

    readonly GL gl;
    readonly StreamBuffer stream;
    readonly uint array, indices;
    readonly int[] layout;
    readonly TCorner[] corners = new TCorner[Most * 4];
    int count;

    /// <param name="layout">How many numbers go to each input of the shader.</param>
    public QuadList(GL gl, params int[] layout)
    {
        (this.gl, this.layout) = (gl, layout);
        stream = new StreamBuffer(gl, 1 << 20);
        array = gl.GenVertexArray();
        indices = gl.GenBuffer();
        gl.BindVertexArray(array);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indices);
        var all = new ushort[Most * order.Length];
        for (int i = 0; i < all.Length; i++) all[i] = (ushort)(i / order.Length * 4 + order[i % order.Length]);
        gl.BufferData<ushort>(BufferTargetARB.ElementArrayBuffer, all, BufferUsageARB.StaticDraw);
        for (uint place = 0; place < layout.Length; place++) gl.EnableVertexAttribArray(place);
    }

    public bool isEmpty => count == 0;
    public bool isFull => count == Most;

    /// <summary>The corners of one more, to be written all the way round.</summary>
    public Span<TCorner> Add() => corners.AsSpan(count++ * 4, 4);

    /// <summary>The corners of the newest.</summary>
    public Span<TCorner> last => corners.AsSpan((count - 1) * 4, 4);

    /// <summary>Draws them with the shader in use, and forgets them.</summary>
    public void Draw()
    {
        gl.BindVertexArray(array);
        int at = stream.Write<TCorner>(corners.AsSpan(0, count * 4));
        for (int place = 0; place < layout.Length; at += layout[place++] * sizeof(float))
            gl.VertexAttribPointer((uint)place, layout[place], VertexAttribPointerType.Float, false, (uint)sizeof(TCorner), (void*)at);
        gl.DrawElements(PrimitiveType.Triangles, (uint)(count * order.Length), DrawElementsType.UnsignedShort, null);
        count = 0;
    }

    public void Dispose()
    {
        stream.Dispose();
        gl.DeleteVertexArray(array);
        gl.DeleteBuffer(indices);
    }
}
