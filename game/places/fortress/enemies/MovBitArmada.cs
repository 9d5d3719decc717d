namespace Shardwake;

/// <summary>One of many that spread from an edge of the screen like the fingers of a hand, then dart away.</summary>
public sealed class MovBitArmada : EnemyBehaviour
{
    const float Edge = 400 * Lib.vadDistFac, DegreesPerTick = 1.8f, SpeedFactor = 20, Spin = -35;

    /// <summary>The curve of its speed has no end; this still leaves time to slip between two.</summary>
    const float MostSpeed = 50;

    float prog, currentSpeed = 1, factor, targetY;

    protected override void OnStarted()
    {
        factor = owner.position.Y >= entCenter.position.Y ? -1 : 1;
        targetY = 2 * Edge * serialNumber / groupSize;
    }

    protected override void OnFrame()
    {
        if (isInside && prog < 90)
        {
            float angle = prog * MathF.PI / 180;
            owner.position = owner.position with { Y = entCenter.position.Y + factor * (targetY * MathF.Sin(angle) - Edge) };
            currentSpeed = MathF.Min(MostSpeed, SpeedFactor * MathF.Tan(angle));
            prog = MathF.Min(90, prog + DegreesPerTick * Clock.ticks);
        }
        owner.Rotate(new Vector3(0, 0, Spin * Clock.ticks));
        MoveForward(currentSpeed);
    }
}
