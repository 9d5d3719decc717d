namespace Shardwake.Tests;

public class EffectTests
{
    /// <summary>Nobody takes effects away, so one that stays would fill a stage.</summary>
    [Fact]
    public void EveryEffectEndsByItself()
    {
        using var test = new TestWorld();
        foreach (var field in typeof(EffectTemplates).GetFields())
            if (field.GetValue(null) is Template effect) Pool.Spawn(effect, Vector3.Zero);
        Assert.NotEmpty(test.world.roots);

        test.Step(6 * 60);
        Assert.Empty(test.world.roots);
    }
}
