/*
 * Shows one large message at a time. ShowSplashMessage picks the words and the holding time and
 * starts the phases, which OnFrame then runs through on game ticks: slide in, hold, slide out,
 * hide. A call while a message is running is dropped, not queued. Both slides share prog, so it
 * goes back to 0 before each of them.
 */
namespace Shardwake;

/// <summary>Large words that slide in, stay and slide out: stage names, victory, defeat.</summary>
public sealed class SplashMessage : Component
{
    public const int StageClear = 90, MissionFailed = 91, GameOver = 93;

    /// <summary>Ticks.</summary>
    const float StageTitleDuration = 5, WinLoseDuration = 45, StageClearDuration = 10;

    /// <summary>Where a line begins, rests and leaves; the other one mirrors it.</summary>
    const float Start = 80, Target = 0, Out = -40;

    /// <summary>
    /// Over lasts until the next frame, which hides the canvas. It no longer counts as running, so
    /// a message that begins in between simply keeps the canvas on.
    /// </summary>
    enum Phase { Idle, SlidingIn, Holding, SlidingOut, Over }

    [Needed] public SceneObject splashMessageCanvas = null!;
    [Needed] public CanvasGroup splashMessageElementsGroup = null!;
    [Needed] public UIText txtSingle = null!, txtDoubleLine1 = null!, txtDoubleLine2 = null!;
    [Needed] public UIImage splashDivider = null!;
    [Needed] public UIRect rectTxtSingle = null!, rectTxtDoubleLine1 = null!, rectTxtDoubleLine2 = null!;
    [Needed] public SceneObject splashBg = null!;

    Phase phase;
    float prog, timer;

    public bool splashMessageRunning => phase is not (Phase.Idle or Phase.Over);

    protected override void OnCreated() => splashMessageCanvas.active = false;

    /// <summary>1 to 6 for a stage's name, or one of the others.</summary>
    public void ShowSplashMessage(int number)
    {
        if (splashMessageRunning || game.DEV_FootageRecordMode) return;
        bool isStageTitle = number <= 6;
        txtSingle.enabled = !isStageTitle;
        txtDoubleLine1.enabled = txtDoubleLine2.enabled = splashDivider.enabled = isStageTitle;
        // Stage names hold for 5 ticks, defeats (91 and 93) for 45. StageClear is not above itself
        // and gets 5 here, which its case below replaces with 10.
        timer = number > StageClear ? WinLoseDuration : StageTitleDuration;
        switch (number)
        {
            case >= 1 and <= 6:
                txtDoubleLine1.text = Text($"label_mmt_arc_stagename{number}_short");
                txtDoubleLine2.text = Text($"label_mmt_arc_stagename{number}");
                break;
            case StageClear:
                txtSingle.text = Text(game.gameMode == Modes.Tutorial ? "label_splash_trainingclear" : "label_splash_stageclear");
                timer = StageClearDuration;
                break;
            case MissionFailed:
                txtSingle.text = Text("label_splash_missionfailed");
                break;
            case GameOver:
                txtSingle.text = Text("label_splash_gameover");
                break;
        }
        phase = Phase.SlidingIn;
        prog = 0;
        // Placed before the canvas appears, as the last message left everything at its end
        // position with a flat background.
        Place(Start, 0, 1);
        splashMessageCanvas.active = true;
    }

    protected override void OnFrame()
    {
        float ticks = Clock.ticks;
        switch (phase)
        {
            case Phase.SlidingIn:
                prog = Math.Min(prog + 0.03f * ticks, 1);
                // The words are opaque at two thirds of the way, while they still move.
                Place(Mathfx.Sinerp(Start, Target, prog), Math.Min(1.5f * prog, 1), 1);
                if (prog < 1) break;
                phase = Phase.Holding;
                // Holding begins in the same frame, so this frame's ticks are taken off the timer
                // too.
                goto case Phase.Holding;

            case Phase.Holding:
                timer -= ticks;
                if (timer > 0) break;
                phase = Phase.SlidingOut;
                prog = 0;
                goto case Phase.SlidingOut;

            case Phase.SlidingOut:
                prog = Math.Min(prog + 0.15f * ticks, 1);
                Place(Mathfx.Coserp(Target, Out, prog), 1 - prog, Mathfx.Coserp(1, 0, prog));
                // Math.Min caps prog at exactly 1, so the comparison is sure to be met.
                if (prog == 1) phase = Phase.Over;
                break;

            case Phase.Over:
                phase = Phase.Idle;
                splashMessageCanvas.active = false;
                break;
        }
    }

    void Place(float x, float alpha, float height)
    {
        rectTxtSingle.position.X = rectTxtDoubleLine1.position.X = x;
        // The second line runs the other way: in from -80 to 0, then out to 40.
        rectTxtDoubleLine2.position.X = -x;
        splashMessageElementsGroup.alpha = alpha;
        splashBg.localScale = new(1, height, 1);
    }

    static string Text(string key) => LocalizationManager.instance.GetLocalizedValue(key);
}
