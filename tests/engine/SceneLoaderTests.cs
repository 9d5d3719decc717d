/*
 * Loads tiny scenes by name from a table and notes which of them are announced through the loaded
 * event. Load changes the scene before it returns, while LoadSoon hands back a handle that
 * advances with the steps of the world and can be held back.
 */
namespace Shardwake.Tests;

public class SceneLoaderTests
{
    sealed class LeadsOn : Component
    {
        /// <summary>
        /// Runs while the first scene is still being built, so one Load is nested in the other.
        /// </summary>
        protected override void OnCreated() => World.current.scenes.Load("second");
    }

    /// <summary>
    /// The caller keeps the list, which grows with each announcement, and disposes the world.
    /// </summary>
    static TestWorld Open(List<string> told)
    {
        var test = new TestWorld();
        test.world.scenes.known = new Dictionary<string, Action<Scene>>
        {
            ["first"] = scene => scene.Add("first", o => o.Add(new LeadsOn())),
            ["second"] = scene => scene.Add("second"),
            ["third"] = scene => scene.Add("third"),
        };
        test.world.scenes.loaded += told.Add;
        return test;
    }

    [Fact]
    public void ASceneThatLeadsOnAtOnceIsNotAnnounced()
    {
        var told = new List<string>();
        using var test = Open(told);
        Assert.True(test.world.scenes.Load("first"));
        Assert.Equal(["second"], told);
        Assert.Equal("second", Assert.Single(test.world.roots).name);
        Assert.Equal("second", test.world.scenes.currentName);
    }

    [Fact]
    public void ALoadWaitsForItsPermissionUnlessAnotherTakesItsPlace()
    {
        var told = new List<string>();
        using var test = Open(told);
        var held = test.world.scenes.LoadSoon("second", allowActivation: false);
        // Without permission the progress stops at 0.9.
        test.Step(5);
        Assert.Equal((0.9f, false), (held.progress, held.done));
        var next = test.world.scenes.LoadSoon("third");
        test.Step(2);
        // The load that was pushed aside is done as well as failed, so that whoever waits for done
        // isn't left waiting.
        Assert.Equal((true, true), (held.failed, held.done));
        Assert.Equal((false, true), (next.failed, next.done));
        Assert.Equal(["third"], told);
    }
}
