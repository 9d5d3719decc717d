/*
 * Shows a text from the pool at a place in the world: CreatePopupText spawns and places it, then
 * OnFrame lifts and fades it until it goes back to the pool.
 */
namespace Shardwake;

/// <summary>Points on the screen, whose size doesn't depend on the camera. Stages use <see cref="ArcPopupNew"/>.</summary>
public sealed class ArcPopupText : Component
{
    const float Rate = 1.6f, Rise = 90;

    static readonly Template popupText = new("ScreenPoints", o => o
        .Add(new UIRect { size = new(300, 50) }).Add(new UIText { size = 39, isBold = true, align = Align.Center }).Add(new ArcPopupText()));

    float prog;

    public static void CreatePopupText(string text, Vector3 location)
    {
        var made = Pool.Spawn(popupText, default, Quaternion.Identity, ui.arcadeModeUI);
        // The depth is set to 0 first, so the text appears where the point lies on that plane.
        made.Get<UIRect>()!.worldPosition = Canvas.FromScreen(Camera.main!.WorldToScreen(location with { Z = 0 }));
        made.Get<UIText>()!.text = text;
    }

    protected override void OnFrame()
    {
        bool isOver = Clock.AdvanceInSeconds(ref prog, Rate) || game.sceneLoaderAsync.loadingInProgress;
        owner.Get<UIRect>()!.position.Y += Rise * Time.delta;
        owner.Get<UIText>()!.color = UIColors.Text.WithAlpha(1 - prog);
        // Comes last, because the lines above still use the object. A load ends the text early.
        if (isOver) Pool.Despawn(owner);
    }
}
