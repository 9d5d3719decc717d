/*
 * Checks enemies that chase, dive or carry something, in a world with the first stage's own
 * contents left in place instead of the quiet one. The ship flies in first, then a group is let
 * out and watched until it has caught up, crashed, escaped or been shot. Places on the screen are
 * relative to the moving middle, but the checks compare world positions.
 */
namespace Shardwake.Tests;

public class HunterTests
{
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, true)]
    public void AFollowerChasesWhoeverShootsIt(bool isHit, bool chases)
    {
        using var play = new GameWorld();
        play.FlyIn();
        play.rail.entCenterStatus = 0;
        var follower = play.LetOut(EnemyTemplates.Follower, new(8, 4, 0)).enmChildren[0];
        play.Step(60);
        float Distance() => Vector3.Distance(follower.position, play.ship.owner.position);
        float before = Distance();
        if (isHit) follower.Hit();
        play.Step(120);
        // A chase has to bring it more than 4 units closer in two seconds; one that was not shot
        // must not come that close.
        Assert.Equal(chases, Distance() < before - 4);
    }

    [Fact]
    public void AStormChaserIsOutOfReachUntilItHasTurned()
    {
        using var play = new GameWorld();
        play.FlyIn();
        var group = play.LetOut(EnemyTemplates.StormChaserFromBehind, new(14, 3, 0), 4, new(0, -6, 0));
        play.Step(2);
        var flyers = group.enmChildren.ToArray();
        Assert.All(flyers, flyer => Assert.True(flyer.position.X > view.BorderRight + 7));
        play.StepUntil(() =>
        {
            // Checked in each frame of the wait: a flyer still away from the plane of play can't
            // be touched. The wait ends once the colliders of all four are on.
            Assert.All(flyers, flyer => Assert.True(flyer.position.Z < 0.01f || !flyer.Get<Collider>()!.enabled));
            return flyers.All(flyer => flyer.Get<Collider>()!.enabled);
        });
        play.StepUntil(() => flyers.All(flyer => !flyer.alive));
        Assert.Equal(4, stage.enemiesMissed);
    }

    [Fact]
    public void ADiverThatHitsTheGroundIsNoPrize()
    {
        using var play = new GameWorld();
        play.FlyIn();
        // Its centre is 6 below the ship and it is 2 high, so the surface lies 5 below the ship.
        play.Add("Ground", play.ship.owner.position - new Vector3(0, 6, 0), new BoxCollider(200, 2, 4)).layer = Layers.Scenery;
        int score = play.game.playerScore;
        var diver = play.LetOut(EnemyTemplates.Kamikaze, new(-6, 5, 0)).enmChildren[0];
        play.StepUntil(() => !diver.alive);
        Assert.InRange(diver.position.Y, -5.5f, -4);
        Assert.Equal((0, 0, 1), (play.game.playerScore - score, play.Count<EnergyOrb>(), stage.enemiesMissed));
    }

    [Fact]
    public void AContainerFliesItsWayAndLeavesWhatItCarries()
    {
        using var play = new GameWorld();
        play.FlyIn();
        play.rail.entCenterStatus = 0;
        var carrier = play.LetOut(EnemyTemplates.ContainerLaser, new(12, 0, 0), nodes: [new(6, 4, 0), new(6, -4, 0)]).enmChildren[0];
        // Time enough to pass both nodes; it then stays within one unit of the last.
        play.Step(14 * 60);
        var last = carrier.Get<Enm_HP_Manager>()!.parentSpawnerScript!.targetNodes[1].position;
        Assert.InRange(Vector3.Distance(last, carrier.position), 0, 1);
        // The ship is put right on top of it: touching a container hurts neither of them.
        play.ship.owner.position = carrier.position;
        play.Step(2);
        Assert.Equal((100, true), (play.ship.playerStats.currentHealth, carrier.alive));
        carrier.Hit(strength: 20);
        play.Step();
        Assert.Contains(play.world.roots, o => o.template == ItemTemplates.Laser);
    }
}
