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

    [Theory]
    [InlineData("Gradship 1 2\nGradshap 1 2", "line 2", "Gradshap")]
    [InlineData("Gradship 1", "line 1", "place")]
    [InlineData("soon Gradship 1 2", "line 1", "soon")]
    [InlineData("Gradship 1 2, 0", "line 1", "how many")]
    [InlineData("Gradship 1 2, 3 4 0, 5", "line 1", "two numbers")]
    public void AWrongSquadronIsToldWithFileAndLine(string text, string line, string trouble)
    {
        Vector2 from = default;
        var fault = Assert.Throws<FormatException>(() => PlainTable.Parse("stages/Moon.txt", text, line => Squadron.Parse(line, ref from)));
        Assert.Contains($"stages/Moon.txt, {line}:", fault.Message);
        Assert.Contains(trouble, fault.Message);
    }
}
