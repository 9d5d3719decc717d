using System.Collections;

namespace Shardwake;

/// <summary>
/// A giant that lies under the sand, breaks out ahead of the ship, crawls along with it and digs itself in again. Only its
/// five eyes can be hurt; without them it dies.
/// </summary>
public sealed class MovOhmu : EnemyBehaviour
{
    public const string OnHold = "OnHold", DigOut = "DigOut", Crawl = "Move", DigIn = "DigIn", Dead = "Die";

    enum State { Buried, Stirring, DiggingOut, Crawling, Gone }

    /// <summary>Written distances ahead of the rail at which it stirs, breaks out, and has run far enough.</summary>
    const float StirAt = 1000, BreakOutAt = 500, LeaveAt = 200;
    const float CrawlSpeed = 20, ArmedTicks = 20, UnarmedTicks = 40;

    [Needed] public Animator anim = null!;
    [Needed] public MovOhmuClaws ohmuClaws = null!;
    [Needed] public PerlinObjectShake objShake = null!;

    /// <summary>Where dust flies while it digs, and its weak points.</summary>
    [Needed] public SceneObject DigOutPfxPos = null!;
    [Needed] public Enm_Kill[] eyes = null!;
    public OrbSpawner[] orbSpawners = [];

    State state;
    float timer, fxTimer, crawled;

    static float rail => entCenter.position.X;

    protected override void OnCreated()
    {
        base.OnCreated();
        enmKill.lastAct = Die;
    }

    /// <summary>It crawls away from whoever flies behind it.</summary>
    protected override void OnStarted() => owner.eulerAngles = new Vector3(0, 90, 0);

    protected override void OnFrame()
    {
        float ahead = (owner.position.X - rail) / Lib.vadDistFac;
        bool isDigging = state is State.Stirring or State.DiggingOut || anim.state == DigIn && anim.progress < 0.8f;
        if (isDigging) ThrowDust(SandTemplates.Burst);
        else if (state == State.Crawling) ThrowDust(SandTemplates.Wake);
        switch (state)
        {
            case State.Buried when ahead < StirAt:
                state = State.Stirring;
                Sound(Sounds.Rumble);
                game.perlinHandler.PerlinShake(CameraShakes.Quake);
                game.rumblePresets.RumbleOhmuDigout();
                break;
            case State.Stirring when ahead < BreakOutAt:
                state = State.DiggingOut;
                anim.Play(DigOut);
                Sound(Sounds.Growl);
                game.perlinHandler.PerlinShake(CameraShakes.LongFaint);
                ohmuClaws.enableShooting = true;
                break;
            case State.DiggingOut when anim.state == Crawl:
                state = State.Crawling;
                break;
            case State.Crawling:
                Run(ahead);
                break;
        }
        if (eyes.All(eye => eye.deathExecuted) && state != State.Gone) hpManager.SetHealthToZero();
    }

    void ThrowDust(Template dust)
    {
        if (!Clock.CountDown(ref fxTimer)) return;
        Pool.Spawn(dust, DigOutPfxPos.position + new Vector3(Rng.Range(-4f, 4), 0, Rng.Range(-1f, 1)));
        fxTimer = Rng.Range(1, 1.5f);
    }

    void Run(float ahead)
    {
        if (Clock.CountDown(ref timer))
        {
            ohmuClaws.enableShooting = !ohmuClaws.enableShooting;
            timer = ohmuClaws.enableShooting ? ArmedTicks : UnarmedTicks;
        }
        MoveForward(CrawlSpeed);
        if (anim.progress - crawled >= 1)
        {
            crawled = MathF.Floor(anim.progress);
            Sound(Sounds.Slither);
            game.rumblePresets.RumbleOhmuCrawl();
        }
        if (ahead > LeaveAt) Leave();
    }

    /// <summary>Who still has an eye gets away, and whoever waits for it may come.</summary>
    void Leave()
    {
        state = State.Gone;
        anim.Play(DigIn);
        ohmuClaws.enableShooting = false;
        Sound(Sounds.Dig);
        game.perlinHandler.PerlinShake(CameraShakes.LongFaint);
        game.rumblePresets.RumbleOhmuDigin();
        if (spawnerScript is { } group) group.activateConnectedChildSpawners = true;
    }

    /// <summary>It rears up, falls, and lies there until the ship has passed.</summary>
    IEnumerator Die()
    {
        anim.Play(Dead);
        Sound(Sounds.Pain);
        game.perlinHandler.PerlinShake(CameraShakes.Small);
        yield return Wait.Until(() => anim.progress > 0.5f);

        foreach (var spray in orbSpawners) spray.active = true;
        Sound(Sounds.ExplosionRock);
        game.rumblePresets.RumbleOhmuDie();
        game.perlinHandler.PerlinShake(CameraShakes.Large);
        objShake.ObjectShakePreset(owner, ObjectShakes.Medium);
        ui.achBoxManager.TriggerAchievement(Achievements.GreatWorm);
        if (spawnerScript is { } group) group.activateConnectedChildSpawners = true;
        while (isInside)
        {
            if (anim.progress < 1) ThrowDust(SandTemplates.Burst);
            yield return null;
        }
    }
}
