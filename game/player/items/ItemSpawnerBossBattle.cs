namespace Shardwake;

/// <summary>Announces an item with an effect, brings it, and is gone.</summary>
public sealed class ItemSpawnerBossBattle : Component
{
    public Template item = ItemTemplates.ForceShard;
    [Needed] public CreateObject createObjectPreSpawnEffect = null!, createObjectItem = null!;
    public float timeBetweenSpawnEffectAndItemSpawn = 0.25f;

    float timer;

    // the item is written after the spawn
    protected override void OnStarted()
    {
        createObjectItem.objectToCreate = item;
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
