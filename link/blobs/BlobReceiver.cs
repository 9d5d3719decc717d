namespace Shardwake.Link;

/// <summary>Fetches a file from a controller. Its packets come in any order; what is missing at the end is asked for again.</summary>
public sealed class BlobReceiver
{
    const int MostBytes = 32 << 20;

    readonly EventWriter events;
    readonly Func<byte> nextId;

    // what was announced costs nothing until it comes
    readonly Dictionary<int, byte[]> packets = [];

    Action<byte[]?>? done;
    byte xferId;
    uint contentHash;
    int length, packetSize;

    public bool isBusy { get; private set; }

    /// <summary>Numbers of transfers are shared by all controllers: nothing else tells their packets apart.</summary>
    public BlobReceiver(EventChannel channel, EventWriter events, Func<byte> nextId)
    {
        (this.events, this.nextId) = (events, nextId);
        channel.received += Take;
    }

    /// <summary>False while another is under way. Without success the file is null.</summary>
    public bool RequestBlob(uint nameHash, Action<byte[]?> done)
    {
        if (isBusy) return false;
        (isBusy, xferId, packetSize, this.done) = (true, nextId(), 0, done);
        packets.Clear();
        events.Send_BlobRequest(xferId, nameHash, BlobNamespace.Game);
        return true;
    }

    public void Reset() => Close(null);

    /// <summary>A packet from its place on. What can't be kept is dropped and asked for again.</summary>
    public void TakePacket(byte id, ReadOnlySpan<byte> packet)
    {
        if (!isBusy || id != xferId || packetSize == 0 || packet.Length <= BlobPackets.PlaceLength) return;
        int place = new Reader(packet).ReadUint16(), index = place & BlobPackets.FinalMark - 1;
        bool isFinal = (place & BlobPackets.FinalMark) != 0;
        int sizeOfRest = packet.Length - BlobPackets.PlaceLength - BlobPackets.SumLength;
        int size = isFinal ? sizeOfRest : BlobPackets.SizeOf(index, length, packetSize);
        if (size < 0 || size > Math.Min(sizeOfRest, packetSize) || (long)index * packetSize + size > MostBytes) return;

        int end = BlobPackets.PlaceLength + size;
        if (BlobPackets.Sum(packet[..end]) != packet[end]) return;
        packets[index] = packet[BlobPackets.PlaceLength..end].ToArray();
        if (isFinal) length = index * packetSize + size;
    }

    void Take(Reader reader)
    {
        var code = (EventCode)reader.ReadByte();
        byte id = reader.ReadByte();
        if (reader.isBroken || !isBusy || id != xferId) return;
        switch (code)
        {
            case EventCode.BlobInfo: Begin(reader.ReadInt32(), reader.ReadInt16(), reader.ReadUint32(), reader.isBroken); break;
            case EventCode.BlobResize when packetSize > 0: Resize(reader.ReadInt32()); break;
            case EventCode.BlobData: TakePacket(id, reader.rest); break;
            case EventCode.BlobEnd when packetSize > 0: End(reader.ReadInt32(), reader.isBroken); break;
            case EventCode.BlobNotFound: Close(null); break;
        }
    }

    void Begin(int length, int packetSize, uint contentHash, bool isBroken)
    {
        if (isBroken || packetSize < 1 || !Fits(length, packetSize))
        {
            Close(null);
            return;
        }
        (this.length, this.packetSize, this.contentHash) = (length, packetSize, contentHash);
        packets.Clear();
        events.Send_BlobBegin(xferId);
    }

    static bool Fits(int length, int packetSize) =>
        length is >= 0 and <= MostBytes && BlobPackets.Count(length, packetSize) <= BlobPackets.Most;

    void Resize(int newLength)
    {
        if (Fits(newLength, packetSize)) length = newLength;
        else Close(null);
    }

    void End(int finalLength, bool isBroken)
    {
        if (isBroken) return;
        if (finalLength < 0 || BlobPackets.Count(finalLength, packetSize) > BlobPackets.Count(length, packetSize))
        {
            Finish(null);
            return;
        }
        length = finalLength;
        int[] missing = [.. Enumerable.Range(0, BlobPackets.Count(length, packetSize)).Where(IsMissing)];
        if (missing.Length > 0) events.Send_BlobResend(xferId, missing);
        else Finish(Join());
    }

    /// <summary>Also if it came when the file was thought to end in it.</summary>
    bool IsMissing(int index) =>
        !packets.TryGetValue(index, out var packet) || packet.Length < BlobPackets.SizeOf(index, length, packetSize);

    /// <summary>Null if it isn't what was announced.</summary>
    byte[]? Join()
    {
        byte[] whole = new byte[length];
        for (int start = 0; start < length; start += packetSize)
            packets[start / packetSize].AsSpan(0, Math.Min(packetSize, length - start)).CopyTo(whole.AsSpan(start));
        return contentHash == 0 || contentHash == Names.Hash(whole) ? whole : null;
    }

    void Finish(byte[]? whole)
    {
        events.Send_BlobDone(xferId);
        Close(whole);
    }

    void Close(byte[]? whole)
    {
        if (!isBusy) return;
        isBusy = false;
        packets.Clear();
        done?.Invoke(whole);
    }
}
