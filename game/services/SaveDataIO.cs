namespace Shardwake;

/// <summary>Carries progress and options between the session and the disk.</summary>
public sealed class SaveDataIO : Component
{
    /// <summary>Without a file they last as long as the program.</summary>
    public Preferences preferences = new("");

    public int playerProgressSaveOperationsExecuted, playerProgressLoadOperationsExecuted;
    public int optionsSaveOperationsExecuted, optionsLoadOperationsExecuted;

    protected override void OnCreated() => World.current.quitting += SaveAtExit;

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
        foreach (var value in SavedValue.All<T>())
        {
            if (!preferences.Has(value.key)) continue;
            value.write(GameManager.instance, value.read(GameManager.instance) switch
            {
                bool => preferences.Get(value.key, 0) != 0,
                int number => preferences.Get(value.key, number),
                float number => preferences.Get(value.key, number),
                var other => other,
            });
        }
    }
}
