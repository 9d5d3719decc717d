namespace Shardwake;

/// <summary>A heavy shot that first falls, then climbs.</summary>
public sealed class B06_BigBullet : Component
{
    const float ProgressPerTick = 0.08f, Climb = 22.5f;

    [Needed] public Body body = null!;

    /// <summary>How much of its arc it flies: 0 is straight.</summary>
    public float arc = 1;

    float startTilt, currentSpeed, prog;

    protected override void OnStarted()
    {
        (startTilt, currentSpeed) = (-Rng.Range(8f, 28), Rng.Range(8f, 12));
        Audio.Play(Sounds.CoreShot, owner.position);
    }

    protected override void OnFrame()
    {
        Clock.Advance(ref prog, ProgressPerTick);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(arc * Mathfx.Hermite(startTilt, Climb, prog)));
        body.velocity = new Vector3(-cos, sin, 0) * currentSpeed;
    }
}
