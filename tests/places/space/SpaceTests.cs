namespace Shardwake.Tests;

public class SpaceTests
{
    [Fact]
    public void NoGroupFliesThroughARock()
    {
        using var play = new GameWorld(difficulty: 3);
        var inRock = new HashSet<string>();
        while (!CameraManager.isStageOver)
        {
            play.game.playerLives = 3;
            play.Step();
            foreach (var enemy in play.world.roots.Where(o => o.tag == Tags.Enemy && view.CheckPos(o)))
                if (enemy.Get<MovTurret>() == null && enemy.Get<MovAsteroid>() == null
                    && Physics.Near(enemy.position, 0.35f, 1 << Layers.Scenery).Any(thing => !thing.isTrigger))
                    inRock.Add(enemy.Get<Enm_HP_Manager>()!.parentSpawner!.name);
        }
        Assert.Empty(inRock);
    }
}
