namespace Shardwake;

/// <summary>Keeps to the height at which it came: it fires once from the far side, then leaps over the ship.</summary>
public sealed class MovDarkMechVariant : MovMechStandard
{
    const float Place = 550 * Lib.vadDistFac, Leap = 9;

    protected override void OnStarted()
    {
        base.OnStarted();
        float ground = owner.position.Y - entCenter.position.Y;
        targetIn.Y = ground;
        stations = [new(Place, ground, 0)];
        endSpeed = 30;
    }

    protected override float HeightOut() => targetIn.Y + Leap;
}
