namespace Shardwake;

/// <summary>Drifts in before the ship's nose, stops there, and tumbles until it bursts.</summary>
public sealed class MovTutAsteroid : EnemyBehaviour
{
    const float StopsAt = 500 * Lib.vadDistFac, Speed = 24;

    protected override void OnFrame()
    {
        if (owner.position.X > entCenter.position.X + StopsAt) Move(-Vector3.UnitX, Speed);
        owner.localEulerAngles += new Vector3(0.5f, 0.3f, 0.7f) * Clock.ticks;
    }
}
