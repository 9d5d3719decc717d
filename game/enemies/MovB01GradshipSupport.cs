namespace Shardwake;

/// <summary>Comes to the aid of a boss: it glides to a node, then leaves in a wave and fires once on its way.</summary>
public sealed class MovB01GradshipSupport : EnemyBehaviour
{
    const float WaveHeight = 30 * Lib.vadDistFac;

    public bool allowShooting = true;

    /// <summary>They follow each other more closely.</summary>
    public bool isBoss05Variant;
    public float targetSpeed = 40;

    float delay, idleUntilShooting = 15, prog, sinProg, baseY;
    bool isLeaving;
    Vector3 startPos, targetPos;

    protected override void OnStarted()
    {
        startPos = owner.position;
        targetPos = Node(0) ?? startPos;
        delay = serialNumber * (isBoss05Variant ? 3 : 90 / Lib.vadTimeFac);
    }

    protected override void OnFrame()
    {
        if (stage.killBullets) hpManager.SetHealthToZero();
        if (!alive || !Clock.CountDown(ref delay)) return;
        if (isLeaving) FlyOff();
        else GlideIn();
    }

    void GlideIn()
    {
        isLeaving = Clock.Advance(ref prog, 0.2f);
        owner.position = Mathfx.Coserp(startPos, targetPos, prog);
        if (isLeaving) (prog, baseY) = (0, owner.position.Y);
    }

    void FlyOff()
    {
        Clock.Advance(ref prog, 0.05f);
        owner.position = owner.position with { Y = baseY + WaveHeight * Clock.Swing(ref sinProg, prog * 25) };
        MoveForward(Mathfx.Coserp(0.1f, targetSpeed, prog));
        if (allowShooting) FireOnce(ref idleUntilShooting);
    }
}
