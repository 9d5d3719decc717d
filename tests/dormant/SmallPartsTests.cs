/*
 * Checks small helper scripts one at a time: hiding things around cutscenes, billboards, a
 * collider that follows its model, the boundary, and a part that outlives its whole. Scripts that
 * depend on the flight or its cutscenes get a GameWorld, the others a bare TestWorld. A test sets
 * the scene, steps a few frames so that the scripts run, and looks at the object they act on.
 */
namespace Shardwake.Tests;

public class SmallPartsTests
{
    /// <summary>
    /// The prop stays only if there is an intro and the script is told to wait for its end; in the
    /// other rows it is gone before the cutscene is over.
    /// </summary>
    [Theory]
    [InlineData(true, true, true)]
    [InlineData(false, true, false)]
    [InlineData(true, false, false)]
    public void WhatAnIntroNeedsGoesWithIt(bool hasIntro, bool waits, bool stays)
    {
        using var play = new GameWorld();
        play.FlyIn();
        view.cutsceneActive = hasIntro;
        var prop = play.Add("Prop", default);
        play.Add("Stage hand", default, new DisableSceneObjectOnStart { goToDisable = [prop], waitForIntroCutsceneEnd = waits });
        play.Step(30);
        Assert.Equal(stays, prop.active);
        view.cutsceneActive = false;
        play.Step();
        Assert.False(prop.active);
    }

    [Fact]
    public void ABillboardShowsItsTopAndStandsBehindItsPlace()
    {
        using var play = new GameWorld();
        play.StepUntil(() => view.isRunning);
        var board = new SceneObject("Board") { localPosition = new Vector3(0, 2, 0) }.Add(new Billboard { pushBehindFactor = 1.5f });
        play.Add("Post", play.rail.owner.position).Child(board);
        play.Step(2);
        var camera = Camera.main!.owner;
        // -1 means that the board's up points straight against the camera's view, so its top is
        // what one sees.
        Assert.Equal(-1, Vector3.Dot(board.up, camera.forward), 0.01f);
        // 30 fits the factor of 1.5 on a distance of 20 from the camera to the post.
        Assert.Equal(camera.position.Z + 30, board.position.Z, 0.1f);
    }

    [Theory]
    [InlineData(false, -5)]
    [InlineData(true, 0)]
    public void ABillboardCanShowItsFrontWithoutLeaning(bool isUpright, float height)
    {
        using var test = new TestWorld();
        test.Add("Camera", new Camera()).position = new Vector3(3, -5, 4);
        var board = test.Add("Board", new Billboard { showsFront = true, isUpright = isUpright });
        test.Step();
        // The board stands at the origin, so the way to the camera is the camera's own position,
        // (3, -5, 4). Upright, the height is left out and the board faces along (3, 0, 4), turned
        // but not tilted.
        Assert.Equal(1, Vector3.Dot(board.forward, Vector3.Normalize(new Vector3(3, height, 4))), 1e-4f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void SomeThingsHideOnlyDuringTheFirstCutscene(bool cutscenes)
    {
        using var play = new GameWorld();
        play.game.cutscenesEnabled = cutscenes;
        var look = new MeshRenderer(ItemModels.ForceShard);
        play.Add("Prop", default, look, new DisableRendererInCutscene { rend = look });
        List<bool> seen = [];
        // Off, on, off, on: the second cutscene shows whether the script hides the prop again,
        // which it must not. With cutscenes disabled it may not hide it at all.
        foreach (bool isOn in (bool[])[false, true, false, true])
        {
            view.cutsceneActive = isOn;
            play.Step();
            seen.Add(look.enabled);
        }
        Assert.Equal([true, !cutscenes, true, true], seen);
    }

    [Fact]
    public void HitsFollowAModelThatChangesItsShape()
    {
        using var test = new TestWorld();
        Mesh Floor(float height) => new MeshBuilder("floor").Box(new Vector3(0, height, 0), new Vector3(2, 2, 2)).Build();
        var model = new MeshRenderer(Floor(0));
        var shape = new MeshCollider(model.mesh);
        test.Add("Ground", model, shape, new MeshColliderRefresh { meshColl = shape, model = model });
        test.Step();
        // The collider was made from the old mesh and does not know of this change;
        // MeshColliderRefresh has to hand it over.
        model.mesh = Floor(3);
        test.Step(2);
        Assert.True(Physics.Ray(new Vector3(0, 9, 0), -Vector3.UnitY, 20, Physics.AllLayers, out var hit));
        // The box is 2 high around 3, so its top is at 4. A collider left with the old mesh would
        // be hit at 1.
        Assert.Equal(4, hit.point.Y, 1e-3f);
    }

    [Fact]
    public void ABoundaryTakesOnlyWhatThePoolMade()
    {
        using var test = new TestWorld();
        test.Add("End", new BoxCollider(2, 2, 2) { isTrigger = true }, new DestroyerBoundary());
        // Both objects get the same body and collider and start inside the trigger, so they differ
        // only in where they came from.
        void Fly(SceneObject o) => o.Add(new Body()).Add(new SphereCollider());
        var made = Pool.Spawn(new Template("Rubble", Fly), default);
        var own = new SceneObject("Ship");
        Fly(own);
        test.world.Add(own);
        test.Step(2);
        Assert.Equal((false, true), (made.alive, own is { alive: true, active: true }));
    }

    [Fact]
    public void APartOfATemplateCanStayBehind()
    {
        using var test = new TestWorld();
        var whole = Pool.Spawn(new Template("Rocket", o => o.Child("Smoke", new Vector3(-1, 0, 0), smoke => smoke.Add(new MakeChildOf()))), new Vector3(5, 0, 0));
        var smoke = whole.children[0];
        // The smoke has to leave its parent in this frame, before the rocket goes back to the
        // pool.
        test.Step();
        Pool.Despawn(whole);
        // It keeps its place in the world, 5 - 1 = 4, and does not fall back to its local -1.
        Assert.Equal((true, new Vector3(4, 0, 0)), (smoke.alive, smoke.position));
    }
}
