namespace Shardwake;

/// <summary>Drives a shot to the left and towards the middle, the upper ones down, the lower ones up.</summary>
public sealed class B04_FBall : Component
{
    const float Drift = 8.3f, Easing = 0.08f;

    public bool isUpperVariant;

    /// <summary>Written speed at which the push to the left ends.</summary>
    public float maxForceX = -10;

    /// <summary>Written speeds.</summary>
    float forceX = -Rng.Range(10f, 30);
    readonly float forceY = Rng.Range(4f, 20);
    Body body = null!;

    protected override void OnStarted() => body = owner.Get<Body>()!;

    protected override void OnFrame()
    {
        forceX = Clock.Toward(forceX, maxForceX * Lib.vadDistOverTimeFac, Easing);
        body.velocity = new Vector3(forceX * Lib.vadDistOverTimeFac - Drift, (isUpperVariant ? -forceY : forceY) * Lib.vadDistOverTimeFac, 0);
    }
}
