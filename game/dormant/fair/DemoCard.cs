namespace Shardwake;

/// <summary>Fades in over the game, asks for a button after a while, and blinks while it goes.</summary>
public abstract class DemoCard<T> : Singleton<T> where T : DemoCard<T>
{
    const float PromptFade = 0.361f, PulseSpeed = 13, BlinkSeconds = 0.1f;

    [Needed] public SceneObject canvas = null!;
    [Needed] public CanvasGroup group = null!, promptGroup = null!;
    [Needed] public UIText txtPrompt = null!;

    float alphaProg, initialTimer, blinkProg;

    public bool isActive { get; private set; }

    /// <summary>0 to 1: how much of the prompt can be seen.</summary>
    protected float baseAlphaFac;
    protected bool isLeaving { get; private set; }

    /// <summary>Seconds before the prompt comes, and the share of its own fade for each tick.</summary>
    protected abstract (float delay, float fadeSpeed) pace { get; }

    /// <summary>Adds what this card alone has to its prompt.</summary>
    public virtual void Furnish(SceneObject prompt) { }

    /// <summary>Each frame while it can be read and hasn't been answered.</summary>
    protected abstract void Listen();

    public virtual void Show()
    {
        if (ReturnCounter.exists) ReturnCounter.instance.SignorResetti();
        canvas.active = isActive = txtPrompt.enabled = true;
        (isLeaving, baseAlphaFac, blinkProg, initialTimer) = (false, 0, 0, pace.delay);
    }

    public void Hide() => isLeaving = true;

    protected override void OnCreated() => owner.active = false;

    protected override void OnFrame()
    {
        if (!isActive) return;
        if (Clock.CountDownInSeconds(ref initialTimer)) Clock.Advance(ref baseAlphaFac, PromptFade);
        promptGroup.alpha = baseAlphaFac < 1 ? baseAlphaFac * 0.6f : 0.6f + 0.4f * Clock.Swing(ref blinkProg, PulseSpeed);
        Clock.Advance(ref alphaProg, isLeaving ? -pace.fadeSpeed : pace.fadeSpeed);
        group.alpha = Mathfx.SmootherStep(0, 1, alphaProg);
        if (!isLeaving) Listen();
        else if (alphaProg > 0) txtPrompt.enabled = (int)(Time.unscaledNow / BlinkSeconds) % 2 == 0;
        else canvas.active = isActive = false;
    }
}
