/*
 * Checks the achievement screen and the gallery behind it, from values written straight into the
 * game's records. Open switches a menu canvas on by name; the tests then move the focus or press
 * keys and read back the texts, sliders and pictures.
 */
namespace Shardwake.Tests;

public sealed class AchievementTests : IDisposable
{
    readonly GameWorld play = new(StageTable.MainMenu);

    public void Dispose() => play.Dispose();

    SceneObject Open(string name)
    {
        // Single throws when the name is missing or occurs twice, so a renamed canvas fails here
        // and not in a later check.
        var screen = MMManager.instance.owner.children.Single(canvas => canvas.name == name);
        screen.active = true;
        play.Step(3);
        return screen;
    }

    [Theory]
    [InlineData(Achievements.MostKills, "800/10,000 (8%)", 0.08f)]
    [InlineData(Achievements.SomeKills, "800/800 (100%)", 1)]
    [InlineData(Achievements.ArcadeAllB, "1/6 (17%)", 1 / 6f)]
    [InlineData(Achievements.Boss1, null, 0)]
    public void ABadgeTellsHowFarThePlayerIs(int id, string? steps, float share)
    {
        play.game.SVG_CountEnemiesKilled = 800;
        // The record is set to the limit of tier 2 for stage 4, whose index is 3. That is one
        // stage of six, hence 1/6, shown as 17%.
        play.game.arcadeRecords[3, 2] = GameManager.ArcRatingTier(4, 2);
        var screen = Open("label_mm_b_achievements");
        // Ids count from 1 and the badges from 0.
        Focus.Select(screen.Get<MMAchHandler>()!.badges[id - 1]);
        play.Step(2);
        var info = screen.GetInChildren<MMAchInfoHandler>()!;
        Assert.Equal(steps != null, info.sliderInfoText.owner.active);
        if (steps != null) Assert.Equal((steps, share), (info.sliderInfoText.text, info.progressBarSlider.value));
    }

    [Fact]
    public void TheGalleryGoesRound()
    {
        const int last = Achievements.Count;
        // The last one is earned so that stepping left from the first shows its real picture
        // below.
        play.game.achievementStatus[last - 1] = true;
        var screen = Open("label_mm_b_achievements");
        play.Press(Actions.Confirm);
        play.Step(2);
        Assert.True(screen.active); // not earned yet
        play.game.achievementStatus[0] = true;
        play.Press(Actions.Confirm);
        play.Step(2);
        var viewer = MMManager.instance.owner.children.Single(canvas => canvas.name == "Gallery").Get<MMAchievementViewer>()!;
        Assert.Equal(($"01/{last}", false), (viewer.txtAchNumber.text, screen.active));
        play.Press(Actions.Left);
        Assert.Equal(($"{last}/{last}", AchievementIcons.All[^1]), (viewer.txtAchNumber.text, viewer.rawImg.picture));
        // This press comes too soon after the last one and is ignored; after 30 steps the same key
        // wraps from the last to the first.
        play.Press(Actions.Right);
        Assert.Equal($"{last}/{last}", viewer.txtAchNumber.text);
        play.Step(30);
        play.Press(Actions.Right);
        Assert.Equal($"01/{last}", viewer.txtAchNumber.text);
        viewer.owner.GetInChildren<BrowseLine>()!.Browse(1);
        play.Step(30);
        // Number 2 was never earned, yet the gallery still stops at it.
        Assert.Equal($"02/{last}", viewer.txtAchNumber.text);
        play.Press(Actions.Back);
        play.Step(2);
        Assert.True(screen.active);
    }
}
