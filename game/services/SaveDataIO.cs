/*
 * Moves values between the session and a store of keys, guided by the lists that SavedValue gives
 * for progress and for options. ReadAll has to run first: the load counters it raises are what
 * lets the save at exit write anything. Loading checks each value against its range before the
 * session gets it. Saving writes the local store first, then repeats the same values in the
 * provider's store if that is another one, and asks it to synchronize.
 */
namespace Shardwake;

/// <summary>Carries progress and options between the session and the disk.</summary>
public sealed partial class SaveDataIO : Component
{
    const string LanguageKey = "LanguageText", CloudMark = "SaveDataCheck";

    /// <summary>In every file of saves.</summary>
    public const string AlwaysSaved = nameof(GameManager.SVG_PlayedFirstTime);

    /// <summary>Without a file they last as long as the program.</summary>
    public Preferences preferences = new("");

    public int playerProgressSaveOperationsExecuted, playerProgressLoadOperationsExecuted;
    public int optionsSaveOperationsExecuted, optionsLoadOperationsExecuted;

    /// <summary>
    /// Keeps the message to one showing, though the failure is looked at in every frame.
    /// </summary>
    bool hasComplained;

    protected override void OnCreated()
    {
        World.current.quitting += SaveAtExit;
        // Lets the store settle values by the rules of SaveMerge, such as the higher or the
        // shorter one, when another game has saved too.
        preferences.merge = SaveMerge.Settle;
    }

    /// <summary>Play goes on without a disk, and every save tries again.</summary>
    protected override void OnFrame()
    {
        // JoinOptions returns at once outside the start-up, opener and menu scenes, so it is asked
        // again until one of them is reached.
        if (optionsWait) JoinOptions();
        if (hasComplained || !preferences.hasFailed) return;
        hasComplained = true;
        ui.mshBoxManager.TriggerMsgBox("label_msg_nosave_title", "label_msg_nosave_text", 0);
    }

    protected override void OnDestroyed()
    {
        World.current.quitting -= SaveAtExit;
        preferences.Finish();
    }

    /// <summary>Not before the old values are there, or they would be lost.</summary>
    void SaveAtExit()
    {
        if (playerProgressLoadOperationsExecuted > 0)
        {
            RunBook.Close();
            SavePlayerProgress();
        }
        if (optionsLoadOperationsExecuted > 0) OptionsWriteAll();
        preferences.Finish();
    }

    /// <summary>At the start.</summary>
    /// <param name="languages">What the system speaks, which counts until the player has chosen.</param>
    public void ReadAll(string[] languages)
    {
        // Zero until each load is through: if one breaks off, the exit doesn't write first-start
        // values over the saved ones.
        playerProgressLoadOperationsExecuted = optionsLoadOperationsExecuted = 0;
        LoadPlayerProgress();
        ReadOptions(preferences, SavedValue.All<OptionAttribute>());
        optionsLoadOperationsExecuted++;
        if (!preferences.Has(LanguageKey)) LocalizationManager.instance.SpeakLike(languages);
    }

    public void SavePlayerProgress()
    {
        Write<SavedAttribute>(keyBegin);
        playerProgressSaveOperationsExecuted++;
    }

    public void LoadPlayerProgress()
    {
        foreach (var value in SavedValue.All<SavedAttribute>()) value.write(game, Read(preferences, value, keyBegin + value.key));
        // whatever is saved first, the file is whole
        Write<SavedAttribute>(preferences, keyBegin);
        playerProgressLoadOperationsExecuted++;
    }

    public void OptionsWriteAll()
    {
        // While the other side's options wait to be read, writing there would replace them unseen.
        Write<OptionAttribute>(toCloud: !optionsWait);
        optionsSaveOperationsExecuted++;
    }

    static void ReadOptions(Preferences store, IEnumerable<SavedValue> values)
    {
        // Remembered because the text databases are only loaded anew when a language differs
        // afterwards.
        var languages = (game.langText, game.langSpeech);
        foreach (var value in values) value.write(game, Read(store, value, value.key));
        game.ApplyVolumeValues();
        if (languages != (game.langText, game.langSpeech)) LocalizationManager.instance.UpdateTextDatabases();
    }

    void Write<T>(string begin = "", bool toCloud = true) where T : KeptAttribute
    {
        UIGroup.instance.savingMsg.ShowSavingMsg();
        Write<T>(preferences, begin);
        preferences.Save();
        // A provider on this disk may hand out the very same store, which has just been saved.
        if (!toCloud || provider?.cloud is not { } cloud || cloud == preferences) return;
        // No player's name before the keys here: JoinWith reads this store by the plain ones.
        Write<T>(cloud, "");
        cloud.Set(CloudMark, 1);
        cloud.Save();
        provider.Synchronize();
    }

    static void Write<T>(Preferences store, string begin) where T : KeptAttribute
    {
        foreach (var value in SavedValue.All<T>())
        {
            // Flags become 1 or 0, as Read expects them; a value of another type is passed over.
            switch (value.read(game))
            {
                case bool flag: store.Set(begin + value.key, flag ? 1 : 0); break;
                case int number: store.Set(begin + value.key, number); break;
                case float number: store.Set(begin + value.key, number); break;
            }
        }
        store.Set("VersionMaj", game.versionMaj);
        store.Set("VersionMin", game.versionMin);
        store.Set("VersionRev", game.versionRev);
    }

    /// <summary>What is missing, or makes no sense, is as at the first start.</summary>
    static object Read(Preferences store, SavedValue value, string key)
    {
        // A missing float becomes NaN, which fails both comparisons below; a missing flag or whole
        // number becomes -1, which a minimum of 0 refuses. Whole numbers are fetched again further
        // down, since a float would turn 16777217 into 16777216.
        float number = value.normal is float ? store.Get(key, float.NaN) : store.Get(key, -1);
        if (!(number >= value.rules.min && number <= value.rules.max)) return value.normal;
        return value.normal switch
        {
            bool => number != 0,
            int => store.Get(key, 0),
            _ => number,
        };
    }
}
