/*
 * Runs routines on a component in a TestWorld and checks in which frame each stretch between two
 * yields is run. StartRoutine runs the first stretch before it returns, and each step of the world
 * then lets the waiting routines go on if their wait is over. A routine may yield null for one
 * frame, a Wait, or another IEnumerator to run in between. It is done when it reaches its end, and
 * also when its object becomes inactive.
 */
using System.Collections;

namespace Shardwake.Tests;

public class RoutineTests
{
    sealed class Runner : Component;

    [Fact]
    public void FirstStretchRunsAtOnceThenOneAFrame()
    {
        using var test = new TestWorld();
        var runner = new Runner();
        test.Add("runner", runner);
        var seen = new List<string>();
        bool open = false;

        IEnumerator Inner()
        {
            seen.Add("inner");
            yield return null;
            seen.Add("inner over");
        }

        IEnumerator Outer()
        {
            seen.Add("begin");
            yield return null;
            seen.Add("frame");
            yield return Wait.Frames(2);
            seen.Add("two frames");
            yield return Inner();
            yield return Wait.Until(() => open);
            seen.Add("open");
        }

        var routine = runner.StartRoutine(Outer());
        // What the list ends with before each step. "frame" stands twice because Wait.Frames(2)
        // takes two steps. "two frames,inner" is one entry because the nested routine begins in
        // the same frame. The last repeats while Until waits for open.
        string[] expected = ["begin", "frame", "frame", "two frames,inner", "inner over", "inner over"];
        for (int i = 0; i < expected.Length; i++)
        {
            Assert.EndsWith(expected[i], string.Join(",", seen));
            test.Step();
        }
        Assert.False(routine.done);
        open = true;
        test.Step();
        Assert.True(routine.done);
    }

    [Fact]
    public void SecondsStandStillWhilePausedAndTheObjectTakesItsRoutinesAlong()
    {
        using var test = new TestWorld();
        var runner = new Runner();
        var owner = test.Add("runner", runner);
        int done = 0;

        IEnumerator Count()
        {
            yield return Wait.Seconds(0.1f);
            done++;
        }

        runner.StartRoutine(Count());
        Time.scale = 0;
        test.Step(60);
        Assert.Equal(0, done);
        Time.scale = 1;
        // A step is a sixtieth of a second, so 0.1 seconds are six steps; the seventh leaves room
        // for rounding.
        test.Step(7);
        Assert.Equal(1, done);

        runner.StartRoutine(Count());
        // Disabling the component leaves its routine running. Deactivating the object, further
        // down, ends it for good, and activating it again doesn't bring it back.
        runner.enabled = false;
        test.Step(7);
        Assert.Equal(2, done);
        runner.StartRoutine(Count());
        owner.active = false;
        owner.active = true;
        test.Step(7);
        Assert.Equal(2, done);
    }

    [Fact]
    public void ANumberIsNothingToWaitFor()
    {
        using var test = new TestWorld { expectsErrors = true };
        var runner = new Runner();
        test.Add("runner", runner);

        static IEnumerator Doze()
        {
            yield return 0.5f;
        }

        // A bare float is refused with an error, and the routine ends there instead of waiting for
        // ever; a time has to be given as Wait.Seconds.
        Assert.True(runner.StartRoutine(Doze()).done);
        Assert.Contains("can't wait for 0.5", Assert.Single(test.errors));
    }

    [Fact]
    public void ARoutineThatEndsItsObjectAtOnceGoesNoFurther()
    {
        using var test = new TestWorld();
        var runner = new Runner();
        var owner = test.Add("runner", runner);
        bool wentOn = false;

        IEnumerator Hide()
        {
            // This happens while StartRoutine is still running the first stretch, so it has to
            // look at the object again afterwards and hand back a routine that is already done.
            owner.active = false;
            yield return null;
            wentOn = true;
        }

        Assert.True(runner.StartRoutine(Hide()).done);
        test.Step(2);
        Assert.False(wentOn);
    }
}
