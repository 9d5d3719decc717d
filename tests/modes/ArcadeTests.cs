/*
 * Covers the scoring of arcade mode in stage 210: the multiplier gauge, astronauts, orb bombs and
 * the points that pop up. The constructor flies the ship in and empties the gauge, so each test
 * begins in flight with a known multiplier. Most tests write positions, health or progress
 * directly and then step the world, because counters and achievements change only as it runs.
 */
namespace Shardwake.Tests;

public class ArcadeTests : IDisposable
{
    readonly GameWorld play = new(210);
    readonly ArcMultiplier multiplier;

    public ArcadeTests()
    {
        play.FlyIn();
        multiplier = stage.arcadeModeMultiplierSystem!;
        multiplier.arcGaugeFillrate = 0;
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Evaluated anew on each use, so callers that need a fixed set copy it into an array first.
    /// </summary>
    IEnumerable<T> Targets<T>() where T : Component => play.All<T>().Where(target => target.owner.active);

    [Fact]
    public void FortyOrbsDoubleTheMultiplierAndWithoutMoreItFalls()
    {
        for (int i = 0; i < 40; i++)
        {
            // the last one fills it, and doesn't hold it
            if (i == 39) play.Step(20);
            // Checked before the orb is added: at the last pass, 39 orbs and 20 idle steps have
            // still left the multiplier at 1.
            Assert.Equal(1, multiplier.arcMultiplier);
            multiplier.IncreaseGauge();
            play.Step();
        }
        play.Step(10);
        Assert.Equal((0f, 2), (multiplier.arcGaugeFillrate, multiplier.arcMultiplier));
        play.Step(10);
        // Ten steps later the multiplier is back at 1 while the best one reached stays 2. The
        // gauge falls back to nearly full, not to empty.
        Assert.Equal((1, 2), (multiplier.arcMultiplier, play.game.arcCountMultiMax));
        Assert.InRange(multiplier.arcGaugeFillrate, 180, 200);
    }

    [Fact]
    public void TheTopIsReachedOnceAndHeld()
    {
        for (int i = 0; i < 12; i++)
        {
            // 300 is more than the gauge holds. Seven doublings lead from 1 to 128, so twelve
            // rounds also try to go past the top, where the gauge stays at 210.
            multiplier.arcGaugeFillrate = 300;
            play.Step();
        }
        Assert.Equal((128, 210f), (multiplier.arcMultiplier, multiplier.arcGaugeFillrate));
        Assert.True(play.game.GetAchievementStatus(Achievements.HighMultiplier));
    }

    [Fact]
    public void WhoStaysNearTakesAnAstronautAboard()
    {
        ArcAstronaut[] all = [.. Targets<ArcAstronaut>()];
        Assert.Equal((12, 12), (all.Length, play.game.arcCountSecretsTotalDisplay));
        var near = all[0];
        void Stay(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                // Set again before each step, because the ship moves on and the astronaut has to
                // stay 4 above it.
                near.owner.position = play.ship.owner.position + new Vector3(0, 4, 0);
                play.Step();
            }
        }
        Stay(65);
        // One step out of reach costs progress: 65 and 65 steps with a gap don't suffice, but 10
        // more without a gap do.
        near.owner.position += new Vector3(20, 0, 0);
        play.Step();
        Stay(65);
        Assert.Equal(0, play.game.arcCountSecrets);
        Stay(10);
        // arcCountSecretsTotal counts down what is left, from 12 to 11, while arcCountSecrets
        // counts up.
        Assert.Equal((1, 11, false), (play.game.arcCountSecrets, play.game.arcCountSecretsTotal, near.owner.active));
    }

    [Fact]
    public void AnOrbBombCountsOnceAndTakesItsNeighboursWithIt()
    {
        var bomb = Targets<ArcOrbBomb>().First();
        // Brought near the middle of the view, with an enemy 3 above it to be caught in the blast.
        bomb.owner.position = bomb.owner.position with { X = play.middle.X + 7 };
        var neighbour = Pool.Spawn(EnemyTemplates.GradshipSimple, bomb.owner.position + new Vector3(0, 3, 0));
        play.Step();
        int score = play.game.playerScore;
        bomb.owner.Get<Enm_HP_Manager>()!.enemyHP = 0;
        play.Step(20);
        Assert.Equal((1, 4, false, false), (play.game.arcCountBombs, play.game.arcCountBombsTotal, bomb.alive, neighbour.alive));
        // A lower limit only, since the neighbour may add points of its own.
        Assert.True(play.game.playerScore >= score + 250);
        Assert.False(play.ship.playerStats.isDead);
    }

    [Fact]
    public void TheLastOfEachEarnsItsAchievement()
    {
        // At 0.99 the pickup is all but complete, so five steps replace the long stay beside the
        // ship.
        foreach (var astronaut in Targets<ArcAstronaut>().ToArray()) (astronaut.owner.position, astronaut.pickupCompletion) = (play.ship.owner.position, 0.99f);
        foreach (var bomb in Targets<ArcOrbBomb>().ToArray()) bomb.owner.Get<Enm_HP_Manager>()!.enemyHP = 0;
        play.Step(5);
        Assert.True(play.game.GetAchievementStatus(Achievements.AllAstronauts) && play.game.GetAchievementStatus(Achievements.AllBombs));
    }

    [Fact]
    public void PointsRiseWhereTheyWereMade()
    {
        // Popups 3 apart stay separate. The 51st finds no room, as 50 are shown at most, and those
        // placed far to the right must still end up in view.
        for (int i = 0; i < 51; i++) ArcPopupTextControllerNew.instance.Show(4000, play.middle + new Vector3(3 * i, 0, 0));
        var points = ArcPopupTextControllerNew.instance.owner.children.Where(popup => popup.active).ToArray();
        Assert.Equal((50, "4,000"), (points.Length, points[0].Get<TextRenderer>()!.text));
        Assert.All(points, popup => Assert.True(view.CheckPos(popup)));
        play.Step(20);
        Assert.DoesNotContain(points, popup => popup.active);

        // orbs come by the dozen, and their points in one number
        foreach (float x in new[] { 0, 1.5f, 0.5f }) ArcPopupTextControllerNew.instance.Show(80, play.middle + new Vector3(x, 0, 0));
        // Three times 80, made within 1.5 of each other, become a single 240. The array still
        // holds the earlier fifty, so this also shows that a popup is used again.
        Assert.Equal("240", points.Single(popup => popup.active).Get<TextRenderer>()!.text);
    }

    [Fact]
    public void PointsCanAlsoBeWrittenOnTheScreen()
    {
        ArcPopupText.CreatePopupText("500", play.middle);
        var text = play.ui.arcadeModeUI.All<ArcPopupText>().Single().owner;
        // The middle of the flight must land within 60 units of the middle of the canvas.
        Assert.Equal(Canvas.Size / 2, text.Get<UIRect>()!.worldRect.center, (a, b) => Vector2.Distance(a, b) < 60);
        play.Step(60);
        Assert.False(text.alive);

        var picture = FlightPanels.EnergyFill;
        var sprites = new ArcPopupSprites
        {
            fillZero = false,
            numbers = new UIImage[4],
            numberSprites = [.. Enumerable.Repeat(picture, 5), FlightPanels.BossFill, .. Enumerable.Repeat(picture, 4)],
        };
        for (int i = 0; i < 4; i++) play.Add("Digit", default, sprites.numbers[i] = new UIImage());
        // In four places 305 leaves the first one hidden, but the zero inside the number is shown.
        // The picture at index 5 differs from the rest, so the last digit proves that the right
        // one was picked.
        sprites.SetNumber(305);
        Assert.Equal([false, true, true, true], sprites.numbers.Select(digit => digit.owner.active));
        Assert.Equal(FlightPanels.BossFill, sprites.numbers[3].picture);
    }
}
