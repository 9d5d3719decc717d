namespace Shardwake;

/// <summary>A rock that gets a push when it comes on the screen. Large ones break in two.</summary>
public sealed class MovAsteroid : EnemyBehaviour
{
    const float Push = 0.8f, PieceDistance = 0.55f;

    [Needed] public Body rb = null!;

    /// <summary>What it breaks into.</summary>
    public Template? debrisAsteroid;

    /// <summary>Handed on by the rock that it was a part of.</summary>
    public Vector3 initialVelocity;
    public float maxSpeed = 5;

    bool once;

    protected override void OnPhysicsStep()
    {
        if (initialVelocity != default) (rb.velocity, initialVelocity) = (initialVelocity, default);
        if (isInside && !once)
        {
            once = true;
            rb.velocity += owner.forward * Push;
        }
        if (rb.velocity.Length() > maxSpeed) rb.velocity = Vector3.Normalize(rb.velocity) * maxSpeed;
    }

    /// <summary>The pieces go on as it flew, and look away from each other: their own push parts them.</summary>
    public void SpawnDebris()
    {
        if (debrisAsteroid == null) return;
        var middle = owner.position with { Z = entCenter.position.Z };
        var apart = Vector3.Transform(Vector3.UnitY, Turn.Euler(0, 0, Rng.Range(-50f, 50f)));
        foreach (var way in (ReadOnlySpan<Vector3>)[apart, -apart])
        {
            var piece = Pool.Spawn(debrisAsteroid, middle + way * PieceDistance, Turn.Look(way, Vector3.UnitZ));
            piece.Get<MovAsteroid>()!.initialVelocity = rb.velocity;
        }
    }
}
