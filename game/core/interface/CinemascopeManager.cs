namespace Shardwake;

/// <summary>The letterbox of cutscenes, with the ring that fills while the player holds the button to skip.</summary>
public sealed class CinemascopeManager : Component
{
    const float FillSpeed = 0.07f, DrainSpeed = 0.3f;

    /// <summary>The ring is easy to see for so many ticks, then it steps back.</summary>
    const float FirstViewTicks = 20, FirstViewAlpha = 0.5f, LowestAlpha = 0.15f;

    [Needed] public SceneObject cinemascopeCanvas = null!, hotfixCinemascopeCanvas = null!, seqSkipCanvas = null!;
    [Needed] public CanvasGroup seqSkipGroup = null!;
    [Needed] public UIImage imgCircularSkipProgress = null!;

    /// <summary>The radio stands on the lower bar during cutscenes.</summary>
    [Needed] public UIRect radioWindow = null!;
    public float radioHeight, radioHeightInCutscenes;

    /// <summary>Holding the button does nothing meanwhile.</summary>
    public bool seqSkipBlocked;

    float press, firstView, firstViewAlpha;

    public bool isActive { get; private set; }

    protected override void OnCreated() => DeactivateCinemascope();

    public void ActivateCinemascope()
    {
        UIGroup.instance.uiManager.inGameUI.active = false;
        cinemascopeCanvas.active = seqSkipCanvas.active = true;
        radioWindow.position.Y = radioHeightInCutscenes;
        if (!isActive) BeginSkip();
        isActive = true;
    }

    public void DeactivateCinemascope()
    {
        UIGroup.instance.uiManager.inGameUI.active = true;
        ActivateHotfixCinemascope();
        radioWindow.position.Y = radioHeight;
        cinemascopeCanvas.active = seqSkipCanvas.active = false;
        isActive = false;
    }

    /// <summary>A second pair of bars that stays when the letterbox goes, until it is taken away.</summary>
    public void ActivateHotfixCinemascope() => hotfixCinemascopeCanvas.active = true;
    public void DeactivateHotfixCinemascope() => hotfixCinemascopeCanvas.active = false;
    public bool IsHotfixCinemascopeVisible() => hotfixCinemascopeCanvas.active;

    void BeginSkip()
    {
        press = 0;
        firstView = FirstViewTicks;
        firstViewAlpha = FirstViewAlpha;
        seqSkipGroup.alpha = 0;
    }

    protected override void OnFrame()
    {
        if (!isActive) return;
        if (press == 1)
        {
            Skip();
            return;
        }
        float ticks = Lib.vadTimeFac * Time.delta;
        bool isHeld = !seqSkipBlocked && Input.player.Held(Actions.Back);
        press = Math.Clamp(press + (isHeld ? FillSpeed : -DrainSpeed) * ticks, 0, 1);
        imgCircularSkipProgress.fillAmount = press;
        seqSkipGroup.alpha = seqSkipBlocked ? 0 : Math.Clamp(0.8f * press + firstViewAlpha, LowestAlpha, 1);
        firstView -= ticks;
        if (firstView <= 0) firstViewAlpha = Math.Max(0, firstViewAlpha - 0.2f * ticks);
    }

    void Skip()
    {
        DeactivateCinemascope();
        if (CameraManager.exists && CameraManager.instance.cutSceneGeneric is { } director) director.seqSkipped = true;
    }
}
