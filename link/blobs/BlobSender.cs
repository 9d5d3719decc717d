using System.Collections;

namespace Shardwake.Link;

/// <summary>
/// Sends a file to a controller that asks for it: all packets once, then those that it still misses, until it has them all.
/// </summary>
public sealed class BlobSender
{
    const int PacketSize = 1024, GuaranteedPacketSize = 484;

    // bytes a second for all controllers together, what each leaves free for the rest, and what a packet counts
    const float Bandwidth = 3 * 1024 * 1024, Reserve = 15 * 1024, PacketCost = 1036;

    // after a hitch several frames run at once; a phone would lose most of what they send together
    const float LongestFrame = 1 / 60f;

    readonly EventChannel channel;
    readonly EventWriter events;
    readonly Func<uint, Blob?> find;
    readonly Action<ReadOnlySpan<byte>> send;
    readonly Action<string> warn;
    readonly int packetSize;

    Blob? blob;
    BitArray isSent = new(0);
    byte xferId;
    int next;
    long lastUpdate;
    bool isBusy, isSending;

    public BlobSender(
        EventChannel channel, EventWriter events, Func<uint, Blob?> find, Action<ReadOnlySpan<byte>> send, Action<string> warn)
    {
        (this.channel, this.events, this.find, this.send, this.warn) = (channel, events, find, send, warn);
        packetSize = channel.isDeliveryGuaranteed ? GuaranteedPacketSize : PacketSize;
        channel.received += Take;
    }

    /// <summary>Once a frame: as many packets as the time since the last one allows, shared by all players.</summary>
    public void Update(long now, int numPlayers)
    {
        float seconds = Math.Min((now - lastUpdate) / (float)TimeSpan.TicksPerSecond, LongestFrame);
        lastUpdate = now;
        if (!isSending || blob == null) return;
        // whoever never answers may not be at that address
        if (!channel.wasAnswered && !channel.isDeliveryGuaranteed) return;

        int budget = channel.isDeliveryGuaranteed ? 1 : (int)((Bandwidth / Math.Max(numPlayers, 1) - Reserve) * seconds / PacketCost);
        for (; next < isSent.Count && budget > 0; next++)
        {
            if (isSent[next]) continue;
            isSent[next] = true;
            SendPacket(blob, next);
            budget--;
        }
        if (next < isSent.Count) return;
        isSending = false;
        events.Send_BlobEnd(xferId, blob.bytes.Length);
    }

    public void Reset() => isBusy = isSending = false;

    void Take(Reader reader)
    {
        var code = (EventCode)reader.ReadByte();
        byte id = reader.ReadByte();
        switch (code)
        {
            case EventCode.BlobRequest: Open(id, reader.ReadUint32(), reader.isBroken); break;
            case EventCode.BlobBegin: isSending = isBusy; break;
            case EventCode.BlobResend when IsCurrent(id): Resend(reader); break;
            case EventCode.BlobDone or EventCode.BlobAbort when IsCurrent(id): Reset(); break;
        }
    }

    bool IsCurrent(byte id)
    {
        if (id != xferId) warn($"BlobXferSender: ID {id} does not match current Blob ID {xferId}");
        return id == xferId;
    }

    void Open(byte id, uint nameHash, bool isBroken)
    {
        if (isBroken) return;
        var found = find(nameHash);
        int count = BlobPackets.Count(found?.bytes.Length ?? 0, packetSize);
        if (found == null || count > BlobPackets.Most)
        {
            events.Send_BlobNotFound(id);
            return;
        }
        if (isBusy)
        {
            warn($"Open: failed for url: {found.name}; Already busy with {blob?.name}");
            return;
        }
        (blob, xferId, next, isBusy, isSending) = (found, id, 0, true, false);
        isSent = new BitArray(count);
        events.Send_BlobInfo(id, found.bytes.Length, packetSize, found.hash);
    }

    /// <summary>Only if every packet that it names exists.</summary>
    void Resend(Reader reader)
    {
        var missing = new int[reader.ReadByte()];
        foreach (ref int index in missing.AsSpan()) index = reader.ReadUint16();
        if (reader.isBroken || missing.Length == 0 || missing.Max() >= isSent.Count) return;
        foreach (int index in missing) isSent[index] = false;
        next = missing.Min();
        isSending = true;
    }

    void SendPacket(Blob blob, int index)
    {
        var data = blob.bytes.AsSpan(index * packetSize, BlobPackets.SizeOf(index, blob.bytes.Length, packetSize));
        var packet = new Writer(data.Length + 5);
        if (!channel.isDeliveryGuaranteed) packet.WriteByte((int)PacketCode.Blob);
        packet.WriteByte(xferId);
        int start = packet.length;
        packet.WriteInt16(index).WriteBytes(data);
        packet.WriteByte(BlobPackets.Sum(packet.bytes[start..]));
        if (channel.isDeliveryGuaranteed) events.Send_BlobData(packet.bytes);
        else send(packet.bytes);
    }
}
