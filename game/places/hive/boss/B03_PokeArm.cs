namespace Shardwake;

/// <summary>A spear that waits out of sight. It slides in, follows the ship, glows with its aim frozen, stabs and withdraws.</summary>
public sealed class B03_PokeArm : EnemyBehaviour
{
    public const string Rest = "Rest", Poke = "Poke";

    /// <summary>The share of its stab in which it draws back. Meanwhile its glow goes out.</summary>
    public const float DrawBack = 0.14f;

    enum State { Hidden, Aiming, Glowing, Poking, Retreating }

    const float StepSpeed = 0.03f, GlowSpeed = 0.1f, MostHeight = 4.5f, Away = 1000 * Lib.vadDistFac, Near = 50 * Lib.vadDistFac;

    /// <summary>1 is the upper arm, otherwise it is the lower.</summary>
    public int preconfigId = 1;
    [Needed] public Animator anim = null!;

    /// <summary>Runs along the arm before it strikes, from its root to its tip.</summary>
    [Needed] public SceneObject glow = null!;
    public float glowStart = -12, glowTarget = 17;

    /// <summary>The line along which it looks. It reddens when it stands still.</summary>
    [Needed] public Renderer gaze = null!;

    State state;
    float timer, progGlow;
    bool sndOnce;
    Vector3 homePos, hiddenPos;
    Quaternion originalRotation;

    public bool isHidden => state == State.Hidden;

    /// <summary>Its aim is frozen: it will reach so far ahead.</summary>
    public bool isAboutToStab => state is State.Glowing or State.Poking;
    public const float Reach = 36;

    protected override void OnStarted()
    {
        (homePos, originalRotation) = (owner.position, owner.rotation);
        owner.position = hiddenPos = homePos + new Vector3(Away, preconfigId == 1 ? Away : -Away, 0);
        glow.active = gaze.enabled = false;
    }

    public void ComeOut()
    {
        (state, timer, progGlow, sndOnce) = (State.Aiming, preconfigId == 1 ? 80 : 90, 0, false);
        (gaze.enabled, gaze.color) = (true, Paints.Amber * 1.4f);
        (glow.localPosition, glow.localScale) = (new Vector3(0, 0, glowStart), Vector3.One);
        Sound(Sounds.Gaze);
    }

    public void Retreat()
    {
        if (state == State.Hidden) return;
        state = State.Retreating;
        glow.active = gaze.enabled = false;
    }

    protected override void OnFrame()
    {
        if (state is State.Aiming or State.Glowing) owner.position = Clock.Toward(owner.position, homePos, 0.08f);
        switch (state)
        {
            case State.Aiming:
                if (target is { } ship) TurnTowards(ship.position with { Y = Math.Clamp(ship.position.Y, -MostHeight, MostHeight) }, StepSpeed);
                if (Clock.CountDown(ref timer)) (state, glow.active, gaze.color) = (State.Glowing, true, Paints.Ember * 2);
                break;
            case State.Glowing:
                bool isLit = Clock.Advance(ref progGlow, GlowSpeed);
                glow.localPosition = new Vector3(0, 0, Mathfx.Coserp(glowStart, glowTarget, progGlow));
                if (!isLit) break;
                state = State.Poking;
                gaze.enabled = false;
                anim.Play(Poke);
                break;
            case State.Poking:
                glow.localScale = new Vector3(Math.Max(0, 1 - anim.progress / DrawBack));
                if (!sndOnce && anim.progress > 0.2f) Sound(Sounds.Whip);
                sndOnce |= anim.progress > 0.2f;
                if (anim.state != Poke || anim.progress >= 0.9f) Retreat();
                break;
            case State.Retreating:
                owner.position = Clock.Toward(owner.position, hiddenPos, 0.1f);
                owner.rotation = Quaternion.Slerp(owner.rotation, originalRotation, 0.2f * Clock.ticks);
                if (Vector3.Distance(owner.position, hiddenPos) < Near) state = State.Hidden;
                break;
        }
    }
}
