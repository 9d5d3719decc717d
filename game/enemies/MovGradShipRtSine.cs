using static Shardwake.Clock;

namespace Shardwake;

/// <summary>Flies straight on in a long wave.</summary>
public sealed class MovGradShipRtSine : EnemyBehaviour
{
    const float WaveTicks = 30, ClimbPerTick = 14 * MathF.PI / 180;

    public float baseSpeed = 10, speedFactor = 0.1f;

    float currentSpeed = 1, lifetime;

    protected override void OnFrame()
    {
        if (isInside)
        {
            lifetime += ticks;
            owner.position += new Vector3(0, MathF.Cos(lifetime * MathF.Tau / WaveTicks) * ClimbPerTick * ticks, 0);
        }
        currentSpeed = Toward(currentSpeed, baseSpeed, speedFactor);
        MoveForward(currentSpeed);
    }
}
