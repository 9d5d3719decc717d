namespace Shardwake;

/// <summary>Energy to pick up.</summary>
public sealed class EnergyOrb : Component
{
    public bool dontCountOrbScore;
    public bool isHighValueVariant;
}
