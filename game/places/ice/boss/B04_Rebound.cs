namespace Shardwake;

/// <summary>Throws a shot back from the upper and lower edge of the screen.</summary>
public sealed class B04_Rebound : Component
{
    const float Edge = 20 * Lib.vadDistFac;

    Body rb = null!;

    protected override void OnStarted() => rb = owner.Get<Body>()!;

    protected override void OnPhysicsStep()
    {
        float y = owner.position.Y;
        if (y > view.BorderTop - Edge && rb.velocity.Y > 0 || y < view.BorderBottom + Edge && rb.velocity.Y < 0)
            rb.velocity = rb.velocity with { Y = -rb.velocity.Y };
    }
}
