/*
 * Delays a piece by its number, then moves it down at a speed that grows frame by frame up to a
 * limit, while it spins.
 */
namespace Shardwake;

/// <summary>Scrap: it waits for its turn, then falls ever faster.</summary>
public sealed class WastePiece : EnemyBehaviour
{
    const float Wait = 1.05f, Gain = 4 * Lib.vadDistOverTimeFac, Fastest = 90, SpinPerSecond = 80;

    float ySpeed, timer;

    protected override void OnStarted()
    {
        ySpeed = Rng.Range(2, 4) * Lib.vadDistFac;
        // Piece 0 has no wait, piece 15 waits 15.75 ticks, so a burst comes down as a stream.
        timer = serialNumber * Wait;
    }

    protected override void OnFrame()
    {
        if (!Clock.CountDown(ref timer)) return;
        ySpeed = Math.Min(Fastest, ySpeed + Gain * Time.delta);
        owner.position -= new Vector3(0, ySpeed * Clock.ticks, 0);
        owner.RotateInWorld(Vector3.UnitY, SpinPerSecond * Time.delta);
    }
}
