namespace Shardwake;

/// <summary>Remembers the options of a screen as they were when it opened, and keeps them when it closes.</summary>
public sealed class OptionsKeeper : Component
{
    /// <summary>Of the options that the screen has. <see cref="OptionAttribute"/> gives them.</summary>
    [Needed] public string[] keys = null!;

    /// <summary>Those that stay as they are when all others go back to where every player starts.</summary>
    public string[] withoutDefault = [];

    object[] original = [];

    IEnumerable<SavedValue> values => SavedValue.All<OptionAttribute>().Where(value => keys.Contains(value.key));

    public void RestoreOriginalValues()
    {
        foreach (var (value, before) in values.Zip(original)) value.write(game, before);
        Apply();
    }

    public void RestoreDefaults()
    {
        foreach (var value in values)
            if (!withoutDefault.Contains(value.key)) value.write(game, value.normal);
        Apply();
    }

    protected override void OnEnabled() => original = [.. values.Select(value => value.read(game))];

    protected override void OnDisabled()
    {
        if (GameManager.exists) game.saveDataIO.OptionsWriteAll();
    }

    static void Apply()
    {
        game.ApplyVolumeValues();
        LocalizationManager.instance.UpdateTextDatabases();
    }
}
