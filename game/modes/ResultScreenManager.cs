/*
 * Ends a run with one of several result panels. The public Show methods pass their panel to the
 * private one, which stops the playtime timer, sets the menu mode, clears the old panel and starts
 * the wait before a choice. HideAll also closes the whole screen, but leaves the timer and the
 * menu mode as they are.
 */
using System.Collections;

namespace Shardwake;

/// <summary>What a run was worth, at its end.</summary>
public sealed class ResultScreenManager : Component
{
    const float SecondsBeforeChoice = 1;

    /// <summary>Holds the panels, of which one is shown at a time.</summary>
    [Needed] public SceneObject goResultsContainer = null!;
    [Needed] public SceneObject goMainMissionWin = null!, goArcadeModeWin = null!, goArcadeModeFailed = null!;
    [Needed] public SceneObject goBossRushWin = null!, goBossRushFailed = null!;
    [Needed] public CanvasGroup choices = null!;

    public bool isShown => goResultsContainer.active;

    public void ShowMainMissionWin() => Show(goMainMissionWin);
    public void ShowArcadeModeWin() => Show(goArcadeModeWin);
    public void ShowBossRushWin() => Show(goBossRushWin);

    public void HideAll()
    {
        // A new panel has to be listed here too, or it would stay on beneath the next one.
        foreach (var panel in new[] { goMainMissionWin, goArcadeModeWin, goArcadeModeFailed, goBossRushWin, goBossRushFailed })
            panel.active = false;
        goResultsContainer.active = false;
    }

    void Show(SceneObject panel)
    {
        GameManager.instance.pausePlaytimeTimer = true;
        GameManager.instance.menuMode = GameManager.MenuMode.InMenu;
        HideAll();
        // Must follow HideAll, which has just switched off the container as well.
        goResultsContainer.active = panel.active = true;
        choices.StartRoutine(OfferChoice(panel));
    }

    /// <summary>Whoever is still firing would choose with the same button.</summary>
    IEnumerator OfferChoice(SceneObject panel)
    {
        choices.isInteractable = false;
        yield return Wait.Seconds(SecondsBeforeChoice);
        choices.isInteractable = true;
        // Focus is given only now that the buttons react again.
        Focus.Select(panel.GetInChildren<UIButton>());
    }
}
