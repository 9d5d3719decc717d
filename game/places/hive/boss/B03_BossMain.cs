namespace Shardwake;

/// <summary>
/// The mouth, which has the health of the whole wall. On command it hurls maggots, breathes out fans of shots, or blows
/// the ship back.
/// </summary>
[Order(Acts.BossParts)]
public sealed class B03_BossMain : EnemyBehaviour
{
    public const string Idle = "Idle", OpenStart = "OpenStart", OpenLoop = "OpenLoop", OpenEnd = "OpenEnd", Pain = "Pain", Killed = "Killed", SetOpen = "setOpen";

    enum State { Idle, Hurling, Spreading, Blowing, Dead }

    const float BetweenMaggots = 0.9f, BetweenShots = 4, BlowTime = 23, BetweenGusts = 12, BetweenBlown = 1.5f, Rest = 10, Wind = -1.8f, Tilt = 10;

    /// <summary>The shares of its pain and of its death at which its jaws are as wide as when they stand open.</summary>
    const float WideInPain = 0.107f, WideInDeath = 0.028f;

    [Needed] public Animator anim = null!;
    [Needed] public Template maggotPrefab = null!, blowWind = null!;
    [Needed] public SceneObject maggotSpawnPos = null!, muzzle = null!;
    [Needed] public Particles pfxSpit = null!, pfxBlowWind = null!, pfxBleed = null!, pfxBgSporeSwarm = null!;

    /// <summary>Light in its throat, while it can be hurt.</summary>
    [Needed] public Renderer glow = null!;
    [Needed] public PointLight lamp = null!;

    [Needed] public OrbSpawner orbSpawnerA = null!, orbSpawnerB = null!;

    /// <summary>How often it opens for each command.</summary>
    public int maggotTimes = 3, shotTimes = 3;

    State state;
    string heard = "";
    float timer, gustTimer, blownTimer, bared;

    /// <summary>What has left it since it opened, and how often it has.</summary>
    int counter, counter2;

    public Enm_HP_Manager health => hpManager;

    /// <summary>Its last command is done.</summary>
    public bool isIdle => state == State.Idle && timer == 0;

    static int maggotAmount => Difficulty.Pick(8, 15, 15);
    static int shotAmount => Difficulty.Pick(6, 10, 10);

    // ---- commands ----

    public void Hurl() => Begin(State.Hurling);
    public void Spread() => Begin(State.Spreading);
    public void Blow()
    {
        Begin(State.Blowing);
        Sound(Sounds.Gust);
        game.rumblePresets.RumbleB03Blow();
    }

    /// <summary>How far its jaws are open, from 0 to 1. Pain and death open them first, and begin as far on as they are.</summary>
    float gape => anim.state switch { OpenStart => anim.progress, OpenLoop => 1, OpenEnd => 1 - anim.progress, _ => 0 };

    /// <summary>Whatever it did is over.</summary>
    public void Writhe()
    {
        Stop();
        state = State.Idle;
        anim.Play(Pain, WideInPain * gape);
        Sound(Sounds.Pain);
        game.rumblePresets.RumbleB03Pain();
        pfxBleed.Play();
        orbSpawnerA.active = orbSpawnerB.active = true;
    }

    /// <summary>It bleeds until nobody can see it any more.</summary>
    public void Die()
    {
        Stop();
        state = State.Dead;
        (glow.color, lamp.intensity) = (Color.Black, 0);
        anim.Play(Killed, WideInDeath * gape);
        Sound(Sounds.Cry);
        game.rumblePresets.RumbleB03Pain();
        pfxBleed.Play();
        pfxBgSporeSwarm.Stop();
        foreach (var collider in owner.All<Collider>()) collider.enabled = false;
    }

    void Begin(State next)
    {
        (state, timer, counter, counter2) = (next, 0, 0, 0);
        anim.Set(SetOpen, true);
    }

    void Stop()
    {
        (timer, gustTimer, counter, counter2) = (0, 0, 0, 0);
        anim.Set(SetOpen, false);
        pfxSpit.Stop();
        pfxBlowWind.Stop();
    }

    /// <summary>Ember says that it can be hurt now, white that it is about to be covered.</summary>
    public void ShowOpening(bool isBare, float secondsLeft)
    {
        Clock.Advance(ref bared, isBare ? 0.2f : -0.2f);
        lamp.color = Color.Lerp(Color.White, Paints.Ember, Math.Clamp(secondsLeft, 0, 1));
        lamp.intensity = 2.2f * bared;
        glow.color = lamp.color * (0.65f * bared);
    }

    // ---- what it does ----

    protected override void OnFrame()
    {
        LetHear();
        bool mayAct = Clock.CountDown(ref timer);
        if (!mayAct || state is State.Idle or State.Dead || anim.state != OpenLoop) return;
        if (!pfxSpit.isPlaying) pfxSpit.Play();
        switch (state)
        {
            case State.Hurling:
                Pool.Spawn(maggotPrefab, maggotSpawnPos.position with { Z = 0 }, Turn.Euler(0, 270, 0));
                Sound(Sounds.Spit);
                Count(maggotAmount, maggotTimes, BetweenMaggots);
                break;
            case State.Spreading:
                // down through the field, and up again when it opens the next time
                float swept = (counter + 1f) / shotAmount * 2 * Tilt;
                muzzle.localEulerAngles = new Vector3((Tilt - swept) * (counter2 % 2 == 0 ? 1 : -1), 0, 0);
                Fire(Difficulty.Pick(0, 0, 1));
                Count(shotAmount, shotTimes, BetweenShots);
                break;
            case State.Blowing:
                BlowBack();
                break;
        }
    }

    /// <summary>It smacks when it comes to rest, and growls before it spits; before the last time loudest.</summary>
    void LetHear()
    {
        if (anim.state == heard) return;
        heard = anim.state;
        if (heard == Idle) Sound(Sounds.MouthIdle);
        if (heard != OpenStart || state == State.Blowing) return;
        Sound(counter2 + 1 == (state == State.Hurling ? maggotTimes : shotTimes) ? Sounds.Cry : Sounds.Growl);
    }

    /// <summary>It shuts after so many, and has done its command after so many times.</summary>
    void Count(int amount, int times, float pause)
    {
        timer = pause;
        if (++counter < amount) return;
        counter = 0;
        pfxSpit.Stop();
        if (++counter2 < times)
        {
            anim.Play(OpenEnd);
            return;
        }
        Stop();
        (state, timer) = (State.Idle, Rest);
    }

    void BlowBack()
    {
        if (gustTimer == 0) pfxBlowWind.Play();
        bool isOver = (gustTimer += Clock.ticks) >= BlowTime;
        if (gustTimer % BetweenGusts < Clock.ticks) Pool.Spawn(blowWind, maggotSpawnPos.position, Quaternion.Identity);
        if (Clock.CountDown(ref blownTimer))
        {
            Pool.Spawn(maggotPrefab, maggotSpawnPos.position with { Z = 0 }).Get<B03_Maggot>()!.isBlown = true;
            blownTimer = BetweenBlown;
        }
        if (target != null && view.playerShip is { } ship) ship.thrust = ship.thrust with { X = Wind };
        if (!isOver) return;
        Stop();
        (state, timer) = (State.Idle, Rest);
    }
}
