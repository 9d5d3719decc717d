namespace Shardwake;

/// <summary>Something to switch on or off that isn't among the saved options.</summary>
public sealed record OptionSwitch(Func<bool> read, Action<bool> write, bool normal)
{
    public void Set(bool wanted)
    {
        if (read() != wanted) write(wanted);
    }
}

/// <summary>Remembers the options of a screen as they were when it opened, and keeps them when it closes.</summary>
public sealed class OptionsKeeper : Component
{
    /// <summary>The screen's options, by the keys that <see cref="OptionAttribute"/> gives them.</summary>
    [Needed] public string[] keys = null!;

    /// <summary>Those that stay as they are when all others go back to where every player starts.</summary>
    public string[] withoutDefault = [];
    public OptionSwitch[] switches = [];

    SavedValue[] values = [];
    object[] original = [];
    bool[] wereOn = [];

    public void RestoreOriginalValues()
    {
        foreach (var (value, before) in values.Zip(original)) value.write(game, before);
        foreach (var (option, before) in switches.Zip(wereOn)) option.Set(before);
        Apply();
    }

    public void RestoreDefaults()
    {
        foreach (var value in values)
            if (!withoutDefault.Contains(value.key)) value.write(game, value.normal);
        foreach (var option in switches) option.Set(option.normal);
        Apply();
    }

    protected override void OnCreated() => values = [.. keys.Select(key => SavedValue.All<OptionAttribute>().Single(value => value.key == key))];

    protected override void OnEnabled()
    {
        original = [.. values.Select(value => value.read(game))];
        wereOn = [.. switches.Select(option => option.read())];
    }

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
