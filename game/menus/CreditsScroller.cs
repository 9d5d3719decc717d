using static Shardwake.Ui;

namespace Shardwake;

/// <summary>The credits rise from below the screen until all have passed. They begin whenever their object is switched on.</summary>
public sealed class CreditsScroller : Component
{
    const float FadeRate = 0.2f, Speed = 2.5f, CancelAfter = 20, LetterSize = 34, Screen = 1080, NameWidth = 640, TextTop = 30;

    /// <summary>On the last of their way the shade goes with the words.</summary>
    const float LastWay = 40;

    [Needed] public CanvasGroup canvGroup = null!;
    [Needed] public UIText text = null!;

    /// <summary>What somebody did, over the names.</summary>
    [Needed] public UIText headings = null!;

    /// <summary>Holds both, with the name of the game over them.</summary>
    [Needed] public UIRect roll = null!;

    /// <summary>Bright things may pass behind the words.</summary>
    static readonly Picture shade = new("Credits", 256, 4, canvas => Sketch.Band(canvas, new(0, 0, 256, 4), Color.Black.WithAlpha(0.45f), 0, 0.4f));

    /// <summary>Switched on when they are over.</summary>
    public SceneObject? goMmReturnToCanvas;

    /// <summary>Clear it to end them.</summary>
    public bool creditsActive;

    float cancelTimer, way, shown;

    /// <summary>Switched off until somebody shows them.</summary>
    public static CreditsScroller Add(SceneObject parent, int layer)
    {
        var canvas = parent.Canvas("Credits", layer);
        canvas.Image("Shade", shade, Top, 0, 0, 1400, Screen);
        var roll = canvas.Box("Roll", Top, 0, 0, 1400, 0);
        TitleName.AddStill(roll, (1400 - NameWidth) / 2, 0, NameWidth);
        var scroller = new CreditsScroller
        {
            canvGroup = canvas.Get<CanvasGroup>()!,
            roll = roll.Get<UIRect>()!,
            text = Words(roll, "Text", UIColors.Text),
            headings = Words(roll, "Headings", UIColors.Label),
        };
        canvas.Add(scroller).active = false;
        return scroller;
    }

    static UIText Words(SceneObject roll, string name, Color color)
    {
        var words = roll.Text(name, Top, 0, -TextTop, 1400, LetterSize, color);
        (words.shrinks, words.vertical) = (false, VerticalAlign.Top);
        return words;
    }

    protected override void OnEnabled()
    {
        (creditsActive, cancelTimer, way, shown, canvGroup.alpha) = (true, CancelAfter, Screen / 2, 0, 0);
        var texts = LocalizationManager.instance;
        string[] lines = [.. Enumerable.Range(1, Math.Max(0, texts.GetDictionaryLength(LocalizationManager.Crd)))
            .Select(i => texts.GetLocalizedValue($"label_cred_{i:00}", LocalizationManager.Crd))];
        // the first one is drawn
        text.text = string.Join('\n', lines.Select((line, i) => i == 0 || IsHeading(lines, i) ? "" : line));
        headings.text = string.Join('\n', lines.Select((line, i) => IsHeading(lines, i) ? line : ""));
        Place();
    }

    /// <summary>The first of several lines.</summary>
    static bool IsHeading(string[] lines, int i) => (i == 0 || lines[i - 1] == "") && i + 1 < lines.Length && lines[i + 1] != "";

    protected override void OnFrame()
    {
        if (!Clock.Advance(ref shown, FadeRate))
        {
            canvGroup.alpha = shown;
            return;
        }
        way += Speed * Clock.ticks;
        float left = Screen + TextTop + text.measured.Y - way;
        canvGroup.alpha = Math.Clamp(left / LastWay, 0, 1);
        if (left < 0) creditsActive = false;
        Clock.CountDown(ref cancelTimer);
        if (Input.player.Pressed(Actions.Back)) Cancel();
        Place();
        if (creditsActive) return;
        goMmReturnToCanvas?.active = true;
        owner.active = false;
    }

    void Place() => roll.position = new(0, way - Screen);

    /// <summary>Not at once. In a cutscene only its own skip ends them.</summary>
    public void Cancel()
    {
        if (!creditsActive || cancelTimer > 0 || CameraManager.exists && view.cutsceneActive) return;
        creditsActive = false;
        Audio.Play(Sounds.MenuBack, Camera.main!.owner);
    }
}
