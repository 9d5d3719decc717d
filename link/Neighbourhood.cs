using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;

namespace Shardwake.Link;

/// <summary>Knows which addresses are in this computer's own networks. Nobody else is heard.</summary>
sealed class Neighbourhood
{
    const long TimeToLook = TimeSpan.TicksPerSecond * 5;

    (uint address, uint mask)[] networks = [];
    long nextLook;

    /// <summary>The address as its four bytes stand in memory.</summary>
    public bool Has(uint address, long now)
    {
        if ((byte)address == 127) return true;
        if (now >= nextLook) Look(now);
        foreach (var (own, mask) in networks)
            if (((own ^ address) & mask) == 0) return true;
        return false;
    }

    /// <summary>Networks come and go while the game runs.</summary>
    void Look(long now)
    {
        nextLook = now + TimeToLook;
        try
        {
            networks = [.. NetworkInterface.GetAllNetworkInterfaces()
                .Where(device => device.OperationalStatus != OperationalStatus.Down)
                .SelectMany(device => device.GetIPProperties().UnicastAddresses)
                .Where(own => own.Address.AddressFamily == AddressFamily.InterNetwork)
                .Select(own => (Number(own.Address), Number(own.IPv4Mask)))];
        }
        catch (NetworkInformationException)
        {
            // those of the last look will do
        }
    }

    static uint Number(IPAddress address) => BitConverter.ToUInt32(address.GetAddressBytes());
}
