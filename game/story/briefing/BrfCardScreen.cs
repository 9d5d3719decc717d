namespace Shardwake;

/// <summary>What a card's screen shows drifts about a little, as if somebody held the camera.</summary>
public sealed class BrfCardScreen : Component
{
    const float SpeedX = 1.8f, SpeedY = 1.3f;
    static readonly Vector3 reach = new(0.04f, 0.05f, 0);

    Vector3 middle;
    float progX, progY;

    protected override void OnStarted() => middle = owner.localPosition;

    protected override void OnFrame() =>
        owner.localPosition = middle + reach * new Vector3(Clock.Swing(ref progX, SpeedX), Clock.Swing(ref progY, SpeedY), 0);
}
