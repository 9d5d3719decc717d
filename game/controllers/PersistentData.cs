namespace Shardwake;

/// <summary>Small values that outlive the program: those of the console, or one player's apart from all others'.</summary>
public sealed class PersistentData(Preferences store)
{
    string qualifier = Controllers.GameID;

    /// <summary>Without an id nothing is kept, and nothing found.</summary>
    public void ChangePlayer(string playerID) => qualifier = playerID == "" ? "" : $"{Controllers.GameID}:{playerID}";

    public int GetInt(string key, int otherwise) => qualifier == "" ? otherwise : store.Get(qualifier + key, otherwise);
    public float GetFloat(string key, float otherwise) => qualifier == "" ? otherwise : store.Get(qualifier + key, otherwise);
    public string GetString(string key, string otherwise) => qualifier == "" ? otherwise : store.Get(qualifier + key, otherwise);

    public void SetInt(string key, int value) => Keep(() => store.Set(qualifier + key, value));
    public void SetFloat(string key, float value) => Keep(() => store.Set(qualifier + key, value));
    public void SetString(string key, string value) => Keep(() => store.Set(qualifier + key, value));

    void Keep(Action set)
    {
        if (qualifier == "") return;
        set();
        store.Save();
    }
}
