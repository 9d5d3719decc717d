/*
 * Checks the dangers that are not ordinary shooters: mines, slime, rocks, gates and missile
 * floaters. The tests start from InFlight, a quiet stage with the ship flown in, and let a hazard
 * out, often at a place FromMiddle derives from the ship. They then step to just before and just
 * after the moment that matters and compare score, bullets, orbs or positions. Score and orbs are
 * taken as differences where earlier events could have added to them.
 */
namespace Shardwake.Tests;

public class HazardTests
{
    /// <summary>
    /// The caller owns the world and has to dispose it.
    /// </summary>
    static GameWorld InFlight(int difficulty = 1)
    {
        var play = EnemyWorld.Quiet(difficulty);
        play.FlyIn();
        return play;
    }

    /// <summary>
    /// LetOut measures from the middle of the screen, so the ship's place is converted: a ship 7
    /// left of the middle and 8 ahead give a place 1 right of it.
    /// </summary>
    static Vector3 FromMiddle(GameWorld play, float ahead) =>
        play.ship.owner.position - play.middle + new Vector3(ahead, 0, 0);

    /// <summary>
    /// Eight units away the mine stays unarmed, six away it arms within two frames. It still lives
    /// 70 frames later and is gone after 8 more, either shot for 200 points or burst into 6
    /// bullets.
    /// </summary>
    [Theory]
    [InlineData(true, 200, 0)]
    [InlineData(false, 0, 6)]
    public void AMineBurstsAfterItsWarningUnlessItIsShot(bool isShot, int score, int bullets)
    {
        using var play = InFlight();
        play.rail.entCenterStatus = 0;
        var mine = play.LetOut(EnemyTemplates.SpaceMine, FromMiddle(play, 8)).enmChildren[0];
        play.Step(30);
        Assert.False(mine.Find("SpaceMineArmed")!.active);

        mine.position = play.ship.owner.position + new Vector3(6, 0, 0);
        play.Step(2);
        Assert.True(mine.Find("SpaceMineArmed")!.active);
        play.Step(70);
        Assert.True(mine.alive);
        int before = play.game.playerScore;
        if (isShot) mine.Hit(strength: 10);
        play.Step(8);
        Assert.False(mine.alive);
        Assert.Equal((score, bullets), (play.game.playerScore - before, play.Count<Enm_ProjectileMove>()));
    }

    /// <summary>Shot it pays, left alone it bursts, and it goes with the bullets that are swept away.</summary>
    [Theory]
    [InlineData("shot", 200, 0)]
    [InlineData("left", 0, 6)]
    [InlineData("swept", 0, 0)]
    public void SlimeFliesToTheMiddleAndBurstsThere(string fate, int score, int bullets)
    {
        using var play = InFlight();
        play.rail.entCenterStatus = 0;
        var slime = play.LetOut(EnemyTemplates.Slimeball, new(10, 0, 0)).enmChildren[0];
        // Just before the end: it has flown from 10 to about 2 right of the middle and is still
        // whole. The 26 frames after its fate is decided must finish it in all three cases.
        play.Step(118);
        Assert.InRange(slime.position.X - play.middle.X, 1.9f, 2.3f);
        Assert.True(slime.alive);
        int before = play.game.playerScore;
        if (fate == "shot") slime.Hit(strength: 20);
        if (fate == "swept") stage.ExecKillBullets();
        play.Step(26);
        Assert.False(slime.alive);
        Assert.Equal((score, bullets), (play.game.playerScore - before, play.Count<Enm_ProjectileMove>()));
    }

    [Fact]
    public void ARockBreaksInTwoWhichFlyOnAndApart()
    {
        using var play = InFlight();
        var group = play.LetOut(EnemyTemplates.Asteroid, new(8, 3, 0));
        var rock = group.enmChildren[0];
        play.Step(50);
        var speed = rock.Get<Body>()!.velocity;
        Assert.Equal(-0.8f, speed.X, 0.01f);
        rock.Hit(strength: 20);
        play.Step();
        var pieces = play.world.roots.Where(o => o.template == EnemyTemplates.AsteroidSmall).ToArray();
        Assert.Equal(2, pieces.Length);
        // The rock was alone in its group and so also the last of it, which pays 15 orbs as in
        // TheLastOfAWaveBurstsWithEnergy.
        Assert.Equal(15, play.Count<EnergyOrb>());
        play.Step(60);
        Assert.All(pieces, piece => Assert.Equal(speed.X, piece.Get<Body>()!.velocity.X, 0.7f));
        Assert.InRange(Vector3.Distance(pieces[0].position, pieces[1].position), 2, 4);

        int orbs = play.Count<EnergyOrb>();
        pieces[0].Hit(strength: 20);
        play.Step();
        Assert.Equal(1, play.Count<EnergyOrb>() - orbs);
        // A piece was shot as well, yet only the rock counts, as killed and in the total. Pieces
        // that counted would upset the group and the stage.
        Assert.Equal((1, 1, 1), (group.childrenKilled, stage.enemiesKilled, stage.enemiesTotal));
    }

    /// <summary>Who flies at the usual place, left of the middle, finds the way free.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void AGateIsOpenWhenTheShipComes(float railSpeed)
    {
        using var play = InFlight();
        play.rail.SetNewSpeedFactor(railSpeed, 1.5f);
        play.Step(60);
        var gate = play.world.Add(ObstacleTemplates.Gate.Build());
        gate.position = play.rail.owner.position + new Vector3(17, 0, 0);
        play.Step(5);
        // Still closed when it is well ahead. By the time it is 7 behind the rail's position, its
        // lower edge must be above 1.5, at either rail speed.
        Assert.Equal(0, gate.position.Y);
        play.StepUntil(() => gate.position.X < play.rail.owner.position.X - 7);
        Assert.True(gate.Get<Collider>()!.bounds.min.Y > 1.5f);
        play.StepUntil(() => !gate.Get<MovGate>()!.enabled, 1);
    }

    /// <summary>Along the top of a block, down its side and on along the floor.</summary>
    [Fact]
    public void AMineRollsRoundAnEdge()
    {
        using var play = InFlight();
        play.rail.entCenterStatus = 0;
        var middle = play.middle;
        void Wall(Vector3 at, float width, float height) => play.Add("Wall", middle + at, new BoxCollider(width, height, 4)).layer = Layers.Scenery;
        // The floor's top is at -8 + 2 = -6. The block's top is at -4.5 + 1.5 = -3, and it reaches
        // from X = 2 to 8.
        Wall(new(0, -8, 0), 40, 4);
        Wall(new(5, -4.5f, 0), 6, 3);
        var mine = play.LetOut(EnemyTemplates.RollMine, new(5, 0, 0)).enmChildren[0];
        play.Step(2);
        var heights = new List<float>();
        for (int i = 0; i < 200; i++)
        {
            play.Step();
            var at = mine.position - middle;
            bool isOnTop = at.X > 2, isBeside = at.X is > 1.3f and < 2;
            // The mine's centre keeps 0.55 from what it rolls on: -2.45 on the block, -5.45 on the
            // floor. Between X = 1.3 and 2 it is on its way down the side, where only an upper
            // limit holds.
            Assert.True(isOnTop ? MathF.Abs(at.Y + 2.45f) < 0.02f : isBeside ? at.Y < -2.4f : MathF.Abs(at.Y + 5.45f) < 0.02f, $"{at}");
        }
        Assert.InRange(mine.position.X - middle.X, -5, 0);
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 2)]
    [InlineData(3, 4)]
    public void MissilesFollowDifficulty(int difficulty, int missiles)
    {
        using var play = InFlight(difficulty);
        play.LetOut(EnemyTemplates.MissileFloater, new(10, 0, 0));
        play.Step(160);
        Assert.Equal(missiles, play.Count<Enm_ProjectileMove>());
    }

    [Fact]
    public void NobodyGetsMissilesAtArmsLength()
    {
        using var play = InFlight(difficulty: 3);
        var floater = play.LetOut(EnemyTemplates.MissileFloater, new(10, 0, 0)).enmChildren[0];
        // Longer than the 160 frames in which MissilesFollowDifficulty sees all four missiles. The
        // ship is put back 5 units away in each frame, since both move.
        for (int step = 0; step < 200; step++)
        {
            play.ship.owner.position = floater.position - new Vector3(5, 0, 0);
            play.Step();
        }
        Assert.Equal(0, play.Count<Enm_ProjectileMove>());
        // Now 10 units away: the four missiles come within a second, so the floater was only
        // holding them back.
        play.ship.owner.position -= new Vector3(5, 0, 0);
        play.StepUntil(() => play.Count<Enm_ProjectileMove>() == 4, seconds: 1);
    }
}
