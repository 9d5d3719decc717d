/*
 * Listen fills a counter while the button is held and drains it otherwise; when it is full, the
 * card hides and LeaveDemo loads the main menu. Furnish has to make the bar before Show can empty
 * it.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>The demo is over. Whoever holds the button makes room for the next one.</summary>
public sealed class DemoEndCard : DemoCard<DemoEndCard>
{
    const float HoldTicks = 30, Drain = 4;

    UIImage imgHoldProg = null!;
    float holdButtonCounter;

    protected override (float, float) pace => (2.5f, 0.05f);

    public override void Furnish(SceneObject prompt) => imgHoldProg = prompt.Track("Progress", Bottom, 0, -30, 360, 12, FlightPanels.EnergyFill);

    public override void Show()
    {
        base.Show();
        holdButtonCounter = imgHoldProg.fillAmount = 0;
    }

    protected override void Listen()
    {
        bool isHeld = Input.player.Held(Actions.EndDemo) && baseAlphaFac > 0;
        // Thirty ticks fill it, and letting go empties it four times as fast, in 7.5 ticks.
        holdButtonCounter = Math.Clamp(holdButtonCounter + (isHeld ? 1 : -Drain) * Clock.ticks, 0, HoldTicks);
        imgHoldProg.fillAmount = holdButtonCounter / HoldTicks;
        if (holdButtonCounter < HoldTicks) return;
        // Hiding first ends the calls of Listen, so a full bar leaves the demo once.
        Hide();
        LeaveDemo();
    }

    public static void LeaveDemo()
    {
        ui.pauseManager.Unpause();
        ui.resultScreenManager.HideAll();
        if (game.gameMode == Modes.Arcade) game.ArcadeMode_DeInit();
        game.sceneLoaderAsync.LoadScene(StageTable.MainMenu);
    }
}
