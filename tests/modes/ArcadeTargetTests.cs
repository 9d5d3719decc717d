/*
 * Builds each of the six places once as an arcade stage and once as a mission, and compares the
 * targets found in them after five steps.
 */
namespace Shardwake.Tests;

public class ArcadeTargetTests
{
    /// <summary>Every place has somebody to save and something to burst, and only for points.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    public void TargetsStandInArcadeModeOnly(int stage)
    {
        // The block disposes of the arcade world before the mission world is built.
        using (var arcade = new GameWorld(StageTable.Arcade(stage)))
        {
            arcade.Step(5);
            Assert.InRange(arcade.game.arcCountSecretsTotal, 1, 19);
            Assert.Equal(5, arcade.game.arcCountBombsTotal);
            Assert.All(arcade.All<ArcOrbBomb>(), bomb => Assert.False(Physics.LayersTouch(Layers.Player, bomb.owner.layer)));
        }
        using var mission = new GameWorld(StageTable.Mission(stage));
        mission.Step(5);
        // The type pattern binds before the &&, so the check for active applies to both kinds:
        // targets may exist in a mission, but switched off.
        Assert.DoesNotContain(mission.All<Component>(), target => target is ArcAstronaut or ArcOrbBomb && target.owner.active);
    }
}
