/*
 * Checks that the automatic Pilot plays well enough to survive, to attack and to collect. A Pilot
 * reads the running game and sets the input, so Act has to come before each Step, which then plays
 * the frame with it. The tests put shots, blocks, a charging boss or items in its way and judge
 * the outcome by height, health and counters, not by single moves.
 */
using Shardwake.Tools;

namespace Shardwake.Tests;

public class PilotTests
{
    /// <summary>Flies at the ship's height as it was when it started.</summary>
    sealed class Rocket : Component
    {
        public Vector3 speed;

        /// <summary>
        /// Moves in a straight line at a fixed speed and never steers; the aim is taken once, by
        /// whoever adds it.
        /// </summary>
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
            // The first two seconds stay free for the flight in. Shots come at frames 160, 200 and
            // so on up to 1760, which makes 41 and just meets the check for more than 40.
            if (frame > 120 && frame % 40 == 0)
            {
                var from = new Vector3(view.BorderRight, Rng.Range(-7f, 7f), 0);
                // The rail's speed is added so that the shot closes in at 9 within the moving
                // field.
                var speed = Vector3.Normalize(ship - from) * 9 + new Vector3(play.rail.camScrollSpeed, 0, 0);
                play.Add("Shot", from, new SphereCollider(0.25f), new Body { isKinematic = true }, new Rocket { speed = speed })
                    .layer = Layers.EnemyShots;
                shots++;
            }
            // Blocks enter at the ship's present height, so staying there means flying into them.
            if (frame > 120 && frame % 200 == 0)
                play.Add("Block", new Vector3(view.BorderRight + 3, ship.Y, 0), new BoxCollider(3, 5, 3)).layer = Layers.Scenery;
        }
        Assert.True(shots > 40);
        // Hits are allowed, but no life may be lost.
        Assert.Equal((3, true), (play.game.playerLives, play.ship.playerStats.currentHealth > 0));
    }

    static void Fly(GameWorld play, Pilot pilot, float seconds)
    {
        for (int frame = 0; frame < seconds * 60; frame++)
        {
            pilot.Act();
            play.Step();
        }
    }

    /// <summary>It shoots into the light that gathers, and is gone when the beam comes.</summary>
    [Fact]
    public void ReadsACharge()
    {
        using var play = EnemyWorld.Quiet();
        play.FlyIn();
        // A standing camera keeps the boss, which does not move by itself, at the same place
        // ahead.
        play.rail.ctStopCamera = true;
        var pilot = new Pilot { delay = 0.3f };
        var boss = play.Add("Boss", play.middle + new Vector3(8, 2, 0)).Enemy(hp: (500, 500, 500), score: 0).Add(new BoxCollider(2, 2, 2));
        var charge = boss.Charge(at: new(-2, 0, 0));
        // Only the height counts: below 1.5 the ship is in line with the boss, above 2.5 it has
        // left the line of the beam.
        float Off() => MathF.Abs(play.ship.owner.position.Y - boss.position.Y);
        charge.StartEffect();
        Fly(play, pilot, seconds: 4);
        Assert.True(Off() < 1.5f);
        while (charge.isCharging) Fly(play, pilot, seconds: 0.05f);
        Assert.True(Off() > 2.5f);
    }

    [Fact]
    public void FetchesItemsAndOrbsAndCutsWhatItCannotAvoid()
    {
        using var play = EnemyWorld.Quiet();
        play.FlyIn();
        var pilot = new Pilot { delay = 0.2f };
        var ship = play.ship.owner;
        int orbs = play.game.SVG_CountOrbsCollected, cut = play.game.SVG_BulletsCancelled;
        // The shard lies 4 above and the orbs 2.5 to 6 below, so the pilot must fetch both sides
        // within 5 seconds.
        Pool.Spawn(ItemTemplates.ForceShard, ship.position + new Vector3(8, 4, 0));
        for (int i = 0; i < 8; i++) Pool.Spawn(ItemTemplates.EnergyOrb, ship.position + new Vector3(8, -6 + i * 0.5f, 0));
        Fly(play, pilot, seconds: 5);
        Assert.Equal((1, 8), (play.game.playerForceLevel, play.game.SVG_CountOrbsCollected - orbs));

        play.game.playerCurrentEnergy = 100;
        for (int i = 0; i < 24; i++)
        {
            // A ring of 24 shots, 15 degrees apart and 6 away, closes in from all sides and leaves
            // no way round it. Only the blade, paid from the full energy, brings the ship through
            // unhurt.
            var shot = Pool.Spawn(EnemyShotTemplates.Bullet, ship.position + 6 * Turn.Way(0, i * MathF.Tau / 24));
            shot.LookAt(ship.position);
        }
        Fly(play, pilot, seconds: 1.5f);
        Assert.True(play.game.SVG_BulletsCancelled - cut > 5);
        Assert.Equal(100, play.ship.playerStats.currentHealth);
    }
}
