namespace Shardwake;

/// <summary>An orb's first flight, out of what has burst; then it becomes an ordinary one.</summary>
public sealed class EnergyOrbSpray : Component
{
    public Vector3 targetPosition;
}
