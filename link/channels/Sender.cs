namespace Shardwake.Link;

/// <summary>
/// Brings one packet at a time to the other side: it repeats it after growing random pauses until it is answered. Each
/// packet begins with its code, a running number and who sends it.
/// </summary>
public sealed class Sender(PacketCode code, int hostId, bool isGuaranteed, Action<ReadOnlySpan<byte>> send)
{
    public const int MaxPayload = 1021, HeaderLength = 3;

    /// <summary>Joined to the code of a packet that asks for an answer.</summary>
    public const byte AnswerWanted = 0x20;

    const int ShortestPause = 100_000, LongestPause = 333_333, MostCollisions = 2;

    /// <summary>After the last number that it has heard, the other side takes at least the next so many for new ones, and may take later ones for old.</summary>
    const int MostAhead = 50;

    readonly byte[] packet = new byte[HeaderLength + MaxPayload];
    readonly long[] stampedAt = new long[256];
    readonly RecentFigures latency = new(5, 40);

    byte nextId, answeredId;
    int length, collisions;
    bool isRepeating, wasAnswered;
    long repeatedSince, nextRepeat;

    bool isFarAhead => (byte)(nextId - answeredId) > MostAhead;

    public static PacketCode CodeOf(ReadOnlySpan<byte> packet) => (PacketCode)(packet[0] & ~AnswerWanted);

    /// <summary>Takes the place of whatever was under way.</summary>
    public void Send(ReadOnlySpan<byte> payload, long now)
    {
        isRepeating = false;
        Load(payload);
        Transmit(!isGuaranteed, now);
    }

    /// <summary>
    /// For a state of which only the latest counts: once when it has changed, and then, offered again, until it is answered.
    /// Its last bytes may change all the time without making it another.
    /// </summary>
    public void Offer(ReadOnlySpan<byte> payload, long now, int endToIgnore = 0)
    {
        var old = packet.AsSpan(0, length);
        bool isSame = length == HeaderLength + payload.Length
            && old[HeaderLength..^endToIgnore].SequenceEqual(payload[..^endToIgnore]);
        if (isSame)
        {
            Repeat(now);
            return;
        }
        Load(payload);
        Transmit(isAnswerWanted: false, now);
    }

    /// <summary>Once a frame. A repeat that is held back uses up its number, too: so the other side never takes later ones for old.</summary>
    public void Repeat(long now)
    {
        if (length > 0 && !isGuaranteed && !(isRepeating && wasAnswered)) Transmit(isAnswerWanted: true, now);
    }

    /// <summary>Whether this is the first answer to what is under way. It names the number of a packet and the first byte in it.</summary>
    public bool TakeAnswer(ReadOnlySpan<byte> answer, long now)
    {
        if (answer.Length <= HeaderLength) return false;
        long sentAt = stampedAt[answer[1]];
        latency.AddNewSample((now - sentAt) / 2);
        answeredId = answer[1];
        if (isFarAhead) nextId = (byte)(answeredId + 1);
        if (!isRepeating || wasAnswered || sentAt < repeatedSince || answer[HeaderLength] != packet[HeaderLength]) return false;
        return wasAnswered = true;
    }

    /// <summary>Forgets what is under way.</summary>
    public void Stop() => (length, isRepeating) = (0, false);

    void Load(ReadOnlySpan<byte> payload)
    {
        payload.CopyTo(packet.AsSpan(HeaderLength));
        length = HeaderLength + payload.Length;
    }

    void Transmit(bool isAnswerWanted, long now)
    {
        packet[0] = (byte)((int)code | (isAnswerWanted ? AnswerWanted : 0));
        packet[1] = nextId++;
        // Nobody has answered for long. Either our packets were lost, and the other side waits for a number soon after the last
        // answer, or only its answers were, and it waits for the next one. Nobody can tell, so each case gets half of the packets.
        if (isAnswerWanted && isFarAhead && Random.Shared.Next(2) == 0) packet[1] = (byte)(answeredId + Random.Shared.Next(1, MostAhead));
        packet[2] = (byte)hostId;
        stampedAt[packet[1]] = now;
        if (isAnswerWanted && !isRepeating) (repeatedSince, nextRepeat, wasAnswered, collisions) = (now, 0, false, 0);
        isRepeating = isAnswerWanted;
        if (isRepeating && !IsDue(now)) return;
        send(packet.AsSpan(0, length));
    }

    bool IsDue(long now)
    {
        if (now < nextRepeat) return false;
        int pause = (int)Math.Clamp(2 * latency.avg, ShortestPause, LongestPause);
        nextRepeat = now + (long)((Random.Shared.Next(1 << collisions) + 0.5f) * pause);
        collisions = Math.Min(collisions + 1, MostCollisions);
        return true;
    }
}
