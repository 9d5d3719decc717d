namespace Shardwake;

/// <summary>A light or a surface that wanders restlessly between two alphas.</summary>
public sealed class Flicker : Component
{
    [Needed] public Renderer rend = null!;
    public float alphaSeed, alphaSpeed = 20, alphaMin, alphaMax = 1;

    readonly PerlinValueRanged noise = new();

    protected override void OnFrame() => Lib.SetAlpha(rend, noise.Get(alphaSeed, alphaSpeed, alphaMin, alphaMax));
}
