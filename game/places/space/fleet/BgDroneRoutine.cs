namespace Shardwake;

/// <summary>Flies straight ahead, bobs, and is gone when it has come far enough and nobody sees it.</summary>
public sealed class BgDroneRoutine : Component
{
    const float Speed = 10 * Lib.vadDistOverTimeFac, DistanceMax = 195;

    readonly float sineSpeed = Rng.Range(18f, 21), sineMax = Rng.Range(59f, 64) * Lib.vadDistFac;
    float sineProg = Rng.Range(0f, 360), distanceCovered, baseY;

    protected override void OnStarted() => baseY = owner.position.Y;

    protected override void OnFrame()
    {
        distanceCovered += Speed * Time.delta;
        var at = owner.position + owner.forward * (Speed * Time.delta);
        owner.position = at with { Y = baseY + sineMax * Clock.Swing(ref sineProg, sineSpeed) };
        if (distanceCovered >= DistanceMax && !BgDroneHandler.IsSeen(owner)) Pool.Despawn(owner);
    }
}
