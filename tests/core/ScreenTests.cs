/*
 * Checks what lies over the picture: letterbox, notices, cover, saving note, banners and
 * instruments. The tests drive the interface's managers directly or through held buttons, then
 * step a counted number of frames and read opacity, positions or flags. Many limits are set from
 * both sides, once just before and once just after the expected moment, so a change in timing
 * shows up here. Canvas.above is static and is set back to zero before anything is asserted.
 */
namespace Shardwake.Tests;

public class ScreenTests : IDisposable
{
    readonly GameWorld play = new();

    public void Dispose() => play.Dispose();

    /// <summary>
    /// The hold needed lies between 45 and 55 frames. A blocked sequence isn't skipped even after
    /// 200.
    /// </summary>
    [Theory]
    [InlineData(55, false, true)]
    [InlineData(45, false, false)]
    [InlineData(200, true, false)]
    public void HoldingTheButtonSkipsACutscene(int frames, bool isBlocked, bool skips)
    {
        play.FlyIn();
        var director = view.cutSceneGeneric!;
        var letterbox = play.ui.cinemascopeManager;
        letterbox.ActivateCinemascope();
        letterbox.seqSkipBlocked = isBlocked;
        play.Hold(Actions.Back);
        play.Step(frames);
        play.Release(Actions.Back);
        play.Step(60);
        Assert.Equal(skips, director.seqSkipped);
        Assert.Equal(skips, !letterbox.isActive);
        // A hold that was too short drains back to zero, so several short presses don't add up to
        // a skip.
        if (!skips) Assert.Equal(0, letterbox.imgCircularSkipProgress.fillAmount);
    }

    [Fact]
    public void AMouseThatStillSteersSkipsNothingUntilItIsPressedAgain()
    {
        play.FlyIn();
        var letterbox = play.ui.cinemascopeManager;
        Input.pointerHeld = true;
        letterbox.ActivateCinemascope();
        // The pointer was down before the film began, so holding it on does nothing for 90 frames,
        // although 60 are enough below after a fresh press.
        play.Step(90);
        Assert.True(letterbox.isActive);
        Input.pointerHeld = false;
        // The release has to last one frame, or the game would see one unbroken hold.
        play.Step();
        Input.pointerHeld = true;
        play.Step(60);
        Assert.False(letterbox.isActive);
    }

    [Fact]
    public void AFilmFillsAWideWindow()
    {
        play.FlyIn();
        // In play the picture keeps 16:9: 1080 × 16 / 9 = 1920. A film uses the full 2560, and a
        // window that is already 16:9 stays as it is.
        Assert.Equal(1920, PictureArea.In(2560, 1080).width);
        play.ui.cinemascopeManager.ActivateCinemascope();
        play.Step(30);
        Assert.Equal((2560, 1280), (PictureArea.In(2560, 1080).width, PictureArea.In(1280, 720).width));
    }

    [Fact]
    public void AfterAFilmNoInstrumentIsCutWhereAWideWindowIsNotYetBackToItsShape()
    {
        play.FlyIn();
        Canvas.above = 138;
        play.Step();
        // ToArray matters here: without it the rectangles would be read only after the extra
        // height has been reset.
        var boxes = new[] { play.ui.scoreLabel.owner, play.ui.playerEnergySlider.owner, play.ui.bossHpSlider.owner }.Select(item => item.parent!.Get<UIRect>()!.worldRect).ToArray();
        Canvas.above = 0;
        // The boxes have to stay between 138 and 942, the part that is still visible when 138 is
        // cut off above and below.
        Assert.All(boxes, box => Assert.True(box.min.Y > 138 && box.max.Y < 1080 - 138, $"{box}"));
    }

    [Fact]
    public void NoticesHideNeitherTheHintToSkipNorResults()
    {
        play.FlyIn();
        var notices = new[] { play.ui.achBoxManager.window, play.ui.mshBoxManager.window };
        play.ui.cinemascopeManager.ActivateCinemascope();
        Canvas.above = 138;
        play.Step(2);
        Canvas.above = 0;
        float skip = play.ui.cinemascopeManager.seqSkipCanvas.Get<UIRect>()!.worldRect.min.Y;
        // Heights count upwards, so the notices lie wholly below the hint to skip. On the result
        // screen they lie above the middle of its heading and start no higher than 964.
        Assert.All(notices, notice => Assert.True(notice.Get<UIRect>()!.worldRect.max.Y < skip));
        play.ui.cinemascopeManager.TakeAway();

        var results = play.ui.resultScreenManager;
        results.ShowArcadeModeWin();
        play.Step(30);
        float heading = results.goArcadeModeWin.Get<RevealPanel>()!.heading.owner.Get<UIRect>()!.worldRect.center.Y;
        Assert.All(notices, notice => Assert.InRange(notice.Get<UIRect>()!.worldRect.min.Y, heading, 1080 - 116));
    }

    [Fact]
    public void TheLetterboxLeavesItsSecondBarsBehind()
    {
        var letterbox = play.ui.cinemascopeManager;
        letterbox.ActivateCinemascope();
        Assert.False(play.ui.inGameUI.active);
        letterbox.DeactivateCinemascope();
        // The instruments are back at once, in the same frame, while the second bars are still
        // visible.
        Assert.True(play.ui.inGameUI.active && letterbox.IsHotfixCinemascopeVisible());
    }

    [Fact]
    public void TheCoverTellsOnlyWhenItHasArrived()
    {
        var cover = play.ui.transitionScreenManager;
        play.StepUntil(() => cover.isOpen);
        cover.CloseTransitionWithDelay(32);
        // After 114 frames the cover is still open, and five frames later it is on its way:
        // neither open nor closed.
        play.Step(114);
        Assert.True(cover.isOpen);
        play.Step(5);
        Assert.False(cover.isOpen || cover.isClosed);
        play.StepUntil(() => cover.isClosed, seconds: 1);
    }

    [Fact]
    public void ADelayedCloseGivesWayToAnEarlierOne()
    {
        var cover = play.ui.transitionScreenManager;
        cover.CloseTransitionWithDelay(32);
        cover.CloseTransition();
        play.Step(2);
        cover.OpenTransition();
        play.Step(180);
        // By now the delayed close would long have run. It was dropped when the immediate one
        // came, so the cover opened afterwards stays open.
        Assert.True(cover.isOpen);
    }

    [Fact]
    public void TheFirstSaveIsToldAlsoInAPauseAndNoOther()
    {
        var note = UIGroup.instance.savingMsg.canvGrpSavingMsg;
        Time.scale = 0;
        play.Step(50);
        // The note is up although the game stands still and the test hasn't saved anything itself.
        // After 120 frames it has gone, and a later save doesn't bring it back.
        Assert.Equal(1, note.alpha);
        play.Step(70);
        Assert.Equal(0, note.alpha);
        play.game.saveDataIO.SavePlayerProgress();
        play.Step();
        Assert.Equal(0, note.alpha);
    }

    [Fact]
    public void ABannerIsNotInterrupted()
    {
        var banner = play.ui.splashMessageManager;
        play.StepUntil(() => banner.splashMessageRunning);
        play.StepUntil(() => !banner.splashMessageRunning);
        banner.ShowSplashMessage(SplashMessage.StageClear);
        play.Step(60);
        banner.ShowSplashMessage(SplashMessage.GameOver);
        // The second request is neither shown nor queued, and it doesn't prolong the first: the
        // banner still runs after 170 frames and ends within 24 more.
        Assert.Equal("Stage clear", banner.txtSingle.text);
        play.Step(110);
        Assert.True(banner.splashMessageRunning);
        play.StepUntil(() => !banner.splashMessageRunning, seconds: 0.4f);
    }

    /// <summary>
    /// Difficulty 1 has three plates, 2 has two and 3 has one. At difficulty 1 a health of 66 still
    /// leaves two hits and 65 only one; a single plate still shows at 50 and is gone only at 0.
    /// </summary>
    [Theory]
    [InlineData(1, 66, 3, 2)]
    [InlineData(1, 65, 3, 1)]
    [InlineData(1, 0, 3, 0)]
    [InlineData(2, 50, 2, 1)]
    [InlineData(3, 50, 1, 1)]
    [InlineData(3, 0, 1, 0)]
    public void TheHullShowsTheHitsThatAreLeft(int difficulty, int health, int plates, int left)
    {
        play.ui.UpdateHpHud(difficulty, 100);
        play.ui.UpdateHpHud(difficulty, health);
        Assert.Same(play.ui.hpDisplays[plates][left], play.ui.playerHpDisplayImage.picture);
    }

    [Fact]
    public void NoPanelHidesTheShip()
    {
        var score = play.ui.scoreLabel.owner.GetInParents<CanvasGroup>()!;
        play.FlyIn();
        play.Step(30);
        Assert.Equal(1, score.alpha);
        play.Hold(Actions.Up);
        play.Step(90);
        // The panel fades while the ship is near it but stays faintly visible, and comes back in
        // full when the ship has flown down again.
        Assert.InRange(score.alpha, 0.1f, 0.4f);
        play.Release(Actions.Up);
        play.Hold(Actions.Down);
        play.Step(60);
        Assert.Equal(1, score.alpha);
    }

    [Fact]
    public void AnUnknownWeaponChangesNothing()
    {
        play.expectsErrors = true;
        play.ui.UpdateMainWpnHud(2);
        var shown = play.ui.playerMainWpnIcon.picture;
        // The length is one past the last valid index, the smallest number that names no weapon.
        // The icon stays as it was and exactly one error is logged.
        play.ui.UpdateMainWpnHud(MainWeapons.All.Length);
        Assert.Same(shown, play.ui.playerMainWpnIcon.picture);
        Assert.Equal([" >> UpdateMainWpnHud: Invalid type!"], play.errors);
    }
}
