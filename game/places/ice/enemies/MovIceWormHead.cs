namespace Shardwake;

/// <summary>Sinks under the snow, lies there for a while, leaps out, spits and falls back in.</summary>
public sealed class MovIceWormHead : EnemyBehaviour
{
    /// <summary>Written distances from the surface down: the deepest it sinks, and where it counts as hidden.</summary>
    const float Deepest = 80, Hidden = 20;
    const float Weight = 4, Leap = -65, Rest = 16, FastestFall = 14, SnowAbove = 300 * Lib.vadDistFac, SnowBelow = 14;

    [Needed] public SceneObject transFirstSegment = null!;
    [Needed] public Particles pfxDig = null!;

    /// <summary>Ticks on the screen until it spits, below 0 when it has.</summary>
    float shotTimer = 20;

    /// <summary>Written speed, downwards.</summary>
    float gravity;
    float timer, surface;

    protected override void OnStarted() => surface = owner.position.Y;

    protected override void OnFrame()
    {
        owner.rotation = transFirstSegment.rotation;
        gravity += Weight * Clock.ticks;
        float fall = MathF.Min(gravity * Lib.vadDistOverTimeFac, FastestFall) * Time.delta;
        var at = owner.position - new Vector3(0, fall, 0);
        bool overSnow = Physics.Ray(at + new Vector3(0, SnowAbove, 0), -Vector3.UnitY, SnowBelow, Layers.Ground, out var snow);
        if (overSnow) surface = snow.point.Y;
        owner.position = at with { Y = MathF.Max(at.Y, surface - Deepest * Lib.vadDistFac) };
        if (Time.delta > 0) Lurk(owner.position.Y < surface - Hidden * Lib.vadDistFac);
        Spit();
    }

    void Lurk(bool isHidden)
    {
        if (isHidden && !pfxDig.isPlaying) pfxDig.Play();
        if (!isHidden && pfxDig.isPlaying) pfxDig.Stop();
        pfxDig.owner.position = owner.position with { Y = surface };
        if (!isHidden) return;
        timer += Clock.ticks;
        if (timer <= Rest) return;
        (timer, gravity, shotTimer) = (0, Leap, 8);
        Pool.Spawn(IceTemplates.Spray, owner.position with { Y = surface });
        if (isInside) Sound(Sounds.Dig);
    }

    void Spit()
    {
        if (shotTimer < 0 || !isInside || !Clock.CountDown(ref shotTimer)) return;
        Fire();
        shotTimer = -1;
    }
}
