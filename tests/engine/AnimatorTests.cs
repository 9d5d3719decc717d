/*
 * Plays a small state machine of a lid and checks the timing, poses and exits of Animator. The
 * states are shared by both tests, which give them to an animator of their own and steer it
 * through Set or Play. A track finds its object by name, so the owner needs a child called "lid".
 */
namespace Shardwake.Tests;

public class AnimatorTests
{
    static readonly AnimationState[] lidStates =
    [
        new("Closed", 1, loops: true) { exits = [("open", 1, "Opening")] },
        new("Opening", 0.1f, next: "Open") { tracks = [new("lid", new PoseKey(0, turn: Vector3.Zero), new PoseKey(1, turn: new Vector3(0, 0, 90)))] },
        new("Open", 0.05f, loops: true) { exits = [("open", 0, "Closed")] },
    ];

    /// <summary>Reads the animator in its frame, as a behaviour does.</summary>
    sealed class Reader(List<string> seen) : Component
    {
        protected override void OnFrame()
        {
            var animator = owner.Get<Animator>()!;
            seen.Add(FormattableString.Invariant($"{animator.state} {animator.progress:0.##}"));
        }
    }

    [Fact]
    public void AOneShotIsSeenAtItsEndForOneFrame()
    {
        using var test = new TestWorld();
        var seen = new List<string>();
        var animator = new Animator(lidStates);
        var owner = test.Add("ship", new Reader(seen), animator);
        var lid = new SceneObject("lid");
        owner.Child(lid);
        animator.Set("open", true);
        test.Step(12);
        // Seven frames from 0 to 1, then Open starts at 0. In a looping state the progress runs on
        // past 1.
        Assert.Equal("Opening 0, Opening 0.17, Opening 0.33, Opening 0.5, Opening 0.67, Opening 0.83, Opening 1, "
            + "Open 0, Open 0.33, Open 0.67, Open 1, Open 1.33", string.Join(", ", seen));
        // Open has no track of its own, so the lid keeps its last pose.
        Assert.Equal(90, lid.eulerAngles.Z, 0.01f);
        animator.Set("open", false);
        test.Step();
        Assert.Equal("Closed 0", seen[^1]);
    }

    [Fact]
    public void AStateCanBePosedAndStartsAnywhere()
    {
        using var test = new TestWorld();
        var animator = new Animator(lidStates) { speed = 0 };
        var owner = test.Add("ship", animator);
        var lid = new SceneObject("lid");
        owner.Child(lid);
        animator.Play("Opening", 0.5f);
        // Play poses at once, without a step, even at speed 0.
        Assert.Equal(45, lid.eulerAngles.Z, 0.01f);
        test.Step(5);
        Assert.Equal(0.5f, animator.progress);

        animator.speed = 2;
        animator.Play("Closed", 0.25f);
        test.Step(60);
        // One second at speed 2 adds 2 loops to the 0.25.
        Assert.Equal(2.25f, animator.progress, 1e-3f);

        // An unknown name leaves the state alone and logs one line.
        animator.Play("nowhere");
        Assert.Equal("Closed", animator.state);
        Assert.Contains("\"nowhere\"", Assert.Single(test.lines));
    }
}
