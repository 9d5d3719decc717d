namespace Shardwake;

/// <summary>Leads through the tutorial, and locks what has not been taught yet.</summary>
public sealed class TutLogic : Component
{
    /// <summary>By the numbers of <see cref="TutorialGates"/>.</summary>
    public readonly bool[] tutEnable = new bool[7];

    public int tutBulletsCancelled;
    public bool tutRemoveMainWeaponItems, tutRemoveSubWeaponItems;
    public int tutMainWeaponCollected, tutSubWeaponCollected;
}
