/*
 * Listens as a guest to the texts sent to the page while the pilot gets a name, drops out and
 * gives up the flight. Texts are kept by the hash of their label, the latest one winning.
 */
namespace Shardwake.Tests;

public class PageTests
{
    [Fact]
    public void EveryoneReadsWhoFliesAndInTheLanguageOfTheGame()
    {
        using var game = new ControllerGame();
        game.StepUntil(() => game.system.isGameInPlay, seconds: 20);
        FakeController pilot = game.Join(1), guest = game.Join(2);
        var page = new Dictionary<uint, string>();
        guest.heard += reader =>
        {
            if ((EventCode)reader.ReadByte() == EventCode.PavoSetText) page[reader.ReadUint32()] = reader.ReadString();
        };
        // The language changes in mid-flight, so labels already sent have to be sent again.
        game.play.game.langText = 3;
        LocalizationManager.instance.UpdateTextDatabases();
        pilot.Say(EventCode.Name, payload => payload.WriteString("Ann").WriteString("Lee").WriteString("me"));
        game.Step(90);
        Assert.Equal(("Ann", "スコア"), (page[Names.HashLC("Pilot")], page[Names.HashLC("label_hud_score")]));

        // under the banner of the stage the flight can't wait for anyone
        game.StepUntil(() => game.play.ui.pauseManager.isAllowed);
        pilot.Leave();
        game.Step(60);
        Assert.Contains("Ann", page[Names.HashLC("Notice")]);
        pilot.Beat();
        // The pilot comes back first and then withdraws. The guest takes over and, having never
        // sent a name, is shown by number.
        pilot.Say(EventCode.Withdraw);
        game.Step(90);
        Assert.Equal("Player 2", page[Names.HashLC("Pilot")]);
    }
}
