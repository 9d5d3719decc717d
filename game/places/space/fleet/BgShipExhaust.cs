/*
 * Makes a flame flicker by scaling its length and its alpha each frame with one noise value, so it
 * is brightest when it is longest.
 */
namespace Shardwake;

/// <summary>The flame of a far engine: never quite the same length.</summary>
public sealed class BgShipExhaust : Component
{
    const float Pace = 12, Shortest = 0.7f, Faintest = 0.5f;

    [Needed] public Renderer rend = null!;

    readonly PerlinValueRanged perlinValueRanged = new();
    readonly float perlinSeed = Rng.Range(0f, 255);
    float maxLength, maxAlpha;

    /// <summary>
    /// OnFrame overwrites both, so the starting values are kept here as upper limits.
    /// </summary>
    protected override void OnStarted() => (maxLength, maxAlpha) = (owner.localScale.X, rend.color.a);

    protected override void OnFrame()
    {
        float power = perlinValueRanged.Get(perlinSeed, Pace, 0, 1);
        owner.localScale = owner.localScale with { X = maxLength * Mathfx.Lerp(Shortest, 1, power) };
        Lib.SetAlpha(rend, maxAlpha * Mathfx.Lerp(Faintest, 1, power));
    }
}
