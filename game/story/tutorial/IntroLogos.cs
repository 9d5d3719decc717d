/*
 * Shows two logos on separate canvases, which start inactive and are driven from outside through
 * ShowMark, ShowName and HideName. Those calls only set flags, timers and active states; OnFrame
 * does the drawing, the fading and the switching off. When the cut scene's index falls below zero,
 * both are ended from here.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>Who made it, and what it is called: the one draws itself beside the ship, the other closes over it like the cover.</summary>
public sealed class IntroLogos : Component
{
    const float FadeSeconds = 0.4f;

    readonly TarnwickLogo mark = new() { seconds = 2.6f };
    SceneObject markScreen = null!, nameScreen = null!;
    CanvasGroup name = null!;
    float sinceMark;
    bool isNamed;

    public static IntroLogos Add(Scene scene)
    {
        var logos = new IntroLogos();
        scene.Add("Logos", o =>
        {
            logos.markScreen = o.Canvas("Team", UILayers.Letterbox);
            logos.mark.Build(logos.markScreen.Box("Mark", Center, 420, 130, 1000, 600));
            logos.nameScreen = o.Canvas("Name", UILayers.Letterbox);
            TitleName.Add(logos.nameScreen, 190, 1460);
            logos.name = logos.nameScreen.Get<CanvasGroup>()!;
            logos.markScreen.active = logos.nameScreen.active = false;
            o.Add(logos);
        });
        return logos;
    }

    /// <summary>
    /// Starts the drawing from zero each time it is called. The sound plays even when isWanted
    /// keeps the screen off.
    /// </summary>
    public void ShowMark()
    {
        sinceMark = 0;
        markScreen.active = isWanted;
        Audio.Play(mark.sound, Camera.main!.owner);
    }

    public void ShowName()
    {
        isNamed = true;
        nameScreen.active = isWanted;
    }

    /// <summary>
    /// Leaves the screen active, so that OnFrame can fade it out first.
    /// </summary>
    public void HideName() => isNamed = false;

    static bool isWanted => !game.DEV_FootageRecordMode;

    protected override void OnFrame()
    {
        // skipped
        if (view.cutSceneGeneric!.currentScene < 0) isNamed = markScreen.active = false;
        if (markScreen.active)
        {
            sinceMark += Time.delta;
            mark.Show(MathF.Min(sinceMark, mark.seconds));
            markScreen.active = sinceMark < mark.seconds;
        }
        // Moves by a full step in 0.4 seconds from wherever alpha is, so a name hidden halfway
        // fades back from there. The screen goes off only once alpha has reached exactly 0, which
        // the clamp guarantees.
        name.alpha = Math.Clamp(name.alpha + (isNamed ? 1 : -1) * Time.delta / FadeSeconds, 0, 1);
        if (name.alpha == 0) nameScreen.active = false;
    }
}
