namespace Shardwake.Link;

/// <summary>All that the game says to one controller, a line an event. Each returns the number that its answer will name.</summary>
public sealed partial class EventWriter(EventChannel channel)
{
    readonly Writer writer = new(Sender.MaxPayload);

    public bool isDeliveryGuaranteed => channel.isDeliveryGuaranteed;

    // the first byte is left for the event's number
    Writer Say(EventCode code) => writer.Seek(1).WriteByte((int)code);
    int Send(Writer frame) => channel.Enqueue(frame.bytes);
    int Send(EventCode code, params ReadOnlySpan<byte> payload) => Send(Say(code).WriteBytes(payload));

    /// <summary>Only the newest of these counts. They come by the dozen while someone drags a slider, or comes and goes all the time.</summary>
    int SendNewest(int key, Writer frame) => channel.Enqueue(frame.bytes, key);

    public int Send_ChangeAudioVolume(VolumeKind kind, byte level) =>
        SendNewest(2, Say(EventCode.ChangeAudioVolume).WriteByte((int)kind).WriteByte(level));
    public int Send_ChangeAllAudioVolumes(ReadOnlySpan<byte> levels) =>
        SendNewest(1, Say(EventCode.ChangeAudioVolume).WriteByte((int)VolumeKind.All).WriteBytes(levels));
    public int Send_ChangeBrightness(byte level) => SendNewest(1, Say(EventCode.ChangeLEDBrightnessLevel).WriteByte(level));
    public int Send_LanguageInfo(string? languages) => Send(Say(EventCode.LanguageInfo).WriteString(languages));
    public int Send_GameMenuActivity(GameMenuAction action) => Send(EventCode.GameMenuActivity, (byte)action);

    public int Send_BlobRequest(byte id, uint nameHash, BlobNamespace space) =>
        Send(Say(EventCode.BlobRequest).WriteByte(id).WriteUint32(nameHash).WriteByte((int)space));
    public int Send_BlobInfo(byte id, int length, int bytesPerPacket, uint contentHash) =>
        Send(Say(EventCode.BlobInfo).WriteByte(id).WriteInt32(length).WriteInt16(bytesPerPacket).WriteUint32(contentHash));
    public int Send_BlobBegin(byte id) => Send(EventCode.BlobBegin, id);
    public int Send_BlobData(ReadOnlySpan<byte> data) => Send(EventCode.BlobData, data);
    public int Send_BlobEnd(byte id, int length) => Send(Say(EventCode.BlobEnd).WriteByte(id).WriteInt32(length));
    public int Send_BlobDone(byte id) => Send(EventCode.BlobDone, id);
    public int Send_BlobNotFound(byte id) => Send(EventCode.BlobNotFound, id);

    /// <summary>Names the first 255; the others are asked for after those.</summary>
    public int Send_BlobResend(byte id, IReadOnlyCollection<int> missing)
    {
        int count = Math.Min(missing.Count, byte.MaxValue);
        var frame = Say(EventCode.BlobResend).WriteByte(id).WriteByte(count);
        foreach (int index in missing.Take(count)) frame.WriteInt16(index);
        return Send(frame);
    }
}
