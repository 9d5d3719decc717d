namespace Shardwake;

/// <summary>Announces an item with an effect, brings it, and is gone.</summary>
public sealed class ItemSpawnerBossBattle : Component
{
    public enum ItemType
    {
        ForceShard, MainWpnLaser, MainWpnRebound, MainWpnSpreadShot, SubWpnHomingMissile, SubWpnSeekerMissile, SubWpnGroundMissile,
    }

    public ItemType itemType;

    /// <summary>The items in the order of <see cref="ItemType"/>.</summary>
    public Template[] items = [];
    [Needed] public CreateObject createObjectPreSpawnEffect = null!, createObjectItem = null!;
    public float timeBetweenSpawnEffectAndItemSpawn = 0.25f;

    float timer;

    // the type is written after the spawn
    protected override void OnStarted()
    {
        int index = (int)itemType;
        createObjectItem.objectToCreate = items[index < items.Length ? index : 0];
        timer = timeBetweenSpawnEffectAndItemSpawn;
        createObjectPreSpawnEffect.Create();
    }

    protected override void OnFrame()
    {
        timer -= Time.delta;
        if (timer > 0) return;
        createObjectItem.Create();
        Pool.Despawn(owner);
    }
}
