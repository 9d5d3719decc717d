namespace Shardwake;

/// <summary>Has the items ready that a boss gives up in the course of the battle.</summary>
public sealed class BossInBattleSpawner : Component
{
    /// <summary>Those that it still has, by round, from 1 on.</summary>
    public readonly Dictionary<int, (Template item, Vector3 place)[]> rounds = [];

    public void TriggerRound(int round)
    {
        if (!rounds.Remove(round, out var items)) return;
        foreach (var (item, place) in items)
            Pool.Spawn(ItemTemplates.BossItem, place).Get<ItemSpawnerBossBattle>()!.item = item;
    }
}
