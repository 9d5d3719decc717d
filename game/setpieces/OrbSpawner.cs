namespace Shardwake;

/// <summary>Sprays energy orbs ahead when it is switched on.</summary>
public sealed class OrbSpawner : Component
{
    [Needed] public Template energyOrb = null!;
    public int orbsAmount = 20;
    public float orbsDistance = 2;

    /// <summary>Set it to start a stream; it clears itself at the end.</summary>
    public bool active;
}
