namespace Shardwake;

/// <summary>A flame of the Dagger: it follows the length that is asked for, and flickers.</summary>
public class BladeShip_Exhaust : Component
{
    [Needed] public Renderer rend = null!;
    public float exhaustLength = 1, scaleAdjustmentFactor = 0.4f;

    /// <summary>Share of the difference that it makes up in a tick.</summary>
    public float quickness = 0.5f;

    readonly PerlinValueRanged perlinValueRanged = new();

    protected override void OnFrame()
    {
        owner.localScale = owner.localScale with { X = Clock.Toward(owner.localScale.X, exhaustLength * scaleAdjustmentFactor, quickness) };
        Lib.SetAlpha(rend, perlinValueRanged.Get(33, 10, 0.015f, 0.25f));
    }
}
