namespace Shardwake;

/// <summary>Fires a shot after the other while the wheel spins fast.</summary>
public sealed class B01_Turret : EnemyBehaviour
{
    const float SlowestToFire = 3, PointBlank = 7;

    /// <summary>Ticks between two shots.</summary>
    static float pause => Difficulty.Pick(6, 4.2f, 3.2f);

    [Needed] public B01_Main bossMain = null!;

    float timer;

    protected override void OnFrame()
    {
        if (!Clock.CountDown(ref timer) || bossMain.state != B01_Main.Wheel || MathF.Abs(bossMain.rotateSpeed) <= SlowestToFire || IsNear(PointBlank)) return;
        bossMain.triggerShotSound = true;
        Fire();
        timer = pause;
    }
}
