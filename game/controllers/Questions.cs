/*
 * Once a frame Update picks the question that the game is asking now and sends it as a dialog to
 * each ready player who hasn't had it yet. The dialog's callback leads to Answer, which runs the
 * accept or decline action through Ui.Confirm. The asked array remembers who in each slot has the
 * open question.
 */
namespace Shardwake;

/// <summary>What the big screen asks, every controller asks as well. The first answer counts, wherever it comes from.</summary>
sealed class Questions(Players players)
{
    /// <summary>
    /// These are positions in the button list that Ask sends, so both must change together.
    /// </summary>
    const int Yes = 0, No = 1;

    /// <summary>
    /// The title is a function because its text is looked up when asking; yes and no are
    /// localization keys.
    /// </summary>
    sealed record Question(Func<string> title, string yes, string no, Func<bool> isAsked, Action accept, Action decline);

    /// <summary>
    /// Must stay above the array below: static fields are initialized in textual order, and the
    /// array would otherwise hold null here.
    /// </summary>
    static readonly Question toContinue = new(() => Text("label_cont_question"), "label_gen_yes", "label_gen_no",
        () => ContinueManager.exists && ContinueManager.instance.isAsking,
        () => ContinueManager.instance.ExecAnswerYes(), () => ContinueManager.instance.ExecAnswerNo());

    /// <summary>
    /// Order is precedence: if continuing and a tutorial question are both asked, continuing wins.
    /// </summary>
    static readonly Question[] all =
    [
        toContinue,
        new(() => Text(TutQuestion.title), "label_gen_yes", "label_gen_no", () => TutorialGates.current?.question.box.active == true,
            () => TutorialGates.current?.question.SendYes(), () => TutorialGates.current?.question.SendNo()),
        new(() => ui.resultScreenManager.outcome, "label_pause_retry", "label_pause_leave",
            () => ui.resultScreenManager.offersChoice,
            LoadSceneAsyncOnClick.Retry, LoadSceneAsyncOnClick.ReturnToMainMenu),
    ];

    /// <summary>By slot.</summary>
    readonly KorvoPlayer?[] asked = new KorvoPlayer?[Players.MAX_PLAYERS];
    Question? open;

    public bool isAsking => open != null;
    public bool isAskedToContinue => open == toContinue;

    /// <summary>Once a frame.</summary>
    public void Update()
    {
        var now = Array.Find(all, question => question.isAsked());
        // With the slots forgotten, a new question goes out to everyone ready.
        if (now != open) Array.Clear(asked);
        open = now;
        if (now == null) return;
        foreach (var player in players)
        {
            // By reference, so that the assignments below reach the array.
            ref var last = ref asked[player.controllerIndex];
            if (player is not { isConnected: true, isReady: true })
            {
                // A null slot means that the player is asked again once ready.
                if (last == player && player.isConnected) TakeAway(player);
                last = null;
            }
            else if (last != player) Ask(last = player, now);
        }
    }

    /// <summary>Only a page takes the place of a question.</summary>
    static void TakeAway(KorvoPlayer player)
    {
        player.PavoOpen(ControllerPages.Menu);
        player.PavoClose();
    }

    void Ask(KorvoPlayer player, Question question) =>
        player.OpenButtonListDialog(question.title(), [Text(question.yes), Text(question.no)],
            (_, answer) => Answer(question, answer), UIColors.Glass, icon: DialogIcon.Query);

    /// <summary>It may come when nobody asks any more, and be no choice at all.</summary>
    void Answer(Question question, int answer)
    {
        // The open question changes only in Update, so isAsked is checked again for an answer
        // arriving in between.
        if (question != open || !question.isAsked()) return;
        if (answer == Yes) Ui.Confirm(question.accept);
        else if (answer == No) Ui.Confirm(question.decline);
    }

    static string Text(string key) => LocalizationManager.instance.GetLocalizedValue(key);
}
