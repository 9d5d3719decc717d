namespace Shardwake.Tests;

public class RailTests
{
    [Fact]
    public void TheFieldFollowsTheAnchor()
    {
        using var run = new GameWorld();
        var camera = CameraManager.instance;
        run.rail.entCenterStatus = 0;
        run.rail.owner.position = new Vector3(100, 2, 0);
        run.Step();
        Assert.Equal(new Vector3(100, 2, -20), Camera.main!.owner.position);
        Assert.Equal((84.5f, 115.5f, 10.725f), (camera.BorderLeft, camera.BorderRight, camera.BorderTop));
        Assert.Equal(-6.725f, camera.BorderBottom, 1e-4f);

        var onTheEdge = run.Add("edge", new Vector3(115.5f, 10.725f, 50));
        var outside = run.Add("outside", new Vector3(117.5f, 2, 0));
        Assert.True(camera.CheckPos(onTheEdge));
        Assert.False(camera.CheckPosOffset(outside, 1.9f, 5));
        Assert.True(camera.CheckPosOffset(outside, 2, 0));
    }

    [Fact]
    public void AShakeNeverMovesACameraThatACutsceneHolds()
    {
        using var run = new GameWorld();
        run.Step(60);
        var camera = Camera.main!;
        CameraManager.instance.onHold = true;
        var place = camera.owner.position;
        run.game.perlinHandler.PerlinShake(3);
        run.Step(20);
        Assert.NotEqual(default, camera.shake);
        Assert.Equal(place, camera.owner.position);
    }

    [Fact]
    public void TheRailStopsAndStartsAgain()
    {
        using var run = new GameWorld();
        run.Step(60);
        Assert.Equal(4.539f, run.rail.camScrollSpeed, 0.01f);

        run.rail.ctStopCamera = true;
        run.Step(28);
        Assert.Equal(0.5f, run.rail.camSpeedFactor, 0.02f);
        run.Step(600);
        float stoppedAt = run.rail.owner.position.X;
        run.Step(60);
        Assert.Equal((0, stoppedAt), (run.rail.camSpeedFactor, run.rail.owner.position.X));

        run.rail.SetNewSpeedFactor(4, 0.025f);
        run.Step(144);
        Assert.Equal(4 * (1 - MathF.Exp(-1)), run.rail.camSpeedFactor, 0.05f);
    }

    [Fact]
    public void ABoostFadesInAboutAHundredFrames()
    {
        using var run = new GameWorld();
        run.Step(60);
        run.rail.camBoostFactor = 1;
        run.Step(2);
        Assert.InRange(run.rail.camScrollSpeed, 40, 43.4f);
        run.rail.onHold = true;
        run.Step(100);
        run.rail.onHold = false;
        Assert.InRange(run.rail.camBoostFactor, 0.9f, 1);
        run.Step(88);
        Assert.Equal(4.539f, run.rail.camScrollSpeed, 0.01f);
    }

    [Fact]
    public void AnAnchorFliesOnPastItsTarget()
    {
        using var run = new GameWorld();
        run.rail.fixedTarget = run.Add("target", new Vector3(3, 1, 0));
        run.StepUntil(() => run.rail.owner.position.X >= 3);
        float height = run.rail.owner.position.Y;
        run.Step(60);
        Assert.InRange(run.rail.owner.position.X, 6, 8);
        Assert.InRange(run.rail.owner.position.Y, height + 1, height + 2);
    }

    [Fact]
    public void TriggersChangeTheRailOnce()
    {
        using var run = new GameWorld();
        var woken = run.Add("woken", default);
        woken.active = false;
        var trigger = new CameraTriggerSettings { activateObjects = [woken], stopCamera = true, setCamSpeedFactor = 2, setCamSpeedTransition = 1 };
        run.Add("trigger", new Vector3(4, 0, 0), trigger, new BoxCollider(1, 20, 20) { isTrigger = true }).tag = CameraTriggerSettings.Tag;
        run.StepUntil(() => run.rail.ctStopCamera, 3);
        Assert.True(woken.active);
        Assert.False(trigger.owner.active);
        Assert.Equal(2, run.rail.ctCamSpeedFactorTarget);
    }
}
