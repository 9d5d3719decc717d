namespace Shardwake;

/// <summary>Says what steers now when a pad comes or goes.</summary>
public sealed class AndroidControllerConnectionUI : Component
{
    [Needed] public SlidingNote note = null!;
    [Needed] public UIText status = null!, controller = null!;

    int padCount;

    protected override void OnFrame()
    {
        if (Input.padCount == padCount) return;
        bool hasCome = Input.padCount > padCount;
        padCount = Input.padCount;
        note.Show();
        // without one a second line says what takes over
        string[] lines = LocalizationManager.instance.GetLocalizedValue(hasCome ? "label_pad_found" : "label_pad_none").Split('\n');
        (status.text, controller.text) = (lines[0], padCount > 0 ? Input.padNames : lines[^1]);
    }
}
