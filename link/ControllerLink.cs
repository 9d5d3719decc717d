using System.Net;

namespace Shardwake.Link;

/// <summary>
/// The door for hand-held controllers and phones. Each frame the game calls <see cref="Receive"/>, takes the changes of
/// <see cref="slots"/>, updates each controller, and ends with <see cref="Send"/>. Everything runs on the thread that calls.
/// </summary>
public sealed class ControllerLink : IDisposable
{
    public const int Port = 2015;
    const long TimeForFarewell = TimeSpan.TicksPerSecond / 5;

    readonly Inbox? inbox;
    readonly Complaints complaints;
    byte transfers;

    public readonly Hosts hosts;
    public readonly Slots slots;
    public readonly Silence silence;

    /// <summary>What controllers show as the name of this computer.</summary>
    public string consoleName = "";

    /// <summary>What a silent controller is told.</summary>
    public ConsoleState state;

    /// <summary>Nobody new is let in, and nobody out.</summary>
    public bool isSuspended;

    /// <summary>Without an inbox the datagrams are handed to <see cref="Take"/>.</summary>
    public ControllerLink(Func<uint, Blob?> findFile, Action<string> warn, Func<IPEndPoint, Route>? dial = null, Inbox? inbox = null)
    {
        this.inbox = inbox;
        complaints = new(warn);
        hosts = new(dial ?? (target => Route.To(target, Warn)));
        slots = new(host => new Controller(host, findFile, () => transfers++, Warn));
        silence = new(slots);
    }

    /// <summary>Null, and one warning, if the port is taken.</summary>
    public static ControllerLink? Open(Func<uint, Blob?> findFile, Action<string> warn, int port = Port) =>
        Inbox.Open(port, warn) is { } inbox ? new(findFile, warn, inbox: inbox) : null;

    /// <summary>For whatever a controller may cause again and again, or says itself.</summary>
    public void Warn(string text) => complaints.Add(text, LinkClock.now);

    /// <summary>Begins a frame with all that has come since the last one.</summary>
    public void Receive(long now)
    {
        if (inbox != null)
            foreach (var datagram in inbox.Take()) Take(datagram, now);
        silence.Check(state, now);
    }

    /// <summary>Ends a frame with whatever is due.</summary>
    public void Send(long now)
    {
        foreach (var slot in slots.connected) slot.controller!.channel.Send(now);
    }

    public void Take(Datagram datagram, long now)
    {
        byte[] bytes = datagram.bytes;
        if (bytes.Length < 2) return;
        switch ((PacketCode)bytes[0])
        {
            case PacketCode.Hello: Greet(datagram.from, new Reader(bytes, start: 1), now); break;
            case PacketCode.Join: Join(datagram.from, new Reader(bytes, start: 1), now); break;
            case PacketCode.Leave: Leave(datagram.from, new Reader(bytes, start: 1)); break;
            case PacketCode.Heartbeat: Hear(datagram, bytes[1], now); break;
            case PacketCode.Blob: TakeBlob(datagram); break;
            default:
                if ((bytes[0] & 0x5f) >= (int)PacketCode.Input && bytes.Length >= Sender.HeaderLength) Hear(datagram, bytes[2], now);
                break;
        }
    }

    /// <summary>Waits a moment for the answers to what was said last, then closes the port.</summary>
    public void Dispose()
    {
        long end = LinkClock.now + TimeForFarewell;
        while (LinkClock.now < end && slots.connected.Any(slot => !slot.controller!.channel.isIdle))
        {
            Send(LinkClock.now);
            Thread.Sleep(5);
            Receive(LinkClock.now);
        }
        inbox?.Dispose();
        hosts.Close();
    }

    void Greet(IPAddress from, Reader hello, long now)
    {
        if (isSuspended) return;
        hello.ReadString();
        int version = hello.ReadByte();
        var kind = hello.ReadByte() == 'H' ? ControllerKind.Hardware : ControllerKind.Software;
        int process = hello.ReadInt32(), port = hello.ReadUint16();
        if (hello.isBroken)
        {
            Warn("client broadcast packet too small to be handled - rejecting connection");
            return;
        }
        if (port == 0) port = inbox?.port ?? Port;
        if (!slots.HasRoomFor(from) || hosts.Greet(from, process, port, kind, version, now) is not { } host) return;
        host.route.send(new Writer().WriteByte((int)PacketCode.HelloAnswer)
            .WriteString(host.route.ownAddress().ToString()).WriteString(consoleName).WriteByte(1).bytes);
    }

    void Join(IPAddress from, Reader request, long now)
    {
        request.ReadString();
        int process = request.ReadInt32();
        if (request.isBroken || hosts.Find(from, process) is not { } host) return;
        host.lastHeard = now;
        if (!slots.Join(host) || isSuspended) return;
        host.route.send(new Writer().WriteByte((int)PacketCode.Joined).WriteInt16(host.id).bytes);
    }

    /// <summary>Who doesn't say which one leaves must be the only one there.</summary>
    void Leave(IPAddress from, Reader notice)
    {
        notice.ReadString();
        if (isSuspended || notice.isBroken) return;
        var there = hosts.At(from).Where(host => host.isConnected).ToArray();
        int id = notice.bytesLeft >= 2 ? notice.ReadUint16() : there.Length == 1 ? there[0].id : -1;
        if (Array.Find(there, host => host.id == id) is not { } host) return;
        slots.Leave(host);
        host.hasLeft = true;
    }

    /// <summary>A late answer to an event doesn't bring anyone back; whatever else does, is lost for it.</summary>
    void Hear(Datagram datagram, int id, long now)
    {
        if (hosts.Find(id) is not { slot: not null } host || !host.address.Equals(datagram.from)) return;
        host.lastHeard = now;
        if (!host.isConnected)
        {
            if (datagram.bytes[0] != (byte)PacketCode.EventAnswer) slots.Return(host);
        }
        else if (datagram.bytes[0] != (byte)PacketCode.Heartbeat) host.controller!.Receive(datagram.bytes, datagram.at);
    }

    /// <summary>Packets of a file don't say who sends them.</summary>
    void TakeBlob(Datagram datagram)
    {
        foreach (var host in hosts.At(datagram.from))
            if (host.isConnected) host.controller!.recordings.TakePacket(datagram.bytes[1], datagram.bytes.AsSpan(2));
    }
}
