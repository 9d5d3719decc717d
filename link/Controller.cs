namespace Shardwake.Link;

/// <summary>All that the game and one host exchange. It stays with the host, whichever slot that gets.</summary>
public sealed class Controller
{
    // half a second without news, and any packet will do
    const long Patience = TimeSpan.TicksPerSecond / 2;

    public readonly Host host;
    public readonly ControllerInput input;
    public readonly Streams streams = new();
    public readonly EventChannel channel;
    public readonly EventWriter events;
    public readonly BlobSender files;
    public readonly BlobReceiver recordings;

    /// <summary>How it is held, how its screen is turned, and how its player has fixed that; only told when it changes.</summary>
    public Orientation orientation, screenOrientation, lockedOrientation;

    readonly Freshness freshInput = new(Patience), freshMicrophone = new(Patience), freshPosition = new(Patience);
    readonly byte ownNumber;

    internal Controller(Host host, Func<uint, Blob?> findFile, Func<byte> nextTransfer, Action<string> warn)
    {
        this.host = host;
        ownNumber = host.route.ownAddress().GetAddressBytes()[^1];
        input = new(host.kind == ControllerKind.Hardware);
        channel = new(ownNumber, host.isOsManagedConnection, Send, warn, Patience);
        events = new(channel);
        files = new(channel, events, findFile, Send, warn);
        recordings = new(channel, events, nextTransfer);
    }

    internal void Receive(byte[] packet, long at)
    {
        var code = Sender.CodeOf(packet);
        bool isTaken = code switch
        {
            PacketCode.Input => freshInput.Take(packet[1], at) && InputReader.Read(input, packet, at),
            PacketCode.Microphone => freshMicrophone.Take(packet[1], at) && streams.ReadMicrophone(packet),
            PacketCode.Position => freshPosition.Take(packet[1], at) && streams.ReadPosition(packet),
            PacketCode.Event => channel.TakeEvent(packet, at),
            _ => false,
        };
        if (code == PacketCode.EventAnswer) channel.TakeAnswer(packet, at);
        if (isTaken && (packet[0] & Sender.AnswerWanted) != 0) Answer(code, packet);
    }

    internal void Reset()
    {
        channel.Reset();
        files.Reset();
        recordings.Reset();
    }

    /// <summary>Names the packet and, by its first two bytes, what was in it. Only events tell our number.</summary>
    void Answer(PacketCode code, byte[] packet) => Send(
    [
        (byte)(code + 1), packet[1], code == PacketCode.Event ? ownNumber : (byte)0,
        packet.ElementAtOrDefault(3), packet.ElementAtOrDefault(4),
    ]);

    void Send(ReadOnlySpan<byte> packet) => host.route.send(packet);
}
