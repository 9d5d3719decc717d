namespace Shardwake;

/// <summary>Rolls one way for half a minute and more, and back again.</summary>
public sealed class MainMenuRollRotator : Component
{
    const float RotateSpeed = 0.25f;

    /// <summary>Degrees a second at most.</summary>
    public float rollForce;

    float prog;

    protected override void OnFrame() => owner.Rotate(new(rollForce * Clock.Swing(ref prog, RotateSpeed) * Time.delta, 0, 0));
}
