/*
 * Plays whole story scenes and checks where they lead: to the next stage, through the logos, or to
 * the result after the end. Open waits until the transition screen has opened, and Arrive follows
 * the change of stage from the start of loading until the next one has settled. The tests that
 * skip build a new world for each shot and cut the shots before it away, so that no earlier shot
 * has to be watched.
 */
namespace Shardwake.Tests;

/// <summary>Scenes that only tell lead on to the right place, whether they are watched or skipped.</summary>
public class StorySceneTests
{
    static CutSceneGeneric director => view.cutSceneGeneric!;

    static GameWorld Open(int stage, int difficulty = 1)
    {
        var play = new GameWorld(stage, difficulty, cutscenes: true);
        play.StepUntil(() => play.ui.transitionScreenManager.isOpen, seconds: 2);
        return play;
    }

    static void Arrive(GameWorld play, int next, float seconds)
    {
        play.StepUntil(() => play.game.sceneLoaderAsync.loadingInProgress, seconds);
        // The screen must already be closed when loading starts, so that the change isn't seen.
        Assert.True(play.ui.transitionScreenManager.isClosed);
        play.StepUntil(() => !play.game.sceneLoaderAsync.loadingInProgress);
        Assert.Equal(next, play.game.currentStage);
        // Another second, to show that the next stage stays and doesn't load a further one.
        play.Step(60);
        Assert.Equal((next, false), (play.game.currentStage, play.game.sceneLoaderAsync.loadingInProgress));
    }

    public static TheoryData<int, int> scenes => new() { { 3, 1 }, { 105, 110 }, { 125, 130 }, { 155, 160 } };

    [Theory, MemberData(nameof(scenes))]
    public void WatchedToItsEnd(int stage, int next)
    {
        using var play = Open(stage);
        Arrive(play, next, seconds: 60);
    }

    [Theory, MemberData(nameof(scenes))]
    public void SkippedInAnyShot(int stage, int next)
    {
        // The count is known only once a world exists, so 1 lets the first round in and the
        // director then sets the real one. With three shots the rounds play 1 to 3, 2 to 3, and 3
        // alone.
        for (int shot = 0, count = 1; shot < count; shot++)
        {
            using var play = new GameWorld(stage, cutscenes: true);
            count = director.shots.Length;
            // Done before the first step, which is why Open isn't used here: it would already have
            // begun the full list.
            director.shots = director.shots[shot..];
            play.StepUntil(() => play.ui.transitionScreenManager.isOpen, seconds: 2);
            play.Hold(Actions.Back);
            play.StepUntil(() => director.currentScene < 0, seconds: 2);
            play.Release(Actions.Back);
            Arrive(play, next, seconds: 2);
        }
    }

    [Theory]
    [InlineData(false, 6)]
    [InlineData(true, 15)]
    public void APartnersLogoStandsBetweenThoseOfTheMakers(bool hasPartner, float seconds)
    {
        using var play = new GameWorld(StageTable.Opener);
        var logos = play.world.Find<LogoVideoPlayerManager>()!;
        if (hasPartner) logos.logoSplashWendle = new(AchievementIcons.All[0]);
        // The end must fall within the last two seconds: between 4 and 6 without a partner,
        // between 13 and 15 with one.
        play.Step((int)(60 * (seconds - 2)));
        Assert.True(logos.introVideosActive);
        play.Step(2 * 60);
        Assert.False(logos.introVideosActive);
    }

    [Theory]
    [InlineData(1, "90 100 110 115 120 999")]
    [InlineData(2, "90 100 110 115 120 180 185 190 200 999")]
    [InlineData(3, "90 100 110 115 120 130 140 150 160 170 180 185 190 200 999")]
    public void TheEndDependsOnTheDifficulty(int difficulty, string expected)
    {
        using var play = Open(StageTable.Outro, difficulty);
        var shots = new List<int>();
        var credits = play.world.roots.SelectMany(root => root.All<CreditsScroller>()).Single();
        bool showsCredits = false;
        // The condition also takes notes at each check. A shot is listed when it first appears,
        // and showsCredits stays true once the credits were fully visible, even if they are gone
        // when the result comes.
        play.StepUntil(seconds: 300, condition: () =>
        {
            showsCredits |= credits.owner.activeInWorld && credits.canvGroup.alpha == 1;
            if (director.currentScene > 0 && !shots.Contains(director.currentScene)) shots.Add(director.currentScene);
            return play.ui.resultScreenManager.isShown;
        });
        Assert.Equal(expected, string.Join(' ', shots));
        Assert.True(showsCredits);
        // Only the run at difficulty 3 may earn this, although all three reach the result.
        Assert.Equal(difficulty == 3, play.game.GetAchievementStatus(Achievements.MissionOnHard));
    }

    [Fact]
    public void TheFirstPictureOfAShotHasItsLight()
    {
        using var play = Open(StageTable.Outro);
        // Stops as soon as the shot begins and compares without a further step, so fog that came
        // one frame late would fail.
        play.StepUntil(() => director.currentScene == 110, seconds: 20);
        Assert.Equal(StoryMoods.Tunnel.fogColor, play.world.atmosphere.fog);
    }

    [Fact]
    public void TheEndCanBeSkippedAtAnyPoint()
    {
        for (int shot = 0, count = 1; shot < count; shot++)
        {
            using var play = new GameWorld(StageTable.Outro, difficulty: 3, cutscenes: true);
            count = director.shots.Length;
            director.shots = director.shots[shot..];
            play.StepUntil(() => play.ui.transitionScreenManager.isOpen, seconds: 2);
            // Back stays down until the result is there, so one press has to carry through all
            // that is left, from whichever shot it began.
            play.Hold(Actions.Back);
            play.StepUntil(() => play.ui.resultScreenManager.isShown, seconds: 4);
            Assert.True(play.game.GetAchievementStatus(Achievements.MissionOnHard));
            // its result lies over the last picture of the story, and that is at rest
            Assert.True(play.ui.transitionScreenManager.isOpen && !play.ui.cinemascopeManager.isActive);
            Assert.True(play.world.Find<OutSatellite>()!.isAtRest);
        }
    }
}
