namespace Shardwake;

/// <summary>The letterbox of cutscenes, with the ring that fills while the player holds the button to skip.</summary>
public sealed class CinemascopeManager : Component
{
    /// <summary>Share of the height with the bars, and the narrow edge that the widest screens still take.</summary>
    const float WideCut = 0.256f;

    const float BarSeconds = 0.25f, FillSpeed = 0.07f, DrainSpeed = 0.3f;

    /// <summary>The hint can be read for so many ticks once the cover is open, and again after any press; then it steps back.</summary>
    const float FirstViewTicks = 50, FirstViewAlpha = 0.9f, LowestAlpha = 0.15f;

    [Needed] public UIRect upperBar = null!, lowerBar = null!;
    [Needed] public SceneObject seqSkipCanvas = null!;
    [Needed] public CanvasGroup seqSkipGroup = null!;
    [Needed] public UIImage imgCircularSkipProgress = null!;

    /// <summary>The radio stands on the lower bar.</summary>
    [Needed] public UIRect radioWindow = null!;
    public float radioHeight, skipHeight;

    /// <summary>Holding the button does nothing meanwhile.</summary>
    public bool seqSkipBlocked;

    /// <summary>A mouse button that still steers the ship is no wish to skip.</summary>
    bool pointerCounts;
    bool barsStay;
    float shown, press, firstView, firstViewAlpha;

    public bool isActive { get; private set; }

    protected override void OnCreated() => DeactivateCinemascope();

    public void ActivateCinemascope()
    {
        ui.inGameUI.active = false;
        if (!isActive) BeginSkip();
        isActive = seqSkipCanvas.active = true;
    }

    public void DeactivateCinemascope()
    {
        // where nobody plays, nothing is to be read
        ui.inGameUI.active = CameraManager.exists && view.linkedPlayerShip != null;
        ActivateHotfixCinemascope();
        isActive = seqSkipCanvas.active = false;
    }

    /// <summary>With its bars, at once or as soon as nobody holds them.</summary>
    public void TakeAway()
    {
        DeactivateCinemascope();
        DeactivateHotfixCinemascope();
    }

    /// <summary>The bars stay when the letterbox goes, until they are taken away.</summary>
    public void ActivateHotfixCinemascope() => barsStay = true;
    public void DeactivateHotfixCinemascope() => barsStay = false;
    public bool IsHotfixCinemascopeVisible() => barsStay;

    void BeginSkip()
    {
        press = seqSkipGroup.alpha = 0;
        pointerCounts = false;
        ShowHint();
    }

    void ShowHint()
    {
        firstView = FirstViewTicks;
        firstViewAlpha = FirstViewAlpha;
    }

    protected override void OnFrame()
    {
        SlideBars();
        if (isActive && press == 1) Skip();
        else if (isActive) Fill();
    }

    void SlideBars()
    {
        bool isFilm = isActive || barsStay;
        shown = Math.Clamp(shown + (isFilm ? Time.Step : -Time.Step) / BarSeconds, 0, 1);
        float height = Mathfx.Hermite(0, upperBar.size.Y, shown);
        upperBar.position = new(0, upperBar.size.Y - height);
        lowerBar.position = new(0, height - lowerBar.size.Y);
        radioWindow.position.Y = radioHeight + MathF.Max(height, Canvas.above);
        PictureArea.spare = WideCut * height / upperBar.size.Y;
        seqSkipCanvas.Get<UIRect>()!.position.Y = skipHeight - Canvas.above;
        // behind the bars during a film; afterwards they are back before a wide window shows all of the picture again
        ui.flightPanels.owner.Get<UIRect>()!.size.Y = Canvas.Size.Y - (isFilm ? 0 : 2 * Canvas.above);
    }

    void Fill()
    {
        float ticks = Clock.ticks;
        pointerCounts |= !Input.pointerHeld;
        bool isHeld = !seqSkipBlocked && (Input.player.Held(Actions.Back) || Input.pointerHeld && pointerCounts);
        // whoever presses something else wants to know what does help
        if (Input.player.anyPressed || Input.pointerHeld) ShowHint();
        press = Math.Clamp(press + (isHeld ? FillSpeed : -DrainSpeed) * ticks, 0, 1);
        imgCircularSkipProgress.fillAmount = press;
        seqSkipGroup.alpha = seqSkipBlocked ? 0 : Math.Clamp(0.8f * press + firstViewAlpha, LowestAlpha, 1);
        if (!ui.transitionScreenManager.isOpen) return;
        if (Clock.CountDown(ref firstView)) firstViewAlpha = Math.Max(0, firstViewAlpha - 0.2f * ticks);
    }

    void Skip()
    {
        DeactivateCinemascope();
        if (CameraManager.exists && view.cutSceneGeneric is { } director) director.seqSkipped = true;
    }
}
