/*
 * Pins down the order in which a world calls the hooks of its components, by letting scribes write
 * each call into one shared list and comparing the joined text. A test builds objects in a
 * TestWorld, steps it or switches things on and off, and calls Take, which returns what was said
 * and empties the list for the next comparison. Scribes can also act from inside a hook, to
 * despawn, switch on or throw at an exact moment.
 */
namespace Shardwake.Tests;

public class FrameOrderTests
{
    /// <summary>Writes down each of its hooks as "name.hook", and does something in the one that is asked for.</summary>
    class Scribe(string name, List<string> log) : Component
    {
        public string? actsIn;
        public Action? act;

        /// <summary>
        /// The entry is written before the action runs, so whatever the action causes shows up
        /// behind it in the log, as b.enabled does behind a.frame.
        /// </summary>
        void Note(string hook)
        {
            log.Add($"{name}.{hook}");
            if (hook == actsIn) act?.Invoke();
        }

        protected override void OnCreated() => Note("created");
        protected override void OnEnabled() => Note("enabled");
        protected override void OnDisabled() => Note("disabled");
        protected override void OnStarted() => Note("started");
        protected override void OnPhysicsStep() => Note("step");
        protected override void OnFrame() => Note("frame");
        protected override void OnLateFrame() => Note("late");
        protected override void OnSpawned() => Note("spawned");
        protected override void OnDespawned() => Note("despawned");
        protected override void OnDestroyed() => Note("destroyed");
    }

    /// <summary>
    /// Comes before plain scribes in each phase: b is added after a in the first test, yet is
    /// called first.
    /// </summary>
    [Order(-1)]
    sealed class EarlyScribe(string name, List<string> log) : Scribe(name, log);

    readonly List<string> log = [];

    Scribe Make(string name) => new(name, log);

    string Take()
    {
        string said = string.Join(" ", log);
        log.Clear();
        return said;
    }

    [Fact]
    public void HooksRunInOneOrder()
    {
        using var test = new TestWorld();
        test.world.scenes.known = new Dictionary<string, Action<Scene>>
        {
            ["two"] = scene =>
            {
                scene.Add("a", o => o.Add(Make("a")));
                scene.Add("b", o => o.Add(new EarlyScribe("b", log)));
            },
        };
        test.world.scenes.loaded += name => log.Add($"loaded {name}");

        Assert.True(test.world.scenes.Load("two"));
        Assert.Equal("b.created a.created b.enabled a.enabled loaded two", Take());
        test.Step();
        Assert.Equal("b.started a.started b.step a.step b.frame a.frame b.late a.late", Take());
        // With time standing still a step has a frame but no physics, so step is absent from the
        // log while frame and late go on.
        Time.scale = 0;
        test.Step();
        Assert.Equal("b.frame a.frame b.late a.late", Take());
        Assert.Equal(0, Time.delta);
    }

    [Fact]
    public void ActivationTellsInsideTheCall()
    {
        using var test = new TestWorld();
        // Switched off before it is added, the child isn't even created until it is first switched
        // on.
        var child = new SceneObject("child") { active = false }.Add(Make("c"));
        var parent = test.Add("parent");
        parent.Child(child);
        Assert.Equal("", Take());
        child.active = true;
        // On and off again before a step: enabled and disabled are told at once, but started has
        // to wait for a step that finds the child switched on.
        child.active = false;
        test.Step();
        Assert.Equal("c.created c.enabled c.disabled", Take());
        parent.active = false;
        // A child counts as switched on only when its parent is too, so this says nothing until
        // the parent returns.
        child.active = true;
        Assert.Equal("", Take());
        parent.active = true;
        test.Step();
        Assert.Equal("c.enabled c.started c.step c.frame c.late", Take());
        child.components[0].enabled = false;
        test.Step();
        Assert.Equal("c.disabled", Take());
    }

    /// <summary>Otherwise a screen that a key press opens would answer the same press.</summary>
    [Fact]
    public void WhatIsSwitchedOnDuringAFrameActsInTheNext()
    {
        using var test = new TestWorld();
        var opener = Make("a");
        test.Add("opener", opener);
        var screen = test.Add("screen", Make("b"));
        test.Step();
        screen.active = false;
        opener.actsIn = "frame";
        opener.act = () => screen.active = true;
        Take();
        test.Step();
        // b gets no frame hook in the frame that enabled it, though its late hook still runs. It
        // isn't started again, as that happened in the first step.
        Assert.Equal("a.step a.frame b.enabled a.late b.late", Take());
        test.Step();
        Assert.Equal("a.step b.step a.frame b.frame a.late b.late", Take());
    }

    [Fact]
    public void SpawnTellsBeforeTheCallerWritesAndStartsAfterwards()
    {
        using var test = new TestWorld();
        string seenAtSpawn = "", seenAtStart = "";
        var template = new Template("shot", o =>
        {
            var scribe = Make("shot");
            scribe.actsIn = "spawned";
            scribe.act = () => seenAtSpawn = o.name + o.position.X;
            o.Add(scribe).Child("tail", build: tail => tail.Add(Make("tail")));
        });
        var parent = test.Add("parent");
        parent.position = new Vector3(1, 0, 0);
        // The position is meant in the world: 3 with a parent at 1 makes a local 2. The spawned
        // hook sees it already, hence shot3, but still the template's name, as the caller writes
        // only after Spawn has returned.
        var shot = Pool.Spawn(template, new Vector3(3, 0, 0), Quaternion.Identity, parent);
        shot.name = "written";
        Assert.Equal("shot.created tail.created shot.enabled tail.enabled shot.spawned tail.spawned", Take());
        Assert.Equal("shot3", seenAtSpawn);
        Assert.Equal(new Vector3(2, 0, 0), shot.localPosition);
        var first = (Scribe)shot.components[0];
        first.actsIn = "started";
        first.act = () => seenAtStart = shot.name;
        test.Step();
        Assert.Equal("written", seenAtStart);
    }

    [Theory]
    [InlineData("step", "a.started b.started a.step a.despawned b.despawned a.disabled b.disabled a.destroyed b.destroyed")]
    [InlineData("frame", "a.started b.started a.step b.step a.frame a.despawned b.despawned a.disabled b.disabled a.destroyed b.destroyed")]
    public void ADespawnedObjectGetsNoMoreCalls(string hook, string expected)
    {
        using var test = new TestWorld();
        var template = new Template("pair", o => o.Add(Make("a")).Add(Make("b")));
        var pair = Pool.Spawn(template, new Vector3(0, 7, 0));
        var first = (Scribe)pair.components[0];
        first.actsIn = hook;
        first.act = () =>
        {
            Pool.Despawn(pair);
            // The second call must add nothing: the expected text has despawned, disabled and
            // destroyed once for each scribe.
            Pool.Despawn(pair);
        };
        log.Clear();
        // In the step case a acts before b has had its turn, so b.step drops out along with both
        // frames; in the frame case both steps are done and only b.frame and the late hooks drop
        // out.
        test.Step(2);
        Assert.Equal(expected, Take());
        Assert.Equal(7, pair.position.Y);
        Assert.False(first.alive);
    }

    [Fact]
    public void OnlyWhatIsSwitchedOnIsFound()
    {
        using var test = new TestWorld();
        Scribe off = Make("off"), on = new EarlyScribe("on", log);
        test.Add("first").Child(new SceneObject("hidden") { active = false }.Add(off));
        test.Add("second").Child(new SceneObject("shown").Add(on));
        // The first scribe in the world sits under a hidden object, so the search must pass it by;
        // a derived type answers too.
        Assert.Same(on, test.world.Find<Scribe>());
        on.owner.Destroy();
        Assert.Null(test.world.Find<Scribe>());
    }

    [Fact]
    public void WhatThePoolDidNotMakeIsOnlySwitchedOff()
    {
        using var test = new TestWorld();
        var plain = test.Add("plain", Make("p"));
        Pool.Despawn(plain);
        Assert.True(plain.alive);
        Assert.False(plain.active);
    }

    [Fact]
    public void AFailingHookEndsThatCallAlone()
    {
        using var test = new TestWorld { expectsErrors = true };
        var failing = Make("a");
        failing.actsIn = "frame";
        failing.act = () => throw new InvalidOperationException("broken");
        test.Add("one", failing, Make("b"));
        log.Clear();
        test.Step();
        // a still gets its late hook after its frame hook threw, and b isn't held up.
        Assert.Equal("a.started b.started a.step b.step a.frame b.frame a.late b.late", Take());
        Assert.Contains("one: Scribe, Frame: System.InvalidOperationException: broken", Assert.Single(test.errors));
    }
}
