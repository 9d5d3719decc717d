namespace Shardwake;

/// <summary>Tumbles up and down beside the way. It launches two missiles at a time on medium, four on hard, none on easy.</summary>
public sealed class MovMissileFloater : EnemyBehaviour
{
    const float SwingPerTick = 9, TumblePerTick = 10;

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
        float speed = (isWideVariant ? 55 : 35) * Clock.Swing(ref swing, SwingPerTick) * direction;
        owner.position += new Vector3(0, speed * Lib.vadDistOverTimeFac * Time.delta, 0);
        if (!Clock.CountDown(ref timer)) return;
        for (int launcher = 0; launcher < ByDifficulty(0, 2, 4); launcher++) Fire(launcher);
        timer = shotIdle;
    }
}
