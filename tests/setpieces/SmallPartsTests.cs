/*
 * Tests three small components on their own: the colours of a core, the props that exist only for
 * an intro, and the billboard that turns towards the camera.
 */
namespace Shardwake.Tests;

public class SmallPartsTests
{
    /// <summary>
    /// Calm mixes the two colours without a limit: 1 gives the base red 0.2, 0 the danger red 0.8,
    /// and 2 goes as far beyond the base, to -0.4.
    /// </summary>
    [Theory]
    [InlineData(1, 0.2f)]
    [InlineData(0, 0.8f)]
    [InlineData(2, -0.4f)]
    public void ACoreShowsItsDanger(float calm, float red)
    {
        using var test = new TestWorld();
        var body = new MeshRenderer(ShipModels.EnergyOrbCore);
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
        test.Step();
        Assert.Equal(0.5f, body.emission.g, 1e-4f);
    }

    /// <summary>
    /// Without an intro the prop is gone by the first check. With one it stays for as long as the
    /// cutscene runs and goes in the step after its end.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatAnIntroNeedsGoesWithIt(bool hasIntro)
    {
        using var play = new GameWorld();
        // Set before the stage hand is added, so that the component finds the intro already
        // running.
        CameraManager.instance.cutsceneActive = hasIntro;
        var prop = play.Add("Prop", default);
        play.Add("Stage hand", default, new DisableSceneObjectOnStart { goToDisable = [prop] });
        play.Step(30);
        Assert.Equal(hasIntro, prop.active);
        CameraManager.instance.cutsceneActive = false;
        play.Step();
        Assert.False(prop.active);
    }

    [Fact]
    public void ABillboardShowsItsTopAndStandsBehindItsPlace()
    {
        using var play = new GameWorld();
        // The camera has to be running first, as the board's direction and place are both measured
        // against it.
        play.StepUntil(() => CameraManager.instance.isRunning);
        var board = new SceneObject("Board") { localPosition = new Vector3(0, 2, 0) }.Add(new Billboard { pushBehindFactor = 1.5f });
        play.Add("Post", play.rail.owner.position).Child(board);
        play.Step(2);
        var camera = Camera.main!.owner;
        // A dot product of -1 means that the board's upper side points straight back at the
        // camera.
        Assert.Equal(-1, Vector3.Dot(board.up, camera.forward), 0.01f);
        // The board hangs on a post at the flight's own position, but has to stand 30 beyond the
        // camera in depth.
        Assert.Equal(camera.position.Z + 30, board.position.Z, 0.1f);
    }
}
