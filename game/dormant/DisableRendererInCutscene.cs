/*
 * Turns the renderer off when a cutscene begins and on when it ends, then disables itself, so that
 * a later cutscene changes nothing.
 */
namespace Shardwake;

/// <summary>Hides something during the first cutscene.</summary>
public sealed class DisableRendererInCutscene : Component
{
    [Needed] public Renderer rend = null!;

    bool isHidden;

    protected override void OnStarted() => enabled = game.cutscenesEnabled;

    protected override void OnFrame()
    {
        if (view.cutsceneActive == isHidden) return;
        isHidden = !isHidden;
        rend.enabled = !isHidden;
        enabled = isHidden;
    }
}
