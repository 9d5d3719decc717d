namespace Shardwake;

/// <summary>Datagrams that no controller sends, most of them nearly right: true codes, hosts and events before bytes of any kind.</summary>
public sealed class Noise(int seed)
{
    const int Longest = 1500, LastHost = 12;

    readonly Random random = new(seed);

    public byte[] Next()
    {
        byte[] packet = new byte[random.Next(4) == 0 ? random.Next(Longest + 1) : random.Next(40)];
        random.NextBytes(packet);
        if (packet.Length < 5 || random.Next(8) == 0) return packet;
        packet[0] = (byte)(random.Next((int)PacketCode.PositionAnswer + 1) | random.Next(2) * Sender.AnswerWanted);
        packet[2] = (byte)random.Next(LastHost);
        if (packet[0] < (byte)PacketCode.Blob) (packet[1], packet[2]) = ((byte)random.Next(3), 0);
        else if (random.Next(2) == 0) packet[4] = (byte)random.Next((int)EventCode.BlobRequest, (int)EventCode.BlobData + 1);
        return packet;
    }
}
