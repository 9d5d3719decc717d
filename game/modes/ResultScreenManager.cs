namespace Shardwake;

/// <summary>What a run was worth, at its end.</summary>
public sealed class ResultScreenManager : Component
{
    [Needed] public SceneObject goMainMissionWin = null!, goArcadeModeWin = null!, goArcadeModeFailed = null!;
    [Needed] public SceneObject goBossRushWin = null!, goBossRushFailed = null!;

    SceneObject[] panels => [goMainMissionWin, goArcadeModeWin, goArcadeModeFailed, goBossRushWin, goBossRushFailed];

    public bool isShown => panels.Any(panel => panel.active);

    public void ShowMainMissionWin() => Show(goMainMissionWin);
    public void ShowArcadeModeWin() => Show(goArcadeModeWin);
    public void ShowBossRushWin() => Show(goBossRushWin);

    public void HideAll()
    {
        foreach (var panel in panels) panel.active = false;
    }

    void Show(SceneObject panel)
    {
        GameManager.instance.pausePlaytimeTimer = true;
        GameManager.instance.menuMode = GameManager.MenuMode.InMenu;
        HideAll();
        panel.active = true;
        Focus.Select(panel.GetInChildren<UIButton>());
    }
}
