namespace Shardwake.Tests;

public class EnemyTemplateTests
{
    public static TheoryData<string> All => [.. EnemyTemplates.Names];

    /// <summary>Levels are written by hand: an enemy must cope with a group of any size, with and without nodes.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void LivesThroughAnyLevelAndLeavesNothing(string name)
    {
        var enemy = EnemyTemplates.Find(name);
        Assert.Empty(Needs.Missing(enemy.Build()));
        foreach (int difficulty in (int[])[1, 3])
        {
            using var play = EnemyWorld.Quiet(difficulty);
            play.game.playerLives = 99;
            play.FlyIn();
            var before = play.world.roots.ToHashSet();
            play.LetOut(enemy, new(14, 2, 0), 4, new(8, 0, 0), new(6, 5, 0), new(-4, -4, 0), new(-25, 0, 0));
            play.LetOut(enemy, new(15, -3, 0), 1);
            Pool.Spawn(enemy, play.ship.owner.position + new Vector3(12, 0, 0), Turn.Euler(0, 270, 0));
            for (int i = 0; i < 100; i++)
            {
                play.Step(12);
                Assert.Empty(NewInAPause(play));
            }

            foreach (var health in play.world.roots.SelectMany(root => root.All<Enm_HP_Manager>()).ToArray())
                if (health.owner.activeInWorld) health.SetHealthToZero();
            play.Step(12 * 60);
            Assert.DoesNotContain(play.world.roots, root => !before.Contains(root) && root.activeInWorld);
        }
    }

    /// <summary>It would pile up for as long as the pause lasts.</summary>
    static SceneObject[] NewInAPause(GameWorld play)
    {
        Time.scale = 0;
        // a shot that was due may still leave
        play.Step(3);
        var before = play.world.roots.ToHashSet();
        play.Step();
        Time.scale = 1;
        return [.. play.world.roots.Except(before)];
    }
}
