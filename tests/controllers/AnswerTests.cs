/*
 * Feeds raw events from fake controllers into a running game and checks which callbacks hear them.
 * Ask registers a callback for each kind of question and writes what arrives into one list of
 * texts, so the tests can compare content and order. Payloads are written as hex or drawn at
 * random, and several are cut short on purpose. The last test turns round and checks when the game
 * learns that its own message has arrived.
 */
using System.Globalization;

namespace Shardwake.Tests;

/// <summary>What controllers say, and who in the game hears it. Old ones leave out the end of many an event.</summary>
public class AnswerTests
{
    // of answers.pavo, as its hash travels
    const string Page = "43E6B8DE", OtherPage = "43E6B8D0";

    /// <summary>Asks for everything that a controller can answer.</summary>
    static List<string> Ask(KorvoPlayer player)
    {
        var heard = new List<string>();
        // An answer without hash and touch counts as a release on the open page, so "0500" gives a
        // touch and then a result. A Down gives a touch without a result, and so does a release
        // with id -1. Another page's hash silences both.
        player.PavoOpen("menus/answers.pavo", (_, id) => Hear("result", id), (_, from, to) => Hear("drop", from, to),
            (_, id, touch) => Hear("touch", id, touch), (_, status) => Hear("opened", status));
        player.PavoGetValue("a", PageProperty.Color, (_, value) => Hear("value", value));
        // Hears the same event as the callback above, with more of its fields. The value comes in
        // two halves: 0100 at the start and 0200 at the end make 1 + 2 * 65536 = 131073. If a
        // single byte of the last half arrives, it is ignored and the value stays 1.
        player.PavoGetPropertyValue("a", PageProperty.Color, (_, value, id, property, request) => Hear("property", value, id, property, request));
        // The text starts with its length in two bytes. 010041 is "A", and the missing id and
        // request read as 0; 050041 promises five bytes but brings one, so nothing is heard.
        player.PavoGetTextString("a", (_, text, id, request) => Hear("text", text, id, request));
        player.PavoGetAttributeString("a", PageAttribute.Src, (_, text, id, attribute, request) => Hear("attribute", text, id, attribute, request));
        // One more byte after the text decides who hears it: 01004101 is finished typing, while
        // 010041 without that byte is still in progress.
        player.OpenKeyboard("", (_, text) => Hear("typed", text), typing: (_, text) => Hear("typing", text));
        player.OpenYesNoDialog("?", (_, id) => Hear("dialog", id), Color.Black);
        player.DiceShakerOpen((_, die) => Hear("die", die.dieIndex, die.velocity.X));
        return heard;

        // Enums come out as their names, and the invariant culture keeps numbers the same on every
        // machine.
        void Hear(params object[] values) => heard.Add(string.Join(' ', values.Select(value => Convert.ToString(value, CultureInfo.InvariantCulture))));
    }

    [Theory]
    [InlineData(EventCode.PavoReturn, "0500", "touch 5 Release, result 5")]
    [InlineData(EventCode.PavoReturn, "0500" + Page + "00", "touch 5 Down")]
    [InlineData(EventCode.PavoReturn, "FFFF" + Page + "02", "touch -1 Release")]
    [InlineData(EventCode.PavoReturn, "0500" + OtherPage + "02", "")]
    [InlineData(EventCode.PavoReturn, "05", "")]
    [InlineData(EventCode.PavoOpen, Page + "01", "opened Completed")]
    [InlineData(EventCode.PavoOpen, OtherPage + "01", "")]
    [InlineData(EventCode.PavoDragDropReturn, "0100000002000000", "drop 1 2")]
    [InlineData(EventCode.PavoPropertyReturn, "FFFF", "value -1, property -1 0 None 0")]
    [InlineData(EventCode.PavoPropertyReturn, "01000700000021030002", "value 1, property 1 7 Color 3")]
    [InlineData(EventCode.PavoPropertyReturn, "0100070000002103000200", "value 131073, property 131073 7 Color 3")]
    [InlineData(EventCode.PavoTextReturn, "010041", "text A 0 0")]
    [InlineData(EventCode.PavoTextReturn, "050041", "")]
    [InlineData(EventCode.PavoAttributeReturn, "010041", "attribute A 0 Value 0")]
    [InlineData(EventCode.KeyboardReturn, "010041", "typing A")]
    [InlineData(EventCode.KeyboardReturn, "01004101", "typed A")]
    [InlineData(EventCode.DialogReturn, "0200", "dialog 2")]
    [InlineData(EventCode.DiceThrowDie, "030000000000100000000000000000000000000000000000", "die 3 1")]
    [InlineData(EventCode.DiceThrowDie, "0300000000001000000000000000000000000000000000", "")]
    public void EachAnswerReachesWhoeverAsked(EventCode code, string payload, string expected)
    {
        using var game = new ControllerGame(stage: 1);
        var controller = game.Join(1);
        var heard = Ask(game.players.GetPlayer(0)!);
        controller.Say(code, frame => frame.WriteBytes(Convert.FromHexString(payload)));
        game.Step(5);
        // The order counts too, a touch before its result. An empty expectation means that no
        // callback ran.
        Assert.Equal(expected, string.Join(", ", heard));
    }

    [Fact]
    public void TheMenuOfAControllerGivesTheAnswersBack()
    {
        using var game = new ControllerGame(stage: 1);
        var controller = game.Join(1);
        var player = game.players.GetPlayer(0)!;
        var heard = Ask(player);
        Tell(EventCode.GameMenuActivity, (byte)GameMenuAction.Open);
        // This dialog belongs to the menu and has no callback. Answer 1 arrives while the menu is
        // open and must not reach the dialog from Ask; after the menu closes, answer 2 must.
        player.OpenNoButtonDialog("", Color.Black);
        Tell(EventCode.DialogReturn, 1, 0);
        Tell(EventCode.GameMenuActivity, (byte)GameMenuAction.Close);
        Tell(EventCode.DialogReturn, 2, 0);
        Assert.Equal(["dialog 2"], heard);

        void Tell(EventCode code, params byte[] payload)
        {
            controller.Say(code, frame => frame.WriteBytes(payload));
            game.Step(5);
        }
    }

    [Fact]
    public void NothingThatControllersSayBreaksTheGame()
    {
        using var game = new ControllerGame();
        // A fixed seed, so that a failure can be repeated.
        var random = new Random(1);
        for (int i = 1; i <= 8; i++) game.Join(i);
        for (int frame = 0; frame < 1200; frame++)
        {
            // Asks again every 100 frames, so that random answers keep finding somebody who waits
            // for them.
            if (frame % 100 == 0)
                foreach (var player in game.players) Ask(player);
            foreach (var controller in game.network.controllers)
            {
                var code = (EventCode)random.Next(256);
                byte[] payload = new byte[random.Next(40)];
                random.NextBytes(payload);
                // These two codes are left out; any other value of a byte is sent, with 0 to 39
                // bytes behind it.
                if (code is not (EventCode.EndGame or EventCode.EndPlay)) controller.Say(code, frame => frame.WriteBytes(payload));
            }
            game.Step();
        }
        Assert.Equal(8, game.players.numPlayers);
    }

    [Fact]
    public void WhoeverTellsAllLearnsWhenAllHaveIt()
    {
        using var game = new ControllerGame(stage: 1);
        FakeController present = game.Join(1), silent = game.Join(2);
        // Off the network's list it no longer takes part, so the message to it stays open and the
        // callback has to wait. Once it leaves, the game stops waiting for it and calls back
        // exactly once.
        game.network.controllers.Remove(silent);
        int done = 0;
        game.players.To(Players.PlayerAll, player => player.Vibrate(VibrateStyle.YourTurn), () => done++);
        game.Step(60);
        Assert.Equal(0, done);
        silent.Leave();
        game.Step(60);
        Assert.Equal(1, done);
    }
}
