namespace Shardwake.Engine;

/// <summary>Something to see. All of its colours are its own; they never touch another object.</summary>
public abstract class Renderer : Component
{
    public Surface surface = Surface.Solid;

    /// <summary>Multiplies the surface's colours; its alpha counts on transparent and additive surfaces.</summary>
    public Color color = Color.White;

    /// <summary>Added light: a hit flash, a charging core.</summary>
    public Color emission = Color.Black;

    public Vector2 pictureOffset;

    /// <summary>Both in one, for those that are made of quads.</summary>
    private protected Color light => color + emission.WithAlpha(0);

    internal int slot;

    /// <summary>Later ones lie over earlier ones that are equally far.</summary>
    internal int arrival;

    /// <summary>In the world, also while it is switched off.</summary>
    public abstract Bounds bounds { get; }

    /// <summary>Where it is in front of or behind other things one can see through.</summary>
    internal virtual Vector3 middle => owner.position;

    /// <summary>Those that are made of quads add them here.</summary>
    internal virtual void Draw(QuadPass quads) { }

    protected internal override void OnEnabled() => World.current.visuals.Add(this);
    protected internal override void OnDisabled() => World.current.visuals.Remove(this);
}
