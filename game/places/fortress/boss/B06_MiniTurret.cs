namespace Shardwake;

/// <summary>
/// Slides to its post beside the mask and fires at a ship on its side of the screen. Shot down it only sleeps for a while,
/// and leaves energy; it goes with the mask.
/// </summary>
[Order(Acts.BossParts)]
public sealed class B06_MiniTurret : EnemyBehaviour
{
    enum State { Waiting, Coming, AtPost, Breaking }

    const float SlideSpeed = 0.04f, IdleTime = 40, TrackingSpeed = 0.025f, PulsePerTick = 30, SpinPerTick = 2;

    [Needed] public Renderer rendOutlet = null!;
    [Needed] public PointLight lightSrc = null!;
    [Needed] public PerlinObjectShake objectShake = null!;
    [Needed] public OrbSpawner orbSpawner = null!;
    public Vector3 post;

    /// <summary>From 0 on: they come and go one after the other.</summary>
    public int number;

    static float betweenShots => Difficulty.Pick(34, 32, 24);

    State state;
    float baseHp, timer, prog, pulse, power;
    Vector3 startPos;

    bool isAsleep => hpManager.invulTimer > 1;

    protected override void OnStarted()
    {
        startPos = owner.position;
        baseHp = hpManager.enemyHP;
    }

    public void ComeIn()
    {
        if (state == State.Waiting) (state, timer) = (State.Coming, number * 2.5f);
    }

    /// <summary>With the mask: all burst at once, then go one after the other.</summary>
    public void Break()
    {
        (state, timer) = (State.Breaking, 1 + number * 10);
        hpManager.isInvulnerable = true;
        objectShake.ObjectShakePreset(owner, ObjectShakes.Convulsion);
        Explode();
    }

    protected override void OnFrame()
    {
        bool mayAct = Clock.CountDown(ref timer);
        switch (state)
        {
            case State.Coming when mayAct:
                if (Clock.Advance(ref prog, SlideSpeed)) (state, timer) = (State.AtPost, betweenShots / 2);
                owner.position = Mathfx.Sinerp(startPos, post, prog);
                break;
            case State.AtPost:
                if (hpManager.enemyHP <= 0) FallAsleep();
                else if (!isAsleep) Aim(mayAct);
                break;
            case State.Breaking when mayAct:
                Explode();
                owner.active = false;
                break;
        }
        Glow();
    }

    void FallAsleep()
    {
        Explode();
        objectShake.ObjectShakePreset(owner, ObjectShakes.Faint);
        orbSpawner.active = true;
        (hpManager.enemyHP, hpManager.invulTimer) = (baseHp, IdleTime);
    }

    void Explode()
    {
        Pool.Spawn(EffectTemplates.Explosion, owner.position);
        Sound(Sounds.ExplosionMedium);
        game.rumblePresets.RumbleScorch();
    }

    /// <summary>Only at a ship that is between it and the other edge.</summary>
    void Aim(bool mayAct)
    {
        if (target is not { } ship || owner.position.Y > entCenter.position.Y != ship.position.Y < owner.position.Y) return;
        TurnTowards(ship.position, TrackingSpeed);
        if (!mayAct) return;
        Fire();
        timer = betweenShots;
    }

    void Glow()
    {
        power = Math.Clamp(power + (state == State.AtPost && !isAsleep ? 0.2f : -0.2f) * Clock.ticks, 0, 1);
        float wave = Clock.Swing(ref pulse, PulsePerTick);
        rendOutlet.color = Color.White * (0.35f + power * (0.75f + 0.2f * wave));
        (lightSrc.range, lightSrc.intensity) = (7 * power, 1.2f + 0.3f * wave);
        rendOutlet.owner.Rotate(new Vector3(0, 0, SpinPerTick * Clock.ticks));
    }
}
