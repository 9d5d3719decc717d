using static Shardwake.Ui;

namespace Shardwake;

/// <summary>Fills while a button is held, about as fast as a shot charges, and runs empty when it is let go.</summary>
public sealed class HoldBar : Component
{
    const float FillRate = 1.7f, LossRate = -4;

    [Needed] public UIImage fill = null!;
    public int action;

    float held;

    public static void Add(SceneObject box, int action)
    {
        var fill = box.Track("Held", Bottom, 37, 20, 200, 12, FlightPanels.EnergyFill);
        var word = box.Text("Word", Bottom, -167, 11, 180, 24, UIColors.Text);
        word.align = Align.Right;
        word.owner.Add(new LocalizedText("label_hint_hold"));
        box.Add(new HoldBar { fill = fill, action = action });
    }

    protected override void OnFrame()
    {
        Clock.AdvanceInSeconds(ref held, Input.player.Held(action) ? FillRate : LossRate);
        fill.fillAmount = held;
    }
}
