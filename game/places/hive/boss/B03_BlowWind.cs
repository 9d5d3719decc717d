/*
 * Animates one pooled gust by the frame: it rolls around x, grows across that axis and loses alpha
 * until it goes back to the pool.
 */
namespace Shardwake;

/// <summary>A gust that can be seen: it whirls around its axis, widens and fades.</summary>
public sealed class B03_BlowWind : Component
{
    const float FadeRate = 0.08f, Spin = -60, Widest = 5;

    [Needed] public Renderer rend = null!;
    public float maxAlpha = 0.5f;

    float gone;

    protected override void OnSpawned()
    {
        owner.Rotate(new Vector3(Rng.Range(0f, 360), 0, 0));
        Lib.SetAlpha(rend, maxAlpha);
    }

    protected override void OnFrame()
    {
        // gone is the share of the fade that has passed: at 0.25, a maxAlpha of 0.5 shows as
        // 0.375.
        bool isOver = Clock.Advance(ref gone, FadeRate);
        Lib.SetAlpha(rend, maxAlpha * (1 - gone));
        float wide = Clock.Toward(owner.localScale.Y, Widest, 0.65f * 0.2f);
        owner.localScale = new Vector3(1, wide, wide);
        owner.Rotate(new Vector3(Spin * Clock.ticks, 0, 0));
        if (isOver) Pool.Despawn(owner);
    }
}
