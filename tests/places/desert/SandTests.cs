/*
 * Lets single desert enemies and a sandfall loose near the ship and measures what they do. Most
 * tests take a quiet world from InFlight, let one enemy out and step by hand; the sandfall is
 * built from its template in stage 120. Sixty steps are one second, so step counts serve as times.
 */
namespace Shardwake.Tests;

public class SandTests
{
    /// <summary>
    /// A test that needs another entCenterStatus sets it after this call, as the giant's does.
    /// </summary>
    static GameWorld InFlight(int difficulty = 1)
    {
        var play = EnemyWorld.Quiet(difficulty);
        play.FlyIn();
        play.rail.entCenterStatus = 0;
        return play;
    }

    [Fact]
    public void ASandfallPressesTheShipDownWhileItIsInside()
    {
        using var play = new GameWorld(120);
        play.FlyIn();
        var ship = play.ship.owner;
        var fall = play.world.Add(SandTemplates.Fall.Build());
        fall.position = ship.position + new Vector3(0, 7, 0);
        float height = ship.position.Y;
        // In one second under the fall the ship must sink by 1.3 to 1.8. Then the fall is lifted
        // away, and half a second passes before the height is taken again, so that a remaining
        // drift doesn't count.
        play.Step(60);
        Assert.InRange(height - ship.position.Y, 1.3f, 1.8f);
        fall.position += new Vector3(0, 40, 0);
        play.Step(30);
        height = ship.position.Y;
        play.Step(60);
        Assert.Equal(height, ship.position.Y, 0.01f);
    }

    [Theory]
    [InlineData(4, 0)]
    [InlineData(5, 1)]
    public void AGiantDiesWithItsFifthEyeOrDigsItselfIn(int shot, int killed)
    {
        using var play = InFlight();
        play.rail.entCenterStatus = 1;
        int before = play.game.playerScore;
        var giant = play.LetOut(DesertEnemies.Ohmu, new(16, -6, 0)).enmChildren[0];
        var eyes = giant.Get<MovOhmu>()!.eyes;
        play.StepUntil(() => giant.Get<Animator>()!.state == MovOhmu.DigOut);
        foreach (var eye in eyes.Take(shot)) eye.owner.Hit(strength: 100);
        // Shot or dug in, the giant is gone beyond the left border in both cases, so only the kill
        // count, the score and the achievement tell the two ends apart.
        play.StepUntil(() => !giant.alive, 20);
        Assert.True(giant.position.X < view.BorderLeft);
        Assert.Equal(killed, stage.enemiesKilled);
        // Each eye brings 10000, with room for up to 999 points from elsewhere: four eyes must
        // give 40000 to 40999.
        Assert.InRange(play.game.playerScore - before, shot * 10000, shot * 10000 + 999);
        Assert.Equal(killed == 1, play.game.achievementStatus[Achievements.GreatWorm - 1]);
    }

    /// <summary>Up out of the ground or down from a ceiling, but only when the ship is near, and not at once.</summary>
    [Theory]
    [InlineData(6, 5, true)]
    [InlineData(6, -5, true)]
    [InlineData(14, 5, false)]
    public void JawsSnapWhenTheShipComesNear(float ahead, float reach, bool bites)
    {
        using var play = InFlight();
        // LetOut takes places relative to the middle of the view, hence the subtraction. A reach
        // of 5 puts the worm five below the ship, -5 five above it.
        var worm = play.LetOut(DesertEnemies.Clapworm, play.ship.owner.position - play.middle + new Vector3(ahead, -reach, 0), nodes: new Vector3(0, 0, 0)).enmChildren[0];
        float from = worm.position.Y, furthest = 0;
        play.Step(100);
        Assert.Equal(from, worm.position.Y, 0.01f);
        // After 100 still steps it has one more second to snap. The absolute distance serves worms
        // from below and above alike.
        for (int i = 0; i < 60; i++)
        {
            play.Step();
            furthest = MathF.Max(furthest, MathF.Abs(worm.position.Y - from));
        }
        Assert.Equal(bites, furthest > 4.9f);
    }

    [Theory]
    [InlineData(1, 6)]
    [InlineData(2, 12)]
    [InlineData(3, 18)]
    public void AWormSpitsAsOftenAsTheGameIsHard(int difficulty, int shots)
    {
        using var play = InFlight(difficulty);
        play.LetOut(DesertEnemies.Sandworm, new(12, -8, 0), nodes: new Vector3(0, -4, 0));
        // A shot lives for many frames, and some are gone before others come; the set counts each
        // one once.
        var seen = new HashSet<SceneObject>();
        for (int i = 0; i < 300; i++)
        {
            play.Step();
            seen.UnionWith(play.All<Enm_ProjectileMove>().Select(shot => shot.owner));
        }
        Assert.Equal(shots, seen.Count);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void ABoxDropsOnWhoeverPassesBelow(int difficulty, bool falls)
    {
        using var play = InFlight(difficulty);
        var drone = play.LetOut(DesertEnemies.CargoDrone, play.ship.owner.position - play.middle + new Vector3(4, 5, 0)).enmChildren[0];
        var box = drone.Find("Cargo")!;
        play.StepUntil(() => drone.position.X < play.ship.owner.position.X);
        // The box may have broken already when the drone has passed the ship, so being gone counts
        // as fallen, too.
        Assert.Equal(falls, !box.alive || box.position.Y < drone.position.Y - 2);
    }
}
