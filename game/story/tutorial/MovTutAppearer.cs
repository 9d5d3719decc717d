namespace Shardwake;

/// <summary>An enemy that only the simulator has. It keeps to its pattern around where it appeared.</summary>
public sealed class MovTutAppearer(MovTutAppearer.Pattern pattern) : EnemyBehaviour
{
    /// <summary>Hovers until it is shot; swings in from its side and back; crosses the field and back; flies through and fires.</summary>
    public enum Pattern { Hover, Swing, Sweep, Gunner }

    const float FireEvery = 10;

    /// <summary>Seconds before it comes: those of a wave fly in a row.</summary>
    public float delay;

    Vector3 start;
    float prog, waveX, waveY, reload, tilt;

    protected override void OnStarted()
    {
        start = owner.position;
        (waveX, waveY) = (Rng.Range(0f, 360f), Rng.Range(0f, 360f));
        if (pattern == Pattern.Hover) Pool.Spawn(EffectTemplates.Respawn, start);
    }

    protected override void OnFrame()
    {
        delay -= Time.delta;
        if (delay > 0) return;
        switch (pattern)
        {
            case Pattern.Hover:
                Clock.Advance(ref prog, 0.05f);
                owner.position = start + new Vector3(Clock.Swing(ref waveX, 12), -Clock.Swing(ref waveY, 19), 0) * (40 * Lib.vadDistFac * prog);
                break;
            case Pattern.Swing:
                Swing(reach: 900, drop: 180);
                break;
            case Pattern.Sweep:
                Swing(reach: 1500, drop: 400);
                break;
            case Pattern.Gunner:
                Pass();
                break;
        }
        tilt += (pattern == Pattern.Swing || pattern == Pattern.Sweep ? 16 : 8) * prog * Clock.ticks;
        owner.eulerAngles = new(0, start.X > entCenter.position.X ? -90 : 90, tilt);
    }

    /// <summary>Into the field and out again, past the middle to the other half.</summary>
    void Swing(float reach, float drop)
    {
        bool isOver = Clock.Advance(ref prog, 0.025f);
        var middle = entCenter.position;
        float way = MathF.Sin(Mathfx.Hermite(0, MathF.PI, prog)) * reach * Lib.vadDistFac;
        float end = middle.Y - MathF.Sign(start.Y - middle.Y) * drop * Lib.vadDistFac;
        owner.position = new(start.X - MathF.Sign(start.X - middle.X) * way, Mathfx.Hermite(start.Y, end, prog), middle.Z);
        if (isOver) Pool.Despawn(owner);
    }

    void Pass()
    {
        bool isOver = Clock.Advance(ref prog, 0.015f);
        float goal = 2 * entCenter.position.X - start.X;
        owner.position = new(Mathfx.Lerp(start.X, goal, prog), start.Y - 40 * Lib.vadDistFac * Clock.Swing(ref waveY, 19), entCenter.position.Z);
        if (Clock.CountDown(ref reload))
        {
            reload = FireEvery;
            Fire();
        }
        if (isOver) Pool.Despawn(owner);
    }
}
