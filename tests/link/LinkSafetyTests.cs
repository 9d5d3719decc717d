namespace Shardwake.Tests;

public class LinkSafetyTests
{
    [Fact]
    public void NoiseAndForgeriesHarmNobody()
    {
        var network = new FakeNetwork();
        var honest = network.Add(process: 1, "10.0.0.7");
        network.Run(30);
        var controller = network.link.slots[0].controller!;
        int heard = 0;
        controller.channel.received += _ => heard++;

        var noise = new Noise(seed: 1);
        for (int i = 0; i < 500; i++)
        {
            for (int k = 0; k < 100; k++) network.Send("10.0.0.8", noise.Next());
            honest.Say(EventCode.Ready);
            network.Run(1);
        }
        network.Run(60);
        Assert.Equal((500, true), (heard, network.link.slots[0].isConnected));
        Assert.DoesNotContain(network.link.slots.changes, change => change.controller == controller && !change.isConnect);
        Assert.True(network.link.slots.connected.Count() <= 3);
    }

    [Fact]
    public void ADeadControllerIsGivenUpAndAnIdleOneIsNot()
    {
        var network = new FakeNetwork();
        var idle = network.Add(process: 1);
        var dead = network.Add(process: 2);
        network.Run(60);
        network.controllers.Remove(dead);
        network.Run(60 * 9);
        Assert.Equal(2, network.link.slots.connected.Count());
        network.Run(60 * 30);
        Assert.Equal([0], network.link.slots.connected.Select(slot => slot.number));

        network.controllers.Add(dead);
        dead.buttons = 2;
        network.Run(60);
        Assert.Equal([0, 1], network.link.slots.connected.Select(slot => slot.number));
        Assert.True(network.link.slots[1].controller!.input.GetActionButtonState(0).down);
    }

    [Fact]
    public void ATakenPortIsOneWarning()
    {
        var warnings = new List<string>();
        using var first = Inbox.Open(0, warnings.Add);
        Assert.Empty(warnings);
        Assert.Null(ControllerLink.Open(_ => null, warnings.Add, first!.port));
        Assert.Single(warnings);
    }
}
