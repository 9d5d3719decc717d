using System.Net;
using System.Net.Sockets;

namespace Shardwake.Link;

/// <summary>
/// The port where controllers arrive, and the only thread of the link. It does nothing but keep what comes, because an
/// unread port holds less than a load takes, and turns away strangers and floods before they cost anything.
/// </summary>
public sealed class Inbox : IDisposable
{
    const int MostAtOnce = 512, MostFromOne = 100, Longest = 1100, LongestPossible = 1 << 16, BufferSize = 1 << 20;

    /// <summary>In microseconds. Not every system wakes who waits when the port is closed.</summary>
    const int LongestWait = 100_000;

    readonly Socket socket;
    readonly Neighbourhood neighbourhood = new();
    readonly Lock gate = new();
    readonly Dictionary<uint, int> countBySender = [];
    List<Datagram> kept = [], taken = [];
    volatile bool isClosed;

    Inbox(Socket socket)
    {
        this.socket = socket;
        new Thread(Listen) { IsBackground = true, Name = "Controllers" }.Start();
    }

    /// <summary>Null, and a warning, if another program has the port. It is never shared: each would get half.</summary>
    public static Inbox? Open(int port, Action<string> warn)
    {
        var socket = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp) { Blocking = false, ReceiveBufferSize = BufferSize };
        try
        {
            socket.Bind(new IPEndPoint(IPAddress.Any, port));
            return new Inbox(socket);
        }
        catch (SocketException failure)
        {
            socket.Dispose();
            warn($"Controllers can't connect, port {port} isn't free: {failure.Message}");
            return null;
        }
    }

    public int port => ((IPEndPoint)socket.LocalEndPoint!).Port;

    /// <summary>All that came since the last time, in order. Good until the next time.</summary>
    public IReadOnlyList<Datagram> Take()
    {
        lock (gate)
        {
            taken.Clear();
            (kept, taken) = (taken, kept);
            countBySender.Clear();
            return taken;
        }
    }

    public void Dispose()
    {
        isClosed = true;
        socket.Dispose();
    }

    void Listen()
    {
        // what doesn't fit would arrive cut, without a word
        byte[] buffer = new byte[LongestPossible];
        var sender = new SocketAddress(AddressFamily.InterNetwork);
        while (!isClosed)
        {
            try
            {
                if (!socket.Poll(LongestWait, SelectMode.SelectRead)) continue;
                int length = socket.ReceiveFrom(buffer, SocketFlags.None, sender);
                uint from = BitConverter.ToUInt32(sender.Buffer.Span[4..8]);
                if (length is > 0 and <= Longest && neighbourhood.Has(from, LinkClock.now)) Keep(from, buffer.AsSpan(0, length));
            }
            catch (Exception failure) when (failure is SocketException or ObjectDisposedException)
            {
                // the network may come back; only closing ends this
                if (!isClosed) Thread.Sleep(10);
            }
        }
    }

    void Keep(uint from, ReadOnlySpan<byte> bytes)
    {
        lock (gate)
        {
            int count = countBySender.GetValueOrDefault(from);
            if (count >= MostFromOne || kept.Count >= MostAtOnce) return;
            countBySender[from] = count + 1;
            kept.Add(new Datagram(new IPAddress(from), bytes.ToArray(), LinkClock.now));
        }
    }
}
