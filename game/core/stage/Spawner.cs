namespace Shardwake;

/// <summary>
/// A group of enemies along the rail: it lets them out on a line when it reaches the screen, watches over them, and
/// retires with the last one.
/// </summary>
public sealed class Spawner : Component
{
    static readonly Quaternion facingLeft = Turn.Euler(0, 270, 0);

    [Needed] public Template enemyToSpawn = null!;
    [Needed] public ScreenBoundsCheck screenBoundsCheck = null!;

    /// <summary>The line on which the members stand; its far end stays free.</summary>
    [Needed] public SceneObject offsetAnchor = null!, spawnAnchor = null!;

    /// <summary>1 to 999.</summary>
    public int spawnAmount = 1;

    /// <summary>On entering the screen, or only on leaving it.</summary>
    public bool executeOnEnter = true;
    public bool poolDespawnAfterExecution;

    /// <summary>The members travel with the camera.</summary>
    public bool childToEntCenter;

    /// <summary>A way or a destination for the members.</summary>
    public SceneObject[] targetNodes = [];

    /// <summary>This group waits until that one lets it out, or has ended.</summary>
    public Spawner? connectedParentSpawner;

    /// <summary>Set by members to let out the groups that wait for this one.</summary>
    public bool activateConnectedChildSpawners;

    /// <summary>Achievements compare how many of these came and were killed.</summary>
    public bool achIncreaseArmedTransportCount, achIncreaseShriekBatCount, achIncreaseCrasherCount, achIncreaseDarkMechCount;

    public int childrenKilled, childrenActive;
    public bool executed, allChildrenInactive, allChildrenKilled;
    public bool allowedToSpawn = true;
    public readonly List<SceneObject> enmChildren = [];

    /// <summary>From the first member to the second.</summary>
    public Vector3 spawnDistance;

    bool isReady;

    protected override void OnStarted()
    {
        spawnAmount = Math.Clamp(spawnAmount, 1, 999);
        allowedToSpawn = connectedParentSpawner == null;
        if (!StageManager.exists) return;
        if (achIncreaseArmedTransportCount) stage.armedTransportSpawned++;
        if (achIncreaseShriekBatCount) stage.shriekbatsSpawned++;
        if (achIncreaseCrasherCount) stage.crashersSpawned++;
        if (achIncreaseDarkMechCount) stage.mechsSpawned++;
    }

    /// <summary>Its members act in the same frame: nobody sees them as they stand before.</summary>
    protected override void OnPhysicsStep()
    {
        if (!isReady)
        {
            isReady = true;
            return;
        }
        if (view.onHold || view.cutsceneActive) return;
        if (!allowedToSpawn) AskParent(connectedParentSpawner!);
        if (!allowedToSpawn) return;

        if (!executed && (executeOnEnter ? screenBoundsCheck.enmInside : screenBoundsCheck.enmLeaving)) SpawnEntities();
        if (!executed) return;
        childrenActive = enmChildren.Count(child => child.activeInWorld);
        allChildrenInactive = childrenActive == 0;
        if (allChildrenInactive) Retire();
    }

    /// <summary>Once the way is free, a group that the screen has already reached would appear out of nothing.</summary>
    void AskParent(Spawner parent)
    {
        if (!parent.activateConnectedChildSpawners && parent.owner.activeInWorld) return;
        if (screenBoundsCheck.enmInside || screenBoundsCheck.enmLeaving) owner.active = false;
        else allowedToSpawn = true;
    }

    public void SpawnEntities()
    {
        Vector3 from = offsetAnchor.position, step = (spawnAnchor.position - from) / spawnAmount;
        if (spawnAmount > 1) spawnDistance = step;
        for (int i = 0; i < spawnAmount; i++)
        {
            var member = Pool.Spawn(enemyToSpawn, from + step * i, facingLeft);
            enmChildren.Add(member);
            if (member.Get<Enm_HP_Manager>() is { } health)
            {
                health.parentSpawner = owner;
                health.serialNumber = i + 1;
                health.spawnAmountMax = spawnAmount;
                health.spawnedOnEnter = executeOnEnter;
            }
            if (childToEntCenter) member.SetParent(view.linkedEntCenter);
        }
        executed = true;
    }

    void Retire()
    {
        allChildrenKilled = childrenKilled == spawnAmount;
        if (poolDespawnAfterExecution) Pool.Despawn(owner);
        else owner.active = false;
    }
}
