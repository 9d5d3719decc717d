namespace Shardwake;

/// <summary>Whirls around and never stops firing. It has one gun for each difficulty.</summary>
public sealed class MovMCCVTurret : EnemyBehaviour
{
    const float Pause = 0.5f;

    /// <summary>Degrees a second.</summary>
    public float rotationSpeed = -850;

    float timer;

    protected override void OnFrame()
    {
        if (Clock.CountDownInSeconds(ref timer))
        {
            Fire(Difficulty.Pick(0, 1, 2));
            timer = Pause;
        }
        owner.Rotate(new Vector3(rotationSpeed * Time.delta, 0, 0));
    }
}
