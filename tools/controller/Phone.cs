/*
 * Joins a fake controller to a UDP socket through two lossy lines, one for each way. Update,
 * called each frame, first passes on what has arrived, then lets the controller send, and adds a
 * heartbeat each second once there is a slot. The screen listens to the same controller.
 */
using System.Net;
using System.Net.Sockets;

namespace Shardwake;

/// <summary>A fake controller on the network, with a line that is as bad as asked for.</summary>
public sealed class Phone : IDisposable
{
    readonly Socket socket = new(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
    readonly BadLine here;
    readonly byte[] buffer = new byte[2048];

    long nextBeat;

    public readonly FakeController controller;
    public readonly Screen screen;

    /// <summary>Neither says nor hears anything.</summary>
    public bool isDead;

    public Phone(IPAddress game, int number, float loss, bool isHardware)
    {
        // Port 0 lets the system choose. The controller reports the port it got, so binding comes
        // before the controller is made.
        socket.Bind(new IPEndPoint(IPAddress.Any, 0));
        var target = new IPEndPoint(game, ControllerLink.Port);
        // Numbers 0 to 7 stay apart from those of other running processes: process 1000 gives 8000
        // to 8007.
        int process = Environment.ProcessId * 8 + number;
        var there = new BadLine(process, loss, 0, 0, packet => socket.SendTo(packet, target));
        controller = new(there.Send, process, ((IPEndPoint)socket.LocalEndPoint!).Port, isHardware);
        here = new(~process, loss, 0, 0, packet => controller.Take(packet, LinkClock.now));
        screen = new(controller);
    }

    /// <summary>Once a frame.</summary>
    public void Update()
    {
        // Emptied even when dead, or old packets would be heard on waking.
        while (socket.Available > 0)
        {
            int length = socket.Receive(buffer);
            if (!isDead) here.Send(buffer.AsSpan(0, length));
        }
        if (isDead) return;
        controller.Update(LinkClock.now);
        if (controller.channel == null || LinkClock.now < nextBeat) return;
        controller.Beat();
        nextBeat = LinkClock.now + TimeSpan.TicksPerSecond;
    }

    public void Dispose() => socket.Dispose();
}
