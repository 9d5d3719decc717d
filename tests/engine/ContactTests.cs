/*
 * Checks collisions: who is told of them and in which order, what a fast body hits, and how solid
 * things hold a body back. Witness components write the hooks they receive into one shared log,
 * and Take returns and empties it, so each comparison covers only the steps since the last one.
 * Order in the log matters, since the tests compare whole strings. Speeds are in units a second
 * and a step is a sixtieth of one, so a velocity of 30 moves a body by 0.5 a step.
 */
namespace Shardwake.Tests;

public class ContactTests
{
    /// <summary>Writes down each contact as "name:hook other", and does something at the first entry.</summary>
    sealed class Witness(string name, List<string> log) : Component
    {
        public Action? atEntry;
        public Contact last;

        void Note(string hook, in Contact contact)
        {
            last = contact;
            log.Add($"{name}:{hook} {contact.obj.name}");
            // Runs after the line is logged, so an action that removes the object can't hide its
            // own entry.
            if (hook == "entered") atEntry?.Invoke();
        }

        /// <summary>
        /// Trigger and solid contacts are logged with the same words, so a test needn't care which
        /// kind it gets.
        /// </summary>
        protected override void OnTriggerEntered(Contact contact) => Note("entered", contact);
        protected override void OnTriggerStays(Contact contact) => Note("stays", contact);
        protected override void OnTriggerLeft(Contact contact) => Note("left", contact);
        protected override void OnContactEntered(Contact contact) => Note("entered", contact);
        protected override void OnContactStays(Contact contact) => Note("stays", contact);
        protected override void OnContactLeft(Contact contact) => Note("left", contact);
    }

    readonly List<string> log = [];

    string Take()
    {
        string said = string.Join(", ", log);
        log.Clear();
        return said;
    }

    static SceneObject At(SceneObject item, float x, float y = 0, float z = 0)
    {
        item.position = new Vector3(x, y, z);
        return item;
    }

    [Fact]
    public void BothSidesHearOfEntryStayAndLeaving()
    {
        using var test = new TestWorld();
        test.Add("area", new SphereCollider(1) { isTrigger = true }, new Witness("area", log));
        // The hull's front starts at -1.7 and the area begins at -1. One step brings the front to
        // -1.2, still apart, and the second to -0.7, which touches.
        var ship = At(test.Add("ship", new Body { velocity = new Vector3(30, 0, 0) }, new Witness("ship", log)), -2.2f);
        ship.Child("hull", build: hull => hull.Add(new BoxCollider(1, 1, 1)).Add(new Witness("hull", log)));
        test.Step();
        Assert.Equal("", Take());
        test.Step();
        // The body's owner hears of its child's collider as well, but the area is told of the
        // hull, not the ship. The entries come before the first stays, within the same step.
        Assert.Equal("area:entered hull, hull:entered area, ship:entered area, area:stays hull, hull:stays area, ship:stays area", Take());
        test.Step();
        Assert.Equal("area:stays hull, hull:stays area, ship:stays area", Take());
        // Ten units a step carry the ship far beyond the area. What is logged during the jump
        // isn't checked, only that leaving is told once afterwards.
        ship.Get<Body>()!.velocity = new Vector3(600, 0, 0);
        test.Step();
        log.Clear();
        test.Step();
        Assert.Equal("area:left hull, hull:left area, ship:left area", Take());
        test.Step();
        Assert.Equal("", Take());
    }

    [Fact]
    public void AShotThatEndsItselfIsStillFeltByItsTarget()
    {
        using var test = new TestWorld();
        var enemy = test.Add("enemy", new BoxCollider(1, 1, 1), new Witness("enemy", log));
        var template = new Template("shot", o =>
        {
            var witness = new Witness("shot", log);
            // The shot is gone in the middle of the notifications. It hears nothing more, but the
            // other side must still get its entry, its stay and, a step later, its leaving.
            witness.atEntry = () => Pool.Despawn(o);
            o.Add(new Body()).Add(new SphereCollider(0.1f)).Add(witness);
        });
        Pool.Spawn(template, new Vector3(0.3f, 0, 0));
        test.Step();
        Assert.Equal("enemy:entered shot, shot:entered enemy, enemy:stays shot", Take());
        test.Step();
        Assert.Equal("enemy:left shot", Take());
        enemy.Destroy();

        var shot = Pool.Spawn(template, Vector3.Zero);
        // Added after the shot this time, so the shot is told first and has already despawned
        // itself when the target's turn comes.
        test.Add("late", new BoxCollider(1, 1, 1), new Witness("late", log));
        test.Step();
        Assert.Equal("shot:entered late, late:entered shot, late:stays shot", Take());
        Assert.False(shot.alive);
    }

    /// <summary>A shot flies along x from 0 at 45 units a second; each row puts something in its way or beside it.</summary>
    [Theory]
    [InlineData("thin wall", true)]
    [InlineData("wall beside", false)]
    [InlineData("wall after something nowhere", true)]
    [InlineData("stretched beam", true)]
    [InlineData("beam of no length", false)]
    [InlineData("turned plate", true)]
    [InlineData("capsule above", false)]
    [InlineData("lying capsule", true)]
    [InlineData("mesh", true)]
    [InlineData("other layer", false)]
    [InlineData("ignored", false)]
    [InlineData("switched off", false)]
    [InlineData("own child", false)]
    public void AFastShotTouches(string what, bool expected)
    {
        using var test = new TestWorld();
        var witness = new Witness("shot", log);
        // It moves 0.75 a step, from 4.5 to 5.25, and so would land beyond the thing's centre at
        // 5.1 if only the ends of steps were tested.
        var shot = test.Add("shot", new Body { velocity = new Vector3(45, 0, 0) }, new SphereCollider(0.1f), witness);
        SceneObject Put(Collider collider, float y = 0) => At(test.Add("thing", collider), 5.1f, y);
        switch (what)
        {
            case "thin wall": Put(new BoxCollider(0.3f, 4, 4)); break;
            case "wall after something nowhere":
                // between a neighbour and the wall, where it could end the search too early
                foreach (var at in new Vector3[] { new(4.6f, 5, 0), new(float.NaN), new(4.8f, 0, 0) })
                    test.world.Add(new SceneObject("thing") { localPosition = at }.Add(new BoxCollider(0.3f, 4, 4)));
                break;
            // Its lower side is at 2.2 - 2 = 0.2, and the shot reaches up to 0.1.
            case "wall beside": Put(new BoxCollider(0.3f, 4, 4), y: 2.2f); break;
            // Only the scale brings it onto the path: it then reaches from -0.5 to 4.5, where
            // unscaled it would end at 1.5.
            case "stretched beam": Put(new BoxCollider(1, 1, 1), y: 2).localScale = new Vector3(0.1f, 5, 1); break;
            // It lies right on the path, but a side scaled to 0 leaves nothing to touch.
            case "beam of no length": Put(new BoxCollider(1, 1, 1)).localScale = new Vector3(1, 0, 1); break;
            // Lying flat it would pass above the shot; turned upright it reaches from -0.7 to 3.3.
            case "turned plate": Put(new BoxCollider(4, 0.1f, 1), y: 1.3f).eulerAngles = new Vector3(0, 0, 90); break;
            // The height of 2 includes the round ends, so it stops at 0.2, just above the shot.
            // With the ends added on top it would reach down to 0 and be hit.
            case "capsule above": Put(new CapsuleCollider(0.2f, 2), y: 1.2f); break;
            case "lying capsule": Put(new CapsuleCollider(0.2f, 6), y: 0.2f).eulerAngles = new Vector3(0, 0, 90); break;
            case "mesh": Put(new MeshCollider(quad)).localScale = new Vector3(1, 2, 2); break;
            case "other layer":
                Put(new BoxCollider(1, 1, 1)).layer = 13;
                Physics.SetLayersTouch(0, 13, false);
                break;
            case "ignored": Physics.Ignore(Put(new BoxCollider(1, 1, 1)).Get<Collider>()!, shot.Get<Collider>()!); break;
            case "switched off": Put(new BoxCollider(1, 1, 1)).Get<Collider>()!.enabled = false; break;
            case "own child": shot.Child("tail", build: tail => tail.Add(new BoxCollider(1, 1, 1))); break;
        }
        test.Step(12);
        Assert.Equal(expected, log.Contains("shot:entered thing"));
        if (!expected) return;
        // The normal points from the thing back to the shot. It needn't be straight: the round end
        // of the lying capsule is met at an angle, with about -0.75 in x.
        Assert.True(witness.last.normal.X < -0.5f, witness.last.ToString());
        Assert.True(shot.position.X < 5.1f, shot.position.ToString());
    }

    /// <summary>Two triangles that look towards -x.</summary>
    static readonly Mesh quad = new("quad",
        [.. new Vector3[] { new(0, -1, -1), new(0, 1, -1), new(0, 1, 1), new(0, -1, 1) }.Select(p => new Vertex(p, -Vector3.UnitX, default, 0))],
        [0, 2, 1, 0, 3, 2]);

    /// <summary>The sheet is square, at x = 0, from -1 to 1 in y and z.</summary>
    [Theory]
    [InlineData(-0.3f, 0.4f, -1, 0)]
    [InlineData(0.3f, 0.4f, 1, 0)]
    [InlineData(0, 1.3f, 0, 1)]
    [InlineData(-0.3f, 1.3f, -0.707f, 0.707f)]
    [InlineData(-0.4f, 1.4f, 0, 0)]
    [InlineData(-0.6f, 0.4f, 0, 0)]
    public void ABallLeavesASheetByTheShortestWay(float x, float y, float normalX, float normalY)
    {
        using var test = new TestWorld();
        test.Add("sheet", new MeshCollider(quad));
        var witness = new Witness("ball", log);
        At(test.Add("ball", new Body(), new SphereCollider(0.5f), witness), x, y);
        test.Step();
        Assert.Equal(0, Vector3.Distance(new(normalX, normalY, 0), witness.last.normal), 0.01f);
    }

    [Fact]
    public void LayersAndSwitchesCountAtOnce()
    {
        using var test = new TestWorld();
        var wall = test.Add("wall", new BoxCollider(1, 1, 1) { isTrigger = true });
        wall.layer = 20;
        test.Add("ship", new Body(), new SphereCollider(), new Witness("ship", log));
        // Each change gets one step and its own entry in the result. A wall that comes back is
        // entered anew, and one that is destroyed is still reported as left.
        string[] seen = [.. new Action[]
        {
            () => { },
            () => Physics.SetLayersTouch(20, 0, false),
            () => Physics.SetLayersTouch(20, 0, true),
            () => wall.active = false,
            () => wall.active = true,
            wall.Destroy,
        }.Select(change =>
        {
            change();
            test.Step();
            return Take();
        })];
        Assert.Equal(
            ["ship:entered wall, ship:stays wall", "ship:left wall", "ship:entered wall, ship:stays wall",
                "ship:left wall", "ship:entered wall, ship:stays wall", "ship:left wall"], seen);
    }

    [Fact]
    public void ABodyIsCarriedByItsParentAndMovesRelativeToIt()
    {
        using var test = new TestWorld();
        var rail = test.Add("rail");
        var ship = new SceneObject("ship").Add(new Body { velocity = new Vector3(0, 6, 0) });
        rail.eulerAngles = new Vector3(0, 0, 90);
        rail.Child(ship);
        for (int i = 0; i < 60; i++)
        {
            rail.position += new Vector3(0.1f, 0, 0);
            test.Step();
        }
        // The rail carries the ship 60 * 0.1 = 6 along x. The velocity adds 6 along the world's y
        // although the rail is turned by 90 degrees, so it isn't turned with the parent.
        Assert.True(Vector3.Distance(new Vector3(6, 6, 0), ship.position) < 1e-3f, ship.position.ToString());
    }

    /// <summary>The ship flies right into something solid, and keeps its depth though the shortest way out is along z.</summary>
    [Theory]
    [InlineData("wall", 1.5f)]
    [InlineData("deep ball", 1.011f)]
    [InlineData("free crate", 100)]
    [InlineData("trigger", 100)]
    public void SolidThingsHoldAShipBack(string what, float furthest)
    {
        using var test = new TestWorld();
        var ship = test.Add("ship", new Body { velocity = new Vector3(6, 0, 0), lockZ = true }, new BoxCollider(1, 0.5f, 0.3f), new Witness("ship", log));
        // As long as the hull in x, so both colliders press against the obstacle together.
        ship.Child("wing", build: wing => wing.Add(new BoxCollider(1, 0.3f, 0.3f)));
        var thing = what switch
        {
            "wall" => test.Add(what, new BoxCollider(1, 10, 0.3f)),
            "deep ball" => At(test.Add(what, new SphereCollider(1)), 0, 0, 0.3f),
            "free crate" => test.Add(what, new BoxCollider(0.2f, 0.2f, 0.2f), new Body()),
            _ => test.Add(what, new BoxCollider(1, 10, 1) { isTrigger = true }),
        };
        thing.position += new Vector3(2.5f, 0, 0);
        test.Step(90);
        Assert.Equal(0, ship.position.Z);
        if (furthest < 100)
        {
            Assert.InRange(ship.position.X, furthest - 0.02f, furthest + 0.02f);
            // One entry for each of the two colliders and no leaving: a ship that keeps pushing
            // must stay in contact, not bounce out and in.
            Assert.Equal(2, log.Count(line => line.Contains("entered")));
            Assert.DoesNotContain(log, line => line.Contains("left"));
        }
        else
        {
            Assert.True(ship.position.X > 8, ship.position.ToString());
            // Free flight is 90 * 0.1 = 9 units. A crate with a body of its own is shoved along,
            // while the trigger stays where it is.
            Assert.Equal(what == "free crate", thing.position.X > 8);
        }
    }
}
