/*
 * Checks the windows that show queued texts: achievements, notices and the radio's spoken lines.
 * Each test triggers entries on a manager of a simulated game, steps it frame by frame, and reads
 * the window back, often through Watch, which gathers the texts in the order shown. The
 * constructor empties the radio and hooks into the static audio listener, and Dispose unhooks it
 * before the world goes. Texts are compared through the localization tables, so entries are named
 * by id.
 */
namespace Shardwake.Tests;

public class QueuedWindowTests : IDisposable
{
    readonly GameWorld play = new();
    readonly List<string> heard = [];

    public QueuedWindowTests()
    {
        // Lines already queued when the world starts would mix with those a test triggers and
        // spoil the exact lists it expects.
        play.ui.tppManager.AbortAllTppMessages();
        // The listener is static and outlives the test, so Dispose has to clear it or later sounds
        // would still land in this list.
        Audio.listener = heard.Add;
    }

    public void Dispose()
    {
        Audio.listener = null;
        play.Dispose();
    }

    static string Line(int id) => LocalizationManager.instance.GetLocalizedValue(id.ToString(), LocalizationManager.Tpp);

    /// <summary>What the label says, one after the other, until the window closes; it must not fade between two entries.</summary>
    List<string> Watch(SceneObject window, CanvasGroup elements, UIText label)
    {
        var seen = new List<string>();
        // Holds the state of the previous look, because it is updated only after the label has
        // been checked. A new text is therefore judged by whether the window was already fading
        // before it came.
        bool isFading = false;
        play.StepUntil(() =>
        {
            // Compares with the last text only, so the same text twice in a row is counted as one
            // entry, while a return after another text is counted again.
            if (label.text != "" && label.text != seen.LastOrDefault())
            {
                Assert.False(isFading, "Faded before " + label.text);
                seen.Add(label.text);
            }
            // Before the first entry the window may still be fading in, and that must not count as
            // a fade between entries.
            isFading = seen.Count > 0 && elements.alpha < 1;
            return !window.active;
        }, seconds: 60);
        return seen;
    }

    [Fact]
    public void AchievementsAreShownOnceInOrderWithASoundEach()
    {
        var box = play.ui.achBoxManager;
        int saves = play.game.saveDataIO.playerProgressSaveOperationsExecuted;
        foreach (int id in new[] { 5, 2, 5, 40 }) box.TriggerAchievement(id);
        // Each call saves at once, before any frame has run, and the repeated 5 saves as well:
        // four calls, four saves, though only three titles are shown.
        Assert.Equal(saves + 4, play.game.saveDataIO.playerProgressSaveOperationsExecuted);
        string[] expected = [.. new[] { 5, 2, 40 }.Select(id => LocalizationManager.instance.GetLocalizedValue("label_ach_title_" + id, LocalizationManager.Ach))];
        Assert.Equal(expected, Watch(box.window, box.elements, box.line));
        Assert.Equal(3, heard.Count(sound => sound == Sounds.Achievement));
        Assert.Equal([2, 5, 40], Enumerable.Range(1, 40).Where(play.game.GetAchievementStatus));
    }

    [Fact]
    public void TheLastAchievementComesWithAllOthers()
    {
        // Ids start at 1 and the array at 0, hence the shift. All are granted but 12 and 33, so 12
        // is the only other one missing when 33 is first checked.
        for (int id = 1; id <= Achievements.Count; id++) play.game.achievementStatus[id - 1] = id is not (33 or 12);
        play.Step(120);
        Assert.False(play.game.GetAchievementStatus(33));
        // Setting the flag directly shows no box and triggers nothing, so 33 has to be granted by
        // the game's own check during the following frames.
        play.game.achievementStatus[12 - 1] = true;
        play.Step(120);
        Assert.True(play.game.GetAchievementStatus(33));
    }

    [Fact]
    public void NoticesGoOnWhilePausedAndCountFrames()
    {
        var box = play.ui.mshBoxManager;
        Time.scale = 0;
        // The third argument is a wait in frames. This call waits 40 and the next one none, so the
        // later call is shown first: "Boss rush", then "Off". With the time scale at zero, a wait
        // in scaled time would not end.
        box.TriggerMsgBox("label_mm_b_on", "label_mm_b_off", 40);
        box.TriggerMsgBox("label_mm_b_arcademode", "label_mm_b_bossrush", 0);
        play.Step();
        Assert.Equal(["Boss rush", "Off"], Watch(box.window, box.elements, box.line));
    }

    [Fact]
    public void NothingLiesOverFootage()
    {
        play.game.DEV_FootageRecordMode = true;
        play.ui.achBoxManager.TriggerAchievement(5);
        play.ui.mshBoxManager.TriggerMsgBox("label_mm_b_on", "label_mm_b_off", 0);
        play.ui.tppManager.TriggerMessage(1, 99, 1);
        // The banner from the stage's start has to be over first, or the last check could not tell
        // it from the one requested next.
        play.StepUntil(() => !play.ui.splashMessageManager.splashMessageRunning);
        play.ui.splashMessageManager.ShowSplashMessage(SplashMessage.StageClear);
        play.ui.cinemascopeManager.ActivateCinemascope();
        play.Step(2);
        Assert.False(play.ui.achBoxManager.achBoxActive || play.ui.mshBoxManager.msgBoxActive || play.ui.tppManager.messageWindowActive);
        Assert.False(play.ui.splashMessageManager.splashMessageRunning || play.ui.cinemascopeManager.isActive || play.ui.inGameUI.active);
        // The mode does more than keep the box shut: the achievement itself is not recorded.
        Assert.False(play.game.GetAchievementStatus(5));
    }

    [Fact]
    public void TenLinesFitAndTheEleventhIsLost()
    {
        var radio = play.ui.tppManager;
        // Eleven ids, 99 to 109, arrive before any frame has run. Ten are kept, 99 to 108, and 109
        // is dropped without pushing out an earlier one.
        for (int id = 99; id <= 109; id++) radio.TriggerMessage(1, id, 1);
        Assert.Equal(Enumerable.Range(99, 10).Select(Line), Watch(radio.window, radio.elements, radio.line));
    }

    [Fact]
    public void ALineIsTypedAndStaysLongEnoughToBeRead()
    {
        var radio = play.ui.tppManager;
        radio.TriggerMessage(1, 114, 1);
        // From 5 letters to 8 in three frames means one letter per frame.
        play.StepUntil(() => radio.line.visibleLetters == 5);
        play.Step(3);
        Assert.Equal(8, radio.line.visibleLetters);
        // The window must still stand after these frames, but the last wait gives it only one more
        // second, so the time is bounded on both sides.
        play.Step(160);
        Assert.True(radio.messageWindowActive);
        play.StepUntil(() => !radio.messageWindowActive, seconds: 1);
    }

    [Fact]
    public void WhoReadsAnotherLanguageThanTheyHearHasTimeToReadIt()
    {
        play.ReadIn(language: 5);
        var radio = play.ui.tppManager;
        radio.Say(Ziri.EnoughForToday);
        play.StepUntil(() => radio.line.visibleLetters > 0);
        // Allows 17 letters a second at 60 frames a second: a text of 34 letters has to stay for 2
        // seconds, or 120 frames. The cast drops a part of a frame.
        play.Step((int)(radio.line.text.Length / 17f * 60));
        Assert.True(radio.messageWindowActive);
        play.StepUntil(() => !radio.messageWindowActive, seconds: 1);
    }

    [Fact]
    public void ALineDuringTheFadeBringsTheWindowBack()
    {
        var radio = play.ui.tppManager;
        radio.TriggerMessage(1, 114, 1);
        // Full opacity has to be awaited first, since the window also passes below 0.7 while it
        // fades in.
        play.StepUntil(() => radio.elements.alpha == 1);
        play.StepUntil(() => radio.elements.alpha < 0.7f);
        float faded = radio.elements.alpha;
        radio.TriggerMessage(1, 115, 1);
        play.Step(2);
        // Had the fade gone on for these two frames, the opacity would lie below the value noted
        // before the new line. The small margin allows for a tiny dip.
        Assert.InRange(radio.elements.alpha, faded - 0.01f, 1);
        play.StepUntil(() => radio.line.text == Line(115), seconds: 1);
    }

    [Fact]
    public void CancellingDropsOnlyTheCurrentLine()
    {
        var radio = play.ui.tppManager;
        foreach (int id in new[] { 1, 2, 3 }) radio.TriggerMessage(1, id, 1);
        play.Step(30);
        radio.CancelTppMessage();
        play.Step(300);
        Assert.False(radio.messageWindowActive);
        radio.TriggerMessage(1, 4, 1);
        Assert.Equal(new[] { 2, 3, 4 }.Select(Line), Watch(radio.window, radio.elements, radio.line));
    }

    /// <summary>Who is cut off, by the end of a flight, hears the line again; who has heard it doesn't, until a new run.</summary>
    [Fact]
    public void TheStoryIsToldOnceInARunAndToWhoStillFlies()
    {
        var (game, radio) = (play.game, play.ui.tppManager);
        play.FlyIn();
        game.cutscenesEnabled = true;
        // Tells a story and returns the ids spoken until the window closes. An id of 0 means
        // nobody speaks. If the story is refused and nothing else is being said, the window is
        // already closed and the result is empty.
        int[] Hear(int type)
        {
            radio.TellStory(type);
            var said = new List<int>();
            play.StepUntil(seconds: 30, condition: () =>
            {
                if (radio.saying != 0 && radio.saying != said.LastOrDefault()) said.Add(radio.saying);
                return !radio.messageWindowActive;
            });
            return [.. said];
        }

        radio.TellStory(TppMessage.TPP_MSG_FINALBOSS_FORM3);
        play.Step(60);
        // The story is cut off after a second, so it must not count as heard. With no lives left
        // it is refused all the same, and comes in full only after a continue.
        radio.AbortAllTppMessages();
        game.playerLives = 0;
        Assert.Empty(Hear(TppMessage.TPP_MSG_FINALBOSS_FORM3));
        game.UseContinue();
        while (!radio.messageWindowActive) radio.TriggerPoolMessage(TppMessage.TPP_MSG_CONT_BACKTOGAME);
        // A chatter line is on the air when the story starts. It is missing from the result, so
        // the story takes its place at once instead of queueing behind it.
        Assert.Equal([Ziri.TheShardsSayNo, Ziri.TheShardsAreAWeave], Hear(TppMessage.TPP_MSG_FINALBOSS_FORM3));
        Assert.Equal([Ziri.AboveYou], Hear(TppMessage.TPP_MSG_BLADESHIP_DOWN));
        game.UseContinue();
        while (!radio.messageWindowActive) radio.TriggerPoolMessage(TppMessage.TPP_MSG_CONT_BACKTOGAME);
        // The expected id is read before Hear runs, so it is the chatter line just started. The
        // story was heard in full earlier in this run, and the chatter goes on undisturbed.
        Assert.Equal([radio.saying], Hear(TppMessage.TPP_MSG_FINALBOSS_FORM3));
        // Unlike the story before it, this one is told again after a continue within the same run.
        Assert.Equal([Ziri.AboveYou], Hear(TppMessage.TPP_MSG_BLADESHIP_DOWN));
        game.NewGameInit();
        Assert.Equal([Ziri.TheShardsSayNo, Ziri.TheShardsAreAWeave], Hear(TppMessage.TPP_MSG_FINALBOSS_FORM3));
    }

    [Fact]
    public void WhatWaitsToBeSaidGoesWithTheLastShip()
    {
        var radio = play.ui.tppManager;
        radio.Say(Ziri.TheShardsSayNo, Ziri.TheShardsAreAWeave);
        play.Step(60);
        play.game.playerLives = 1;
        // With one life left this hit takes the last ship. The line already on the air is still
        // seen, but the second one never follows, nor does a remark about the lost ship.
        play.ship.playerStats.TakeDamage(100);
        Assert.Equal([Line(Ziri.TheShardsSayNo)], Watch(radio.window, radio.elements, radio.line));
    }

    /// <summary>
    /// Pairs each event with the pool of line ids it may pick from.
    /// </summary>
    public static readonly TheoryData<int, int[]> Jokes = new()
    {
        { TppMessage.TPP_MSG_PLAYER_SHIPDAMAGED, Ziri.ShipDamaged },
        { TppMessage.TPP_MSG_PLAYER_SHIPLOST, Ziri.ShipLost },
        { TppMessage.TPP_MSG_CONT_OFFER, Ziri.ContinueOffer },
    };

    [Theory, MemberData(nameof(Jokes))]
    public void EveryLineOfAnEventIsSaidSometimesAndNoneTwiceInARow(int type, int[] lines)
    {
        var radio = play.ui.tppManager;
        var said = new List<string>();
        for (int i = 0; i < 100; i++)
        {
            radio.TriggerPoolMessage(type);
            play.Step(13);
            // An event may pass in silence, so only rounds with an open window count. The label
            // holds the whole text from the start, even while its letters are still being typed.
            if (radio.messageWindowActive) said.Add(radio.line.text);
            // Clears the window, so the next round doesn't read this round's line again.
            radio.AbortAllTppMessages();
        }
        Assert.Equal(lines.Select(Line).Order(), said.Distinct().Order());
        // Pairs each line with its follower: a, b, c gives (a, b) and (b, c). Silent rounds were
        // left out, so a pause between two equal lines doesn't excuse them.
        Assert.DoesNotContain(said.Zip(said.Skip(1)), pair => pair.First == pair.Second);
    }
}
