/*
 * Checks that the link keeps its honest controllers through noise, loss and silence, and that it
 * takes and frees a real port properly. The first two tests run on FakeNetwork with made-up time.
 * The last two open real sockets, so they use LinkClock and the ports of the machine.
 */
using System.Net;
using System.Net.Sockets;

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
            // That makes 50,000 packets of noise in all, from a different address than the honest
            // controller's.
            for (int k = 0; k < 100; k++) network.Send("10.0.0.8", noise.Next());
            honest.Say(EventCode.Ready);
            network.Run(1);
        }
        network.Run(60);
        // Exactly 500 means that no event of the honest controller was lost and no noise was taken
        // for one.
        Assert.Equal((500, true), (heard, network.link.slots[0].isConnected));
        Assert.DoesNotContain(network.link.slots.changes, change => change.controller == controller && !change.isConnect);
        Assert.True(network.link.slots.connected.Count() <= 3);
    }

    [Fact]
    public void ADeadControllerIsGivenUpAndAnIdleOneIsNot()
    {
        var network = new FakeNetwork(lost: 0.3f);
        var idle = network.Add(process: 1);
        var dead = network.Add(process: 2);
        // One minute with three of ten packets lost must not cost anyone his slot.
        network.Run(60 * 60);
        Assert.Equal(2, network.link.slots.connected.Count());
        network.controllers.Remove(dead);
        // After 150 frames, 2.5 seconds, the silent one is gone and the other still there.
        network.Run(150);
        Assert.Equal([0], network.link.slots.connected.Select(slot => slot.number));

        network.controllers.Add(dead);
        dead.buttons = 2;
        network.Run(60);
        Assert.Equal([0, 1], network.link.slots.connected.Select(slot => slot.number));
        // The returning controller has its old slot again, and the button set during its absence
        // is seen as down.
        Assert.True(network.link.slots[1].controller!.input.GetActionButtonState(0).down);
    }

    [Fact]
    public void TheRealPortLetsAControllerInAndIsFreeAfterwards()
    {
        // Port 0 lets the system choose a free one. Any warning fails the test at once.
        using var inbox = Inbox.Open(0, Assert.Fail)!;
        int port = inbox.port;
        using var ear = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
        ear.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        var target = new IPEndPoint(IPAddress.Loopback, port);
        var app = new FakeController(packet => ear.SendTo(packet, target), 1, ((IPEndPoint)ear.LocalEndPoint!).Port);
        using (var link = new ControllerLink(_ => null, Assert.Fail, inbox: inbox))
        {
            // The wait ends after about five seconds at most. Available is asked before Receive,
            // which would otherwise block the loop that also has to drive the link.
            for (int i = 0; i < 1000 && app.channel == null; i++, Thread.Sleep(5))
            {
                byte[] packet = new byte[Math.Max(ear.Available, 1)];
                if (ear.Available > 0 && ear.Receive(packet) > 0) app.Take(packet, LinkClock.now);
                app.Update(LinkClock.now);
                link.Receive(LinkClock.now);
            }
            Assert.Equal(("127.0.0.1", true), (app.consoleAddress, link.slots[0].isConnected));
        }
        // The outer using has not closed inbox yet, so the port can only be free because the link
        // closed it.
        Inbox.Open(port, Assert.Fail)!.Dispose();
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
