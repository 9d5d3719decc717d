namespace Shardwake;

/// <summary>Tells of buttons that go down, are held and go up, by names like OnBlueButtonReleased, whatever their case.</summary>
public sealed class ButtonEvents<T>
{
    static readonly (string name, Func<ButtonState, bool> isTrue)[] changes =
    [
        ("Depressed", button => button.depressed), ("Down", button => button.down), ("Released", button => button.released),
    ];

    readonly T owner;
    readonly Dictionary<string, ClassEvent<T>> events = new(StringComparer.OrdinalIgnoreCase);

    /// <param name="touchScreen">What the screen is called as a button.</param>
    public ButtonEvents(T owner, Func<PlayerButton, ButtonState> read, string touchScreen)
    {
        this.owner = owner;
        foreach (var (change, isTrue) in changes)
            foreach (var button in Enum.GetValues<PlayerButton>())
                events[$"On{(button == PlayerButton.TouchScreen ? touchScreen : button)}{change}"] = new(() => isTrue(read(button)));
    }

    public ClassEvent<T> this[string name] => events[name];

    /// <summary>Once a frame, after the buttons.</summary>
    public void Check()
    {
        foreach (var item in events.Values) item.Check(owner);
    }
}
