namespace Shardwake;

// what the game remembers of it, while it is ready; whoever names the same id gets the same values, so nothing secret belongs here
public sealed partial class KorvoPlayer
{
    const string PersistentDataError_NotReady = "PersistentData system inaccessible when player not in Ready state.";

    readonly PersistentData persistentData;

    public string GetLeaderboardEntryName => playerName;
    public LeaderboardID leaderboardID => new(Names.Hash(playerID));

    public int GetInt(string key, int otherwise) => Ask() ? persistentData.GetInt(key, otherwise) : otherwise;
    public float GetFloat(string key, float otherwise) => Ask() ? persistentData.GetFloat(key, otherwise) : otherwise;
    public string GetString(string key, string otherwise) => Ask() ? persistentData.GetString(key, otherwise) : otherwise;

    public void SetInt(string key, int value)
    {
        if (Ask()) persistentData.SetInt(key, value);
    }

    public void SetFloat(string key, float value)
    {
        if (Ask()) persistentData.SetFloat(key, value);
    }

    public void SetString(string key, string value)
    {
        if (Ask()) persistentData.SetString(key, value);
    }

    bool Ask()
    {
        if (!isReady) Log.Error(PersistentDataError_NotReady);
        return isReady;
    }
}
