/*
 * Puts colliders at known places and compares the answers of the physics with distances worked out
 * by hand: rays and their masks, the sphere search Near, and a CharacterMover on a slope and at a
 * wall. The walker tests alternate Step and Walk, since a walk is given as a speed and moves by
 * one step's share of it.
 */
namespace Shardwake.Tests;

public class PhysicsQuestionTests
{
    /// <summary>Along x stand, 2 apart: a trigger, a box on layer 8, a ball on layer 15, and a mesh's back, a mesh's front.</summary>
    [Theory]
    [InlineData(0, 0, 0, 1, 20, Physics.AllLayers, "box", 3.5f)]
    [InlineData(0, 0, 0, 1, 3, Physics.AllLayers, null, 0)]
    [InlineData(0, 0, 0, 5, 20, 1 << 15, "ball", 5.5f)]
    [InlineData(0, 0, 0, 1, 20, 1 << 8 | 1 << 15, "box", 3.5f)]
    [InlineData(0, 0, 0, 1, 20, 1, "front", 10)]
    [InlineData(0, 0, 0, 0, 20, 1, null, 0)]
    [InlineData(4, 0, 0, 1, 20, Physics.AllLayers, "ball", 1.5f)]
    [InlineData(4, 5, -1, 0, 20, Physics.AllLayers, "box", 4.5f)]
    public void ARayFindsTheNearestSolidOnItsMask(float x, float y, float directionY, float directionX, float length, int mask, string? expected, float distance)
    {
        using var test = new TestWorld();
        Vector3[] square = [new(0, -1, -1), new(0, 1, -1), new(0, 1, 1), new(0, -1, 1)];
        // Normals are left at zero, so only the order of the corners tells front from back: 0, 1,
        // 2 looks along x, away from the ray, and 0, 2, 1 looks towards it.
        Mesh Sheet(params int[] corners) => new("sheet", [.. square.Select(p => new Vertex(p, default, default, 0))], corners);
        (string name, int layer, Collider collider)[] row =
        [
            ("trigger", 0, new BoxCollider(1, 1, 1) { isTrigger = true }),
            ("box", 8, new BoxCollider(1, 1, 1)),
            ("ball", 15, new SphereCollider(0.5f)),
            ("back", 0, new MeshCollider(Sheet(0, 1, 2, 0, 2, 3))),
            ("front", 0, new MeshCollider(Sheet(0, 2, 1, 0, 3, 2))),
        ];
        for (int i = 0; i < row.Length; i++)
        {
            var thing = new SceneObject(row[i].name) { layer = row[i].layer, position = new Vector3(2 + 2 * i, 0, 0) };
            test.world.Add(thing.Add(row[i].collider));
        }
        // The things stand at x = 2, 4, 6, 8 and 10. From 0 the box is met at 4 - 0.5 = 3.5, past
        // the trigger, and a direction of length 5 still gives the ball's true 5.5. A ray that
        // starts inside the box leaves it out and meets the ball at 5.5 - 4 = 1.5.
        bool met = Physics.Ray(new Vector3(x, y, 0), new Vector3(directionX, directionY, 0), length, mask, out var hit);
        Assert.Equal(expected, met ? hit.collider.owner.name : null);
        Assert.Equal(distance, hit.distance, 1e-3f);
    }

    [Fact]
    public void NearFindsWhatReachesIntoTheSphere()
    {
        using var test = new TestWorld();
        foreach (float x in new[] { -3f, 1, 2.4f, 2.6f, 9 })
            test.Add($"{x}", new SphereCollider(0.5f) { isTrigger = x > 2 }).position = new Vector3(x, 0, 0);
        test.Step();
        // Unlike a ray this finds triggers. The ball at 2.4 begins at 1.9, within the radius of 2;
        // those at 2.6 and -3 begin at 2.1 and 2.5.
        Assert.Equal(["1", "2.4"], Physics.Near(Vector3.Zero, 2).Select(c => c.owner.name));
    }

    [Fact]
    public void AWalkerKeepsItsSpeedAndItsFeetOnASlope()
    {
        using var test = new TestWorld();
        Vector3[] roof = [new(-9, -4, -2), new(-9, -4, 2), new(0, 0, -2), new(0, 0, 2), new(9, -4, -2), new(9, -4, 2)];
        test.Add("roof", new MeshCollider(new Mesh("roof", [.. roof.Select(p => new Vertex(p, default, default, 0))], [0, 1, 2, 2, 1, 3, 2, 3, 4, 4, 3, 5])));
        var mover = new CharacterMover(0.5f, 2);
        var walker = test.Add("walker", mover);
        walker.position = new Vector3(-7, -2, 0);
        for (int i = 0; i < 60; i++)
        {
            test.Step();
            mover.Walk(Vector3.Zero);
        }
        for (int i = 0; i < 240; i++)
        {
            test.Step();
            mover.Walk(new Vector3(3, 0, 0));
            Assert.True(mover.isGrounded, walker.position.ToString());
        }
        // 240 steps at 3 a second are 12 units, from -7 to 5, measured level and not along the
        // slope, over the ridge at 0.
        Assert.Equal(5, walker.position.X, 0.05f);
        Assert.True(Physics.Ray(walker.position, -Vector3.UnitY, 5, 1, out var ground));
        // A round foot of radius 0.5 touches a slope beside its lowest point, so the middle is
        // about 1.05 above the roof instead of 1.
        Assert.InRange(ground.distance, 1, 1.1f);
    }

    [Fact]
    public void AWalkerFallsStandsAndSlidesAlongAWall()
    {
        using var test = new TestWorld();
        test.Add("ground", new BoxCollider(40, 1, 4)).position = new Vector3(0, -0.5f, 0);
        test.Add("wall", new BoxCollider(1, 8, 4)).position = new Vector3(3, 4, 0);
        var mover = new CharacterMover(0.5f, 2);
        var hits = new HashSet<string>();
        mover.touched = hit => hits.Add(hit.collider.owner.name);
        var walker = test.Add("walker", mover, new CapsuleCollider(0.5f, 2));
        walker.position = new Vector3(0, 3, 0);
        test.Step();
        Assert.False(mover.isGrounded);
        for (int i = 0; i < 120; i++)
        {
            mover.Walk(new Vector3(3, 0, 0));
            test.Step();
        }
        Assert.True(mover.isGrounded);
        // The wall's face is at 3 - 0.5 = 2.5 and the radius keeps the middle 0.5 off it; half of
        // the height 2 keeps it 1 above the ground.
        Assert.True(Vector3.Distance(new Vector3(2, 1, 0), walker.position) < 0.02f, walker.position.ToString());
        Assert.Equal(["ground", "wall"], hits.Order());
        mover.Move(new Vector3(1, 2, 0));
        Assert.True(Vector3.Distance(new Vector3(2, 3, 0), walker.position) < 0.02f, walker.position.ToString());
    }
}
