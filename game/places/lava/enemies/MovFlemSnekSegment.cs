namespace Shardwake;

/// <summary>A burning piece of the tail: it follows the head's arc when its turn has come.</summary>
public sealed class MovFlemSnekSegment : Component
{
    const float Gap = 0.9f, SpinPerTick = 15, BurstGap = 0.65f, FirstRoll = -45;

    [Needed] public MovFlemSnekTailManager parentManager = null!;
    [Needed] public Particles pfxFire = null!;
    [Needed] public Template explosion = null!;

    /// <summary>Its place in the tail, from 0.</summary>
    public int serialNumber;
    public float flemsnekSpeed = 0.043f;

    float timer, prog, roll, burstTimer;

    /// <summary>It has landed, or burst.</summary>
    public bool isOver => prog == 1 || !owner.active;

    protected override void OnStarted()
    {
        timer = (serialNumber + 2) * Gap;
        burstTimer = serialNumber * BurstGap;
        roll = serialNumber * FirstRoll;
    }

    protected override void OnFrame()
    {
        if (parentManager.doKill)
        {
            if (Clock.CountDown(ref burstTimer)) Burst();
            return;
        }
        if (!Clock.CountDown(ref timer) || prog == 1) return;
        if (!pfxFire.isPlaying) pfxFire.Play();
        if (Clock.Advance(ref prog, flemsnekSpeed)) pfxFire.Stop();
        roll += SpinPerTick * Clock.ticks;
        owner.position = parentManager.arc.At(prog);
        owner.eulerAngles = parentManager.arc.Angles(prog) with { Z = roll };
    }

    void Burst()
    {
        Pool.Spawn(explosion, owner.position);
        owner.active = false;
    }
}
