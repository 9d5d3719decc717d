/*
 * Checks what guards the ship against enemy shots: the blade, which spends energy to cancel them,
 * and the force shards, which turn them into energy. Each test builds its own GameWorld, drives it
 * frame by frame with Step and the key helpers, and then compares the state of game, ship and
 * force with fixed numbers. Most go through InFlight, which sets energy and force level before the
 * flight in and lets another second pass before anything is measured.
 */
namespace Shardwake.Tests;

public class DefenceTests
{
    static GameWorld InFlight(float energy)
    {
        var play = new GameWorld();
        (play.game.playerCurrentEnergy, play.game.playerForceLevel) = (energy, 1);
        play.FlyIn();
        play.Step(60);
        return play;
    }

    static SceneObject EnemyShot(GameWorld play, Vector3 from)
    {
        // Speed 0 keeps the shot where it was put, so the offset alone decides what it meets.
        var shot = Pool.Spawn(EnemyShotTemplates.Bullet, play.ship.owner.position + from);
        shot.Get<Enm_ProjectileMove>()!.speed = 0;
        return shot;
    }

    /// <summary>
    /// A blade costs 20 but needs more than that: 20 buys nothing and stays 20, while 21 - 20
    /// leaves 1. Of the two shots, 3 and 6 above the ship, it then cancels just one.
    /// </summary>
    [Theory]
    [InlineData(20, 0, 20)]
    [InlineData(21, 1, 1)]
    public void TheBladeCancelsShotsForEnergy(float energy, int cancelled, float left)
    {
        using var play = InFlight(energy);
        int before = play.game.SVG_BulletsCancelled;
        EnemyShot(play, new(0, 3, 0));
        EnemyShot(play, new(0, 6, 0));
        // the press that ends a pause starts nothing, the next one does
        Time.scale = 0;
        play.Hold(Actions.Blade);
        play.Step();
        Time.scale = 1;
        play.Step();
        Assert.False(play.ship.bulletBladeScript.isActive);
        // The release gets a frame of its own, so that the press after it counts as a new one.
        play.Release(Actions.Blade);
        play.Step();
        play.Press(Actions.Blade);
        play.Step(30);
        Assert.Equal((cancelled, left), (play.game.SVG_BulletsCancelled - before, play.game.playerCurrentEnergy));
        Assert.False(play.ship.bulletBladeScript.isActive);
    }

    [Fact]
    public void AShardTurnsAShotIntoEnergy()
    {
        using var play = InFlight(10);
        var shard = play.ship.owner.Get<PlayerShip_Force>()!.objForceShard[0];
        // EnemyShot adds the ship's position again, so the shot lands right on the shard.
        var shot = EnemyShot(play, shard.position - play.ship.owner.position);
        play.Step(3);
        Assert.False(shot.activeInWorld);
        // 10 + 1.5 for the shot, and no health lost.
        Assert.Equal((11.5f, 100), (play.game.playerCurrentEnergy, play.ship.playerStats.currentHealth));
    }

    [Fact]
    public void ShardsFlyInWithTheShip()
    {
        using var play = new GameWorld();
        play.game.playerForceLevel = 4;
        for (int frame = 0; frame < 90; frame++)
        {
            play.Step();
            // Measured from the very first frame, against the child that flies in; the gap may lie
            // between 1.9 and 3.1.
            var gap = play.ship.owner.Get<PlayerShip_Force>()!.objForceShard[3].position - play.ship.owner.Find("Flight")!.position;
            Assert.Equal(2.5f, gap.Length(), 0.6f);
        }
    }

    [Fact]
    public void TheForceMovesOneStepForEachPress()
    {
        using var play = InFlight(0);
        var force = play.ship.owner.Get<PlayerShip_Force>()!;
        var seen = new List<int>();
        foreach (int action in new[] { Actions.ForceLeft, Actions.ForceLeft, Actions.ForceLeft, Actions.ForceLeft, Actions.ForceRight })
        {
            // Twenty held frames must still count as one step. The fourth ForceLeft finds the
            // force at its last place, so 10 appears twice.
            play.Hold(action);
            play.Step(20);
            play.Release(action);
            play.Step();
            seen.Add(force.myState);
        }
        Assert.Equal([30, 20, 10, 10, 20], seen);
        Assert.Equal([true, false, false, false], force.entActive);
    }

    [Fact]
    public void InAPauseAndBehindTheGoalShardsAndBladeRest()
    {
        using var play = InFlight(0);
        var force = play.ship.owner.Get<PlayerShip_Force>()!;
        play.StepUntil(() => play.ui.pauseManager.isAllowed);
        play.Press(Actions.Pause);
        play.Press(Actions.ForceLeft);
        play.Press(Actions.Pause);
        Assert.Equal(3, force.forcePosition);
        play.rail.CallStageEndExternal();
        play.Step(2);
        // Enough for a blade, so unchanged energy shows that the press was refused and not just
        // too dear.
        float energy = play.game.playerCurrentEnergy = 100;
        play.Press(Actions.ForceLeft);
        play.Press(Actions.Blade);
        Assert.Equal((3, energy), (force.forcePosition, play.game.playerCurrentEnergy));
    }

    [Fact]
    public void ShardsStayOutOfTheGround()
    {
        using var play = InFlight(0);
        play.game.playerForceLevel = 2;
        play.Press(Actions.ForceLeft);
        // The box is 10 high, so its top lies at -6.2 + 5 = -1.2. The lower shard has to stop
        // there, while the upper one keeps its 1.5.
        play.Add("Ground", play.ship.owner.position + new Vector3(0, -6.2f, 0), new BoxCollider(200, 10, 4)).layer = Layers.Scenery;
        play.Step(60);
        var shards = play.ship.owner.Get<PlayerShip_Force>()!.objForceShard;
        Assert.Equal(-1.2f, shards[1].position.Y - play.ship.owner.position.Y, 0.1f);
        Assert.Equal(1.5f, shards[0].position.Y - play.ship.owner.position.Y, 0.1f);
    }
}
