/*
 * Runs a harmless drifter that turns into a timed bomb once it is hurt. Each frame it places
 * itself on its circle, rocks, breathes, and then either checks its health or burns its fuse. Wake
 * sets selfdestruct, which nothing here clears, so there is no way back.
 */
namespace Shardwake;

/// <summary>
/// Drifts in a small circle, spinning, and hurts nobody. Whoever hits it must finish it soon: it wakes, breathes faster
/// and bursts.
/// </summary>
public sealed class MovTojuBell : EnemyBehaviour
{
    const float Radius = 50 * Lib.vadDistFac, CircleSpeed = 5, Fuse = 25, BetweenPuffs = 0.8f, RockSpeed = 5.654867f / 40;

    [Needed] public Animator anim = null!;
    [Needed] public Particles pfxSys = null!;

    /// <summary>What it leaves when it bursts; it is denser on harder games.</summary>
    [Needed] public CreateObject retaliator = null!;

    bool selfdestruct, hasExhaled;
    float rotateSpeed, hpCritical, timer, timerFx, lifetime, angle;
    Vector3 originPos;

    protected override void OnStarted()
    {
        rotateSpeed = Rng.Range(3, 6);
        originPos = owner.position;
        // Taken from the health at the start: with 100 it wakes below 90, so a scratch of 10 or
        // less is forgiven.
        hpCritical = 0.9f * hpManager.enemyHP;
    }

    protected override void OnFrame()
    {
        lifetime += Clock.ticks;
        angle = (angle + CircleSpeed * Clock.ticks) % 360;
        // Reckoned from originPos each time, not added to the last place, so the circle can't
        // wander off.
        owner.position = originPos + Vector3.Transform(new Vector3(Radius, 0, 0), Turn.Euler(0, 0, angle));
        owner.Rotate(new Vector3(0, rotateSpeed * Clock.ticks, 0));
        float rock = MathF.Cos(lifetime * RockSpeed * MathF.PI / 180) * 1.6f * Clock.ticks;
        owner.eulerAngles += new Vector3(0, 0, selfdestruct ? 2 * rock : rock);
        Breathe();
        if (selfdestruct) BurnDown();
        else if (hpManager.enemyHP < hpCritical) Wake();
    }

    void Breathe()
    {
        float breath = anim.progress % 1;
        // Puffs come only in the first third of a breath; past it hasExhaled is cleared, so the
        // sound plays once a breath, however many puffs there are.
        if (breath > 0.333f) hasExhaled = false;
        else if (Clock.CountDown(ref timerFx))
        {
            pfxSys.Play();
            timerFx = BetweenPuffs;
            if (selfdestruct && !hasExhaled) Sound(Sounds.BellExhale);
            hasExhaled = true;
        }
    }

    void Wake()
    {
        (selfdestruct, timer) = (true, Fuse);
        rotateSpeed += 2;
        Sound(Sounds.BellWake);
    }

    void BurnDown()
    {
        anim.speed = MathF.Min(anim.speed + 0.25f * Clock.ticks, 2.5f);
        if (!Clock.CountDown(ref timer)) return;
        retaliator.Create();
        game.perlinHandler.PerlinShake(CameraShakes.Small);
        enmKill.countForEscapeAchievement = false;
        Crash();
    }
}
