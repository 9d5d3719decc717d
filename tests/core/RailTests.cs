/*
 * Checks the rail, the moving anchor that carries the camera and the playing field through a
 * stage. Each test builds its own world, sets speeds, targets, triggers or waypoints on the rail,
 * steps a counted number of frames and compares positions and factors with worked values. Speeds
 * settle over many frames, so the frame counts belong to the expected numbers and have to change
 * together with the easing.
 */
namespace Shardwake.Tests;

public class RailTests
{
    [Fact]
    public void TheFieldFollowsTheAnchor()
    {
        using var play = new GameWorld();
        var camera = view;
        play.rail.entCenterStatus = 0;
        play.rail.owner.position = new Vector3(100, 2, 0);
        play.Step();
        // The camera takes the anchor's x and y and stays 20 in front of it. The borders lie 15.5
        // to each side and 8.725 above and below: 100 - 15.5 = 84.5 and 2 + 8.725 = 10.725.
        Assert.Equal(new Vector3(100, 2, -20), Camera.main!.owner.position);
        Assert.Equal((84.5f, 115.5f, 10.725f), (camera.BorderLeft, camera.BorderRight, camera.BorderTop));
        Assert.Equal(-6.725f, camera.BorderBottom, 1e-4f);

        // Lies exactly on the corner and far back in depth: the border itself counts as inside,
        // and z plays no part.
        var onTheEdge = play.Add("edge", new Vector3(115.5f, 10.725f, 50));
        var outside = play.Add("outside", new Vector3(117.5f, 2, 0));
        Assert.True(camera.CheckPos(onTheEdge));
        // The object is 117.5 - 115.5 = 2 beyond the right border. A margin of 1.9 is too small,
        // and the vertical margin of 5 doesn't help; exactly 2 is enough.
        Assert.False(camera.CheckPosOffset(outside, 1.9f, 5));
        Assert.True(camera.CheckPosOffset(outside, 2, 0));
    }

    [Fact]
    public void AShakeNeverMovesACameraThatACutsceneHolds()
    {
        using var play = new GameWorld();
        play.Step(60);
        var camera = Camera.main!;
        view.onHold = true;
        var place = camera.owner.position;
        play.game.perlinHandler.PerlinShake(CameraShakes.Large);
        play.Step(20);
        // The shake is still worked out while the camera is held, so this proves there was
        // something to keep from the position.
        Assert.NotEqual(default, camera.shake);
        Assert.Equal(place, camera.owner.position);
    }

    [Fact]
    public void TheRailStopsAndStartsAgain()
    {
        using var play = new GameWorld();
        play.Step(60);
        Assert.Equal(4.539f, play.rail.camScrollSpeed, 0.01f);

        play.rail.ctStopCamera = true;
        play.Step(28);
        Assert.Equal(0.5f, play.rail.camSpeedFactor, 0.02f);
        play.Step(600);
        float stoppedAt = play.rail.owner.position.X;
        play.Step(60);
        // Both are compared exactly: the factor has to reach a true zero, not just come near it,
        // or the rail would creep on.
        Assert.Equal((0, stoppedAt), (play.rail.camSpeedFactor, play.rail.owner.position.X));

        play.rail.SetNewSpeedFactor(4, 0.025f);
        play.Step(144);
        // The factor nears its target exponentially. After 144 frames at this transition 1 - 1/e,
        // about 63 percent, of the way from 0 to 4 is done, which is about 2.53. The new factor
        // also overrides the earlier stop.
        Assert.Equal(4 * (1 - MathF.Exp(-1)), play.rail.camSpeedFactor, 0.05f);
    }

    [Fact]
    public void ABoostFadesInAboutAHundredFrames()
    {
        using var play = new GameWorld();
        play.Step(60);
        play.rail.camBoostFactor = 1;
        play.Step(2);
        Assert.InRange(play.rail.camScrollSpeed, 40, 43.4f);
        play.rail.onHold = true;
        play.Step(100);
        play.rail.onHold = false;
        // A hundred held frames would otherwise have used up the boost. It fades only while the
        // rail runs, here for 2 + 88 frames.
        Assert.InRange(play.rail.camBoostFactor, 0.9f, 1);
        play.Step(88);
        Assert.Equal(4.539f, play.rail.camScrollSpeed, 0.01f);
    }

    [Fact]
    public void AnAnchorFliesOnPastItsTarget()
    {
        using var play = new GameWorld();
        play.rail.fixedTarget = play.Add("target", new Vector3(3, 1, 0));
        play.StepUntil(() => play.rail.owner.position.X >= 3);
        float height = play.rail.owner.position.Y;
        play.Step(60);
        Assert.InRange(play.rail.owner.position.X, 6, 8);
        // The anchor keeps climbing on its course after the target, instead of stopping there or
        // levelling off.
        Assert.InRange(play.rail.owner.position.Y, height + 1, height + 2);
    }

    [Fact]
    public void TriggersChangeTheRailOnce()
    {
        using var play = new GameWorld();
        var woken = play.Add("woken", default);
        woken.active = false;
        var trigger = new CameraTriggerSettings { activateObjects = [woken], stopCamera = true, setCamSpeedFactor = 2, setCamSpeedTransition = 1 };
        play.Add("trigger", new Vector3(4, 0, 0), trigger, new BoxCollider(1, 20, 20) { isTrigger = true }).tag = Tags.CameraTrigger;
        // who rides on the screen is there before the rail
        play.rail.owner.Child("rider", at: new(3, 0, 0), build: r => r.Add(new SphereCollider(0.5f)));
        play.StepUntil(() => play.rail.ctStopCamera, 3);
        // The rider, three units ahead, would have met the trigger while the middle was still near
        // the start. This range shows that the rail itself sets it off.
        Assert.InRange(play.middle.X, 2.9f, 4);
        Assert.True(woken.active);
        // The trigger puts itself to sleep once used, which is what keeps it from acting twice.
        Assert.False(trigger.owner.active);
        Assert.Equal(2, play.rail.ctCamSpeedFactorTarget);
    }

    /// <summary>Puts itself to sleep as soon as it exists, as set pieces do that wait for a trigger.</summary>
    sealed class Sleeper : Component
    {
        /// <summary>
        /// Stays false while the object sleeps, since its start only comes once something has woken
        /// it.
        /// </summary>
        public bool hasStarted;

        protected override void OnCreated() => owner.active = false;
        protected override void OnStarted() => hasStarted = true;
    }

    [Fact]
    public void AWayFallsClimbsWakesSleepersAndEndsAtItsGoal()
    {
        using var play = new GameWorld();
        var sleeper = new Sleeper();
        // Stage 120 uses the scene S02. The copy swaps that one builder and keeps the other scenes
        // loadable.
        play.world.scenes.known = new Dictionary<string, Action<Scene>>(play.world.scenes.known)
        {
            ["S02"] = scene => new StageScene(scene, "", Moods.Space).Way(
                new(0) { speed = 3 },
                new(10) { speed = 2, wakes = [scene.Add("Sleeper", o => o.Add(sleeper))] },
                new(10, -40), new(30, -30), new(50, -30) { isGoal = true }),
        };
        play.game.sceneLoaderAsync.EnterAtOnce(120);
        play.Step();
        Assert.Equal(3, play.rail.camSpeedFactor);
        play.StepUntil(() => sleeper.hasStarted, seconds: 2);
        Assert.InRange(play.middle.X, 8, 11);

        float lowest = 0, furthest = 0;
        play.StepUntil(seconds: 20, condition: () =>
        {
            lowest = MathF.Min(lowest, play.middle.Y);
            // Follows x only until the drop has passed -35, before the climb to the right begins.
            // It should stay near 10, because the way falls straight down from (10, 0) to (10,
            // -40).
            if (lowest > -35) furthest = MathF.Max(furthest, play.middle.X);
            return play.rail.ctStageGoalReached;
        });
        Assert.InRange(lowest, -41, -38);
        Assert.InRange(furthest, 9, 12);
        Assert.InRange(play.middle.X, 48, 51);
        Assert.Equal(-30, play.middle.Y, 0.5f);
    }
}
