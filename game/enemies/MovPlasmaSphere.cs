namespace Shardwake;

/// <summary>Grows out of nothing and drifts to the ship, slowly and for ever.</summary>
public sealed class MovPlasmaSphere : EnemyBehaviour
{
    [Needed] public CharacterMover cCon = null!;
    public string sndGrpSphereSpawn = Sounds.Electric;

    /// <summary>Its size when it is grown.</summary>
    public float targetScale = 1;

    float currentScale = 0.001f, currentSpeed;

    protected override void OnSpawned() => owner.localScale = new Vector3(currentScale);

    protected override void OnStarted() => Sound(sndGrpSphereSpawn);

    protected override void OnFrame()
    {
        if (target is { } ship) TurnTowards(ship.position, 0.25f);
        currentScale = Clock.Toward(currentScale, targetScale, 0.6f);
        owner.localScale = new Vector3(currentScale);
        currentSpeed = Clock.Toward(currentSpeed, Difficulty.Pick(0.58f, 0.75f, 0.91f), 0.1f);
        cCon.Move(owner.forward * (currentSpeed * Time.delta));
        owner.position = owner.position with { Z = entCenter.position.Z };
    }
}
