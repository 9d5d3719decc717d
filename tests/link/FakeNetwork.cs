/*
 * Joins a real ControllerLink to fake controllers without sockets, so that tests decide when time
 * passes and which packets go astray. Packets from the game wait in underWay until the next Carry
 * and go to whoever listens on their port; packets from controllers pass through Send into
 * link.Take. Both directions go through a BadLine with the same rates. Run ties this together, one
 * frame of now at a time.
 */
using System.Net;

namespace Shardwake.Tests;

/// <summary>The link and its controllers in memory, with the time in our hands and the network as bad as we like.</summary>
public sealed class FakeNetwork
{
    public const long Frame = TimeSpan.TicksPerSecond / 60;

    readonly Dictionary<int, Action<byte[]>> byPort = [];
    readonly float lost, doubled, swapped;
    List<(int port, byte[] packet)> underWay = [];

    public readonly ControllerLink link;

    /// <summary>Who is taken out neither says nor hears anything.</summary>
    public readonly List<FakeController> controllers = [];
    public long now = TimeSpan.TicksPerHour;

    public FakeNetwork(float lost = 0, float doubled = 0, float swapped = 0, Func<uint, Blob?>? findFile = null)
    {
        (this.lost, this.doubled, this.swapped) = (lost, doubled, swapped);
        link = new(findFile ?? (_ => null), _ => { }, Dial);
    }

    Route Dial(IPEndPoint target)
    {
        var line = new BadLine(target.Port, lost, doubled, swapped, packet => underWay.Add((target.Port, packet)));
        return new(line.Send, () => IPAddress.Parse("192.168.1.20"), () => { });
    }

    public FakeController Add(int process, string address = "127.0.0.1", bool isHardware = false)
    {
        int port = 3000 + process;
        var line = new BadLine(process, lost, doubled, swapped, packet => Send(address, packet));
        var controller = new FakeController(line.Send, process, port, isHardware);
        Listen(port, packet =>
        {
            // Membership is checked on arrival, so packets already under way to a removed
            // controller are dropped too.
            if (controllers.Contains(controller)) controller.Take(packet, now);
        });
        controllers.Add(controller);
        return controller;
    }

    /// <summary>
    /// A second listener on the same port replaces the first.
    /// </summary>
    public void Listen(int port, Action<byte[]> hear) => byPort[port] = hear;

    public void Send(string address, params byte[] packet) => link.Take(new Datagram(IPAddress.Parse(address), packet, now), now);

    /// <summary>Frames of the game and of all controllers.</summary>
    public void Run(int frames, Action? inEach = null)
    {
        for (int i = 0; i < frames; i++, now += Frame)
        {
            Carry();
            link.Receive(now);
            // The copy keeps the loop valid if an update changes which slots are connected.
            foreach (var slot in link.slots.connected.ToArray())
            {
                slot.controller!.input.UpdateInput(OptionalInputs.Disc);
                slot.controller.files.Update(now, link.slots.connected.Count());
                slot.controller.channel.Update();
            }
            inEach?.Invoke();
            // Sending comes last, so it includes what the updates and inEach have queued in this
            // frame.
            link.Send(now);
        }
    }

    /// <summary>What the game has sent takes a frame; then controllers speak.</summary>
    public void Carry()
    {
        var arriving = underWay;
        // A fresh list comes before delivery: an answer given during it waits for the next frame
        // and does not change the list being walked.
        underWay = [];
        foreach (var (port, packet) in arriving) byPort.GetValueOrDefault(port)?.Invoke(packet);
        foreach (var controller in controllers) controller.Update(now);
    }
}
