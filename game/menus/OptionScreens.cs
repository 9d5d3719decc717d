/*
 * Builds the option screens for sound, controls and game, and binds each line to the live game
 * value through a pair of read and write functions. Add creates the screens, fills them from top
 * to bottom while screen.y moves along, and joins them with tabs at the end. Each screen has its
 * own OptionsKeeper, which notes the values when the screen is enabled and writes the options when
 * it is disabled. Undo therefore goes back to the moment this tab was opened, not to when the
 * player first came to the options.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>Three screens behind three tabs. What is changed counts at once.</summary>
public static class OptionScreens
{
    /// <summary>
    /// 340 - 230 leaves 110 between neighbouring tabs, while the middle of a shard stands 50 from
    /// the line it marks.
    /// </summary>
    const float TabWidth = 230, TabStep = 340;

    /// <summary>
    /// These have no key among the saved options, so the keeper handles them through read and
    /// write. For rankings the wish is read, not the state of the sign-in: OptionSwitch.Set then
    /// starts nothing when the player already wants what is being restored.
    /// </summary>
    static readonly OptionSwitch
        autoFire = new(static () => game.autoFireActivated, static value => game.autoFireActivated = value, normal: false),
        rankings = new(static () => account.gpUserPreference != UserPreferenceState.NeverSignIn, SwitchRankings, normal: true);

    static readonly string[] tabs = ["label_opt_audio", "label_opt_controls", "label_opt_game"];

    public static MenuScreen Add(SceneObject menu)
    {
        // One screen for each tab, in the order of tabs; the indices below and in AddTabs rely on
        // that.
        MenuScreen[] screens = [.. tabs.Select(_ => MenuScreen.Add(menu, "label_mm_b_options", MenuView.Column))];
        // Moves the starting height before any line is placed, which leaves space for the tabs.
        foreach (var screen in screens) screen.y += MenuScreen.Low + 40;
        AddAudio(screens[0]);
        AddControls(screens[1]);
        AddGame(screens[2]);
        AddTabs(screens);
        return screens[0];
    }

    /// <summary>In a row over the lines, with room for the shards between them. Each screen has all three.</summary>
    static void AddTabs(MenuScreen[] screens)
    {
        // rows[i][j] is tab j as it stands on screen i. All rows must exist before the handlers
        // are set, because each handler leads to a button in another row.
        UIButton[][] rows = [.. screens.Select((screen, here) => screen.Row(tabs, TabWidth, TabStep, here))];
        for (int here = 0; here < rows.Length; here++)
        {
            var screen = screens[here];
            rows[here][here].normal = UIColors.Chosen;
            for (int there = 0; there < rows.Length; there++)
            {
                if (there == here) continue;
                // The handler runs long after the loop, when a captured loop counter would have
                // moved on, so it captures these fresh locals instead. On screen 0, tab 2 leads to
                // screens[2] and puts the focus on rows[2][2], the same tab over there.
                var (next, tab) = (screens[there], rows[there][there]);
                rows[here][there].clicked = () => Confirm(() => screen.Change(next, tab));
            }
        }
    }

    static void AddAudio(MenuScreen screen)
    {
        // SliderLine plays the sound after it has written the value, so the shot is heard with the
        // new volume already applied.
        screen.Slider("label_opt_master", () => game.volMaster, value => SetVolume(ref game.volMaster, value), Sounds.ShotLaser);
        screen.Slider("label_opt_sounds", () => game.volSound, value => SetVolume(ref game.volSound, value), Sounds.ShotLaser);
        screen.Slider("label_opt_music", () => game.volMusic, value => SetVolume(ref game.volMusic, value));
        screen.Slider("label_opt_speech", () => game.volSpeech, value => SetVolume(ref game.volSpeech, value));
        // Defaults leaves the master volume alone, but Undo still brings it back.
        AddFoot(screen, new() { keys = ["MasterVolume", "SfxVolume", "MusicVolume", "SpeechVolume"], withoutDefault = ["MasterVolume"] });
    }

    static void AddControls(MenuScreen screen)
    {
        screen.Slider("label_opt_deadzone", () => game.deadzone, value => game.deadzone = value);
        screen.Slider("label_opt_rumble", () => game.rumbleStrength, value => game.rumbleStrength = value);
        screen.owner.Add(new MMTriggerVibration());
        Switch(screen, "label_opt_autofire", autoFire.read, autoFire.write);
        // The keeper gets the same switch object that the line uses, so Undo and Defaults act on
        // what the line shows.
        AddFoot(screen, new() { keys = ["Deadzone", "RumbleStrength"], withoutDefault = ["Deadzone"], switches = [autoFire] });
        // Placed by screen.y after AddFoot has moved it on, so this has to stay below that call.
        var pads = screen.owner.Text("Pads", TopLeft, MenuScreen.LineX, -screen.y - 8, MenuScreen.LineWidth, 24, UIColors.Label);
        (pads.isBold, pads.wraps, pads.vertical, pads.spacing) = (true, true, VerticalAlign.Top, 0.05f);
        screen.owner.Add(new PadNames { text = pads });
        KeyList.Add(screen.owner);
    }

    static void AddGame(MenuScreen screen)
    {
        screen.Difficulty().wraps = true;
        Switch(screen, "label_opt_cutscenes", static () => game.cutscenesEnabled, static value => game.cutscenesEnabled = value);
        screen.Values("label_opt_langtext", MenuTexts.Languages, () => game.langText, value =>
        {
            game.langText = value;
            LocalizationManager.instance.UpdateTextDatabases();
        }).wraps = true;
        // The spoken languages are the first entries of Languages, so a number stands for the same
        // language in both lists.
        screen.Values("label_opt_langspeech", MenuTexts.SpeechLanguages, () => game.langSpeech, value => game.langSpeech = value).wraps = true;
        // Shows whether the account is really initialised, unlike the switch above, which reads
        // the wish. While a sign-in is under way isOpen refuses steps in both directions, so a
        // second request can't be made from here.
        Switch(screen, "label_opt_rankings", static () => account.generalInitializationState == InitializationState.Initialized, SwitchRankings).isOpen =
            static _ => !account.gpSignInInProgress;
        Switch(screen, "label_opt_fullscreen", static () => game.isFullScreen, static value => game.isFullScreen = value);
        AddFoot(screen, new() { keys = ["Difficulty", "DialogsAndCutscenes", "LanguageText", "LanguageSpeech", "FullScreen"], switches = [rankings] });
    }

    /// <summary>
    /// Off is 1 and on is 2, as in OffOn. Because the line wraps, a step either way toggles it:
    /// from 2 one step on gives 3, which becomes 1, and from 1 one step back gives 0, which becomes
    /// 2.
    /// </summary>
    static ValueLine Switch(MenuScreen screen, string key, Func<bool> read, Action<bool> write)
    {
        var line = screen.Values(key, MenuTexts.OffOn, () => read() ? 2 : 1, value => write(value == 2));
        line.wraps = true;
        return line;
    }

    static AndroidManager account => AndroidManager.instance;

    static void SwitchRankings(bool isOn)
    {
        if (isOn) account.SignIn();
        else account.SignOut();
    }

    /// <summary>
    /// Call it after the screen's own lines, since it continues from screen.y. When created, the
    /// keeper looks up each key with Single, which throws if no option or more than one has that
    /// key.
    /// </summary>
    static void AddFoot(MenuScreen screen, OptionsKeeper keeper)
    {
        screen.y += 16;
        screen.owner.Add(keeper);
        screen.Line("label_gen_undo", keeper.RestoreOriginalValues, MenuScreen.Low);
        screen.Line("label_gen_defaults", keeper.RestoreDefaults, MenuScreen.Low);
        screen.BackLine();
    }

    /// <summary>
    /// Takes the field by reference so that one method can store any of the volumes and apply them
    /// straight away.
    /// </summary>
    static void SetVolume(ref float volume, float value)
    {
        volume = value;
        game.ApplyVolumeValues();
    }
}
