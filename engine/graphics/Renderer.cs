namespace Shardwake.Engine;

public enum Blend { Solid, Transparent, Additive }

/// <summary>How a surface takes light. Shared by reference: what looks alike is drawn together.</summary>
public sealed record Surface(string name)
{
    public Blend blend { get; init; } = Blend.Solid;
    public Picture? picture { get; init; }
    /// <summary>On a mesh, the length that the picture covers before it repeats.</summary>
    public float pictureSize { get; init; } = 1;
    public bool isLit { get; init; } = true;
    public bool isFogged { get; init; } = true;
    public bool isTwoSided { get; init; }

    public static readonly Surface Solid = new("solid");
    public static readonly Surface Glass = new("glass") { blend = Blend.Transparent };
    public static readonly Surface Light = new("light") { blend = Blend.Additive, isLit = false, isTwoSided = true };
}

/// <summary>Something to see. All of its colours are its own; they never touch another object.</summary>
public abstract class Renderer : Component
{
    public Surface surface = Surface.Solid;

    /// <summary>Multiplies the surface's colours; its alpha counts on transparent and additive surfaces.</summary>
    public Color color = Color.White;

    /// <summary>Added light: a hit flash, a charging core.</summary>
    public Color emission = Color.Black;

    public Vector2 pictureOffset;

    internal int slot;

    /// <summary>In the world, also while it is switched off.</summary>
    public abstract Bounds bounds { get; }

    protected internal override void OnEnabled() => World.current.visuals.Add(this);
    protected internal override void OnDisabled() => World.current.visuals.Remove(this);
}

public sealed class MeshRenderer(Mesh mesh) : Renderer
{
    public Mesh mesh = mesh;

    public override Bounds bounds => mesh.bounds.Transform(owner.worldMatrix);
}

/// <summary>A flat picture, or a soft glow when it has none. It turns to the camera unless told not to.</summary>
public sealed class SpriteRenderer : Renderer
{
    public Vector2 size = Vector2.One;
    public bool facesCamera = true;

    public SpriteRenderer() => surface = Surface.Light;

    public override Bounds bounds => new(owner.position, owner.worldScale * new Vector3(size / 2, 0));
}

/// <summary>A band of light through points in the world: laser, tether, rail.</summary>
public sealed class BeamRenderer : Renderer
{
    public Vector3[] points = [];
    public float width = 0.1f;

    public BeamRenderer() => surface = Surface.Light;

    public override Bounds bounds => points.Length == 0
        ? new(owner.position, Vector3.Zero)
        : Bounds.Between(points.Aggregate(Vector3.Min), points.Aggregate(Vector3.Max));
}

/// <summary>The light that a moving object leaves behind.</summary>
public sealed class TrailRenderer : Renderer
{
    public float width = 0.1f, seconds = 0.3f;
    public bool isEmitting = true;

    public TrailRenderer() => surface = Surface.Light;

    public override Bounds bounds => new(owner.position, new Vector3(width));
}

/// <summary>Letters that stand in the world.</summary>
public sealed class TextRenderer : Renderer
{
    public string text = "";
    public float size = 1;

    public override Bounds bounds => new(owner.position, new Vector3(size * text.Length / 4, size / 2, 0));
}
