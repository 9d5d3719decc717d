namespace Shardwake;

/// <summary>Keeps a number on the screen, written anew only when it changes.</summary>
public sealed class CountText(Func<int> read, string format) : Component
{
    int? shown;

    protected override void OnLateFrame()
    {
        int now = read();
        if (now == shown || owner.Get<UIText>() is not { } text) return;
        text.text = string.Format(System.Globalization.CultureInfo.InvariantCulture, format, now);
        shown = now;
    }
}
