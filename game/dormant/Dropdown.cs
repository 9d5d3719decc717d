namespace Shardwake;

/// <summary>A list of which one entry is chosen. It holds its value and is drawn nowhere.</summary>
public sealed class Dropdown : Component
{
    int chosen;

    public string[] options = [];
    public bool isInteractable = true, isOpen;
    public Action<Dropdown>? changed;

    /// <summary>From 0. Tells <see cref="changed"/> exactly when it changes.</summary>
    public int value
    {
        get => chosen;
        set
        {
            if (chosen == value) return;
            chosen = value;
            changed?.Invoke(this);
        }
    }

    protected override void OnDisabled() => isOpen = false;
}
