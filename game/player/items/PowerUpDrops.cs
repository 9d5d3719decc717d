/*
 * Spawns a dying ship's shards, main weapon and missiles as items that can be caught again.
 * Release reads the levels from game, so it must run before they are reset.
 */
namespace Shardwake;

/// <summary>What a dying ship lets go, to be caught again.</summary>
static class PowerUpDrops
{
    /// <summary>
    /// One speed per level: more than four shards or two missiles would run past the end.
    /// </summary>
    static readonly float[] shardSpeeds = [12, -12, 20, -20], missileSpeeds = [9, -9];

    public static void Release(Vector3 ship, PlayerShip_Force force)
    {
        // Gathered shards all leave from the place of shard 0.
        for (int i = 0; i < game.playerForceLevel; i++)
            Drop(ItemTemplates.ForceShard, force.objForceShard[force.isGathered ? 0 : i].position, shardSpeeds[i], isTurned: i % 2 == 1);
        if (MainWeapons.current.item is { } weapon) Drop(weapon, ship);
        if (Missiles.current is not { } missile) return;
        for (int i = 0; i < game.playerWpnLevelSecondary; i++) Drop(missile.item, ship, missileSpeeds[i]);
    }

    static void Drop(Template template, Vector3 position, float ySpeed = 0, bool isTurned = false)
    {
        var turn = isTurned ? Turn.Euler(180, 0, 0) : Quaternion.Identity;
        var item = Pool.Spawn(template, position, turn).Get<MovItem>()!;
        // Set right after the spawn, because MovItem reads it in OnStarted.
        item.droppedByPlayer = true;
        item.ySpeedStart = ySpeed;
    }
}
