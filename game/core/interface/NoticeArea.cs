namespace Shardwake;

/// <summary>What notices hang in: as much as a wide window shows. Over results it rises, so that all lines can be read.</summary>
public sealed class NoticeArea : Component
{
    const float Rise = 120, RiseSeconds = 0.25f;

    [Needed] public UIRect area = null!;

    float risen;

    protected override void OnFrame()
    {
        risen = Math.Clamp(risen + (ui.resultScreenManager.isShown ? Time.Step : -Time.Step) / RiseSeconds, 0, 1);
        area.position.Y = Mathfx.Hermite(0, Rise, risen);
        area.size.Y = Canvas.Size.Y - 2 * Canvas.above;
    }
}
