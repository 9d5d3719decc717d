using Shardwake.Tools;

namespace Shardwake.Tests;

public class PilotTests
{
    /// <summary>Flies at the ship's height as it was when it started.</summary>
    sealed class Rocket : Component
    {
        public Vector3 speed;

        protected override void OnPhysicsStep() => owner.position += speed * Time.Step;
    }

    [Fact]
    public void SurvivesAimedShotsAndBlocksAhead()
    {
        using var play = new GameWorld(difficulty: 1);
        var pilot = new Pilot();
        int shots = 0;
        for (int frame = 0; frame < 60 * 30; frame++)
        {
            pilot.Act();
            play.Step();
            var ship = play.ship.owner.position;
            if (frame > 120 && frame % 40 == 0)
            {
                var from = new Vector3(CameraManager.instance.BorderRight, Rng.Range(-7f, 7f), 0);
                var speed = Vector3.Normalize(ship - from) * 9 + new Vector3(play.rail.camScrollSpeed, 0, 0);
                play.Add("Shot", from, new SphereCollider(0.25f), new Body { isKinematic = true }, new Rocket { speed = speed })
                    .layer = Layers.EnemyShots;
                shots++;
            }
            if (frame > 120 && frame % 200 == 0)
                play.Add("Block", new Vector3(CameraManager.instance.BorderRight + 3, ship.Y, 0), new BoxCollider(3, 5, 3)).layer = Layers.Scenery;
        }
        Assert.True(shots > 40);
        Assert.Equal((3, true), (play.game.playerLives, play.ship.playerStats.currentHealth > 0));
    }
}
