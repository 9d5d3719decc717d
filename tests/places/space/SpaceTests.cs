/*
 * Flies the whole default stage on difficulty 3 and looks in each step for visible enemies whose
 * centre is inside solid scenery.
 */
namespace Shardwake.Tests;

public class SpaceTests
{
    [Fact]
    public void NoGroupFliesThroughARock()
    {
        using var play = new GameWorld(difficulty: 3);
        // who is hit is thrown to the left edge, and others fly on from there
        play.ship.SetInvulnerableAfterBossBattle();
        var inRock = new HashSet<string>();
        while (!CameraManager.isStageOver)
        {
            play.Step();
            // Turrets and asteroids are left out. The names of the spawners are collected rather
            // than failing at once, so one run lists all the groups at fault.
            foreach (var enemy in play.world.roots.Where(o => o.tag == Tags.Enemy && view.CheckPos(o)))
                if (enemy.Get<MovTurret>() == null && enemy.Get<MovAsteroid>() == null
                    && Physics.Near(enemy.position, 0.35f, 1 << Layers.Scenery).Any(thing => !thing.isTrigger))
                    inRock.Add(enemy.Get<Enm_HP_Manager>()!.parentSpawner!.name);
        }
        Assert.Empty(inRock);
    }
}
