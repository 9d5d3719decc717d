/*
 * Runs one cycle from 0 to 1 over and over and shows both layers from it, half a cycle apart, so
 * that one is brightest while the other is invisible.
 */
namespace Shardwake;

/// <summary>Two layers of foam that grow and fade in turn.</summary>
public sealed class FxFoam : Component
{
    const float MaxAlpha = 0.25f, CyclesPerTick = 0.012f;

    [Needed] public Renderer rendFoamLayerA = null!, rendFoamLayerB = null!;

    float size, prog;

    protected override void OnStarted()
    {
        size = rendFoamLayerA.owner.localScale.X;
        // neighbours don't breathe in step
        prog = MathF.Abs(owner.position.X + owner.position.Z) % 1;
    }

    protected override void OnFrame()
    {
        prog = (prog + CyclesPerTick * Clock.ticks) % 1;
        Show(rendFoamLayerA, prog);
        Show(rendFoamLayerB, (prog + 0.5f) % 1);
    }

    void Show(Renderer layer, float part)
    {
        // The sine is 0 at both ends, which hides the jump in size when the cycle wraps.
        Lib.SetAlpha(layer, MaxAlpha * MathF.Sin(part * MathF.PI));
        layer.owner.localScale = new Vector3(size * Mathfx.SmootherStep(0.9f, 1.01f, part));
    }
}
