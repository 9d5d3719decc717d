/*
 * Builds a graphics program from embedded GLSL text and sets its uniforms. The constructor
 * compiles a vertex and a fragment stage, links them and ties the Frame block to binding point 0.
 * After that, Use has to come before Set, because OpenGL writes a uniform to the program that is
 * current.
 */
using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>A program for the graphics card.</summary>
sealed class Shader : IDisposable
{
    readonly GL gl;
    readonly uint program;
    readonly Dictionary<string, int> places = [];

    /// <summary>From the .glsl file of that name, which may leave the corners to another one.</summary>
    /// <param name="options">Switch on parts of the file.</param>
    public Shader(GL gl, string name, string? corners = null, params string[] options)
    {
        this.gl = gl;
        program = gl.CreateProgram();
        // GLSL wants #version first, so the options follow it: "HAZE" becomes "#define HAZE" in
        // both stages, ahead of the frame text and the file itself.
        string shared = string.Concat(options.Select(option => $"#define {option}\n")) + Read("frame");
        uint vertex = Compile(name, ShaderType.VertexShader, "#version 330 core\n#define VERTEX\n" + shared + Read(corners ?? name));
        uint fragment = Compile(name, ShaderType.FragmentShader, "#version 330 core\n#define FRAGMENT\n" + shared + Read(name));
        gl.LinkProgram(program);
        if (gl.GetProgram(program, ProgramPropertyARB.LinkStatus) == 0)
            throw new NotSupportedException($"The graphics driver can't use {name}: {gl.GetProgramInfoLog(program)}");
        gl.DeleteShader(vertex);
        gl.DeleteShader(fragment);
        uint block = gl.GetUniformBlockIndex(program, "Frame");
        // The largest uint is OpenGL's answer when the linked program has no active block of that
        // name.
        if (block != uint.MaxValue) gl.UniformBlockBinding(program, block, 0);
    }

    public void Use() => gl.UseProgram(program);

    public void Set(string name, int value) => gl.Uniform1(Place(name), value);
    public void Set(string name, float value) => gl.Uniform1(Place(name), value);
    public void Set(string name, Vector2 value) => gl.Uniform2(Place(name), value);
    public void Set(string name, Vector4 value) => gl.Uniform4(Place(name), value);

    public void Dispose() => gl.DeleteProgram(program);

    int Place(string name)
    {
        // A name the program doesn't use gives -1. That is remembered too, and OpenGL ignores
        // writes to -1, so setting it does nothing.
        if (!places.TryGetValue(name, out int place)) places[name] = place = gl.GetUniformLocation(program, name);
        return place;
    }

    uint Compile(string name, ShaderType type, string source)
    {
        uint shader = gl.CreateShader(type);
        gl.ShaderSource(shader, source);
        gl.CompileShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
            throw new NotSupportedException($"The graphics driver can't use {name}: {gl.GetShaderInfoLog(shader)}");
        gl.AttachShader(program, shader);
        return shader;
    }

    static string Read(string name)
    {
        // Resources are found by their exact name, such as "sky.glsl"; without one the stream is
        // null and StreamReader throws.
        using var reader = new StreamReader(typeof(Shader).Assembly.GetManifestResourceStream(name + ".glsl")!);
        return reader.ReadToEnd();
    }
}
