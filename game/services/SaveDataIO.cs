namespace Shardwake;

/// <summary>Carries progress and options between the session and the disk, and to whoever else keeps them.</summary>
public sealed class SaveDataIO : Component
{
    const string PlayerKey = "CloudUser", FirstPlayerKey = "FirstCloudUser", UnsubmittedKey = "SVG_Unsubmitted_", LanguageKey = "LanguageText";

    /// <summary>In every file of saves.</summary>
    public const string AlwaysSaved = nameof(GameManager.SVG_PlayedFirstTime);

    /// <summary>Without a file they last as long as the program.</summary>
    public Preferences preferences = new("");

    /// <summary>Keeps the same on its side, from the moment on in which it has told what it knows.</summary>
    public ServiceProvider? provider;

    public int playerProgressSaveOperationsExecuted, playerProgressLoadOperationsExecuted;
    public int optionsSaveOperationsExecuted, optionsLoadOperationsExecuted;

    bool hasComplained;

    /// <summary>The first player who was ever signed in has the plain keys of progress; others have their name before them.</summary>
    string keyBegin => preferences.Get(PlayerKey, "") is var player && player == preferences.Get(FirstPlayerKey, "") ? "" : player + "/";

    protected override void OnCreated()
    {
        World.current.quitting += SaveAtExit;
        preferences.merge = SaveMerge.Settle;
    }

    /// <summary>Play goes on without a disk, and every save tries again.</summary>
    protected override void OnFrame()
    {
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

    /// <summary>What a board has not taken yet; 0 is nothing. Each player has his own.</summary>
    public int GetUnsubmittedScore(string board) => preferences.Get(keyBegin + UnsubmittedKey + board, 0);

    public void SetUnsubmittedScore(string board, int value)
    {
        if (value == 0) preferences.Delete(keyBegin + UnsubmittedKey + board);
        else preferences.Set(keyBegin + UnsubmittedKey + board, value);
        preferences.Save();
    }

    public void OptionsWriteAll()
    {
        preferences.Set("VersionMaj", game.versionMaj);
        preferences.Set("VersionMin", game.versionMin);
        preferences.Set("VersionRev", game.versionRev);
        Write<OptionAttribute>();
        optionsSaveOperationsExecuted++;
    }

    /// <param name="languages">What the system speaks, which counts until the player has chosen.</param>
    public void OptionsReadAll(string[] languages)
    {
        ReadOptions(preferences, SavedValue.All<OptionAttribute>());
        if (!preferences.Has(LanguageKey)) LocalizationManager.instance.SpeakLike(languages);
        optionsLoadOperationsExecuted++;
    }

    static void ReadOptions(Preferences store, IEnumerable<SavedValue> values)
    {
        var languages = (game.langText, game.langSpeech);
        foreach (var value in values) value.write(game, Read(store, value, value.key));
        game.ApplyVolumeValues();
        if (languages != (game.langText, game.langSpeech)) LocalizationManager.instance.UpdateTextDatabases();
    }

    /// <summary>Takes over what the other side knows better, and tells it the rest. Nothing that was reached on either is lost.</summary>
    public void JoinWith(ServiceProvider known)
    {
        provider = known;
        if (known.cloud is not { } cloud || cloud == preferences) return;
        var there = SavedValue.All<SavedAttribute>().Where(value => cloud.Has(value.key)).ToArray();
        var own = there.ToDictionary(value => value.key, value => value.read(game));
        var joined = new Dictionary<string, object>(own);
        SaveMerge.Settle(joined, own, there.ToDictionary(value => value.key, value => Read(cloud, value, value.key)));
        foreach (var value in there) value.write(game, joined[value.key]);
        SavePlayerProgress();
        // nobody's difficulty changes in flight
        if (game.menuMode == GameManager.MenuMode.InMenu) ReadOptions(cloud, SavedValue.All<OptionAttribute>().Where(value => cloud.Has(value.key)));
        OptionsWriteAll();
    }

    /// <summary>The first one takes along what was reached before; everybody else has progress of his own. True when it is another's now.</summary>
    public bool ChangePlayer(string player)
    {
        string before = keyBegin;
        provider = null;
        if (playerProgressLoadOperationsExecuted > 0) SavePlayerProgress();
        if (!preferences.Has(FirstPlayerKey)) preferences.Set(FirstPlayerKey, player);
        preferences.Set(PlayerKey, player);
        preferences.Save();
        if (keyBegin == before) return false;
        LoadPlayerProgress();
        return true;
    }

    void Write<T>(string begin = "") where T : KeptAttribute
    {
        UIGroup.instance.savingMsg.ShowSavingMsg();
        Write<T>(preferences, begin);
        preferences.Save();
        if (provider?.cloud is not { } cloud || cloud == preferences) return;
        Write<T>(cloud, "");
        cloud.Save();
        provider.Synchronize();
    }

    static void Write<T>(Preferences store, string begin) where T : KeptAttribute
    {
        foreach (var value in SavedValue.All<T>())
        {
            switch (value.read(game))
            {
                case bool flag: store.Set(begin + value.key, flag ? 1 : 0); break;
                case int number: store.Set(begin + value.key, number); break;
                case float number: store.Set(begin + value.key, number); break;
            }
        }
    }

    /// <summary>What is missing, or makes no sense, is as at the first start.</summary>
    static object Read(Preferences store, SavedValue value, string key)
    {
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
