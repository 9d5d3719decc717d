/*
 * Follows controllers as they join, leave, come back and are replaced, and checks what they are
 * told and how the game counts them. The tests listen to the first byte of each message, which is
 * its event code, and compare the codes with the expected greeting. Slots count from 0 in the
 * order of joining.
 */
namespace Shardwake.Tests;

public class GreetingTests
{
    /// <summary>
    /// The order matters: the tests compare it element by element with what a new controller hears
    /// first.
    /// </summary>
    static readonly EventCode[] greeting =
    [
        EventCode.AppConnected, EventCode.Name, EventCode.PlayerCount, EventCode.OrientationLimit, EventCode.StateOfConsole,
        EventCode.GameMenuActivity, EventCode.ControlsUsed, EventCode.SetNumButtons, EventCode.PlayerOrder,
    ];

    [Fact]
    public void EightAreGreetedInOrderOnABadLineAndCountedOnce()
    {
        using var game = new ControllerGame(stage: 1, lost: 0.1f);
        var heard = new List<EventCode>[8];
        int[] counts = new int[8];
        for (int i = 0; i < 8; i++)
        {
            // Each handler needs a copy of its own, because the handlers would share the loop's
            // variable and see 8 once it has ended.
            int slot = i;
            heard[i] = [];
            // Attached before the first step, so that nothing of the greeting is missed.
            game.network.Add(i + 1).heard += reader =>
            {
                var code = (EventCode)reader.ReadByte();
                heard[slot].Add(code);
                if (code == EventCode.PlayerCount) counts[slot] = reader.ReadByte();
            };
        }
        game.Step(600);
        // A new count is also sent when others join, at any moment. A PlayerCount is therefore
        // kept only at position 2, where the greeting has it, and dropped elsewhere before the
        // first nine are compared.
        Assert.All(heard, events => Assert.Equal(greeting, events.Where((code, at) => code != EventCode.PlayerCount || at == 2).Take(9)));
        Assert.Equal((8, 8), (game.players.numPlayers, game.players.Count()));
        Assert.All(counts, count => Assert.Equal(8, count));

        // a notice that comes twice counts once, and a lost one who was never there not at all
        var first = game.network.controllers[0];
        game.network.controllers.RemoveAt(0);
        // The line loses a tenth of what is sent, so one notice might not arrive; thirty of them
        // practically must. The count may still fall by one only, from 8 to 7.
        for (int i = 0; i < 30; i++) first.Leave();
        game.Step(300);
        Assert.Equal((7, 7), (game.players.numPlayers, counts[3]));
    }

    [Fact]
    public void WhoeverComesAndGoesAllTheTimeCrowdsNobodyOut()
    {
        using var game = new ControllerGame(stage: 1);
        FakeController patient = game.Join(1), restless = game.Join(2);
        var heard = new List<EventCode>();
        patient.heard += reader => heard.Add((EventCode)reader.ReadByte());
        for (int frame = 0; frame < 60; frame++)
        {
            // Makes 1200 departures and returns in 60 frames. The patient controller must still
            // get its message within ten frames afterwards.
            for (int i = 0; i < 20; i++)
            {
                restless.Leave();
                restless.Beat();
            }
            game.Step();
        }
        game.players.GetPlayer(0)!.Vibrate(VibrateStyle.Damage);
        game.Step(10);
        Assert.Contains(EventCode.Vibrate, heard);
    }

    [Fact]
    public void AnotherAppInTheSameSlotIsAnotherPlayer()
    {
        using var game = new ControllerGame(stage: 1);
        for (int i = 1; i <= 8; i++) game.Join(i);
        var old = game.network.controllers[2];
        old.Say(EventCode.Name, payload => payload.WriteString("Ann").WriteString("Lee").WriteString("me"));
        game.Step(10);
        Assert.Equal("Ann", game.players.GetPlayer(2)!.playerName);
        game.network.controllers.Remove(old);
        old.Leave();
        var heard = new List<EventCode>();
        // Process 9 takes the place that the third controller has left, index 2, and must hear the
        // whole greeting from its start.
        game.network.Add(9).heard += reader => heard.Add((EventCode)reader.ReadByte());
        game.Step(60);
        Assert.Equal(greeting, heard.Take(greeting.Length));
        var player = game.players.GetPlayer(2)!;
        // Nothing of Ann may remain: the name is the default for index 2, the id is empty, and the
        // number of players is 8 again.
        Assert.Equal(("player 3", "", PlayerState.Reconnecting, 8), (player.playerName, player.playerID, player.playerState, game.players.numPlayers));
    }

    [Fact]
    public void TheMenuOfAConsoleSaysWhichGameItLaunchesAndLeavesItsControllersAlone()
    {
        using var game = new ControllerGame(stage: 1);
        var heard = new List<(ConsoleState state, string game)>();
        game.Join(1).heard += reader =>
        {
            // The name of a game follows the state only in some messages, so it is read only if
            // bytes are left.
            if ((EventCode)reader.ReadByte() == EventCode.StateOfConsole)
                heard.Add(((ConsoleState)reader.ReadByte(), reader.bytesLeft > 0 ? reader.ReadString() : ""));
        };
        game.system.isKorvoUxRunning = true;
        game.Step(10);
        game.system.NotifyOfGameLaunch("shardwake");
        game.system.ToggleKorvoUxComms(isSuspended: true);
        game.network.Add(2);
        game.Step(60);
        // While communication is suspended the second controller stays uncounted; it gets in after
        // communication resumes, without being added again.
        Assert.Equal(1, game.players.numPlayers);
        game.system.ToggleKorvoUxComms(isSuspended: false);
        game.Step(60);
        Assert.Equal(2, game.players.numPlayers);
        // The handler was attached after joining, so the state from the greeting is not in this
        // list.
        Assert.Equal([(ConsoleState.SystemApp, ""), (ConsoleState.LaunchingApp, "shardwake"), (ConsoleState.SystemApp, "")], heard);
    }
}
