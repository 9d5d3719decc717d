namespace Shardwake;

/// <summary>
/// A group of enemies along the rail: it lets them out on a line when it reaches the screen, watches over them, and
/// retires with the last one.
/// </summary>
public sealed class Spawner : Component
{
    static readonly Quaternion facingLeft = Turn.Euler(0, 270, 0);

    /// <summary>The line on which the members stand; its far end stays free.</summary>
    [Needed] public SceneObject offsetAnchor = null!, spawnAnchor = null!;
    [Needed] public Template enemyToSpawn = null!;

    /// <summary>1 to 999.</summary>
    public int spawnAmount = 1;

    /// <summary>On entering the screen, or only on leaving it.</summary>
    public bool executeOnEnter = true;
    public bool poolDespawnAfterExecution;

    /// <summary>The members travel with the camera.</summary>
    public bool childToEntCenter;

    /// <summary>A way or a destination for the members.</summary>
    public SceneObject[] targetNodes = [];

    [Needed] public ScreenBoundsCheck screenBoundsCheck = null!;

    /// <summary>This group waits until that one lets it, or has ended.</summary>
    public Spawner? connectedParentSpawner;
    /// <summary>Set by members to let the groups out that wait for this one.</summary>
    public bool activateConnectedChildSpawners;

    public bool achIncreaseArmedTransportCount, achIncreaseShriekBatCount, achIncreaseCrasherCount, achIncreaseDarkMechCount;

    public int childrenKilled, childrenActive;
    public bool executed, allChildrenInactive, allChildrenKilled;
    public bool allowedToSpawn = true;
    public readonly List<SceneObject> enmChildren = [];

    /// <summary>From the first member to the second.</summary>
    public Vector3 spawnDistance;

    protected override void OnStarted() { }
}
