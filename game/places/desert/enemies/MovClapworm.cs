namespace Shardwake;

/// <summary>
/// Jaws that wait in a hole. When the ship comes near they shoot up to the height of their node, clap shut, and are drawn
/// back. Once.
/// </summary>
public sealed class MovClapworm : EnemyBehaviour
{
    enum State { Waiting, Lunging, Biting, Done }

    const float Patience = 30, Hold = 12, JawsAtRest = 28, JawsWide = 62, JawsShut = -6, Reach = 7;

    [Needed] public SceneObject goJawA = null!, goJawB = null!;
    [Needed] public PerlinObjectShake objShake = null!;
    [Needed] public Template killedSeg = null!;

    /// <summary>From the head to the hole.</summary>
    [Needed] public SceneObject[] goBodyParts = null!;

    /// <summary>Written distance to the ship at which it strikes.</summary>
    public float activationDist = 400;

    State state;
    float lifetime, timer, prog, openingAngle = JawsAtRest, sway;
    Vector3 homePos, currentTarget;

    /// <summary>1 out of the ground, -1 from a ceiling.</summary>
    int dir;

    protected override void OnCreated()
    {
        base.OnCreated();
        enmKill.onDeathEvent += SpawnKilledSegments;
    }

    protected override void OnStarted()
    {
        homePos = owner.position;
        currentTarget = homePos with { Y = Node(0, isOptional: true)?.Y ?? homePos.Y + Reach };
        dir = currentTarget.Y > homePos.Y ? 1 : -1;
        owner.eulerAngles = new Vector3(-90 * dir, 270, 0);
        Follow();
    }

    protected override void OnFrame()
    {
        lifetime = isInside ? lifetime + Clock.ticks : 0;
        switch (state)
        {
            case State.Waiting when lifetime > Patience && target is { } ship && ship.position.X > owner.position.X - activationDist * Lib.vadDistFac:
                state = State.Lunging;
                Sound(Sounds.Screech);
                objShake.ObjectShakePreset(owner, ObjectShakes.Small);
                Pool.Spawn(SandTemplates.Burst, homePos);
                break;
            case State.Lunging when Time.delta > 0:
                Lunge();
                break;
            case State.Biting:
                Withdraw();
                break;
        }
        goJawA.localEulerAngles = new Vector3(-openingAngle, 0, 0);
        goJawB.localEulerAngles = new Vector3(openingAngle, 0, 180);
        Follow();
    }

    void Lunge()
    {
        bool isThere = Clock.Advance(ref prog, 0.2f);
        Pool.Spawn(SandTemplates.Spray, homePos);
        owner.position = Mathfx.Coserp(homePos, currentTarget, prog);
        openingAngle = Mathfx.Sinerp(JawsAtRest, JawsWide, prog);
        if (!isThere) return;
        (state, timer, prog) = (State.Biting, Hold, 0);
        Sound(Sounds.Bite);
        objShake.ObjectShakePreset(owner, ObjectShakes.Jolt);
        game.perlinHandler.PerlinShake(CameraShakes.Faint);
        game.rumblePresets.RumbleThudGeneric();
    }

    void Withdraw()
    {
        if (!Clock.CountDown(ref timer))
        {
            openingAngle = Clock.Toward(openingAngle, JawsShut, 0.8f);
            return;
        }
        if (Clock.Advance(ref prog, 0.05f)) state = State.Done;
        owner.position = Mathfx.Hermite(currentTarget, homePos, prog);
        openingAngle = Mathfx.Hermite(JawsShut, JawsAtRest, prog);
    }

    /// <summary>The neck hangs between head and hole, and sways the more the slacker it is.</summary>
    void Follow()
    {
        float slack = 0.35f * (1 - Math.Clamp(MathF.Abs(owner.position.Y - homePos.Y) / Reach, 0, 0.9f));
        Vector3 throat = owner.position - new Vector3(0, 0.7f * dir, 0), root = homePos - new Vector3(0, 3 * dir, 0);
        sway = (sway + 12 * Clock.ticks) % 360;
        for (int i = 0; i < goBodyParts.Length; i++)
        {
            float share = (i + 1f) / goBodyParts.Length, wave = MathF.Sin((sway + i * 36) * MathF.PI / 180) * MathF.Sin(share * MathF.PI);
            goBodyParts[i].position = Vector3.Lerp(throat, root, share) + new Vector3(wave * slack, 0, 0);
        }
    }

    /// <summary>Each piece of the neck that is out of the hole bursts on its own, one after the other.</summary>
    public void SpawnKilledSegments()
    {
        float ground = Lib.GetGroundHeight(owner.position);
        foreach (var (i, part) in goBodyParts.Index())
        {
            if ((part.position.Y - homePos.Y) * dir < 0) continue;
            var piece = Pool.Spawn(killedSeg, part.position, part.rotation).Get<MovClapwormKillSeg>()!;
            (piece.serialNumber, piece.groundHeight) = (i + 1, ground);
        }
    }
}
