using System.Globalization;

namespace Shardwake;

/// <summary>The hub of the interface: its windows, the panels of the game in flight, and what they show.</summary>
public sealed class UIManager : Component
{
    const float DamageFlashSeconds = 0.5f;

    [Needed] public TppMessage tppManager = null!;
    [Needed] public AchBoxManager achBoxManager = null!;
    [Needed] public MsgBoxManager mshBoxManager = null!;
    [Needed] public CinemascopeManager cinemascopeManager = null!;
    [Needed] public SplashMessage splashMessageManager = null!;
    [Needed] public TransitionScreenManager transitionScreenManager = null!;
    [Needed] public PauseManager pauseManager = null!;
    [Needed] public ResultScreenManager resultScreenManager = null!;
    [Needed] public TouchPointHandler touchPointHandler = null!;

    /// <summary>Fades all panels of a flight together.</summary>
    [Needed] public CanvasGroup flightPanels = null!;

    [Needed] public SceneObject inGameUI = null!;
    [Needed] public UIText scoreLabel = null!, livesLabel = null!;
    [Needed] public UIImage playerHpDamageImage = null!, playerHpDisplayImage = null!;
    [Needed] public UISlider playerEnergySlider = null!;
    [Needed] public UIImage playerMainWpnIcon = null!, playerMainWpnPowerBar = null!;
    [Needed] public UIImage playerSubWpnIcon = null!, playerSubWpnPowerBar = null!;

    /// <summary>By type, and by power.</summary>
    [Needed] public Picture[] mainWpnIcons = null!, mainWpnPowerBars = null!, subWpnIcons = null!, subWpnPowerBars = null!;

    /// <summary>By the hits that a whole ship stands (1 to 3), then by those that are left.</summary>
    [Needed] public Picture[][] hpDisplays = null!;

    [Needed] public SceneObject bossUI = null!;
    [Needed] public UIText bossName = null!;
    [Needed] public UISlider bossHpSlider = null!;

    [Needed] public SceneObject arcadeModeUI = null!;
    [Needed] public UISlider sliderArcGauge = null!;
    [Needed] public ArcUiFx arcUiFx = null!;

    [Needed] public SceneObject bossRushUI = null!;
    [Needed] public UIText textBossRushTime = null!;

    /// <summary>Where the player was in the last frame.</summary>
    UIButton? chosen;

    /// <summary>Nothing of a flight is shown: menus, cutscenes, loading.</summary>
    public void HidePanels()
    {
        inGameUI.active = bossUI.active = arcadeModeUI.active = bossRushUI.active = false;
        flightPanels.alpha = 1;
    }

    protected override void OnStarted() => UpdateHud();

    protected override void OnFrame()
    {
        var glow = playerHpDamageImage.color;
        if (glow.a > 0) playerHpDamageImage.color = glow.WithAlpha(Math.Max(0, glow.a - Time.delta / DamageFlashSeconds));
    }

    /// <summary>Steps from line to line are heard, on every screen.</summary>
    protected override void OnLateFrame()
    {
        var (before, now) = (chosen, Focus.current);
        chosen = now;
        if (before == null || now == null || ReferenceEquals(before, now)) return;
        // the first line of a screen is chosen by the screen, not by the player
        if (before.owner.parent == now.owner.parent) Audio.Play(Sounds.MenuMove, Camera.main!.owner);
    }

    /// <summary>Writes score and lives.</summary>
    public void UpdateHud()
    {
        scoreLabel.text = game.playerScore.ToString("0,000,000", CultureInfo.InvariantCulture);
        livesLabel.text = game.playerLives.ToString("00", CultureInfo.InvariantCulture);
    }

    /// <summary>By its place in <see cref="MainWeapons"/>.</summary>
    public void UpdateMainWpnHud(int type) => Show(playerMainWpnIcon, mainWpnIcons, type, "UpdateMainWpnHud: Invalid type!");

    /// <summary>0 to 4.</summary>
    public void UpdateMainWpnPowerHud(int value) => Show(playerMainWpnPowerBar, mainWpnPowerBars, value, "UpdateMainWpnPowerHud: Invalid value!");

    /// <summary>0 none, 1 homing, 2 twin, 3 ground.</summary>
    public void UpdateSubWpnHud(int type) => Show(playerSubWpnIcon, subWpnIcons, type, "UpdateSubWpnHud: Invalid type!");

    /// <summary>0 to 2.</summary>
    public void UpdateSubWpnPowerHud(int value) => Show(playerSubWpnPowerBar, subWpnPowerBars, value, "UpdateSubWpnPowerHud: Invalid value!");

    /// <summary>One plate for each hit that the ship still stands.</summary>
    public void UpdateHpHud(int difficulty, int currentHp)
    {
        int? left = (difficulty, currentHp) switch
        {
            (1 or 2 or 3, 0) => 0,
            (1 or 2 or 3, 100) => 4 - difficulty,
            (1, >= 66 and < 100) => 2,
            (1 or 2, > 0 and < 100) => 1,
            _ => null,
        };
        if (left is not { } plates) return;
        var picture = hpDisplays[4 - difficulty][plates];
        if (picture == playerHpDisplayImage.picture) return;
        playerHpDisplayImage.picture = picture;
        if (currentHp < 100) playerHpDamageImage.color = playerHpDamageImage.color.WithAlpha(1);
    }

    /// <summary>0 to 100.</summary>
    public void UpdateEnergySlider(float value) => playerEnergySlider.value = value;

    static void Show(UIImage image, Picture[] pictures, int index, string complaint)
    {
        if (index >= 0 && index < pictures.Length) image.picture = pictures[index];
        else Log.Error(" >> " + complaint);
    }
}
