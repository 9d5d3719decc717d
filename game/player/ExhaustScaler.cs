/*
 * Stretches its object along x each frame, easing toward a multiple of the starting length that
 * the stick picks, then adding the boost.
 */
namespace Shardwake;

/// <summary>The flame answers the stick: long ahead, short backwards, and it swells in a boost.</summary>
public sealed class ExhaustScaler : Component
{
    const float LongestFlame = 6;

    [Needed] public PlayerShip playerShip = null!;

    float defaultScale, currentScale;

    protected override void OnStarted() => defaultScale = owner.localScale.X;

    protected override void OnFrame()
    {
        // A ship that is flying off counts as steering ahead.
        float steering = playerShip.despawnInitiated ? 1
            : playerShip.dirNormalized == Vector3.Zero ? playerShip.inpForce.X : playerShip.dirNormalized.X;
        var (target, rate) = steering > 0.5f ? (4 * defaultScale, 0.15f) : steering < -0.5f ? (0.25f * defaultScale, 0.4f) : (defaultScale, 0.6f);
        currentScale = Clock.Toward(currentScale, target, rate);
        // The sum is kept for the next frame, so a lasting boost adds up until the cap: a factor
        // of 1 adds four starting lengths, and six is the most.
        currentScale += 4 * defaultScale * view.entCenterHandler!.camBoostFactor;
        currentScale = Math.Min(currentScale, LongestFlame * defaultScale);
        owner.localScale = owner.localScale with { X = currentScale };
    }
}
