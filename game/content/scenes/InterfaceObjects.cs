/*
 * Builds the tree of interface objects in code and gathers its pieces in one UIManager, which the
 * rest can then reach by field instead of by name. On makes a child that carries one component;
 * Panel makes an empty child that starts switched off. Labels and bars hang under the panel they
 * belong to, and the managers for pause and results sit on the root beside the UIManager.
 */
namespace Shardwake;

/// <summary>Everything drawn over the game: built once, it outlives every scene.</summary>
public static class InterfaceObjects
{
    public static SceneObject Build()
    {
        var root = new SceneObject("Interface") { persistent = true };
        // An initializer runs in the order written, so this is also the order in which the
        // children arrive under the root.
        var hub = new UIManager
        {
            tppManager = On<TppMessage>(root, "Radio"),
            achBoxManager = On<AchBoxManager>(root, "AchievementBox"),
            mshBoxManager = On<MsgBoxManager>(root, "MessageBox"),
            cinemascopeManager = On<CinemascopeManager>(root, "Letterbox"),
            splashMessageManager = On<SplashMessage>(root, "Splash"),
            transitionScreenManager = On<TransitionScreenManager>(root, "Transition"),
            pauseManager = Pause(root),
            resultScreenManager = Results(root),
            touchPointHandler = On<TouchPointHandler>(root, "Touch"),
            inGameUI = Panel(root, "InGame"),
            bossUI = Panel(root, "Boss"),
            arcadeModeUI = Panel(root, "Arcade"),
            bossRushUI = Panel(root, "BossRush"),
        };
        // The labels need their panels as parents, and an initializer can't read the object it is
        // filling, so they follow in a second step.
        var flight = hub.inGameUI;
        hub.scoreLabel = On<UIText>(flight, "Score");
        hub.livesLabel = On<UIText>(flight, "Lives");
        hub.playerHpDamageImage = On<UIImage>(flight, "Damage");
        hub.playerHpDisplayImage = On<UIImage>(flight, "Health");
        hub.playerHpSlider = On<UISlider>(flight, "HealthBar");
        hub.playerEnergySlider = On<UISlider>(flight, "EnergyBar");
        hub.playerMainWpnIcon = On<UIImage>(flight, "Weapon");
        hub.playerMainWpnPowerBar = On<UIImage>(flight, "WeaponPower");
        hub.playerSubWpnIcon = On<UIImage>(flight, "SubWeapon");
        hub.playerSubWpnPowerBar = On<UIImage>(flight, "SubWeaponPower");
        hub.bossName = On<UIText>(hub.bossUI, "Name");
        // The flight panel has a "Health" too. That does no harm here, as On creates its object
        // and never looks one up by name.
        hub.bossHpSlider = On<UISlider>(hub.bossUI, "Health");
        hub.txtArcBombsDestroyed = On<UIText>(hub.arcadeModeUI, "Bombs");
        hub.txtArcBombsTotal = On<UIText>(hub.arcadeModeUI, "BombsTotal");
        hub.txtArcSecretsFound = On<UIText>(hub.arcadeModeUI, "Secrets");
        hub.txtArcSecretsTotal = On<UIText>(hub.arcadeModeUI, "SecretsTotal");
        hub.sliderArcGauge = On<UISlider>(hub.arcadeModeUI, "Gauge");
        hub.txtArcMultiplier = On<UIText>(hub.arcadeModeUI, "Multiplier");
        hub.textBossRushTime = On<UIText>(hub.bossRushUI, "Time");
        // Both come last, so the hub is complete when it joins the root.
        return root.Add(hub).Add(new UIGroup { uiManager = hub });
    }

    static PauseManager Pause(SceneObject root)
    {
        // Canvas and both menus each start switched off, so showing a menu takes two switches: its
        // own and that of the canvas around it. The manager goes on the root, outside what it
        // switches.
        var canvas = Panel(root, "Pause");
        var manager = new PauseManager
        {
            pauseCanvas = canvas,
            pauseMenuSimple = Panel(canvas, "Simple"),
            pauseMenuExtended = Panel(canvas, "Extended"),
        };
        root.Add(manager);
        return manager;
    }

    static ResultScreenManager Results(SceneObject root)
    {
        // The five outcomes are siblings under the root, so each can be shown without the others.
        var manager = new ResultScreenManager
        {
            goMainMissionWin = Panel(root, "MissionWin"),
            goArcadeModeWin = Panel(root, "ArcadeWin"),
            goArcadeModeFailed = Panel(root, "ArcadeFailed"),
            goBossRushWin = Panel(root, "BossRushWin"),
            goBossRushFailed = Panel(root, "BossRushFailed"),
        };
        root.Add(manager);
        return manager;
    }

    static SceneObject Panel(SceneObject parent, string name)
    {
        var panel = new SceneObject(name) { active = false };
        parent.Child(panel);
        return panel;
    }

    /// <summary>
    /// Returns the component and not its object, because that is what the fields of the hub hold.
    /// Unlike a panel, the new object is left switched on.
    /// </summary>
    static T On<T>(SceneObject parent, string name) where T : Component, new()
    {
        var component = new T();
        parent.Child(new SceneObject(name).Add(component));
        return component;
    }
}
