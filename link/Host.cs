using System.Net;

namespace Shardwake.Link;

/// <summary>A controller or phone as the network knows it: one app on one device. Restarted, it is another.</summary>
public sealed class Host(int id, IPAddress address, int process, ControllerKind kind, int version, Route route)
{
    /// <summary>From here on hosts belong to the console's own service, which delivers everything.</summary>
    public const int FirstOfService = 256;

    public readonly int id = id, process = process, version = version;
    public readonly IPAddress address = address;
    public readonly ControllerKind kind = kind;

    public Route route = route;
    public int port;

    public bool isOsManagedConnection => id >= FirstOfService;

    /// <summary>The slot that it has or last had, and all that it and the game exchange. It has neither before it joins.</summary>
    public Slot? slot { get; internal set; }
    public Controller? controller { get; internal set; }

    public bool isConnected => slot is { isConnected: true } && slot.host == this;

    /// <summary>It has said goodbye. Whoever only falls silent is lost.</summary>
    public bool hasLeft { get; internal set; }

    public long lastHeard { get; internal set; }
    internal long lastAsked, lastGreeted;

    /// <summary>Whom the console's service has signed in on it.</summary>
    public PlayerIdentity? identity { get; set; }
}
