using System.Collections;

namespace Shardwake;

/// <summary>
/// Comes in on its jets, fires one burst each from below, from above and from the middle, and leaves. Shot down it rears
/// up, falls back into the depth, and blows up there.
/// </summary>
public class MovMechStandard : EnemyBehaviour
{
    enum State { Coming, TakingPlace, Firing, Leaving }

    public const string Stride = "Move", InIdle = "InIdle", Idle = "Idle", Shoot = "Shoot", OutIdle = "OutIdle", Die = "Die";

    const float ShotAt = 0.22f, FallRate = 0.02f, PassingHeight = 9;
    static readonly Vector3 fall = new Vector3(0, 150, 450) * Lib.vadDistFac;

    [Needed] public Animator anim = null!;
    [Needed] public Particles pfxScorch = null!;

    /// <summary>Seen from the middle of the screen: where it comes to, where it fires, and where it leaves to.</summary>
    public Vector3 targetIn = new(8, 0, 0), targetOut = new(-22, 0, 0);
    public Vector3[] stations = [new(10, -4, 0), new(10, 5, 0), new(10, 0, 0)];

    /// <summary>Over the screen, in units a second.</summary>
    public float baseSpeed = 8, endSpeed = 20;

    State state;
    float currentSpeed;
    int station;
    bool hasFired;

    protected override void OnCreated()
    {
        base.OnCreated();
        enmKill.lastAct = FallBack;
    }

    protected override void OnStarted() => currentSpeed = baseSpeed;

    protected override void OnFrame()
    {
        owner.position += view.camAbs;
        switch (state)
        {
            case State.Coming:
                if (anim.state == Stride && owner.position.X < view.BorderRight - 0.5f) anim.Play(InIdle);
                if (Approach(targetIn, 0.5f)) state = State.TakingPlace;
                break;
            case State.TakingPlace when anim.state == Idle:
                if (!Approach(stations[station], 1)) break;
                anim.Play(Shoot);
                (state, hasFired) = (State.Firing, false);
                break;
            case State.Firing:
                Approach(stations[station], 0.3f);
                FireOnce();
                if (anim.state != Shoot) TakeNext();
                break;
            case State.Leaving:
                currentSpeed = Mathfx.Lerp(currentSpeed, endSpeed, Time.delta);
                Approach(targetOut, 0);
                break;
        }
    }

    void FireOnce()
    {
        if (hasFired || anim.state != Shoot || anim.progress < ShotAt) return;
        hasFired = true;
        Fire();
    }

    void TakeNext()
    {
        state = State.TakingPlace;
        if (++station < stations.Length) return;
        (state, currentSpeed) = (State.Leaving, 0.1f);
        targetOut.Y = HeightOut();
        anim.Play(OutIdle);
    }

    /// <summary>It leaves past the ship, not through it.</summary>
    protected virtual float HeightOut() => target is { } ship && ship.position.Y > entCenter.position.Y ? -PassingHeight : PassingHeight;

    /// <summary>True once it is as near as asked.</summary>
    bool Approach(Vector3 place, float near)
    {
        var way = entCenter.position + place - owner.position;
        float left = way.Length();
        if (left <= near) return true;
        owner.position += way / left * MathF.Min(left, currentSpeed * Time.delta);
        return false;
    }

    IEnumerator FallBack()
    {
        if (spawnerScript is { } group) group.activateConnectedChildSpawners = true;
        anim.Play(Die);
        pfxScorch.Play();
        game.perlinHandler.PerlinShake(CameraShakes.Small);
        game.rumblePresets.RumbleExploMedium();
        Vector3 from = owner.position, turn = owner.eulerAngles;
        for (float prog = 0; !Clock.Advance(ref prog, FallRate);)
        {
            from += view.camAbs;
            owner.position = Mathfx.Sinerp(from, from + fall, prog);
            owner.eulerAngles = Mathfx.Sinerp(turn, turn - new Vector3(270, 0, 0), prog);
            yield return null;
        }
        pfxScorch.Stop();
        // where it has fallen to, not in the plane of play
        enmKill.explosion = null;
        Pool.Spawn(EffectTemplates.BigExplosion, owner.position);
        game.perlinHandler.PerlinShake(CameraShakes.Medium);
        game.rumblePresets.RumbleExploLarge();
    }
}
