/*
 * Checks when a Spawner brings its group, where the members stand and when the group goes away
 * again. Group puts a spawner with its anchors and screen check into the world, and the tests step
 * frames until executed is set, then look at enmChildren. The members come from the pool, so a
 * test ends one with Pool.Despawn and needs another Step before the spawner takes notice.
 */
namespace Shardwake.Tests;

public class SpawnerTests
{
    /// <summary>
    /// The least a member needs here: the serial numbers are read from Enm_HP_Manager, which in
    /// turn is given the kill script.
    /// </summary>
    static readonly Template dummy = new("dummy", o =>
    {
        var kill = new Enm_Kill();
        o.Add(kill).Add(new Enm_HP_Manager { killScript = kill, ignoreZeroHp = true });
    });

    /// <summary>
    /// The group's object is the offset anchor and the parent of the end anchor, so length is
    /// measured along X from x itself. Everything is joined before it enters the world.
    /// </summary>
    static Spawner Group(GameWorld play, float x, int amount, float length)
    {
        var place = new SceneObject("group") { localPosition = new Vector3(x, 3, 0) };
        var end = new SceneObject("end") { localPosition = new Vector3(length, 0, 0) };
        var screen = new ScreenBoundsCheck();
        var spawner = new Spawner
        {
            enemyToSpawn = dummy,
            spawnAmount = amount,
            screenBoundsCheck = screen,
            offsetAnchor = place,
            spawnAnchor = end,
        };
        play.world.Add(place.Add(screen).Add(spawner).Child(end));
        return spawner;
    }

    [Fact]
    public void MembersStandEvenlyOnTheirLine()
    {
        using var play = new GameWorld();
        var group = Group(play, 20, 4, 8);
        play.Step(5);
        Assert.Empty(group.enmChildren);
        play.StepUntil(() => group.executed, 2);
        // The group comes as the right border of the view reaches its x of 20; the 0.2 leaves room
        // for the frame in which that happens.
        Assert.InRange(view.BorderRight, 20, 20.2f);
        Assert.Equal([20f, 22, 24, 26], group.enmChildren.Select(c => c.position.X));
        // The length is divided by the amount, not by the gaps: 8 / 4 = 2, so the last member
        // stands at 26 and not at 28.
        Assert.Equal(new Vector3(2, 0, 0), group.spawnDistance);
        Assert.Equal([1, 2, 3, 4], group.enmChildren.Select(c => c.Get<Enm_HP_Manager>()!.serialNumber));
        Assert.Equal(-1, group.enmChildren[0].forward.X, 1e-4f);
    }

    [Fact]
    public void AGroupFromThePoolCountsOnceInEachLife()
    {
        using var play = new GameWorld();
        var pooled = new Template("pooled group", o =>
        {
            var screen = new ScreenBoundsCheck();
            o.Add(screen).Add(new Spawner
            {
                enemyToSpawn = dummy,
                screenBoundsCheck = screen,
                offsetAnchor = o,
                spawnAnchor = o,
                achIncreaseCrasherCount = true,
            });
        });
        // The second round gets the group after it has been despawned once. Several steps in one
        // life may count it only once, yet what stops the double count has to be cleared for the
        // next life.
        for (int life = 1; life <= 2; life++)
        {
            var group = Pool.Spawn(pooled, new Vector3(50, 0, 0));
            play.Step(3);
            Assert.Equal(life, stage.crashersSpawned);
            Pool.Despawn(group);
        }
    }

    [Fact]
    public void NothingComesDuringACutscene()
    {
        using var play = new GameWorld();
        play.FlyIn();
        view.cutsceneActive = true;
        var group = Group(play, 0, 1, 1);
        // The group stands at 0, in view, so only the cutscene holds it back; one step after its
        // end is enough.
        play.Step(20);
        Assert.False(group.executed);
        view.cutsceneActive = false;
        play.Step();
        Assert.True(group.executed);
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(1, false)]
    public void AGroupRetiresWithItsLastMember(int killed, bool allKilled)
    {
        using var play = new GameWorld();
        var group = Group(play, 0, 2, 4);
        play.StepUntil(() => group.executed, 1);
        // Set by hand, because despawning a member is not a kill. With two members, 2 makes
        // allChildrenKilled true and 1 leaves it false, though the group retires either way.
        group.childrenKilled = killed;
        Pool.Despawn(group.enmChildren[0]);
        play.Step();
        Assert.True(group.owner.active);
        // Index 0 again: the step has taken the first member off the list, so this is the second
        // one.
        Pool.Despawn(group.enmChildren[0]);
        play.Step();
        Assert.False(group.owner.active);
        Assert.Equal(allKilled, group.allChildrenKilled);
    }

    [Theory]
    [InlineData(30, true)]
    [InlineData(5, false)]
    public void AChainedGroupComesOnlyFromOutsideTheScreen(float x, bool comes)
    {
        using var play = new GameWorld();
        var parent = Group(play, 0, 1, 1);
        var child = Group(play, x, 1, 1);
        child.connectedParentSpawner = parent;
        play.Step(30);
        Assert.False(child.executed);
        // Until this is set the child waits, wherever it stands. On release one at x = 5 is
        // already in view and is switched off rather than popping up there, while one at 30 stays
        // active and comes once the view gets to it.
        parent.activateConnectedChildSpawners = true;
        play.Step();
        Assert.Equal(comes, child.owner.active);
        play.Step(240);
        Assert.Equal(comes, child.executed);
    }
}
