namespace Shardwake;

/// <summary>Turns round the ship to the view of each new screen. Nothing waits for it.</summary>
[Order(Acts.Camera)]
public sealed class MenuCamera : Singleton<MenuCamera>
{
    const float Seconds = 0.5f;

    MenuView start = MenuView.Title, now = MenuView.Title, target = MenuView.Title;
    float progress = 1;

    public void Look(MenuView view)
    {
        if (view == target) return;
        (start, target, progress) = (now, view, 0);
    }

    protected override void OnFrame()
    {
        Clock.AdvanceInSeconds(ref progress, 1 / Seconds);
        now = MenuView.Blend(start, target, Mathfx.Hermite(0, 1, progress));
        owner.localPosition = now.from;
        owner.localRotation = Turn.Look(now.to - now.from, Vector3.UnitY);
    }
}
