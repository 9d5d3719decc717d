namespace Shardwake;

/// <summary>
/// One of a ring that turns around the middle of the screen, closes to a point and opens again on the other side. Where
/// the ring has its hole the ship gets out.
/// </summary>
public sealed class MovRingAppearer : EnemyBehaviour
{
    const float Farthest = 1150, BetweenTwo = 20, Spin = -10, GoneFrom = -10, SlowTurn = 0.2f;

    [Needed] public SceneObject body = null!;

    /// <summary>A closed ring of weaker ones. It turns slowly: a hole that is shot into it stays where it is.</summary>
    public bool noGapVariant;

    /// <summary>Degrees; turns the hole so that it passes over whoever stays behind the middle.</summary>
    public float startAngle = 322;

    /// <summary>Degrees: from 90, outside, to 180, in the middle, to 270.</summary>
    float prog = 90;
    float distToCenter = Farthest, angle, rotSpeed;

    protected override void OnStarted()
    {
        angle = startAngle + (noGapVariant ? 360f / groupSize : BetweenTwo) * serialNumber;
        if (noGapVariant) hpManager.enemyHP /= 2;
        Place();
    }

    protected override void OnFrame()
    {
        float wave = MathF.Sin(prog * MathF.PI / 180);
        (rotSpeed, distToCenter) = ((5 - 2 * MathF.Abs(wave)) * (noGapVariant ? SlowTurn : 1), Farthest * wave);
        angle = (angle + rotSpeed * Clock.ticks) % 360;
        prog = MathF.Min(prog + 0.9f * Clock.ticks, 270);
        Place();
        body.Rotate(new Vector3(Spin * rotSpeed * Clock.ticks, 0, 0));
        // outside now, on whatever side it is
        if (prog == 270) screenBoundsCheck.despawnOffsetX = screenBoundsCheck.despawnOffsetY = GoneFrom;
    }

    void Place()
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        owner.position = OnScreen(distToCenter * cos, distToCenter * sin);
        owner.eulerAngles = new Vector3(0, 0, angle);
    }
}
