namespace Shardwake;

/// <summary>Tumbles up and down beside the way. It launches two missiles at a time on medium, four on hard, none on easy.</summary>
public sealed class MovMissileFloater : EnemyBehaviour
{
    const float SwingPerTick = 9, TumblePerTick = 10;

    /// <summary>Its missiles are fastest at the end.</summary>
    const float PointBlank = 6;

    public bool isWideVariant;
    public float shotIdle = 40;

    int direction;
    float timer, swing = 90;

    protected override void OnStarted()
    {
        timer = shotIdle;
        direction = WayToNode();
    }

    protected override void OnFrame()
    {
        owner.Rotate(new Vector3(TumblePerTick * Clock.ticks, 0, 0));
        Move(Vector3.UnitY, (isWideVariant ? 55 : 35) * direction * Clock.Swing(ref swing, SwingPerTick));
        if (!Clock.CountDown(ref timer) || IsNear(PointBlank)) return;
        for (int launcher = 0; launcher < Difficulty.Pick(0, 2, 4); launcher++) Fire(launcher);
        timer = shotIdle;
    }
}
