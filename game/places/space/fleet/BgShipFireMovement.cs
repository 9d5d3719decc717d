/*
 * Drives a pooled shot along its own forward axis while its alpha runs down from 1, and returns it
 * to the pool at 0.
 */
namespace Shardwake;

/// <summary>Light that shoots across the background and goes out.</summary>
public sealed class BgShipFireMovement : Component
{
    const float Speed = 140, FadeSpeed = 0.035f;

    [Needed] public Renderer rend = null!;

    float alpha = 1;

    protected override void OnFrame()
    {
        owner.position += owner.forward * (Speed * Time.delta);
        Clock.Advance(ref alpha, -FadeSpeed);
        Lib.SetAlpha(rend, alpha);
        if (alpha == 0) Pool.Despawn(owner);
    }
}
