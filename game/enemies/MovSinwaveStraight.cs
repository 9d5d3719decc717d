namespace Shardwake;

/// <summary>Weaves up and down around the height at which it came. On hard it fires every few seconds.</summary>
public sealed class MovSinwaveStraight : EnemyBehaviour
{
    const float SinSpeed = 2.67f, MaxSinDist = 1.251f, FirstShot = 2.5f, ShotPause = 5;

    /// <summary>1 starts upwards, -1 downwards; with 0 neighbours start in opposite directions.</summary>
    public int variant = 1;

    /// <summary>Units a second.</summary>
    public float baseSpeed = 8.811f, speedFactor = 0.04f;

    float currentSpeed = 0.801f, timer = FirstShot, prog, originalHeight;
    int sinDir;

    protected override void OnStarted()
    {
        originalHeight = owner.position.Y;
        sinDir = variant != 0 ? variant : serialNumber % 2 == 0 ? 1 : -1;
    }

    protected override void OnFrame()
    {
        if (isInside)
        {
            prog += SinSpeed * Time.delta;
            if (Clock.CountDownInSeconds(ref timer) && Difficulty.isHard)
            {
                Fire();
                timer = ShotPause;
            }
        }
        currentSpeed += (baseSpeed - currentSpeed) * speedFactor * Time.delta;
        float height = originalHeight + MaxSinDist * sinDir * MathF.Sin(prog);
        owner.position = owner.position with { Y = height } + owner.forward * (currentSpeed * Time.delta);
    }
}
