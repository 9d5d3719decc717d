/*
 * Plays the main menu as a user would, by simulated buttons and pointer, and checks the open
 * screen, the focused line and the values in the game. A test normally sets its saved values
 * first, then calls OpenMenu to leave the title, then Choose to walk to a line and confirm it. The
 * main menu itself has an empty name, and its screens bear the names of the lines that open them.
 * Input, Focus, Audio and MMManager are reached through statics, so each test has its own
 * GameWorld and disposes of it.
 */
namespace Shardwake.Tests;

public class MenuTests : IDisposable
{
    readonly GameWorld play = new(stage: StageTable.MainMenu);

    public void Dispose() => play.Dispose();

    /// <summary>The name of the screen that is open.</summary>
    string screen => MMManager.instance.owner.children.Single(canvas => canvas.active && (canvas.Get<MenuScreen>() ?? (object?)canvas.Get<MMCanvasTitle>()) != null).name;
    /// <summary>
    /// Empty while nothing has the focus, as on the title, so a name here also tells that the menu
    /// is ready.
    /// </summary>
    string line => Focus.current?.owner.name ?? "";

    /// <summary>
    /// Waits for a focused line and not just for the screen, because presses of Down mean nothing
    /// before that.
    /// </summary>
    void OpenMenu()
    {
        play.Press(Actions.Fire);
        play.StepUntil(() => line != "", seconds: 2);
    }

    /// <summary>
    /// Goes down only, and not at all if the line has the focus already. The check before Confirm
    /// keeps a missing or locked line from opening something else; the two frames let the new
    /// screen take over.
    /// </summary>
    void Choose(string name)
    {
        for (int i = 0; i < 20 && line != name; i++) play.Press(Actions.Down);
        Assert.Equal(name, line);
        play.Press(Actions.Confirm);
        play.Step(2);
    }

    [Theory]
    [InlineData(Actions.Fire, true)]
    [InlineData(Actions.Pause, true)]
    [InlineData(Actions.Up, false)]
    public void AnyButtonOfTheShipStarts(int action, bool starts)
    {
        play.Press(action);
        play.Step(60);
        Assert.Equal(starts ? "" : "Title", screen);
    }

    /// <summary>In whatever picture of the title the button is pressed, its white flash goes out over the menu.</summary>
    [Fact]
    public void TheMenuIsNeverWhite()
    {
        var flash = play.world.activeObjects.Single(item => item.name == "Flash" && item.Get<CanvasGroup>() != null).Get<CanvasGroup>()!;
        // The wait grows by one frame each round, so the press falls on forty different moments of
        // the title. Two seconds at sixty frames are then left for the flash to fade, and Back
        // returns to the title for the next round.
        for (int wait = 0; wait < 40; wait++)
        {
            play.Step(wait);
            play.Press(Actions.Fire);
            play.Step(120);
            Assert.Equal(("", 0), (screen, flash.alpha));
            play.Press(Actions.Back);
            play.StepUntil(() => screen == "Title");
        }
    }

    [Fact]
    public void AFingerFromBeforeDoesNotStart()
    {
        // Held since before the first frame, the pointer gives no new press. It has to be seen
        // released for a frame before holding it counts.
        Input.pointerHeld = true;
        play.Step(90);
        Assert.Equal("Title", screen);
        Input.pointerHeld = false;
        play.Step();
        Input.pointerHeld = true;
        play.Step(60);
        Assert.Equal("", screen);
    }

    [Fact]
    public void EveryScreenLeadsBackToItsLine()
    {
        // Locked modes are skipped on the way down, so both must be open before the menu is, or
        // Choose would not find their lines.
        play.game.arcadeUnlocked[0] = play.game.SVG_UnlockBossRush = true;
        OpenMenu();
        foreach (string name in new[] { "label_mm_b_mainmission", "label_mm_b_arcademode", "label_mm_b_bossrush", "label_mm_b_options", "label_mm_b_achievements", "label_mm_b_leaderboards" })
        {
            Choose(name);
            Assert.Equal(name, screen);
            play.Press(Actions.Back);
            play.Step(2);
            // Back must restore the focus too, since the next Choose walks on from there.
            Assert.Equal(("", name), (screen, line));
        }
        play.Press(Actions.Back);
        Assert.Equal("Title", screen);
        OpenMenu();
        Assert.Equal("", screen);
    }

    [Fact]
    public void TheCreditsPassFromTheFirstNameToTheLastAndLeadBackToTheirLine()
    {
        OpenMenu();
        Choose("label_mm_b_credits");
        var credits = MMManager.instance.owner.All<CreditsScroller>().Single();
        Assert.NotEqual("", credits.text.text.Trim());
        // Y grows upwards: this is the upper edge of the whole text, and taking its measured
        // height away gives the lower edge.
        float Top() => credits.text.owner.Get<UIRect>()!.worldRect.max.Y;
        bool IsSeen(float y) => credits.owner.active && credits.canvGroup.alpha == 1 && y > 0 && y < Canvas.Size.Y;
        // The three waits follow the text: its first line comes into view, then its last, and at
        // the end the menu returns without any press. Full alpha is demanded, so names that pass
        // during a fade do not count as seen.
        play.StepUntil(() => IsSeen(Top()), seconds: 5);
        play.StepUntil(() => IsSeen(Top() - credits.text.measured.Y), seconds: 120);
        play.StepUntil(() => line == "label_mm_b_credits", seconds: 30);
    }

    [Theory]
    [InlineData(false, false, "label_mm_b_intro")]
    [InlineData(false, true, "label_mm_b_bossrush")]
    [InlineData(true, false, "label_mm_b_arcademode")]
    public void TheWayDownSkipsLockedModes(bool arcade, bool bossRush, string next)
    {
        (play.game.arcadeUnlocked[2], play.game.SVG_UnlockBossRush) = (arcade, bossRush);
        // Any one open stage is enough for the arcade line to be reachable, which is why the third
        // is opened and not the first.
        OpenMenu();
        Assert.Equal("label_mm_b_mainmission", line);
        play.Press(Actions.Down);
        Assert.Equal(next, line);
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(3, 1, 3)]
    [InlineData(2, 3, 3)]
    [InlineData(12, 9, 10)]
    public void EveryHourPlayedBringsAContinue(float hours, int before, int after)
    {
        (play.game.SVG_TH, play.game.SVG_ExtraContinuesEarned, MMManager.instance.isFirstVisit) = (hours, before, false);
        OpenMenu();
        Assert.Equal((after, after > before), (play.game.SVG_ExtraContinuesEarned, play.ui.mshBoxManager.msgBoxActive));
    }

    [Fact]
    public void TheFirstVisitTellsWhereTheTrainingIs()
    {
        // who goes no further than the title has been here, too
        Assert.Equal(1, play.game.saveDataIO.preferences.Get("SVG_PlayedFirstTime", 0));
        OpenMenu();
        Assert.True(play.ui.mshBoxManager.msgBoxActive && play.game.SVG_PlayedFirstTime);
        Assert.Equal(DateTime.Now.Year, play.game.SVG_DY);
    }

    [Fact]
    public void AMissionBeginsWhereItMay()
    {
        // Set before the menu opens, these allow a later start than the first stage and enlarge
        // the stock of continues checked at the end.
        for (int stage = 0; stage < 3; stage++) play.game.arcadeUnlocked[stage] = true;
        play.game.SVG_ExtraContinuesEarned = 10;
        OpenMenu();
        Choose("label_mm_b_mainmission");
        Assert.Equal("label_gen_start", line);
        play.Press(Actions.Up);
        // a hand that trembles pushes once
        foreach (float push in new[] { 1, 0.7f, 1, 0 })
        {
            play.Hold(Actions.Horizontal, push);
            play.Step(10);
        }
        // Falling back to 0.7 does not count as letting go, so the second 1 is no new push.
        Assert.Equal(2, play.game.difficulty);
        play.Press(Actions.Up);
        for (int i = 0; i < 5; i++) play.Press(Actions.Right);
        Choose("label_gen_start");
        play.StepUntil(() => play.game.currentStage == 140);
        Assert.Equal(12, play.game.playerContinues);
    }

    [Fact]
    public void OptionsCountAtOnceAndCanBeUndone()
    {
        play.game.volMaster = 0.5f;
        OpenMenu();
        Choose("label_mm_b_options");
        // The focus starts on the master volume, and one push changes it by a tenth.
        play.Press(Actions.Left);
        Assert.Equal(0.4f, play.game.volMaster, 3);
        // which is open already
        Choose("label_opt_audio");
        Choose("label_gen_undo");
        // Undo goes back to the 0.5 found when the screen opened, not to the default.
        Assert.Equal(0.5f, play.game.volMaster);
        Choose("label_gen_defaults");
        Assert.Equal((0.5f, 0.6f), (play.game.volMaster, play.game.volSound));

        using var recorder = Audio.Record([], _ => null);
        // Eight whole waves of 100 samples make a loop without a jump. It plays on the speech bus,
        // so its recorded level shows whether the option works on a sound that is already running.
        var voice = new AudioSource { clip = new("voice", [.. Enumerable.Range(0, 800).Select(i => MathF.Sin(i * MathF.Tau / 100))]), bus = AudioBus.Speech, loops = true };
        play.Add("Voice", default, voice);
        voice.Play();
        play.Step(10);
        Assert.NotEqual(0, recorder.moments[^1].speech);
        while (line != "label_opt_speech") play.Press(Actions.Up);
        // Ten steps of a tenth reach silence from any volume up to 1; the frames after them let
        // the recorded level follow.
        for (int i = 0; i < 10; i++) play.Press(Actions.Left);
        play.Step(30);
        Assert.Equal(0, recorder.moments[^1].speech);

        while (line != "label_opt_audio") play.Press(Actions.Up);
        play.Press(Actions.Left);
        Choose("label_opt_game");
        Assert.Equal("label_opt_game", line);
        Choose("label_opt_rankings");
        // The choice takes effect at once, without leaving the screen, and undo has to reach
        // beyond the volumes to this setting as well.
        Assert.Equal(UserPreferenceState.NeverSignIn, AndroidManager.instance.gpUserPreference);
        Choose("label_gen_undo");
        Assert.NotEqual(UserPreferenceState.NeverSignIn, AndroidManager.instance.gpUserPreference);
        play.Press(Actions.Back);
        play.Step(2);
        Assert.Equal(("", "label_mm_b_options"), (screen, line));
    }

    [Fact]
    public void EveryPressIsHeardOnce()
    {
        OpenMenu();
        Choose("label_mm_b_options");
        var heard = new List<string>();
        // Listening starts after the screen is open, so the sounds of getting there are not in the
        // list. The listener is static and is taken off again for the tests that follow.
        Audio.listener = heard.Add;
        foreach (int action in new[] { Actions.Up, Actions.Right, Actions.Confirm, Actions.Down, Actions.Right, Actions.Back })
        {
            play.Press(action);
            play.Step(2);
        }
        Audio.listener = null;
        Assert.Equal([Sounds.MenuMove, Sounds.MenuMove, Sounds.MenuConfirm, Sounds.MenuMove, Sounds.MenuMove, Sounds.MenuBack], heard);
    }

    [Fact]
    public void ANewStrengthOfTheRumbleIsFeltUntilTheScreenCloses()
    {
        // Starting from no rumble at all, what is felt after the defaults can only come from the
        // new strength.
        play.game.rumbleStrength = 0;
        OpenMenu();
        Choose("label_mm_b_options");
        play.Press(Actions.Up);
        play.Press(Actions.Right);
        Choose("label_opt_controls");
        Choose("label_gen_defaults");
        play.StepUntil(() => Input.player.rumble.X > 0, seconds: 0.1f);
        play.Press(Actions.Back);
        // There is no step after Back: closing must stop the motor itself and not leave that to a
        // later frame.
        Assert.Equal(Vector2.Zero, Input.player.rumble);
    }

    /// <summary>A screen takes back only those that it knows by their keys.</summary>
    [Fact]
    public void EveryOptionCanBeTakenBack() => Assert.Equal(
        SavedValue.All<OptionAttribute>().Select(option => option.key).Order(),
        MMManager.instance.owner.All<OptionsKeeper>().SelectMany(keeper => keeper.keys).Order());

    [Fact]
    public void NothingToChooseLiesOverTheHints()
    {
        foreach (var screen in MMManager.instance.owner.children.Where(canvas => canvas.Get<MenuScreen>() != null))
        {
            // Screens are laid out only while active, so each one is opened for a frame before it
            // is measured.
            screen.active = true;
            play.Step();
            var lowest = screen.All<UIButton>().MinBy(button => button.owner.Get<UIRect>()!.worldRect.min.Y)!.owner;
            Assert.True(lowest.Get<UIRect>()!.worldRect.min.Y >= HintBar.Height, $"{lowest} is too low: there is no room for more.");
            screen.active = false;
        }
    }

    /// <summary>Points at a share of a line and presses.</summary>
    void Click(string name, float x) =>
        Click(MMManager.instance.owner.children.Single(canvas => canvas.active && canvas.Get<MenuScreen>() != null).Find(name)!, x);

    /// <summary>
    /// x is the share of the width, so 0.1 hits a slider near its left end. Canvas places count
    /// upwards and the pointer downwards, hence 1 - at.Y. Moving, pressing and releasing each get a
    /// frame of their own, because a press is noticed as a change from one frame to the next.
    /// </summary>
    void Click(SceneObject thing, float x)
    {
        var place = thing.Get<UIRect>()!.worldRect;
        var at = new Vector2(float.Lerp(place.min.X, place.max.X, x), place.center.Y) / Canvas.Size;
        Input.pointer = new(at.X, 1 - at.Y);
        play.Step();
        Input.pointerHeld = true;
        play.Step();
        Input.pointerHeld = false;
        play.Step(2);
    }

    [Fact]
    public void TheMouseAloneIsEnough()
    {
        // The title needs a frame with the pointer up before a press can start the game.
        play.Step();
        Input.pointerHeld = true;
        play.Step();
        Input.pointerHeld = false;
        play.StepUntil(() => line != "", seconds: 2);
        Click("label_mm_b_options", 0.5f);
        Click("label_opt_music", 0.6f);
        Click("label_opt_music", 0.1f);
        Assert.InRange(play.game.volMusic, 0.1f, 0.3f);
        Click("label_opt_game", 0.5f);
        Click("label_mm_b_difficulty", 0.9f);
        Click("label_mm_b_difficulty", 0.9f);
        Click("label_mm_b_difficulty", 0.52f);
        Assert.Equal(2, play.game.difficulty);
        Click("label_mm_b_difficulty", 0.1f);
        Assert.Equal(3, play.game.difficulty);
        Click("label_gen_back", 0.5f);
        Assert.Equal("", screen);
        Click("label_mm_b_achievements", 0.5f);
        // The hint for Back is no mere picture: clicking it must do what the button does.
        Click(MMManager.instance.buttonBar.owner.Find("label_hint_back")!, 0.5f);
        Assert.Equal("", screen);
    }

    public static TheoryData<string, int> ways => new()
    {
        { "label_mm_b_mainmission", 105 }, { "label_mm_b_arcademode", 230 }, { "label_mm_b_bossrush", 310 }, { "label_mm_b_intro", 100 },
    };

    [Theory, MemberData(nameof(ways))]
    public void EveryWayToPlayLeadsBackToTheTitleAndToItsLine(string name, int first)
    {
        // All four modes must be open. Lives are set to 0 so that the 3 found later prove that
        // starting a game refills them.
        play.game.arcadeUnlocked[0] = play.game.SVG_UnlockBossRush = play.game.cutscenesEnabled = true;
        play.game.playerLives = 0;
        MMManager.instance.owner.All<MMArcadeStageSelect>().Single().stageSelected = 3;
        OpenMenu();
        Choose(name);
        // The other modes show a screen first, whose focused line starts the game; the tutorial
        // starts straight from the menu.
        if (first != StageTable.Tutorial) play.Press(Actions.Confirm);
        play.StepUntil(() => play.game.currentStage == first);
        Assert.Equal(3, play.game.playerLives);
        LoadSceneAsyncOnClick.ReturnToMainMenu();
        play.StepUntil(() => play.game.currentStage == StageTable.MainMenu);
        OpenMenu();
        // after a training the mission is next
        Assert.Equal(first == StageTable.Tutorial ? "label_mm_b_mainmission" : name, line);
    }

    [Fact]
    public void EveryWordHasRoomInEveryLanguage()
    {
        // Languages count from 1 and go up to and including the length. Each canvas is shown for a
        // frame so that its texts are laid out in the language just read in.
        for (int language = 1; language <= LocalizationManager.Languages.Length; language++)
        {
            play.ReadIn(language);
            foreach (var canvas in MMManager.instance.owner.children)
            {
                canvas.active = true;
                play.Step();
                play.CheckRoom(canvas.All<UIText>());
                // The badge panel changes its text with each achievement, so one look at it would
                // not cover them all.
                if (canvas.All<MMAchInfoHandler>().FirstOrDefault() is { } badge)
                    for (int id = 1; id <= Achievements.Count; id++)
                    {
                        badge.Show(id);
                        play.CheckRoom(badge.goInfoPanel.All<UIText>());
                    }
                canvas.active = false;
            }
        }
    }
}
