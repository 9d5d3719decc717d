namespace Shardwake;

/// <summary>Steps a number through the texts that stand for it.</summary>
public sealed class ValueLine : Component
{
    [Needed] public BrowseLine line = null!;
    [Needed] public LocalizedText text = null!;

    /// <summary>By number, from 1 on.</summary>
    [Needed] public string[] keys = null!;
    [Needed] public Func<int> read = null!;
    [Needed] public Action<int> write = null!;

    /// <summary>After the last comes the first.</summary>
    public bool wraps;

    /// <summary>What can't be chosen yet ends the way.</summary>
    public Func<int, bool> isOpen = static _ => true;

    protected override void OnCreated()
    {
        line.canStep = way => Next(way) is { } next && isOpen(next);
        line.stepped = way => write(Next(way)!.Value);
    }

    protected override void OnEnabled() => Show();
    protected override void OnLateFrame() => Show();

    int? Next(int way)
    {
        int next = read() + way;
        if (next >= 1 && next <= keys.Length) return next;
        return !wraps ? null : next < 1 ? keys.Length : 1;
    }

    void Show()
    {
        int number = read();
        text.Show(number >= 1 && number <= keys.Length ? keys[number - 1] : "label_internal_error");
    }
}
