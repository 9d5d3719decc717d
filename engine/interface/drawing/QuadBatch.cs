using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>Flat four-cornered pieces of an atlas, collected and drawn at once. Points are in pixels from the bottom left.</summary>
sealed unsafe class QuadBatch : IDisposable
{
    const string VertexCode = """
        #version 330 core
        layout(location = 0) in vec2 place;
        layout(location = 1) in vec3 cell;
        layout(location = 2) in vec4 tint;
        uniform vec2 pixel;
        out vec3 at;
        out vec4 color;
        void main()
        {
            at = cell;
            color = vec4(tint.rgb * tint.a, tint.a);
            gl_Position = vec4(place * pixel - 1.0, 0.0, 1.0);
        }
        """;

    const string PixelCode = """
        #version 330 core
        in vec3 at;
        in vec4 color;
        uniform sampler2DArray atlas;
        out vec4 result;
        void main() { result = texture(atlas, at) * color; }
        """;

    [StructLayout(LayoutKind.Sequential)]
    struct Corner
    {
        public Vector2 place;
        public Vector3 cell;
        public uint tint;
    }

    readonly GL gl;
    readonly Atlas atlas;
    readonly uint program, shape, corners, order;
    readonly int pixel;
    Corner[] list = new Corner[4096];
    int count, orderedQuads;

    public QuadBatch(GL gl, Atlas atlas)
    {
        (this.gl, this.atlas) = (gl, atlas);
        program = gl.CreateProgram();
        Attach(ShaderType.VertexShader, VertexCode);
        Attach(ShaderType.FragmentShader, PixelCode);
        gl.LinkProgram(program);
        pixel = gl.GetUniformLocation(program, "pixel");
        shape = gl.GenVertexArray();
        corners = gl.GenBuffer();
        order = gl.GenBuffer();
        gl.BindVertexArray(shape);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, corners);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, order);
        uint stride = (uint)sizeof(Corner);
        gl.VertexAttribPointer(0, 2, VertexAttribPointerType.Float, false, stride, (void*)0);
        gl.VertexAttribPointer(1, 3, VertexAttribPointerType.Float, false, stride, (void*)8);
        gl.VertexAttribPointer(2, 4, VertexAttribPointerType.UnsignedByte, true, stride, (void*)20);
        for (uint i = 0; i < 3; i++) gl.EnableVertexAttribArray(i);
        gl.BindVertexArray(0);
        atlas.clearing += Flush;
    }

    /// <summary>The area's size in pixels.</summary>
    public Vector2 area { get; set; }

    public static uint Pack(Color color) =>
        Byte(color.r) | Byte(color.g) << 8 | Byte(color.b) << 16 | Byte(color.a) << 24;

    /// <summary>Corners all the way round, each with its place in the atlas.</summary>
    public void Add(Vector2 a, Vector2 atA, Vector2 b, Vector2 atB, Vector2 c, Vector2 atC, Vector2 d, Vector2 atD, int layer, uint tint)
    {
        if (count + 4 > list.Length) Array.Resize(ref list, list.Length * 2);
        list[count++] = new Corner { place = a, cell = new(atA, layer), tint = tint };
        list[count++] = new Corner { place = b, cell = new(atB, layer), tint = tint };
        list[count++] = new Corner { place = c, cell = new(atC, layer), tint = tint };
        list[count++] = new Corner { place = d, cell = new(atD, layer), tint = tint };
    }

    /// <summary>The last two corners of the newest piece fade out.</summary>
    public void Soften() => list[count - 1].tint = list[count - 2].tint &= 0xffffff;

    public void Flush()
    {
        if (count == 0) return;
        gl.UseProgram(program);
        gl.Uniform2(pixel, 2 / area.X, 2 / area.Y);
        gl.ActiveTexture(TextureUnit.Texture0);
        atlas.Bind();
        gl.BindVertexArray(shape);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, corners);
        gl.BufferData<Corner>(BufferTargetARB.ArrayBuffer, list.AsSpan(0, count), BufferUsageARB.StreamDraw);
        if (count / 4 > orderedQuads) OrderCorners(list.Length / 4);
        gl.DrawElements(PrimitiveType.Triangles, (uint)(count / 4 * 6), DrawElementsType.UnsignedInt, null);
        gl.BindVertexArray(0);
        count = 0;
    }

    public void Dispose()
    {
        gl.DeleteProgram(program);
        gl.DeleteVertexArray(shape);
        gl.DeleteBuffer(corners);
        gl.DeleteBuffer(order);
    }

    void OrderCorners(int quads)
    {
        orderedQuads = quads;
        var indices = new uint[quads * 6];
        ReadOnlySpan<uint> two = [0, 1, 2, 0, 2, 3];
        for (int i = 0; i < indices.Length; i++) indices[i] = (uint)(i / 6 * 4) + two[i % 6];
        gl.BufferData<uint>(BufferTargetARB.ElementArrayBuffer, indices, BufferUsageARB.StaticDraw);
    }

    void Attach(ShaderType type, string code)
    {
        uint shader = gl.CreateShader(type);
        gl.ShaderSource(shader, code);
        gl.CompileShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0) throw new NotSupportedException(gl.GetShaderInfoLog(shader));
        gl.AttachShader(program, shader);
        gl.DeleteShader(shader);
    }

    static uint Byte(float share) => (uint)(Math.Clamp(share, 0, 1) * 255 + 0.5f);
}
