namespace Shardwake;

/// <summary>A kind of scenery: its mesh, built when a scene first needs it, and what it is drawn with.</summary>
public sealed class SceneryKind(Surface surface, Func<Mesh> build)
{
    readonly Lazy<Mesh> lazy = new(build);

    public readonly Surface surface = surface;
    public Mesh mesh => lazy.Value;

    public static SceneryKind Solid(Action<MeshBuilder> part, float scale = 1) => Of(Surface.Solid, part, scale);
    public static SceneryKind Steel(Action<MeshBuilder> part, float scale = 1) => Of(Surfaces.Hull, part, scale);

    /// <summary>Built in the units of the placement tables, then brought to the size it mostly has in the world.</summary>
    public static SceneryKind Of(Surface surface, Action<MeshBuilder> part, float scale = 1) =>
        new(surface, () => new MeshBuilder("Scenery").At(default, part, size: scale * Lib.vadDistFac).Build());
}
