namespace Shardwake;

/// <summary>All texts of the current language, by set and key.</summary>
public sealed class LocalizationManager : Singleton<LocalizationManager>
{
    public const int Ach = 1, Crd = 2, UI = 3, Tpp = 4, Names = 5;

    public bool isReady { get; private set; }

    /// <summary>Call it when the language has changed.</summary>
    public void UpdateTextDatabases() { }

    public string GetLocalizedValue(string key, int dictionaryType = UI) => key;

    /// <summary>-1 when there is no such set.</summary>
    public int GetDictionaryLength(int type) => -1;
}
