namespace Shardwake.Link;

/// <summary>An event from the other side, to be read from its code on.</summary>
public delegate void EventListener(Reader reader);

/// <summary>
/// Events that must arrive, once and in order, both ways. Only one is under way at a time; its answer lets the next one go.
/// Both sides use the same: a controller has the other end.
/// </summary>
public sealed class EventChannel(int hostId, bool isGuaranteed, Action<ReadOnlySpan<byte>> send, Action<string> warn, long patience = long.MaxValue)
{
    /// <summary>What one side may say in a frame; the rest stays unanswered and comes again.</summary>
    const int MostInFrame = 8;

    const int MostWaiting = 1000;

    readonly Sender sender = new(PacketCode.Event, hostId, isGuaranteed, send);
    readonly List<byte[]> waiting = [];
    readonly Queue<byte[]> arrived = [];

    Freshness freshness = new(patience);
    int eventsSent, lastTaken = -1;
    bool isBlocked;

    /// <summary>Called in <see cref="Update"/>.</summary>
    public event EventListener? received;

    /// <summary>The other side has an event: the number of the packet, that of the event, and its code.</summary>
    public event Action<int, int, EventCode>? answered;

    /// <summary>The other side is who it says: something sent to its address was answered.</summary>
    public bool wasAnswered { get; private set; }

    public bool isDeliveryGuaranteed => isGuaranteed;
    public bool isIdle => !isBlocked && waiting.Count == 0;

    /// <summary>
    /// Puts an event in the queue; its first byte becomes its number, which is returned, or -1 if it was refused. With a key
    /// it takes the place of all waiting ones that begin with the same bytes, so many long: only the newest counts.
    /// </summary>
    public int Enqueue(ReadOnlySpan<byte> frame, int key = 0)
    {
        if (frame.Length > Sender.MaxPayload || waiting.Count >= MostWaiting)
        {
            warn($"An event of {frame.Length} bytes behind {waiting.Count} others can't be sent: {(EventCode)frame[1]}");
            return -1;
        }
        byte[] fresh = frame.ToArray();
        int place = waiting.FindIndex(IsOutdated);
        fresh[0] = place < 0 ? (byte)eventsSent++ : waiting[place][0];
        waiting.RemoveAll(IsOutdated);
        waiting.Insert(place < 0 ? waiting.Count : place, fresh);
        return fresh[0];

        bool IsOutdated(byte[] other) => key > 0 && other.AsSpan(1).StartsWith(fresh.AsSpan(1, key));
    }

    /// <summary>At the end of a frame: the next event if the last was answered, or that one again.</summary>
    public void Send(long now)
    {
        if (isBlocked) sender.Repeat(now);
        while (!isBlocked && waiting.Count > 0)
        {
            isBlocked = !isGuaranteed;
            sender.Send(waiting[0], now);
            waiting.RemoveAt(0);
        }
    }

    /// <summary>Whether the packet is to be answered. A repeated event is, too: its answer was lost.</summary>
    public bool TakeEvent(byte[] packet, long now)
    {
        if (packet.Length < Sender.HeaderLength + 2 || !freshness.Take(packet[1], now)) return false;
        if (packet[3] == lastTaken) return true;
        if (arrived.Count >= MostInFrame) return false;
        lastTaken = packet[3];
        Deliver(packet);
        return true;
    }

    /// <summary>An event that can't have been lost or doubled.</summary>
    internal void Deliver(byte[] packet) => arrived.Enqueue(packet);

    public void TakeAnswer(byte[] packet, long now)
    {
        if (!sender.TakeAnswer(packet, now)) return;
        isBlocked = false;
        wasAnswered = true;
        arrived.Enqueue(packet);
    }

    /// <summary>Once a frame: tells what has arrived, in order.</summary>
    public void Update()
    {
        while (arrived.TryDequeue(out byte[]? packet))
        {
            if (Sender.CodeOf(packet) == PacketCode.EventAnswer)
                answered?.Invoke(packet[1], packet[3], packet.Length > 4 ? (EventCode)packet[4] : 0);
            else received?.Invoke(new Reader(packet, start: 4));
        }
    }

    /// <summary>
    /// The other side is gone. It may begin anew, so its next packet counts, whatever its number. Ours go on: it may not
    /// know that it was given up, and would take a number that comes again for a repeat.
    /// </summary>
    public void Reset()
    {
        sender.Stop();
        waiting.Clear();
        arrived.Clear();
        freshness = new(patience);
        (isBlocked, lastTaken) = (false, -1);
    }
}
