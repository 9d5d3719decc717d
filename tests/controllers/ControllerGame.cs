/*
 * Joins a fake network, the console side of the controllers and a GameWorld, and drives them frame
 * by frame on the network's clock. Tests add controllers with Join, let them speak, and then call
 * Step or StepUntil so that the messages travel.
 */
namespace Shardwake.Tests;

/// <summary>The whole game with controllers in hand, over a network in memory.</summary>
public sealed class ControllerGame : IDisposable
{
    public readonly FakeNetwork network;
    public readonly Controllers console;
    public readonly GameWorld play;

    public ControllerGame(int stage = 110, float lost = 0, string file = "", BoardFile? boards = null)
    {
        var assets = new Assets(ControllerPages.Files, _ => { });
        network = new(lost, findFile: assets.Find);
        console = new(network.link, assets, new(file), file == "" ? "" : file + ".accounts");
        // The name is looked up when the provider asks, not here, and is null while nobody flies.
        var provider = boards == null ? null : new LocalProvider(new(""), boards, () => players.flownBy?.nickName);
        play = new(stage, controllers: console, provider: provider);
        // Controllers are updated where the world reads its input, by the network's time instead
        // of the real clock.
        play.world.readInput = () => console.Update(network.now);
    }

    public Players players => console.players;
    public KorvoSystem system => console.system;

    public void Step(int frames = 1)
    {
        // Messages are carried before the game steps, and the clock moves on after both.
        for (; frames > 0; frames--, network.now += FakeNetwork.Frame)
        {
            network.Carry();
            play.Step();
        }
    }

    public void StepUntil(Func<bool> condition, float seconds = 10)
    {
        // Ten seconds are at most 600 steps, and the condition is looked at once more after the
        // last.
        for (int left = (int)(seconds * 60); !condition(); left--)
        {
            Assert.True(left > 0, $"Not within {seconds} s, the game is {system.consoleState}");
            Step();
        }
    }

    /// <summary>A controller that has joined, and is ready to play if asked to be.</summary>
    public FakeController Join(int process, bool isReady = true, string address = "127.0.0.1")
    {
        var controller = network.Add(process, address);
        StepUntil(() => controller.channel != null);
        if (isReady) controller.Say(EventCode.Ready);
        Step(30);
        return controller;
    }

    public void Dispose()
    {
        play.Dispose();
        console.Dispose();
    }
}
