namespace Shardwake;

/// <summary>Every third bit of a thread sheds a spark at the ship now and then.</summary>
public sealed class BitSparks : EnemyBehaviour
{
    const float FirstSpark = 6;

    float timer = FirstSpark;

    static float pause => Difficulty.Pick(50, 30, 50);

    protected override void OnFrame()
    {
        if (serialNumber % 3 != 1 || !isInside || !Clock.CountDown(ref timer)) return;
        Fire();
        timer = pause;
    }
}
