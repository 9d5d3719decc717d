/*
 * Tries parts that have little to do with each other: stored values, trial scripts, the sandbox
 * page and the sending of a score that failed. Small scripts run in a bare TestWorld, while the
 * sandbox needs a whole flight. The score test starts a game with a ScriptedProvider, whose
 * takesScores is switched to play a failing and then a working service.
 */
namespace Shardwake.Tests;

/// <summary>The few parts of other versions and trials that work something out.</summary>
public sealed class LeftoverTests
{
    [Fact]
    public void ValuesKeepTheirBytesAndTypes()
    {
        // Two bytes for each character, the low one first, with neither a length nor an end mark.
        Assert.Equal([0x61, 0, 0x62, 0, 0x63, 0], VraskPlayerPrefs.Serialize("abc"));
        Assert.Equal([1, 0, 0, 0], VraskPlayerPrefs.Serialize(1));
        Assert.Equal(("abc", 1.5f), (VraskPlayerPrefs.DeserializeString(VraskPlayerPrefs.Serialize("abc")), VraskPlayerPrefs.DeserializeFloat(VraskPlayerPrefs.Serialize(1.5f))));
        VraskPlayerPrefs.SetTemp("key", 1);
        VraskPlayerPrefs.SetTemp("key", 2f);
        // One key holds an int and a float side by side, the later not replacing the earlier. No
        // string was set, so the given default comes back.
        Assert.Equal((1, 2f, ""), (VraskPlayerPrefs.GetTemp("key", 0), VraskPlayerPrefs.GetTemp("key", 0f), VraskPlayerPrefs.GetTemp("key", "")));
        VraskPlayerPrefs.DeleteKeyTemp("key");
        Assert.False(VraskPlayerPrefs.HasKeyTemp("key"));
    }

    [Fact]
    public void TrialsMoveAndShowWhatTheyTryOut()
    {
        using var test = new TestWorld();
        UIText rounded = new(), cut = new();
        var head = new boss2pathhead();
        var spring = new SpringInterpolationTest { target = new(3, 0, 0) };
        test.Add("Time", new TimeConversionTest { time = 125750, txtCurrent = rounded, txtNew = cut });
        test.Add("Head", head);
        test.Add("Spring", spring);
        test.Step(600);
        // 125750 ms are 2 minutes and 5.75 seconds. The first label rounds the seconds up to 06,
        // the second cuts them to 05, and both show the 750 left over.
        Assert.Equal(("02:06:750", "02:05:750"), (rounded.text, cut.text));
        Assert.Equal(-54.74f, head.tilt, 2);
        Assert.Equal(3, spring.owner.position.X, 2);
        var fan = new ShootProfile(1, 0, 1, spread: 10, amount: 3);
        // Neighbouring shots are 10 apart, as the spread says. Rounded first, because the angles
        // have endless thirds.
        Assert.Equal([-11.67f, -1.67f, 8.33f], Enumerable.Range(0, 3).Select(shot => MathF.Round(fan.Angle(shot), 2)));
    }

    [Fact]
    public void WhatCanBeTriedOutComesIntoTheFlight()
    {
        using var play = new GameWorld();
        play.FlyIn();
        foreach (var (caption, press) in test_sandbox.Page.lines)
        {
            // Taken anew for each line, so that Single finds just what this press added. No frame
            // passes in between: the thing has to be there, and in view, as soon as press returns.
            var before = play.world.roots.ToHashSet();
            press!();
            var item = Assert.Single(play.world.roots, root => !before.Contains(root));
            Assert.True(view.CheckPos(item), caption());
        }
        play.Step(60);
    }

    [Fact]
    public void AScoreThatWaitsCanBeSentAgain()
    {
        using var test = new TestWorld();
        var service = new ScriptedProvider { takesScores = false };
        Assert.True(Game.Start(test.world, StageTable.MainMenu, new Services { provider = service }));
        var controls = new CanvasGroup();
        var notice = new MMUnsubmittedScoreDataChecker
        {
            goUnsubmittedScoreDataInfo = new(),
            goContentAvailable = new(),
            goContentBusy = new(),
            goContentFailed = new(),
            controls = controls,
        };
        test.Add("Notice", notice);
        game.playerScore = 50;
        AndroidManager.instance.UploadRankingMainMission();
        // The refused upload is kept under its mode, so only the mission has a score waiting.
        Assert.Equal((false, true), (notice.UnsubmittedScoreAvailable(Modes.Arcade, 1, 1), notice.UnsubmittedScoreAvailable(Modes.Mission, 1, 1)));
        notice.TrySubmit();
        // The controls are locked from the call until the answer, which takes frames to come;
        // after it they must work again even though the sending failed.
        Assert.False(controls.isInteractable);
        test.Step(2);
        Assert.Equal((true, true, 0), (controls.isInteractable, notice.goContentFailed.active, service.scores.Count));
        service.takesScores = true;
        notice.TrySubmit();
        test.Step(2);
        // Once the service accepts, the notice hides itself and exactly one score has arrived, so
        // the failed tries left no copy there.
        Assert.Equal((false, 1), (notice.goUnsubmittedScoreDataInfo.active, service.scores.Count));
    }
}
