namespace Shardwake;

// Each tries out one way to move, on whatever object it is put.

/// <summary>Swings to a target and comes to rest there.</summary>
public sealed class SpringInterpolationTest : Component
{
    public Vector3 target;
    public float speed = 10, strength = 10;

    Vector3 velocity, place;

    protected override void OnFrame()
    {
        velocity = Vector3.Lerp(velocity, (target - place) * strength * Time.delta, speed * Time.delta);
        owner.position = place += velocity;
    }
}

/// <summary>Faces where it moves, and rolls.</summary>
public sealed class boss2pathhead : Component
{
    const float RollSpeed = -2.6f, Least = 0.001f;

    public float pan, tilt, roll;

    Vector3 lastPos;

    protected override void OnFrame()
    {
        var way = owner.position - lastPos;
        way = new(way.X == 0 ? Least : way.X, way.Y == 0 ? Least : way.Y, way.Z == 0 ? Least : way.Z);
        tilt = -float.RadiansToDegrees(MathF.Sign(way.Y) * MathF.Acos(way.X / way.Length()));
        roll += RollSpeed * Clock.ticks;
        owner.eulerAngles = new(tilt, pan + 90, roll);
        lastPos = owner.position;
    }
}

/// <summary>Sends heads, bodies and tails along a spline.</summary>
public sealed class boss2pathtest : Component
{
    static readonly int[] keys = [Actions.GaugeShot, Actions.Blade, Actions.Attract];

    /// <summary>Each with a walker.</summary>
    [Needed] public Template[] parts = null!;
    [Needed] public Spline targetSpline = null!;

    protected override void OnFrame()
    {
        for (int i = 0; i < keys.Length; i++)
            if (Input.player.Pressed(keys[i])) Pool.Spawn(parts[i], owner.position).Get<SplineWalker>()!.spline = targetSpline;
    }
}

/// <summary>Changes between two splines.</summary>
public sealed class testPathAssignment : Component
{
    [Needed] public SplineWalker bezWalk = null!;
    [Needed] public Spline spline1 = null!, spline2 = null!;

    protected override void OnFrame()
    {
        if (Input.player.Pressed(Actions.Confirm)) bezWalk.Restart(bezWalk.spline == spline1 ? spline2 : spline1, bezWalk.speed);
    }
}

/// <summary>Tumbles, in another shape each time.</summary>
public sealed class Rotier : Component
{
    protected override void OnSpawned() => owner.localScale = new(Rng.Range(0.2f, 2), Rng.Range(0.2f, 2), Rng.Range(0.2f, 2));
    protected override void OnFrame() => owner.Rotate(new Vector3(100, 50, -30) * Time.delta);
}

/// <summary>Wobbles about the middle of the screen, and shakes when it is asked to.</summary>
public sealed class ShakeTest : Component
{
    [Needed] public PerlinObjectShake pos = null!;

    float prog, prog2;

    protected override void OnFrame()
    {
        if (Input.player.Pressed(Actions.Attract)) pos.ObjectShakePreset(owner, ObjectShakes.Faint);
        (prog, prog2) = ((prog + Time.delta * 2.5f) % MathF.Tau, (prog2 + Time.delta * 0.5f) % MathF.Tau);
        owner.position = view.entCenterHandler!.owner.position + new Vector3(MathF.Sin(prog) * 4, MathF.Sin(prog2) * 3, 0);
        owner.Rotate(new Vector3(25 * Time.delta, 0, 0));
    }
}

public sealed class testMoveCube : Component
{
    protected override void OnFrame() => owner.position += owner.right * (16 * Lib.vadDistOverTimeFac * Time.delta);
}
