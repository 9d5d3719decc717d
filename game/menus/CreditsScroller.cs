using static Shardwake.Ui;

namespace Shardwake;

/// <summary>The credits rise from below the screen until all have passed. They begin whenever their object is switched on.</summary>
public sealed class CreditsScroller : Component
{
    const float FadeRate = 0.2f, Speed = 2.5f, CancelAfter = 20, LetterSize = 34, Screen = 1080;

    [Needed] public CanvasGroup canvGroup = null!;
    [Needed] public UIText text = null!;

    /// <summary>Switched on when they are over.</summary>
    public SceneObject? goMmReturnToCanvas;

    /// <summary>Clear it to end them.</summary>
    public bool creditsActive;

    float cancelTimer, way;

    /// <summary>Switched off until somebody shows them.</summary>
    public static CreditsScroller Add(SceneObject parent, int layer)
    {
        var canvas = parent.Canvas("Credits", layer);
        var scroller = new CreditsScroller
        {
            canvGroup = canvas.Get<CanvasGroup>()!,
            text = canvas.Text("Text", Top, 0, 0, 1400, LetterSize, UIColors.Text),
        };
        (scroller.text.shrinks, scroller.text.vertical) = (false, VerticalAlign.Top);
        canvas.Add(scroller).active = false;
        return scroller;
    }

    protected override void OnEnabled()
    {
        (creditsActive, cancelTimer, way, canvGroup.alpha) = (true, CancelAfter, 0, 0);
        var texts = LocalizationManager.instance;
        text.text = string.Join('\n', Enumerable.Range(1, Math.Max(0, texts.GetDictionaryLength(LocalizationManager.Crd)))
            .Select(i => texts.GetLocalizedValue($"label_cred_{i:00}", LocalizationManager.Crd)));
        Place();
    }

    protected override void OnFrame()
    {
        float fade = canvGroup.alpha;
        if (!Clock.Advance(ref fade, FadeRate))
        {
            canvGroup.alpha = fade;
            return;
        }
        canvGroup.alpha = 1;
        way += Speed * Clock.ticks;
        if (way > Screen + text.measured.Y) creditsActive = false;
        Clock.CountDown(ref cancelTimer);
        if (Input.player.Pressed(Actions.Back)) Cancel();
        Place();
        if (creditsActive) return;
        if (goMmReturnToCanvas != null) goMmReturnToCanvas.active = true;
        owner.active = false;
    }

    void Place() => text.owner.Get<UIRect>()!.position = new(0, way - Screen);

    /// <summary>Not at once. In a cutscene only its own skip ends them.</summary>
    public void Cancel()
    {
        if (!creditsActive || cancelTimer > 0 || CameraManager.exists && view.cutsceneActive) return;
        creditsActive = false;
        Audio.Play(Sounds.MenuBack, Camera.main!.owner);
    }
}
