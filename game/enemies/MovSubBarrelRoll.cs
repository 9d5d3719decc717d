namespace Shardwake;

/// <summary>Spins a model about its nose; the members of a group are spread around the circle.</summary>
public sealed class MovSubBarrelRoll : EnemyBehaviour
{
    /// <summary>Degrees a second.</summary>
    public float barrelRollSpeed = -500;
    public bool spreadRotation = true;

    protected override void OnStarted()
    {
        if (spreadRotation) owner.Rotate(new Vector3(0, 0, (serialNumber + 1f) / groupSize * 360));
    }

    protected override void OnFrame() => owner.Rotate(new Vector3(0, 0, barrelRollSpeed * Time.delta));
}
