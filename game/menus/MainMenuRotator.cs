namespace Shardwake;

/// <summary>Sways about a middle, very slowly. Degrees.</summary>
public sealed class MainMenuRotator : Component
{
    const float RotateSpeed = 0.25f;

    public float panBase, tiltBase, rollBase;
    public float panForce, tiltForce, rollForce;

    /// <summary>How often each swings while the whole swings once.</summary>
    public float panProgFactor = 1, tiltProgFactor = 1, rollProgFactor = 1;

    float prog;

    protected override void OnFrame()
    {
        prog = (prog + RotateSpeed * Clock.ticks) % 360;
        owner.eulerAngles = new(
            rollBase + rollForce * Sine(rollProgFactor), panBase + panForce * Sine(panProgFactor), tiltBase + tiltForce * Sine(tiltProgFactor));
    }

    float Sine(float factor) => MathF.Sin(prog * factor * MathF.PI / 180);
}
