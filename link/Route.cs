using System.Net;
using System.Net.Sockets;

namespace Shardwake.Link;

/// <summary>The way to one controller: how to send to it, and the address by which it knows us.</summary>
public sealed record Route(Action<ReadOnlySpan<byte>> send, Func<IPAddress> ownAddress, Action close)
{
    /// <summary>For controllers that something else brings here, and that nothing is sent to.</summary>
    public static readonly Route None = new(_ => { }, () => IPAddress.Loopback, () => { });

    /// <summary>Each controller gets a socket of its own; nothing leaves from the port where all arrive.</summary>
    public static Route To(IPEndPoint target, Action<string> warn)
    {
        var socket = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
        return new(Send, () => AddressFacing(target, warn), socket.Dispose);

        void Send(ReadOnlySpan<byte> packet)
        {
            try
            {
                socket.SendTo(packet, target);
            }
            catch (SocketException failure)
            {
                warn($"Failed on ServerTrySend ({target}): {failure.Message}");
            }
        }
    }

    /// <summary>The first address of a computer's name is often its loopback, where nobody finds it. Asking so sends nothing.</summary>
    static IPAddress AddressFacing(IPEndPoint target, Action<string> warn)
    {
        try
        {
            using var probe = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
            probe.Connect(target);
            return ((IPEndPoint)probe.LocalEndPoint!).Address;
        }
        catch (SocketException failure)
        {
            warn($"No own address faces the controller at {target}: {failure.Message}");
            return IPAddress.Loopback;
        }
    }
}
