namespace Shardwake;

/// <summary>The hub of the interface: its windows, the panels of the game in flight, and what they show.</summary>
public sealed class UIManager : Component
{
    [Needed] public TppMessage tppManager = null!;
    [Needed] public AchBoxManager achBoxManager = null!;
    [Needed] public MsgBoxManager mshBoxManager = null!;
    [Needed] public CinemascopeManager cinemascopeManager = null!;
    [Needed] public SplashMessage splashMessageManager = null!;
    [Needed] public TransitionScreenManager transitionScreenManager = null!;
    [Needed] public PauseManager pauseManager = null!;
    [Needed] public ResultScreenManager resultScreenManager = null!;
    [Needed] public TouchPointHandler touchPointHandler = null!;

    [Needed] public SceneObject inGameUI = null!;
    [Needed] public UIText scoreLabel = null!, livesLabel = null!;
    [Needed] public UIImage playerHpDamageImage = null!, playerHpDisplayImage = null!;
    [Needed] public UISlider playerHpSlider = null!, playerEnergySlider = null!;
    [Needed] public UIImage playerMainWpnIcon = null!, playerMainWpnPowerBar = null!;
    [Needed] public UIImage playerSubWpnIcon = null!, playerSubWpnPowerBar = null!;

    [Needed] public SceneObject bossUI = null!;
    [Needed] public UIText bossName = null!;
    [Needed] public UISlider bossHpSlider = null!;

    [Needed] public SceneObject arcadeModeUI = null!;
    [Needed] public UIText txtArcBombsDestroyed = null!, txtArcBombsTotal = null!, txtArcSecretsFound = null!, txtArcSecretsTotal = null!;
    [Needed] public UISlider sliderArcGauge = null!;
    [Needed] public UIText txtArcMultiplier = null!;

    [Needed] public SceneObject bossRushUI = null!;
    [Needed] public UIText textBossRushTime = null!;

    /// <summary>Nothing of a flight is shown: menus, cutscenes, loading.</summary>
    public void HidePanels() => inGameUI.active = bossUI.active = arcadeModeUI.active = bossRushUI.active = false;

    /// <summary>Writes score and lives.</summary>
    public void UpdateHud() { }

    /// <summary>0 default, 1 laser, 2 spread, 3 rebound.</summary>
    public void UpdateMainWpnHud(int type) { }

    /// <summary>0 to 4.</summary>
    public void UpdateMainWpnPowerHud(int value) { }

    /// <summary>0 none, 1 homing, 2 twin, 3 ground.</summary>
    public void UpdateSubWpnHud(int type) { }

    /// <summary>0 to 2.</summary>
    public void UpdateSubWpnPowerHud(int value) { }

    public void UpdateHpHud(int difficulty, int currentHp) { }

    /// <summary>0 to 100.</summary>
    public void UpdateEnergySlider(float value) { }
}
