namespace Shardwake.Tests;

/// <summary>Ways to let enemies out and to shoot at them.</summary>
static class EnemyWorld
{
    /// <summary>The first stage without what waits in it.</summary>
    public static GameWorld Quiet(int difficulty = 1)
    {
        var play = new GameWorld(difficulty: difficulty);
        foreach (var root in play.world.roots.ToArray())
            if (root.All<Component>().Any(part => part is Spawner or Placer or S01_SpaceRingsController or BgDroneHandler or BgShipFireEmitter)) root.Destroy();
        stage.enemiesTotal = 0;
        play.StepUntil(() => view.isRunning);
        return play;
    }

    /// <summary>A group at a place on the screen, measured from its middle; its members are out when this returns.</summary>
    public static Spawner LetOut(this GameWorld play, Template enemy, Vector3 at, int amount = 1, Vector3 line = default, params Vector3[] nodes)
    {
        Vector3 center = play.middle, place = center + at;
        var spawner = new Spawner
        {
            enemyToSpawn = enemy,
            spawnAmount = amount,
            screenBoundsCheck = new ScreenBoundsCheck { despawnOffsetX = 1000, despawnOffsetY = 1000 },
            offsetAnchor = new SceneObject("From") { localPosition = place },
            spawnAnchor = new SceneObject("To") { localPosition = place + line },
            targetNodes = [.. nodes.Select(node => new SceneObject("Node") { localPosition = center + node })],
        };
        play.Add("Group", place, spawner.screenBoundsCheck, spawner);
        play.StepUntil(() => spawner.executed, 1);
        return spawner;
    }

    /// <summary>One hit of a shot with this strength, without a flight.</summary>
    public static void Hit(this SceneObject enemy, float strength = 1, bool isChargeShot = false)
    {
        var shot = new SceneObject("Shot") { tag = Tags.PlayerShot }.Add(new SphereCollider()).Add(new BulletStats { strength = strength, isChargeShot = isChargeShot });
        enemy.Get<Enm_HP_Manager>()!.BeShot(new Contact(enemy.Get<Collider>()!, shot.Get<Collider>()!, enemy.position, Vector3.UnitX));
    }
}
