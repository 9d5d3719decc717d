/*
 * Moves its object up and down by a swing added to its starting height.
 */
namespace Shardwake;

/// <summary>Goes up and down behind the way. Neighbours don't keep step.</summary>
public sealed class Piston : Component
{
    const float Way = 9, Rate = 1.6f;

    float height, angle;

    public static Template Pumping(string kind) => new(kind, o => o.Add(PropBehaviours.Picture(kind)).Add(new Piston()));

    protected override void OnStarted()
    {
        height = owner.localPosition.Y;
        // The phase comes from the place along x, so pistons at the same x move together.
        angle = owner.localPosition.X * 11;
    }

    protected override void OnFrame() => owner.localPosition = owner.localPosition with { Y = height + Way * Clock.Swing(ref angle, Rate) };
}
