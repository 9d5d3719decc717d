namespace Shardwake;

/// <summary>
/// A heavy carrier on a wavy course. Hits soon set it on fire; then it goes down, and only who shoots it before it strikes
/// something gets anything for it.
/// </summary>
public sealed class MovCrasher : EnemyBehaviour
{
    const float Trigger = 0.75f;

    /// <summary>Ticks for which it burns before it falls; nothing fells it earlier.</summary>
    const float Burning = 10;

    [Needed] public CharacterMover cCon = null!;
    [Needed] public CreateObject createObjectTriggerExplosion = null!;
    [Needed] public Particles pfxSmoke = null!;

    readonly PerlinValueRanged perlinValueRanged = new();
    bool isGoingDown;
    float triggerHp, currentSpeed = 12, lifetime, idleTimer, shakeProg = 1;
    Vector3 angles = new(0, 270, 0);

    protected override void OnStarted()
    {
        triggerHp = Trigger * hpManager.enemyHP;
        hpManager.ignoreZeroHp = true;
        cCon.mask = 1 << Layers.Default | 1 << Layers.Scenery;
        cCon.touched = _ => Strike();
    }

    protected override void OnFrame()
    {
        lifetime += Clock.ticks;
        if (isGoingDown) GoDown();
        else Cruise();
        owner.eulerAngles = angles;
        cCon.Move(owner.forward * (currentSpeed * Lib.vadDistOverTimeFac * Time.delta));
    }

    void Cruise()
    {
        angles.X += MathF.Cos(lifetime * MathF.Tau / 30) * 12 * Clock.ticks;
        hpManager.enemyHP = Math.Max(hpManager.enemyHP, triggerHp);
        if (hpManager.enemyHP > triggerHp) return;
        game.rumblePresets.RumbleScorch();
        createObjectTriggerExplosion.Create();
        Sound(Sounds.Scorch);
        (isGoingDown, currentSpeed, idleTimer) = (true, 6, Burning);
    }

    void GoDown()
    {
        if (Clock.CountDown(ref idleTimer))
        {
            hpManager.ignoreZeroHp = false;
            currentSpeed += 5 * Clock.ticks;
        }
        if (!pfxSmoke.isPlaying) pfxSmoke.Play();
        Clock.Advance(ref shakeProg, -0.15f);
        angles.Z = perlinValueRanged.Get(167, 20, -60, 60) * shakeProg;
    }

    void Strike()
    {
        if (!isGoingDown)
        {
            angles.Y += 180;
            return;
        }
        hpManager.ignoreZeroHp = false;
        // who has shot it down while it burnt is paid for it
        if (hpManager.enemyHP > 0) Crash();
    }
}
