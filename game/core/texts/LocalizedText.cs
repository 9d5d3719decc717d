namespace Shardwake;

/// <summary>Keeps the text on its object in the player's language.</summary>
public sealed class LocalizedText(string key = "") : Component
{
    public string key = key;

    /// <summary>One of the sets of <see cref="LocalizationManager"/>; 0 is the interface's.</summary>
    public int optionalDictionaryType;

    /// <summary>Call it after changing the key.</summary>
    public void UpdateText() { }
}
