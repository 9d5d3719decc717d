using System.Collections;

namespace Shardwake;

/// <summary>A far ship's gun: bursts of five at odd times, for as long as somebody can see it.</summary>
public sealed class BgShipFireEmitter : Component
{
    const int Burst = 5;
    const float SecondsBetweenShots = 0.05f, Sight = 5000 * Lib.vadDistFac;

    [Needed] public Template bgShotObject = null!;

    protected override void OnStarted() => StartRoutine(Fire());

    IEnumerator Fire()
    {
        yield return Wait.Until(() => Passed > -Sight);
        while (Passed < Sight || view.cutsceneActive)
        {
            yield return Wait.Seconds(Rng.Range(8f, 55) / Lib.vadTimeFac);
            for (int i = 0; i < Burst; i++)
            {
                Pool.Spawn(bgShotObject, owner.position, owner.rotation);
                yield return Wait.Seconds(SecondsBetweenShots);
            }
        }
    }

    /// <summary>How far the rail is past it.</summary>
    float Passed => view.linkedEntCenter!.position.X - owner.position.X;
}
