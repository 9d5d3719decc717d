namespace Shardwake;

/// <summary>An orb's first flight, out of what has burst; at its end it becomes an ordinary one.</summary>
public sealed class EnergyOrbSpray : Component
{
    const float FlightsPerSecond = 2;

    public Vector3 targetPosition;
    [Needed] public EnergyOrb energyOrbScript = null!;

    Vector3 startPosition;
    float prog;

    protected override void OnSpawned() => startPosition = owner.position;

    protected override void OnFrame()
    {
        bool hasArrived = Clock.AdvanceInSeconds(ref prog, FlightsPerSecond);
        owner.position = Mathfx.Sinerp(startPosition, targetPosition, prog) with { Z = view.linkedEntCenter!.position.Z };
        if (!hasArrived) return;
        energyOrbScript.enabled = true;
        enabled = false;
    }
}
