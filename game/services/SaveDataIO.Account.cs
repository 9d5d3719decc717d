namespace Shardwake;

/// <summary>Whose progress it is, what his boards still lack, and who else keeps the same.</summary>
public sealed partial class SaveDataIO
{
    const string PlayerKey = "CloudUser", FirstPlayerKey = "FirstCloudUser", UnsubmittedKey = "SVG_Unsubmitted_";

    /// <summary>Keeps the same on its side, from the moment on in which it has told what it knows.</summary>
    public ServiceProvider? provider;

    /// <summary>The other side's options wait for the end of the run: nobody's difficulty changes in it.</summary>
    bool optionsWait;

    /// <summary>The first player who was ever signed in has the plain keys of progress; others have their name before them.</summary>
    string keyBegin => preferences.Get(PlayerKey, "") is var player && player == preferences.Get(FirstPlayerKey, "") ? "" : player + "/";

    /// <summary>What a board has not taken yet; 0 is nothing. Each player has his own.</summary>
    public int GetUnsubmittedScore(string board) => preferences.Get(keyBegin + UnsubmittedKey + board, 0);

    public void SetUnsubmittedScore(string board, int value)
    {
        if (value == 0) preferences.Delete(keyBegin + UnsubmittedKey + board);
        else preferences.Set(keyBegin + UnsubmittedKey + board, value);
        preferences.Save();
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
        optionsWait = true;
        JoinOptions();
    }

    void JoinOptions()
    {
        if (game.currentStage is not (StageTable.Startup or StageTable.Opener or StageTable.MainMenu)) return;
        optionsWait = false;
        if (provider?.cloud is { } cloud) ReadOptions(cloud, SavedValue.All<OptionAttribute>().Where(value => cloud.Has(value.key)));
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
}
