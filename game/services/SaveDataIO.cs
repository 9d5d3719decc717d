namespace Shardwake;

/// <summary>Carries progress and options between the session and the disk.</summary>
public sealed class SaveDataIO : Component
{
    /// <summary>Without a file they last as long as the program.</summary>
    public Preferences preferences = new("");

    public int playerProgressSaveOperationsExecuted, playerProgressLoadOperationsExecuted;
    public int optionsSaveOperationsExecuted, optionsLoadOperationsExecuted;

    bool hasComplained;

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

    /// <summary>Not before the old progress is there, or it would be lost.</summary>
    void SaveAtExit()
    {
        if (playerProgressLoadOperationsExecuted > 0) SavePlayerProgress();
        preferences.Finish();
    }

    /// <param name="forceLocal">Also when the player has not chosen where to keep it.</param>
    public void SavePlayerProgress(bool forceLocal = false)
    {
        if (IsLocal(forceLocal)) Write<SavedAttribute>();
        playerProgressSaveOperationsExecuted++;
    }

    public void LoadPlayerProgress(bool forceLocal = false)
    {
        if (IsLocal(forceLocal)) Read<SavedAttribute>();
        playerProgressLoadOperationsExecuted++;
    }

    public void OptionsWriteAll(bool forceLocal = false)
    {
        preferences.Set("VersionMaj", game.versionMaj);
        preferences.Set("VersionMin", game.versionMin);
        preferences.Set("VersionRev", game.versionRev);
        if (IsLocal(forceLocal)) Write<OptionAttribute>();
        optionsSaveOperationsExecuted++;
    }

    public void OptionsReadAll(bool forceLocal = false)
    {
        var game = GameManager.instance;
        var languages = (game.langText, game.langSpeech);
        if (IsLocal(forceLocal)) Read<OptionAttribute>();
        game.ApplyVolumeValues();
        if (languages != (game.langText, game.langSpeech)) LocalizationManager.instance.UpdateTextDatabases();
        optionsLoadOperationsExecuted++;
    }

    static bool IsLocal(bool forceLocal) => forceLocal || GameManager.instance.androidLoginType != GameManager.AndroidLoginType.None;

    void Write<T>() where T : KeptAttribute
    {
        foreach (var value in SavedValue.All<T>())
        {
            switch (value.read(GameManager.instance))
            {
                case bool flag: preferences.Set(value.key, flag ? 1 : 0); break;
                case int number: preferences.Set(value.key, number); break;
                case float number: preferences.Set(value.key, number); break;
            }
        }
        preferences.Save();
    }

    void Read<T>() where T : KeptAttribute
    {
        foreach (var value in SavedValue.All<T>()) value.write(game, Read(value));
    }

    /// <summary>What is missing, or makes no sense, is as at the first start.</summary>
    object Read(SavedValue value)
    {
        float number = value.normal is float ? preferences.Get(value.key, float.NaN) : preferences.Get(value.key, -1);
        if (!(number >= value.rules.min && number <= value.rules.max)) return value.normal;
        return value.normal switch
        {
            bool => number != 0,
            int => preferences.Get(value.key, 0),
            _ => number,
        };
    }
}
