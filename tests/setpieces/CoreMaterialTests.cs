/*
 * Tests how CoreMaterialController colours its renderer, by calm and by highlight.
 */
namespace Shardwake.Tests;

public class CoreMaterialTests
{
    /// <summary>
    /// Red runs from 0.8 at calm 0 to 0.2 at calm 1 and isn't clamped: calm 2 gives 0.8 - 2 * 0.6 =
    /// -0.4.
    /// </summary>
    [Theory]
    [InlineData(1, 0.2f)]
    [InlineData(0, 0.8f)]
    [InlineData(2, -0.4f)]
    public void ACoreShowsItsDanger(float calm, float red)
    {
        using var test = new TestWorld();
        var body = new MeshRenderer(ItemModels.ForceShard);
        var core = new CoreMaterialController
        {
            coreRenderer = body,
            spikes = test.Add("Spikes"),
            colBaseBody = new(0.2f, 0, 0),
            colDangerBody = new(0.8f, 0, 0),
        };
        test.Add("Core", body, core);
        core.SetColor(calm);
        Assert.Equal(red, body.color.r, 1e-4f);
        core.SetHitlight(0.5f);
        // The colour is there at once, but the highlight is checked only after a step.
        test.Step();
        Assert.Equal(0.5f, body.emission.g, 1e-4f);
    }
}
