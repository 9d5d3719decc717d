/*
 * Keeps a slider and a game value in step: each frame a moved slider is written first, then the
 * value is read back, so that changes made elsewhere, such as by Undo, appear too.
 */
namespace Shardwake;

/// <summary>Holds a slider and the value behind it together.</summary>
public sealed class SliderLine : Component
{
    [Needed] public UISlider slider = null!;
    [Needed] public UIText number = null!;
    [Needed] public Func<float> read = null!;
    [Needed] public Action<float> write = null!;
    public string sound = "";

    float shown;

    protected override void OnEnabled() => Show();

    protected override void OnFrame()
    {
        if (slider.value != shown)
        {
            write(slider.value);
            Audio.Play(sound, Camera.main!.owner);
        }
        Show();
    }

    void Show()
    {
        // Both get the same reading, so an outside change isn't mistaken for a move of the slider.
        // 0.35 is shown as 35.
        slider.value = shown = read();
        number.text = $"{shown * 100:0}";
    }
}
