namespace Shardwake;

/// <summary>Shows what the buttons do until one of them is pressed.</summary>
public sealed class DemoControlsPanelStartText : DemoCard<DemoControlsPanelStartText>
{
    static readonly int[] starts = [Actions.Fire, Actions.GaugeShot, Actions.Blade, Actions.Attract, Actions.Pause];

    protected override (float, float) pace => (1.75f, 0.15f);

    protected override void Listen()
    {
        if (baseAlphaFac == 1 && starts.Any(Input.player.Held)) Hide();
    }
}
