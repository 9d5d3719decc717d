/*
 * Lets background ships of the fleet run in a quiet world and checks that a carrier changes from
 * its whole to its broken model, and that a lane replaces the drones it loses.
 */
namespace Shardwake.Tests;

public class FleetTests
{
    [Fact]
    public void AShipOfTheLineBlowsUpWhenTheRailComesBy()
    {
        using var play = EnemyWorld.Quiet();
        var ship = Pool.Spawn(FleetTemplates.ExplodingCarrier, play.middle + new Vector3(12, 0, 70));
        play.Step(20);
        Assert.False(ship.Find("Broken")!.active);
        play.StepUntil(() => ship.Find("Broken")!.active, 2);
        Assert.False(ship.Find("Whole")!.active);
    }

    [Fact]
    public void ALaneKeepsItsNumberOfDrones()
    {
        using var play = EnemyWorld.Quiet();
        play.world.Add(FleetTemplates.DroneLane.Build());
        play.Step(5);
        Assert.Equal(15, play.Count<BgDroneRoutine>());
        play.Step(150 * 60);
        // After 150 s the number may be a little off 15, while drones leave and others come.
        Assert.InRange(play.Count<BgDroneRoutine>(), 13, 16);
    }
}
