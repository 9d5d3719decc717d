/*
 * Moves ship and camera along two straight lines with the same progress, easing out, and keeps the
 * camera turned to the ship.
 */
namespace Shardwake;

/// <summary>A new ship rolls past and away, and the camera goes with it for a while.</summary>
public sealed class ContinueShip : Component
{
    const float Rate = 0.012f, RollRate = 0.0133f, RollStart = -15, RollRange = 70;
    static readonly Vector3 start = new(-8, -3.4f, -3), end = new(26, 6, 22), cameraStart = new(0, -1.2f, -11), cameraEnd = new(9, -0.5f, -5);

    float prog, roll;

    /// <summary>
    /// Compares exactly, so it needs Advance to stop at 1; ContinueManager waits for it before
    /// loading the stage.
    /// </summary>
    public bool isAway => prog == 1;

    protected override void OnFrame()
    {
        owner.position = Mathfx.Sinerp(start, end, prog);
        // Rolls around the ship's own X axis first, from -15 up to 55, down to -85 and back, then
        // points it along the way.
        owner.localRotation = Turn.Between(Vector3.UnitX, Vector3.Normalize(end - start))
            * Turn.Euler(RollStart + RollRange * MathF.Sin(roll * MathF.Tau), 0, 0);
        var camera = Camera.main!.owner;
        camera.position = Mathfx.Sinerp(cameraStart, cameraEnd, prog);
        camera.LookAt(owner.position);
        Clock.Advance(ref prog, Rate);
        Clock.Advance(ref roll, RollRate);
    }
}
