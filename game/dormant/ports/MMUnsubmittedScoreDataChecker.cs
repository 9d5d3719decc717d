/*
 * UnsubmittedScoreAvailable picks the board and shows the offer if a score waits for it; TrySubmit
 * then runs Submit as a routine, which sends and shows the outcome. The board is kept between the
 * two, so ask first. One of three contents is shown at a time, or none.
 */
using System.Collections;

namespace Shardwake;

/// <summary>Tells that a score has not reached its board yet, and lets the player send it again.</summary>
public sealed class MMUnsubmittedScoreDataChecker : Component
{
    [Needed] public SceneObject goUnsubmittedScoreDataInfo = null!, goContentAvailable = null!, goContentBusy = null!, goContentFailed = null!;
    [Needed] public CanvasGroup controls = null!;

    string board = "";

    public bool isBusySubmitting { get; private set; }

    public bool UnsubmittedScoreAvailable(int gameMode, int stage, int difficulty)
    {
        board = Boards.Find(gameMode, stage, difficulty);
        return ShowWhatWaits(goContentAvailable);
    }

    public void TrySubmit()
    {
        if (!isBusySubmitting) StartRoutine(Submit());
    }

    IEnumerator Submit()
    {
        isBusySubmitting = true;
        controls.isInteractable = false;
        Show(goContentBusy);
        // One frame passes here so that the busy content can be drawn before the sending starts.
        yield return null;
        AndroidManager.instance.gameServices.SendAgain();
        isBusySubmitting = false;
        controls.isInteractable = true;
        // What is still unsent now has failed; if it has arrived, the whole box closes.
        ShowWhatWaits(goContentFailed);
    }

    /// <summary>Nothing once it has arrived.</summary>
    bool ShowWhatWaits(SceneObject content)
    {
        bool isThere = AndroidManager.instance.gameServices.IsUnsent(board);
        Show(isThere ? content : null);
        return isThere;
    }

    void Show(SceneObject? shown)
    {
        goUnsubmittedScoreDataInfo.active = shown != null;
        foreach (var content in new[] { goContentAvailable, goContentBusy, goContentFailed }) content.active = content == shown;
    }
}
