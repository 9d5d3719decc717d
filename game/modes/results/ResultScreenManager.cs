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

    public string outcome => shown?.outcome ?? "";

    public void ShowMainMissionWin() => Show(goMainMissionWin, isWon: true);
    public void ShowMainMissionFailed() => Show(goMainMissionWin);
    public void ShowArcadeModeWin() => Show(goArcadeModeWin, isWon: true);
    public void ShowArcadeModeFailed() => Show(goArcadeModeFailed);
    public void ShowBossRushWin() => Show(goBossRushWin, isWon: true);
    public void ShowBossRushFailed() => Show(goBossRushFailed);

    public void HideAll()
    {
        foreach (var panel in new[] { goMainMissionWin, goArcadeModeWin, goArcadeModeFailed, goBossRushWin, goBossRushFailed })
            panel.active = false;
        goResultsContainer.active = false;
    }

    /// <summary>The run is booked before anything of it is seen: who leaves meanwhile loses nothing. Who has left already sees none.</summary>
    void Show(SceneObject panel, bool isWon = false)
    {
        if (game.sceneLoaderAsync.loadingInProgress) return;
        game.isRunWon |= isWon;
        RunBook.Close();
        game.pausePlaytimeTimer = true;
        game.storyEnds = false;
        game.menuMode = GameManager.MenuMode.InMenu;
        ui.HidePanels();
        HideAll();
        shade.enabled = panel != goMainMissionWin || !isWon;
        goResultsContainer.active = panel.active = true;
        shown = panel.Get<RevealPanel>();
    }
}
