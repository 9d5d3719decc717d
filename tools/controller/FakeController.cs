namespace Shardwake;

/// <summary>
/// A controller without a device. It says hello, joins, reports what it feels and hears what the game says, as a real one
/// does; sending, receiving and time come from outside.
/// </summary>
public sealed class FakeController(Action<ReadOnlySpan<byte>> send, int process, int port, bool isHardware = false)
{
    const long Pause = TimeSpan.TicksPerSecond / 4;
    const int ReportVersion = 3, HasHeader = 8, HasDisc = 64, TimeLength = 2;

    readonly Writer report = new();
    Sender? input;
    long nextTry;
    bool isWelcome;

    /// <summary>Given by the game when it has a slot for us.</summary>
    public int hostId { get; private set; }

    /// <summary>The game as it introduces itself.</summary>
    public string consoleAddress { get; private set; } = "";
    public string consoleName { get; private set; } = "";

    /// <summary>There once we have a slot.</summary>
    public EventChannel? channel { get; private set; }
    public BlobReceiver? files { get; private set; }

    public event EventListener? heard;

    /// <summary>A bit for each: the home button, then the action buttons.</summary>
    public int buttons;

    /// <summary>Where the finger is on the disc, if it is.</summary>
    public Vector2? disc;

    /// <summary>Where another is on the screen, (0, 0) to (1, 1).</summary>
    public Vector2? touch;

    /// <summary>Once a frame.</summary>
    public void Update(long now)
    {
        if (channel == null)
        {
            if (now < nextTry) return;
            nextTry = now + Pause;
            if (isWelcome) AskForSlot();
            else SayHello();
            return;
        }
        channel.Update();
        input!.Offer(Report(now), now, TimeLength);
        channel.Send(now);
    }

    public void Say(EventCode code, Action<Writer>? payload = null)
    {
        var frame = new Writer().Seek(1).WriteByte((int)code);
        payload?.Invoke(frame);
        channel!.Enqueue(frame.bytes);
    }

    /// <summary>Shows that it is still there; one that was given up comes back so.</summary>
    public void Beat() => send([(byte)PacketCode.Heartbeat, (byte)hostId]);

    public void Leave() => send(new Writer().WriteByte((int)PacketCode.Leave).WriteString("").WriteInt16(hostId).bytes);

    public void Take(byte[] packet, long now)
    {
        switch (Sender.CodeOf(packet))
        {
            case PacketCode.HelloAnswer:
                var answer = new Reader(packet, start: 1);
                (consoleAddress, consoleName, isWelcome) = (answer.ReadString(), answer.ReadString(), true);
                nextTry = 0;
                break;
            case PacketCode.Joined when channel == null: TakeSlot(new Reader(packet, start: 1).ReadUint16()); break;
            case PacketCode.InputAnswer: input?.TakeAnswer(packet, now); break;
            case PacketCode.EventAnswer: channel?.TakeAnswer(packet, now); break;
            case PacketCode.Event when channel?.TakeEvent(packet, now) == true:
                send([(byte)PacketCode.EventAnswer, packet[1], (byte)hostId, packet[3], packet[4]]);
                break;
            case PacketCode.Blob: files?.TakePacket(packet[1], packet.AsSpan(2)); break;
        }
    }

    void SayHello() => send(new Writer().WriteByte((int)PacketCode.Hello).WriteString("")
        .WriteByte(ReportVersion).WriteByte(isHardware ? 'H' : 'S').WriteInt32(process).WriteInt16(port).bytes);

    void AskForSlot() => send(new Writer().WriteByte((int)PacketCode.Join).WriteString("").WriteInt32(process).bytes);

    void TakeSlot(int id)
    {
        hostId = id;
        input = new(PacketCode.Input, id, isGuaranteed: false, send);
        channel = new(id, isGuaranteed: false, send, _ => { });
        byte transfers = 0;
        files = new(channel, new EventWriter(channel), () => transfers++);
        channel.received += reader => heard?.Invoke(reader);
    }

    ReadOnlySpan<byte> Report(long now)
    {
        report.Seek(0).WriteByte(HasHeader | (disc.HasValue ? HasDisc : 0) | (int)Orientation.LandscapeLeft).WriteByte(buttons)
            .WriteByte(ReportVersion).WriteByte(touch.HasValue ? 1 : 0).WriteByte(0);
        if (disc is { } finger)
        {
            int whole = isHardware ? 2 : 4, fraction = isHardware ? 10 : 12;
            report.WriteFixed(finger.X, whole, fraction).WriteFixed(finger.Y, whole, fraction).WriteByte(byte.MaxValue);
        }
        if (touch is { } place) report.WriteFixed(place.X, 2, 10).WriteFixed(place.Y, 2, 10).WriteByte(byte.MaxValue).WriteByte(1);
        return report.WriteInt16((int)(now / TimeSpan.TicksPerMillisecond)).bytes;
    }
}
