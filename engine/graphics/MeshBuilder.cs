namespace Shardwake.Engine;

/// <summary>
/// The model maker's kit: choose a paint, add shapes, repeat parts. Models look along +z with +y up. Every shape turns
/// its faces outwards by itself, whichever way its points were given.
/// </summary>
public sealed partial class MeshBuilder(string name)
{
    readonly record struct Face(Vector3 a, Vector3 b, Vector3 c, Color color, float glow)
    {
        /// <summary>It shows where the whole model is seen from so many to so many pixels large.</summary>
        public float leastSize { get; init; }
        public float endSize { get; init; } = float.PositiveInfinity;

        public Vector3 cross => Vector3.Cross(b - a, c - a);

        public Face flipped => this with { b = c, c = b };

        public Face Moved(in Matrix4x4 to)
        {
            var moved = this with { a = Vector3.Transform(a, to), b = Vector3.Transform(b, to), c = Vector3.Transform(c, to) };
            return to.GetDeterminant() < 0 ? moved.flipped : moved;
        }
    }

    readonly List<Face> faces = [];
    (Color color, float glow) paint = (Color.White, 0);

    /// <summary>Where the newest shape or part begins: small details go onto it.</summary>
    int newest;

    /// <summary>For all that follows. Glow is how much it shines by itself; over 1 it blooms.</summary>
    public MeshBuilder Paint(Color color, float glow = 0)
    {
        paint = (color, glow);
        return this;
    }

    public MeshBuilder Paint(uint rgb, float glow = 0) => Paint(Color.Hex(rgb), glow);

    /// <summary>A part built around the origin and put somewhere else. Paint chosen inside a part stays inside.</summary>
    public MeshBuilder At(Vector3 at, Action<MeshBuilder> part, Vector3 turn = default, float size = 1) =>
        Copy(part, Matrix4x4.CreateScale(size) * Matrix4x4.CreateFromQuaternion(Turn.Euler(turn)) * Matrix4x4.CreateTranslation(at));

    /// <summary>A part whose z axis lies along x.</summary>
    public MeshBuilder AlongX(Action<MeshBuilder> part) => At(default, part, turn: new(0, 90, 0));

    /// <summary>A part whose z axis stands up.</summary>
    public MeshBuilder AlongY(Action<MeshBuilder> part) => At(default, part, turn: new(-90, 0, 0));

    /// <summary>The part and its image on the other side: right and left, or above and below.</summary>
    public MeshBuilder Mirror(Action<MeshBuilder> part, bool isUpright = false) =>
        Copy(part, Matrix4x4.Identity, isUpright ? Matrix4x4.CreateScale(1, -1, 1) : Matrix4x4.CreateScale(-1, 1, 1));

    /// <summary>Repeats the part around the z axis.</summary>
    public MeshBuilder Around(int count, Action<MeshBuilder> part) =>
        Copy(part, [.. Enumerable.Range(0, count).Select(i => Matrix4x4.CreateRotationZ(i * MathF.Tau / count))]);

    /// <summary>Repeats the part in a row.</summary>
    public MeshBuilder Row(int count, Vector3 step, Action<MeshBuilder> part) =>
        Copy(part, [.. Enumerable.Range(0, count).Select(i => Matrix4x4.CreateTranslation(step * i))]);

    /// <summary>A finished model as a part of this one.</summary>
    public MeshBuilder Model(Mesh model)
    {
        newest = faces.Count;
        float endSize = float.PositiveInfinity;
        for (var part = model; part != null; endSize = part.leastSize, part = part.coarse)
            for (int i = 0; i < part.indices.Length; i += 3)
            {
                Vertex a = part.vertices[part.indices[i]], b = part.vertices[part.indices[i + 1]], c = part.vertices[part.indices[i + 2]];
                faces.Add(new Face(a.position, b.position, c.position, c.color, c.glow) { leastSize = part.leastSize, endSize = endSize });
            }
        return this;
    }

    /// <summary>Builds parts that differ by their number.</summary>
    public MeshBuilder Each(int count, Action<MeshBuilder, int> part) => Copy(m =>
    {
        for (int i = 0; i < count; i++) part(m, i);
    }, Matrix4x4.Identity);

    /// <summary>Turns all that has been built so far.</summary>
    public MeshBuilder Turned(Quaternion by) => Move(Matrix4x4.CreateFromQuaternion(by));

    public MeshBuilder Turned(float x, float y, float z) => Turned(Turn.Euler(x, y, z));

    /// <summary>Stretches all that has been built so far.</summary>
    public MeshBuilder Sized(float by) => Move(Matrix4x4.CreateScale(by));

    /// <summary>Bends the newest part by moving each of its corners.</summary>
    public MeshBuilder Shaped(Func<Vector3, Vector3> move)
    {
        for (int i = newest; i < faces.Count; i++)
            faces[i] = faces[i] with { a = move(faces[i].a), b = move(faces[i].b), c = move(faces[i].c) };
        return this;
    }

    /// <summary>Colours the newest part by place and direction: snow on what is level, soot at the foot.</summary>
    public MeshBuilder Tinted(Func<Vector3, Vector3, Color> color)
    {
        for (int i = newest; i < faces.Count; i++)
            faces[i] = faces[i] with { color = color((faces[i].a + faces[i].b + faces[i].c) / 3, Vector3.Normalize(faces[i].cross)) };
        return this;
    }

    /// <summary>Turns the newest part's faces inwards: tunnels and backdrops seen from within.</summary>
    public MeshBuilder Inside()
    {
        for (int i = newest; i < faces.Count; i++) faces[i] = faces[i].flipped;
        return this;
    }

    /// <summary>Only where the whole model is seen so large, in pixels.</summary>
    void Show(int start, float leastSize, float endSize = float.PositiveInfinity)
    {
        for (int i = start; i < faces.Count; i++) faces[i] = faces[i] with { leastSize = leastSize, endSize = endSize };
    }

    MeshBuilder Move(in Matrix4x4 to, int start = 0)
    {
        for (int i = start; i < faces.Count; i++) faces[i] = faces[i].Moved(to);
        return this;
    }

    MeshBuilder Copy(Action<MeshBuilder> part, params ReadOnlySpan<Matrix4x4> places)
    {
        int start = faces.Count;
        var before = paint;
        part(this);
        paint = before;
        var made = faces[start..];
        faces.RemoveRange(start, made.Count);
        foreach (var place in places)
            foreach (var face in made) faces.Add(face.Moved(place));
        newest = start;
        return this;
    }
}
