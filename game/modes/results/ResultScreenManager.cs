namespace Shardwake;

/// <summary>Shows what a run was worth, at its end. It lies over any scene and goes with it.</summary>
public sealed class ResultScreenManager : Component
{
    /// <summary>Holds the panels, of which one is shown at a time.</summary>
    [Needed] public SceneObject goResultsContainer = null!;
    [Needed] public SceneObject goMainMissionWin = null!, goArcadeModeWin = null!, goArcadeModeFailed = null!;
    [Needed] public SceneObject goBossRushWin = null!, goBossRushFailed = null!;

    /// <summary>Dims the scene, but not the end of the story.</summary>
    [Needed] public UIImage shade = null!;

    RevealPanel? shown;

    public bool isShown => goResultsContainer.active;

    /// <summary>The ways on from there can be chosen.</summary>
    public bool offersChoice => isShown && shown is { choices.active: true } && shown.choices.Get<CanvasGroup>()!.isInteractable;

    public void ShowMainMissionWin() => ShowMission(isWon: true);
    public void ShowMainMissionFailed() => ShowMission(isWon: false);
    public void ShowArcadeModeWin() => Show(goArcadeModeWin);
    public void ShowArcadeModeFailed() => Show(goArcadeModeFailed);
    public void ShowBossRushWin() => Show(goBossRushWin);
    public void ShowBossRushFailed() => Show(goBossRushFailed);

    public void HideAll()
    {
        foreach (var panel in new[] { goMainMissionWin, goArcadeModeWin, goArcadeModeFailed, goBossRushWin, goBossRushFailed })
            panel.active = false;
        goResultsContainer.active = false;
    }

    void ShowMission(bool isWon)
    {
        goMainMissionWin.Get<ResultsProcMainMissionWin>()!.isWinScreen = isWon;
        Show(goMainMissionWin);
        shade.enabled = !isWon;
    }

    void Show(SceneObject panel)
    {
        game.pausePlaytimeTimer = true;
        game.storyEnds = false;
        game.menuMode = GameManager.MenuMode.InMenu;
        ui.HidePanels();
        HideAll();
        goResultsContainer.active = panel.active = shade.enabled = true;
        shown = panel.Get<RevealPanel>();
    }
}
