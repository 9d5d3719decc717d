/*
 * Builds three canvases and stores a manager for each in the UIManager: the black bars with the
 * skip prompt, the splash banner, and the two-part cover. The radio must exist first, because the
 * letterbox takes its window. The cover's halves are drawn from one seam outline, with Step
 * setting both the outline and the extra height of the lower half. Add returns the loading box,
 * which hangs from that lower half.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>What takes the whole screen: letterbox, banners, and the cover between scenes.</summary>
public static class Screens
{
    const float BarHeight = 118;
    /// <summary>
    /// How far the middle of the seam is raised. The lower half is this much taller than 540, so
    /// its raised part fills the notch in the upper half.
    /// </summary>
    const int Step = 40;

    /// <summary>The cover may close behind a banner.</summary>
    const float AboveSeam = 160;

    /// <summary>Returns what is shown while a scene loads.</summary>
    public static SceneObject Add(SceneObject root, UIManager ui)
    {
        AddLetterbox(root.Canvas("Letterbox", UILayers.Letterbox), ui);
        AddSplash(root.Canvas("Splash", UILayers.Splash), ui);
        return AddCover(root.Canvas("Cover", UILayers.Cover), ui);
    }

    static void AddLetterbox(SceneObject canvas, UIManager ui)
    {
        var manager = new CinemascopeManager
        {
            upperBar = AddBar(canvas, Top),
            lowerBar = AddBar(canvas, Bottom),
            seqSkipCanvas = canvas.Box("Skip", TopRight, -36, 0, 600, 90),
            skipHeight = -14,
            seqSkipGroup = new CanvasGroup(),
            radioWindow = ui.tppManager.window.Get<UIRect>()!,
            radioHeight = Messages.RadioHeight,
        };
        var skip = manager.seqSkipCanvas.Add(manager.seqSkipGroup);
        // A faint full ring lies in the same place as the bright one that follows, so the part not
        // yet filled stays visible as a track.
        skip.Image("Track", Ring("Skip track", 0.25f), Right, 0, 0, 64, 64);
        manager.imgCircularSkipProgress = skip.Image("Progress", Ring("Skip progress", 1), Right, 0, 0, 64, 64);
        manager.imgCircularSkipProgress.fillsRound = true;
        var key = skip.Box("Key", Right, 0, 0, 64, 64);
        key.Text("Escape", Center, 0, 0, 60, 20, UIColors.Text).text = Signs.Key(Actions.Back);
        // Centred in the 64 wide ring: 13 + 38 + 13 = 64. Key and pad sign share this spot, and
        // the AndroidButtonChooser receives both.
        var pad = skip.Image("Pad", Signs.Pad(Actions.Back), Right, -13, 0, 38, 38);
        skip.Add(new AndroidButtonChooser { goCanvTouchInfo = key, goCanvPadInfo = pad, mouse = MouseIcons.Left, pad = pad.picture!, handHeld = HandHeldIcons.FirstButton });
        skip.Label("label_hud_skip", Right, -80, 0, 500, 24);
        canvas.Add(manager);
        ui.cinemascopeManager = manager;
    }

    static UIRect AddBar(SceneObject canvas, Vector2 place)
    {
        var bar = canvas.Image("Bar", null, place, 0, 0, 1920, BarHeight);
        bar.color = Color.Black;
        return bar.owner.Get<UIRect>()!;
    }

    /// <summary>
    /// The arc starts at the top, at 50,10, and ends at 49.9,10. The small gap is needed: a path
    /// arc whose two ends coincide draws nothing.
    /// </summary>
    static Picture Ring(string name, float alpha) =>
        Sketch.Make(name, 128, [new("M50 10A40 40 0 1 1 49.9 10Z", 0x7fdcf5, 11, alpha)]);

    static void AddSplash(SceneObject canvas, UIManager ui)
    {
        // Centred 160 above the middle and 240 high, the banner ends 160 - 120 = 40 above it. That
        // is exactly where the raised part of the seam runs, so a change to Step or to this height
        // needs a new AboveSeam.
        var box = canvas.Box("Banner", Center, 0, AboveSeam, 1920, 240);
        var manager = new SplashMessage { splashMessageCanvas = box, splashMessageElementsGroup = new CanvasGroup() };
        manager.splashBg = box.Image("Background", bannerBand, Center, 0, 0, 1920, 220).owner;
        var words = box.Box("Words", Center, 0, 0, 1920, 240).Add(manager.splashMessageElementsGroup);
        // One large line, or a small line over a large one with a divider between them: both
        // layouts are built into the same space, and would collide if filled at once.
        manager.txtSingle = Words(words, 0, 104, UIColors.Text);
        manager.txtDoubleLine1 = Words(words, 62, 38, UIColors.Accent);
        manager.splashDivider = words.Image("Divider", null, Center, 0, 26, 520, 2);
        manager.splashDivider.color = UIColors.Border;
        manager.txtDoubleLine2 = Words(words, -34, 84, UIColors.Text);
        manager.rectTxtSingle = manager.txtSingle.owner.Get<UIRect>()!;
        manager.rectTxtDoubleLine1 = manager.txtDoubleLine1.owner.Get<UIRect>()!;
        manager.rectTxtDoubleLine2 = manager.txtDoubleLine2.owner.Get<UIRect>()!;
        canvas.Add(manager);
        ui.splashMessageManager = manager;
    }

    static UIText Words(SceneObject parent, float y, float size, Color color)
    {
        var text = parent.Text("Words", Center, 0, y, 1800, size, color);
        text.isBold = true;
        text.spacing = 0.06f;
        return text;
    }

    /// <summary>Dark in the middle, fading out to both sides.</summary>
    static readonly Picture bannerBand = new("Banner", 512, 64, canvas =>
    {
        Sketch.Band(canvas, new(0, 0, 512, 64), UIColors.Glass.WithAlpha(0.86f), 0, 0.3f);
        // The picture is stretched from 64 to 220 in height, so these 0.7 thick lines along its
        // upper and lower edges come out about 2.4 thick.
        Sketch.Band(canvas, new(0, 0, 512, 0.7f), UIColors.Border, 0.1f, 0.5f);
        Sketch.Band(canvas, new(0, 63.3f, 512, 64), UIColors.Border, 0.1f, 0.5f);
    });

    /// <summary>Two halves that meet in a seam with a step in it; the loading bar lies in the step.</summary>
    static SceneObject AddCover(SceneObject canvas, UIManager ui)
    {
        var cover = canvas.Box("Cover", Center, 0, 0, 1920, 1080);
        ui.transitionScreenManager = new TransitionScreenManager
        {
            cover = cover,
            upperHalf = cover.Image("Upper half", upperPicture, Top, 0, 0, 1920, 540).owner.Get<UIRect>()!,
            lowerHalf = cover.Image("Lower half", lowerPicture, Bottom, 0, 0, 1920, 540 + Step).owner.Get<UIRect>()!,
            white = cover.Image("White", null, Center, 0, 0, 4000, 2400),
        };
        canvas.Add(ui.transitionScreenManager);
        // Hung from the lower half rather than from the cover, so the loading box moves along with
        // that half.
        return AddLoading(ui.transitionScreenManager.lowerHalf.owner);
    }

    /// <summary>In the step of the seam; it comes and goes with the cover.</summary>
    static SceneObject AddLoading(SceneObject half)
    {
        // The raised part of the lower half runs from x = 740 to 1180 at its top, 440 wide, so a
        // box of 400 fits. The bar lies 17 below the top and is 8 high, near the middle of the 40
        // high step; the label goes below the step.
        var box = half.Box("Loading", Top, 0, 0, 400, 120);
        // Inactive until something shows it; the caller receives the object for that purpose.
        box.active = false;
        var slider = box.Bar("Progress", Top, 0, -17, 360, 8, FlightPanels.EnergyFill);
        slider.max = 100;
        slider.owner.Add(new LoadingScreenSlider { slider = slider });
        box.Label("label_hud_loading", Top, 0, -Step - 22, 380, 22);
        return box;
    }

    /// <summary>
    /// Each half measures from its own top. The seam lies at 540, raised to 500, in the upper
    /// picture, and at 40, raised to 0, in the lower one. The lower picture is 580 high and stands
    /// on the bottom edge, so its top is at 1080 - 580 = 500 and the two outlines meet.
    /// </summary>
    static readonly Picture
        upperPicture = Half("Upper half", 540, $"M0 0H1920V540{Seam(540)}", Seam(540)),
        lowerPicture = Half("Lower half", 540 + Step, $"M0 {540 + Step}H1920V{Step}{Seam(Step)}", Seam(Step));

    /// <summary>From right to left.</summary>
    static string Seam(int y) => $"L1920 {y}H1220L1180 {y - Step}H740L700 {y}H0";

    /// <summary>
    /// Drawn at half size to save pixels: the picture is 960 wide, and the scale of 0.5 lets the
    /// outlines keep their 1920 wide coordinates.
    /// </summary>
    static Picture Half(string name, int height, string shape, string seam) => new(name, 960, height / 2, canvas =>
    {
        canvas.Scale(0.5f);
        Sketch.Draw(canvas, new(shape + "Z", 0x0a1424));
        // Slanted lines from the lower edge up to the right. One that starts at x ends at x +
        // height, so the first has to start at -height or further left to fill the upper left
        // corner; -1080 is enough for 540 and 580.
        for (int x = -1080; x < 1920; x += 120)
            Sketch.Draw(canvas, new($"M{x} {height}L{x + height} 0", 0x7fdcf5, 2, 0.05f));
        // Dropping the leading L and putting M in its place turns the seam into an open path of
        // its own, so only the meeting edge is lit and not the other three sides.
        Sketch.Draw(canvas, new("M" + seam[1..], 0x7fdcf5, 5, 0.9f));
    });
}
