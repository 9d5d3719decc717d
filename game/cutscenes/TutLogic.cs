namespace Shardwake;

/// <summary>Leads through the tutorial, and locks what has not been taught yet.</summary>
public sealed class TutLogic : Component
{
    /// <summary>Steering, fire, gauge shot, attraction, Force left, Force right, blade.</summary>
    public readonly bool[] tutEnable = new bool[7];

    public int tutBulletsCancelled;
    public bool tutRemoveMainWeaponItems, tutRemoveSubWeaponItems;
    public int tutMainWeaponCollected, tutSubWeaponCollected;
}
