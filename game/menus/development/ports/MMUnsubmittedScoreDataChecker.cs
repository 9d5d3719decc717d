/*
 * UnsubmittedScoreAvailable asks the game services about one board and shows or hides the notice
 * accordingly. TrySubmit starts a routine that locks the controls, shows the busy content, sends
 * again and then hides the notice.
 */
using System.Collections;

namespace Shardwake;

/// <summary>Tells that a score has not reached its board yet, and lets the player send it again.</summary>
public sealed class MMUnsubmittedScoreDataChecker : Component
{
    [Needed] public SceneObject goUnsubmittedScoreDataInfo = null!, goContentAvailable = null!, goContentBusy = null!;
    [Needed] public CanvasGroup controls = null!;

    public bool isBusySubmitting { get; private set; }

    public bool UnsubmittedScoreAvailable(int gameMode, int stage, int difficulty)
    {
        bool isThere = AndroidManager.instance.gameServices.IsUnsent(Boards.Find(gameMode, stage, difficulty));
        Show(isThere, isBusy: false);
        return isThere;
    }

    public void TrySubmit()
    {
        // A second press while the routine runs is ignored, so that two don't overlap.
        if (!isBusySubmitting) StartRoutine(Submit());
    }

    IEnumerator Submit()
    {
        isBusySubmitting = true;
        controls.isInteractable = false;
        Show(true, isBusy: true);
        // Hands control back once, so that the busy content can appear before SendAgain is called.
        yield return null;
        AndroidManager.instance.gameServices.SendAgain();
        isBusySubmitting = false;
        controls.isInteractable = true;
        Show(false, isBusy: false);
    }

    void Show(bool isShown, bool isBusy)
    {
        goUnsubmittedScoreDataInfo.active = isShown;
        goContentAvailable.active = !isBusy;
        goContentBusy.active = isBusy;
    }
}
