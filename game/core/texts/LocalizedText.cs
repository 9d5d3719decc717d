namespace Shardwake;

/// <summary>
/// Keeps the text on its object in the player's language. Several keys with a space between them show their texts in a
/// row; without a key it leaves the text alone.
/// </summary>
public sealed class LocalizedText(string key = "") : Component
{
    public string key = key;

    /// <summary>One of the sets of <see cref="LocalizationManager"/>; 0 is the interface's.</summary>
    public int optionalDictionaryType;

    int shownVersion;

    protected override void OnEnabled()
    {
        if (LocalizationManager.exists) UpdateText();
    }

    protected override void OnFrame()
    {
        if (LocalizationManager.exists && shownVersion != LocalizationManager.instance.version) UpdateText();
    }

    public void Show(string newKey)
    {
        if (key == newKey) return;
        key = newKey;
        UpdateText();
    }

    /// <summary>Call it after changing the key.</summary>
    public void UpdateText()
    {
        shownVersion = LocalizationManager.instance.version;
        if (key == "" || owner.Get<UIText>() is not { } label) return;
        int set = optionalDictionaryType == 0 ? LocalizationManager.UI : optionalDictionaryType;
        label.text = string.Join(' ', key.Split(' ').Select(one => LocalizationManager.instance.GetLocalizedValue(one, set)));
    }
}
