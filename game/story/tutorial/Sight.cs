namespace Shardwake;

/// <summary>What the simulator imagines behind the glass of its tunnel.</summary>
/// <param name="line">It comes with the lesson for which Ziri says this.</param>
/// <param name="light">It falls on the lesson, too.</param>
public sealed record Sight(int line, AmbientSetupClass light, Sky sky, params Sight.Thing[] things)
{
    /// <summary>Things pass, and come again; what is far too large for that stands still.</summary>
    /// <param name="at">From the middle of the field.</param>
    public sealed record Thing(Func<SceneObject> build, Vector3 at, float size = 1, Vector3 turn = default)
    {
        public bool stands { get; init; }

        /// <summary>How much is left of its light, where its lamps would draw the eye.</summary>
        public float shade { get; init; } = 1;

        /// <summary>Degrees a tick.</summary>
        public Vector3 spin { get; init; }

        public Thing(Mesh mesh, Vector3 at, float size = 1, Vector3 turn = default, Surface? surface = null)
            : this(() => new SceneObject(mesh.name).Add(new MeshRenderer(mesh) { surface = surface ?? Surfaces.Hull }), at, size, turn) { }
    }
}
