namespace Shardwake;

/// <summary>Everything drawn over the game: built once, it outlives every scene.</summary>
public static class InterfaceObjects
{
    public static SceneObject Build()
    {
        var root = new SceneObject("Interface") { persistent = true };
        var hub = new UIManager { touchPointHandler = new TouchPointHandler() };
        var group = new UIGroup { uiManager = hub };
        root.Add(group).Add(hub).Add(hub.touchPointHandler).Add(new UIInput());
        FlightPanels.Add(root, hub);
        Messages.Add(root, hub);
        group.throbberCanvas = Screens.Add(root, hub);
        PauseMenus.Add(root, hub);
        PadPanel.Add(root);
        hub.resultScreenManager = Results(root);
        return root;
    }

    static ResultScreenManager Results(SceneObject root)
    {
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
}
