/*
 * Hangs still until SetMeFree cuts it loose, then falls ever faster until it lands or leaves the
 * screen.
 */
namespace Shardwake;

/// <summary>The box under a drone. From medium on it drops when the ship is about to pass below, or when its drone is shot.</summary>
public sealed class MovCargoDroneCargo : EnemyBehaviour
{
    const float Nearest = 50 * Lib.vadDistFac, Farthest = 100 * Lib.vadDistFac, Gain = 4, FastestFall = 60;
    static readonly Vector3 tumble = new(0.333f, 0.444f, 0.222f);

    bool isActive;
    float ySpeed;

    protected override void OnFrame()
    {
        if (isActive) Fall();
        else if (target is { } ship && owner.position - ship.position is { Y: > 0, X: > Nearest and < Farthest }) SetMeFree();
    }

    /// <summary>
    /// Reached from its own watch for the ship and from the drone's death; whichever comes second
    /// does nothing. Letting go of the parent keeps the box from moving, or vanishing, with the
    /// drone.
    /// </summary>
    public void SetMeFree()
    {
        if (Difficulty.isEasy || isActive) return;
        isActive = true;
        owner.SetParent(null);
        Sound(Sounds.Open);
    }

    void Fall()
    {
        ySpeed = MathF.Min(ySpeed + Gain * Clock.ticks, FastestFall);
        Move(-Vector3.UnitY, ySpeed);
        owner.Rotate(tumble * (ySpeed * Clock.ticks));
        // A height of 0 counts as no ground, so there the box falls on until it leaves the screen.
        bool isDown = Lib.GetGroundHeight(owner.position) is not 0 and var ground && owner.position.Y < ground + 0.4f;
        if (isDown)
        {
            Pool.Spawn(EffectTemplates.SmallExplosion, owner.position);
            Sound(Sounds.Thud);
        }
        if (isDown || screenBoundsCheck.enmLeaving) owner.Destroy();
    }
}
