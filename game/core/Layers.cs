namespace Shardwake;

/// <summary>What an object is to others that may touch it.</summary>
public static class Layers
{
    public const int Default = 0, Scenery = 8, Carriers = 9, Player = 10, PlayerShots = 11, PlayerForce = 12, EnemyEnts = 13, StaticScenery = 15,
        Pickups = 17, EnemyBodies = 20, EnemyShots = 26, Shields = 27,
        Noise = 28;

    /// <summary>For questions about several at once.</summary>
    public const int Ground = 1 << Default | 1 << Scenery | 1 << StaticScenery, Enemies = 1 << EnemyEnts | 1 << EnemyBodies | 1 << Carriers;

    /// <summary>What the player owns never touches the player, nor what is picked up. Who brings a gift hurts nobody.</summary>
    public static void SetUpPlayer()
    {
        int[] own = [Player, PlayerShots, PlayerForce, Pickups];
        foreach (int a in own)
            foreach (int b in own)
                Physics.SetLayersTouch(a, b, false);
        Physics.SetLayersTouch(PlayerShots, EnemyShots, false);
        Physics.SetLayersTouch(Player, Carriers, false);
        // the last ship may have been left while it was thrown back
        SetPlayerPassesEnemies(false);
    }

    /// <summary>What is heard goes through everything; only those listen who are on its layer too.</summary>
    public static void SetUpNoise()
    {
        for (int other = 0; other < Noise; other++) Physics.SetLayersTouch(Noise, other, false);
    }

    /// <summary>What enemies fire passes through them, and through all else that is fired.</summary>
    public static void SetUpEnemies()
    {
        foreach (int layer in (ReadOnlySpan<int>)[EnemyEnts, EnemyBodies, Carriers, EnemyShots, Pickups]) Physics.SetLayersTouch(EnemyShots, layer, false);
    }

    /// <summary>While it is thrown back from a hit, the ship flies through what is alive.</summary>
    public static void SetPlayerPassesEnemies(bool passes)
    {
        if (Physics.LayersTouch(Player, EnemyEnts) != passes) return;
        foreach (int layer in (ReadOnlySpan<int>)[EnemyEnts, EnemyBodies, EnemyShots])
            Physics.SetLayersTouch(Player, layer, !passes);
    }
}
