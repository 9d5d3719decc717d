namespace Shardwake;

/// <summary>
/// Sits on the ground, or hangs from a ceiling when its node lies below it. It follows the ship and fires a burst every
/// few seconds, holding still for it. It has one gun for each difficulty.
/// </summary>
public sealed class MovTurret : EnemyBehaviour
{
    const float LeastLift = 0.5f, MostLift = 200;

    [Needed] public SceneObject turretBase = null!, turretVisor = null!;

    /// <summary>Seconds from burst to burst, and without turning after one.</summary>
    public float shotIdle = 4, moveIdle = 1.5f;

    /// <summary>Seconds on the screen before the first.</summary>
    public float firstShot = 4;

    /// <summary>Radians in a sixtieth of a second.</summary>
    public float trackingSpeed = 0.025f;

    float timer, timerMoveIdle;
    bool isHanging;

    protected override void OnStarted()
    {
        timer = firstShot;
        isHanging = Node(0, isOptional: true) is { } node && node.Y <= owner.position.Y;
        if (isHanging) turretBase.Rotate(new Vector3(0, 0, 180));
    }

    protected override void OnFrame()
    {
        if (!view.CheckPos(owner)) return;
        timer -= Time.delta;
        timerMoveIdle -= Time.delta;
        if (timer <= 0)
        {
            Fire(Difficulty.Pick(0, 1, 2));
            (timer, timerMoveIdle) = (shotIdle, moveIdle);
        }
        if (timerMoveIdle <= 0 && target is { } ship) Track(ship.position);
    }

    /// <summary>Never into its own mount.</summary>
    void Track(Vector3 point)
    {
        Vector3 eye = turretVisor.position, forward = turretVisor.forward;
        float lift = isHanging ? Math.Clamp(point.Y - eye.Y, -MostLift, -LeastLift) : Math.Clamp(point.Y - eye.Y, LeastLift, MostLift);
        var way = Turn.Towards(forward, new Vector3(point.X - eye.X, lift, point.Z - eye.Z), trackingSpeed * Time.delta / Time.Step);
        turretVisor.rotation = Turn.Between(forward, way) * turretVisor.rotation;
    }
}
