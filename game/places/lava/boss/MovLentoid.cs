namespace Shardwake;

/// <summary>Let go far behind the field, it swings into the plane of play, fires once from medium on, and drifts off to the left.</summary>
public sealed class MovLentoid : EnemyBehaviour
{
    const float TicksToArrive = 26, Speed = 16, PointBlank = 7;

    Vector3 startPos, goal;
    float prog, idleUntilShooting = 12;

    protected override void OnStarted()
    {
        startPos = owner.position;
        // as it was seen from the camera
        goal = new Vector3(startPos.X * 0.6f + 4, Math.Clamp(startPos.Y + Rng.Range(-6f, 6), view.BorderBottom + 2, view.BorderTop - 2), entCenter.position.Z);
    }

    protected override void OnFrame()
    {
        if (prog < 1)
        {
            Clock.Advance(ref prog, 1 / TicksToArrive);
            owner.position = Mathfx.Hermite(startPos, goal, prog);
            return;
        }
        if (idleUntilShooting > 0 && Clock.CountDown(ref idleUntilShooting) && !Difficulty.isEasy && !IsNear(PointBlank)) Fire();
        Move(-Vector3.UnitX, Speed);
    }
}
