namespace Shardwake;

/// <summary>
/// A heart that glows in the storm. It passes behind the screen, comes forward, and sways ever further, now releasing
/// spheres, now firing. Beaten it doesn't burst: it flees.
/// </summary>
public sealed partial class B02Mid_RigidCore : EnemyBehaviour
{
    /// <summary>Its guns.</summary>
    const int AtShip = 0, Ahead = 1;

    enum State { Passing, Coming, Waiting, Releasing, Widening, Firing }

    public const int MostSpheres = 4;
    const int ShotsInRound = 5;
    public const float ShotSpeed = 9;
    const float FromBorder = 400 * Lib.vadDistFac, Behind = 500;
    static readonly Vector2 widest = new Vector2(200, 440) * Lib.vadDistFac;

    /// <summary>What the storm carries in, by the health that is left: nobody should have to fight it for minutes.</summary>
    static readonly (float share, Template gift)[] gifts =
        [(0.97f, ItemTemplates.HomingMissile), (0.9f, ItemTemplates.Laser), (0.8f, ItemTemplates.ForceShard), (0.6f, ItemTemplates.ForceShard)];

    [Needed] public B02Mid_Controller battleController = null!;
    [Needed] public Template plasmaSphereSpawner = null!;
    [Needed] public Particles pfxScorch = null!;
    [Needed] public PerlinObjectShake objShake = null!;
    [Needed] public CoreHitReaction hits = null!;

    /// <summary>Carries the gun for the last shot of a round, and looks where the ship will be.</summary>
    [Needed] public SceneObject foresight = null!;

    /// <summary>Red light around it. While it passes in the depth, the ground would cut it off.</summary>
    [Needed] public SceneObject dustShine = null!;

    /// <summary>Spheres that live, or are on their way.</summary>
    public int activeSpheres;
    public bool destroyAllActiveSpheres;

    State state;
    float timer = 10, prog, movProg, sineX, sineY;
    int counter, rounds, given;
    float hpMax;
    Vector3 from, place;

    /// <summary>Ticks between shots, between rounds, and after the spheres.</summary>
    static (int rounds, float shots, float pause, float rest) pace => Difficulty.Pick((2, 5f, 28f, 50f), (4, 3f, 20f, 40f), (5, 2f, 15f, 30f));

    static Vector3 home => new(view.BorderRight - FromBorder, entCenter.position.Y, entCenter.position.Z);

    protected override void OnCreated()
    {
        base.OnCreated();
        enmKill.lastAct = Flee;
    }

    protected override void OnStarted()
    {
        from = OnScreen(0, -300, Behind) with { X = view.BorderLeft - 800 * Lib.vadDistFac };
        owner.position = from;
        hpMax = hpManager.enemyHP;
        Sound(Sounds.PassBy);
    }

    protected override void OnFrame()
    {
        bool mayAct = Clock.CountDown(ref timer);
        switch (state)
        {
            case State.Passing:
                var gone = OnScreen(0, 300, Behind) with { X = view.BorderRight + 1000 * Lib.vadDistFac };
                Glide(gone, 0.04f, State.Coming);
                break;
            case State.Coming:
                Glide(home, 0.03f, State.Waiting);
                break;
            case State.Waiting when mayAct:
                state = State.Releasing;
                break;
            case State.Releasing when mayAct:
                Release();
                break;
            case State.Widening:
                if (Clock.Advance(ref movProg, 0.02f)) (state, timer) = (State.Firing, pace.pause);
                break;
            case State.Firing when mayAct:
                FireNext();
                break;
        }
        if (state >= State.Waiting)
        {
            battleController.startBattleDurationTimer = true;
            place = home;
            if (given < gifts.Length && hpManager.enemyHP < hpMax * gifts[given].share)
                Give(gifts[given++].gift);
        }
        owner.position = place + Sway();
    }

    static void Give(Template item) =>
        Pool.Spawn(ItemTemplates.BossItem, OnScreen(-300, Rng.Range(-250f, 250))).Get<ItemSpawnerBossBattle>()!.item = item;

    void Glide(Vector3 to, float rate, State next)
    {
        bool isThere = Clock.Advance(ref prog, rate);
        place = Vector3.Lerp(from, to, prog);
        if (!isThere) return;
        (state, prog, timer, from) = (next, 0, 10, to with { Z = entCenter.position.Z });
        if (next != State.Coming) return;
        dustShine.active = true;
        Sound(Sounds.Growl);
    }

    /// <summary>Gently at first, then across the whole height.</summary>
    Vector3 Sway()
    {
        float reach = Mathfx.Hermite(0.25f, 1, movProg);
        return new Vector3(widest.X * Clock.Swing(ref sineX, 5), widest.Y * Clock.Swing(ref sineY, 5.5f), 0) * reach;
    }

    /// <summary>Four, each to a corner of its own.</summary>
    void Release()
    {
        if (counter == MostSpheres)
        {
            (counter, timer) = (0, pace.rest);
            state = movProg < 1 ? State.Widening : State.Firing;
            return;
        }
        float OffEdge() => Rng.Range(100f, 200) * Lib.vadDistFac;
        var spawner = Pool.Spawn(plasmaSphereSpawner, owner.position).Get<B02Mid_PlasmaSphereSpawner>()!;
        spawner.core = this;
        spawner.target = new Vector3(
            (counter < 2 ? view.BorderLeft : entCenter.position.X) + OffEdge(),
            counter % 2 == 0 ? view.BorderTop - OffEdge() : view.BorderBottom + OffEdge(), 0);
        Sound(Sounds.Warp);
        (counter, timer) = (counter + 1, 6);
    }

    /// <summary>Who only flies on is missed by all but the last of a round.</summary>
    void FireNext()
    {
        timer = pace.shots;
        if (++counter < ShotsInRound)
        {
            Fire(AtShip);
            return;
        }
        if (view.playerShip is { } ship)
        {
            var at = ship.owner.position;
            var then = at + ship.movement * (Vector3.Distance(owner.position, at) / ShotSpeed);
            foresight.LookAt(new Vector3(Math.Clamp(then.X, view.BorderLeft, view.BorderRight), Math.Clamp(then.Y, view.BorderBottom, view.BorderTop), at.Z));
        }
        Fire(Ahead);
        (counter, timer) = (0, pace.pause);
        if (++rounds < pace.rounds) return;
        (rounds, state) = (0, State.Releasing);
    }
}
