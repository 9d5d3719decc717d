/*
 * Tests the templates for haze, cables, scorch marks and foam: that they are built complete, how
 * long they last, and that haze keeps up with the flight and makes way for cutscenes.
 */
namespace Shardwake.Tests;

public class AmbienceTests
{
    [Fact]
    public void OnlyFireBurnsDown()
    {
        using var play = new GameWorld();
        play.StepUntil(() => view.isRunning);
        Template[] all = [AmbienceTemplates.Haze, AmbienceTemplates.TornCable, AmbienceTemplates.Scorch, AmbienceTemplates.Foam];
        Assert.All(all, template => Assert.Empty(Needs.Missing(template.Build())));
        SceneObject[] here = [.. all.Select(template => Pool.Spawn(template, Vector3.Zero))];
        // After 180 steps everything is still there; after 360 only the third, Scorch, has gone.
        play.Step(3 * 60);
        Assert.All(here, item => Assert.True(item.alive));
        play.Step(3 * 60);
        Assert.Equal([true, true, false, true], here.Select(item => item.alive));
    }

    [Fact]
    public void HazeTravelsAlongAndHidesFromCutscenes()
    {
        using var play = new GameWorld();
        play.StepUntil(() => view.isRunning);
        var haze = Pool.Spawn(AmbienceTemplates.Haze, play.rail.owner.position);
        play.Step(60);
        var look = haze.GetInChildren<Renderer>()!;
        // Compared after 60 steps of flight, so haze left at its starting place would fail.
        Assert.Equal(play.rail.owner.position.X, haze.position.X, 0.2f);
        Assert.True(look.enabled);
        view.cutsceneActive = true;
        play.Step();
        // Only the renderer is switched off.
        Assert.False(look.enabled);
    }
}
