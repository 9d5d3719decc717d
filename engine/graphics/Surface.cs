namespace Shardwake.Engine;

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
    /// <summary>Nothing in front of it hides it. For what can be seen through, like <see cref="Glass"/>.</summary>
    public bool isOnTop { get; init; }

    public static readonly Surface Solid = new("solid");
    public static readonly Surface Glass = new("glass") { blend = Blend.Transparent };
    public static readonly Surface Light = new("light") { blend = Blend.Additive, isLit = false, isTwoSided = true };
}
