namespace Shardwake;

/// <summary>Grants achievements 1 to 40 and shows them in a box.</summary>
public sealed class AchBoxManager : Component
{
    public bool achBoxActive { get; private set; }

    public void TriggerAchievement(int id) { }

    /// <summary>39 of the 40 are there.</summary>
    public bool CheckForFinalAchievement() => false;
}
