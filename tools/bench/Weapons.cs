/*
 * Measures damage per second by shooting at a sturdy dummy in a real stage. Print goes through
 * each main weapon in two shard formations, and each table cell calls Measure once per shard
 * count. Measure starts a fresh world every time, clears out what would send enemies, waits until
 * the ship can be steered, then holds one button and compares the dummy's health before and after.
 */
namespace Shardwake.Bench;

/// <summary>The damage a second that each main weapon does to a target ahead, by shards: plain shots, then charged ones.</summary>
static class Weapons
{
    const int Seconds = 8, Stage = 110;
    /// <summary>
    /// Plenty has to outlast the whole measurement, as a dead target would cut the result short:
    /// over nine seconds of fire it allows 10000 a second.
    /// </summary>
    const float Plenty = 90000, Large = 2.2f, Small = 0.9f, Far = 12, Near = 6;

    static readonly int[] shards = [0, 2, 4];
    static readonly (string name, int action, float size, float distance)[] columns =
    [
        ("plain", Actions.Fire, Large, Far), ("near", Actions.Fire, Large, Near), ("narrow", Actions.Fire, Small, Far),
        ("charged", Actions.GaugeShot, Large, Far), ("charged, near", Actions.GaugeShot, Large, Near),
    ];

    public static void Print()
    {
        Log.listener = (_, _) => { };
        Console.WriteLine($"{"0, 2, 4 shards in front",-26}{string.Concat(columns.Select(column => $"{column.name,-18}"))}");
        for (int weapon = 0; weapon < MainWeapons.All.Length; weapon++) Print("", weapon, PlayerShip_Force.Front);
        for (int weapon = 0; weapon < MainWeapons.All.Length; weapon++) Print(", shards beside", weapon, PlayerShip_Force.MiddleFront);
    }

    static void Print(string where, int weapon, int formation)
    {
        var cells = columns.Select(column => string.Join(", ", shards.Select(amount =>
            FormattableString.Invariant($"{Measure(weapon, amount, formation, column.action, column.size, column.distance):0.#}"))));
        Console.WriteLine($"{MainWeapons.All[weapon].name + where,-26}{string.Concat(cells.Select(cell => $"{cell,-18}"))}");
    }

    /// <summary>
    /// Here shards is a single amount and hides the field of that name, which lists the amounts to
    /// try.
    /// </summary>
    static float Measure(int weapon, int shards, int formation, int action, float size, float distance)
    {
        using var world = new World();
        Game.Start(world, Stage, prepare: game => game.cutscenesEnabled = false);
        // Walks over a copy, because destroying roots may change the list being read.
        foreach (var root in world.roots.ToArray())
            if (root.Get<Spawner>() != null || root.Get<Placer>() != null) root.Destroy();
        (game.playerWpnType, game.playerForceLevel) = (weapon, shards);
        while (view.playerShip is not { controlAbility: 1 }) world.Step();

        var ship = view.playerShip;
        ship.playerStats.forceScript.myState = formation;
        // Integer division: a formation from 20 to 29 gives position 1. State and position are set
        // together so that they agree.
        ship.playerStats.forceScript.forcePosition = formation / 10 - 1;
        var target = new SceneObject("Target") { localPosition = ship.owner.localPosition + new Vector3(distance, 0, 0) }
            .Enemy(hp: (Plenty, Plenty, Plenty), score: 0).Add(new BoxCollider(new Vector3(size)));
        view.linkedEntCenter!.Child(target);
        Input.player.Set(action, 1);
        // by now the first shots have arrived
        world.Step(60);
        var health = target.Get<Enm_HP_Manager>()!;
        // Taken only after the warm-up second, so the flight time of the first shots doesn't lower
        // the average.
        float before = health.enemyHP;
        for (int frame = 0; frame < Seconds * 60; frame++)
        {
            // Refilled before each step, so that charged shots are limited by the weapon and not
            // by energy.
            game.playerCurrentEnergy = 100;
            world.Step();
        }
        // A fall from 89000 to 85000 over the 8 seconds gives 500.
        return (before - health.enemyHP) / Seconds;
    }
}
