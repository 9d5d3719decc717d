namespace Shardwake;

/// <summary>
/// Comes out of nothing ahead of the ship, one after the other, rides along for a moment and hurls itself at it. The free
/// ones lie in eggs of their own and hatch as soon as the screen has brought them in; shot in time, they never do.
/// </summary>
public sealed class MovHiveAppearer : EnemyBehaviour
{
    enum State { Hidden, Waiting, Flying }

    /// <summary>Its speed leaves time to meet it with a shot.</summary>
    const float BetweenTwo = 10, BeforeFlight = 10, HatchesInside = 6, TopSpeed = 55;

    [Needed] public SceneObject body = null!;
    [Needed] public Collider coll = null!;
    [Needed] public Template appearEffect = null!;
    public bool isFreeVariant;

    /// <summary>What the free ones lie in.</summary>
    public SceneObject? egg;

    State state;
    float timer, prog, currentSpeed, tilt;
    Vector3 movementDirection;

    protected override void OnStarted()
    {
        body.active = false;
        coll.enabled = isFreeVariant;
        enmKill.onDeathEvent += BreakEgg;
        if (isFreeVariant) return;
        timer = BetweenTwo * (serialNumber - 1);
        float far = (330 + Rng.Range(0, 40)) * Lib.vadDistFac, angle = Rng.Range(0, 50) + 55 * serialNumber;
        owner.position = OnScreen(350) + Vector3.Transform(new Vector3(far, 0, 0), Turn.Euler(0, 0, angle));
    }

    protected override void OnFrame()
    {
        if (state == State.Hidden && isFreeVariant && !view.CheckPosOffset(owner, -HatchesInside, 2)) return;
        if (state != State.Flying) owner.position += view.camAbs;
        switch (state)
        {
            case State.Hidden when Clock.CountDown(ref timer):
                (state, timer) = (State.Waiting, BeforeFlight);
                body.active = coll.enabled = true;
                BreakEgg();
                Pool.Spawn(appearEffect, owner.position, Quaternion.Identity, entCenter);
                Sound(Sounds.Squelch);
                break;
            case State.Waiting when Clock.CountDown(ref timer):
                state = State.Flying;
                movementDirection = Vector3.Normalize(view.linkedPlayerShip!.position - owner.position);
                Sound(Sounds.Whoosh);
                break;
            case State.Flying:
                Clock.Advance(ref prog, 0.08f);
                currentSpeed = TopSpeed * MathF.Sin(prog * MathF.PI / 2);
                Move(movementDirection, currentSpeed);
                break;
        }
        tilt = (tilt + (currentSpeed * 0.8f + 4) * Clock.ticks) % 360;
        body.localScale = new Vector3(state == State.Waiting ? Mathfx.Berp(0.1f, 1, 1 - timer / BeforeFlight) : 1);
        owner.eulerAngles = new Vector3(0, 0, tilt);
    }

    void BreakEgg()
    {
        if (egg is not { active: true }) return;
        egg.active = false;
        Pool.Spawn(HiveEffects.Shell, owner.position);
    }
}
