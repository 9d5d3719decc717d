using System.Collections;

namespace Shardwake;

/// <summary>
/// Flies in and bars the way: in each attack its hands fire five volleys and its abdomen lobs a ball of slime. Then it
/// moves to another height. After the last attack it leaves past the ship. Shot down, it rises while its wings sink.
/// </summary>
public sealed class MovTojuWasp : EnemyBehaviour
{
    public const string OnHold = "OnHold", Attack = "Attack", OutIdle = "OutIdle";

    enum State { Entering, Waiting, Attacking, Gliding, Turning, Leaving }

    static readonly Vector3 home = new(600, 0, 0), low = new(750, -100, 0), high = new(750, 250, 0), away = new(-1300, 0, 0);

    /// <summary>How far the attack is when each hand fires, and when the slime leaves.</summary>
    static readonly float[] volleys = [0.07f, 0.17f, 0.28f, 0.39f, 0.49f];
    const float Lob = 0.78f, WingBeat = 190, PassingHeight = 400, FlapDegrees = 34;

    [Needed] public Animator anim = null!;
    [Needed] public Template tojuWaspMissile = null!;
    [Needed] public SceneObject abdomen = null!, goWings = null!;
    [Needed] public Particles pfxScorch = null!;
    [Needed] public AudioSource buzz = null!;

    /// <summary>Ticks after it has come, and one more than its attacks.</summary>
    public float pauseBetweenShots = 5;
    public int attackCycleMax = 4;

    State state;
    float timer, prog, flap, wingSpeed = 1;
    int shotHandler, attackCycleCounter;

    /// <summary>Seen from the middle of the screen.</summary>
    Vector3 offsetStartPos, offsetTargetPos;

    protected override void OnStarted()
    {
        GlideTo(home);
        Sound(Sounds.Screech);
        buzz.Play();
        enmKill.lastAct = Fall;
    }

    protected override void OnFrame()
    {
        Flap();
        switch (state)
        {
            case State.Entering when Glide(0.025f, Mathfx.Sinerp):
                (state, timer) = (State.Waiting, pauseBetweenShots);
                break;
            case State.Waiting when Clock.CountDown(ref timer):
                (state, shotHandler) = (State.Attacking, 0);
                attackCycleCounter++;
                anim.Play(Attack);
                break;
            case State.Attacking:
                Shoot();
                break;
            case State.Gliding when Glide(0.12f, Mathfx.Hermite):
                bool isDone = attackCycleCounter == attackCycleMax - 1;
                state = isDone ? State.Turning : State.Waiting;
                if (!isDone) break;
                anim.Play(OutIdle);
                Sound(Sounds.Screech);
                break;
            case State.Turning when anim.progress >= 0.5f:
                GlideTo(away with { Y = WayOut() });
                state = State.Leaving;
                break;
            case State.Leaving:
                Glide(0.035f, Mathfx.Coserp);
                break;
        }
        if (state is State.Waiting or State.Attacking or State.Turning) owner.position += view.camAbs;
    }

    void Shoot()
    {
        if (shotHandler < volleys.Length && anim.progress > volleys[shotHandler])
        {
            Fire(Difficulty.Pick(0, 2, 4) + shotHandler % 2);
            game.rumblePresets.RumbleWpnStrongshot();
            shotHandler++;
        }
        else if (shotHandler == volleys.Length && anim.progress > Lob)
        {
            Pool.Spawn(tojuWaspMissile, abdomen.position with { Z = 0 });
            game.rumblePresets.RumbleWpnDeepshot();
            Sound(Sounds.Spit);
            shotHandler++;
        }
        if (anim.state == Attack && anim.progress < 0.99f) return;
        GlideTo(attackCycleCounter == attackCycleMax - 1 ? home : attackCycleCounter % 2 == 1 ? low : high);
        state = State.Gliding;
        Sound(Sounds.Whoosh);
    }

    /// <summary>Through the half of the screen that the ship is not in.</summary>
    static float WayOut() => target is { } ship && ship.position.Y > entCenter.position.Y ? -PassingHeight : PassingHeight;

    void GlideTo(Vector3 written)
    {
        (offsetStartPos, offsetTargetPos, prog) = (owner.position - entCenter.position, written * Lib.vadDistFac, 0);
    }

    bool Glide(float rate, Func<Vector3, Vector3, float, Vector3> ease)
    {
        bool isThere = Clock.Advance(ref prog, rate);
        owner.position = entCenter.position + ease(offsetStartPos, offsetTargetPos, prog);
        return isThere;
    }

    void Flap()
    {
        float angle = Clock.Swing(ref flap, WingBeat * wingSpeed) * FlapDegrees;
        goWings.children[0].localEulerAngles = new Vector3(0, 0, angle);
        goWings.children[1].localEulerAngles = new Vector3(0, 0, -angle);
    }

    /// <summary>The body is carried up with the screen; the wings flutter down where they broke off.</summary>
    IEnumerator Fall()
    {
        if (spawnerScript is { } group) group.activateConnectedChildSpawners = true;
        game.perlinHandler.PerlinShake(CameraShakes.Small);
        Sound(Sounds.Pain);
        pfxScorch.Play();
        Vector3 wingsStartPos = goWings.position, turn = goWings.eulerAngles;
        GlideTo((owner.position - entCenter.position) / Lib.vadDistFac + new Vector3(0, 150, 0));
        while (prog < 1 && isInside)
        {
            buzz.pitch = wingSpeed = Clock.Toward(wingSpeed, 0, 0.125f);
            Flap();
            Glide(0.045f, Mathfx.Sinerp);
            float sway = MathF.Sin(prog * 400 * MathF.PI / 180);
            goWings.position = wingsStartPos + new Vector3(100 * sway, 50 * MathF.Abs(sway) - 200 * prog, 0) * Lib.vadDistFac;
            goWings.eulerAngles = new Vector3(Mathfx.Sinerp(0, 22.5f, prog), turn.Y, Mathfx.Lerp(turn.Z, -75, prog));
            foreach (var wing in goWings.children) Lib.SetAlpha(wing, Mathfx.Sinerp(1, 0, prog));
            yield return null;
        }
        game.perlinHandler.PerlinShake(CameraShakes.Large);
    }
}
