using System.Net;

namespace Shardwake.Link;

/// <summary>Who has said hello. There is room for a few from each address; the quietest without a slot makes way.</summary>
public sealed class Hosts(Func<IPEndPoint, Route> dial)
{
    const int Most = 32, LastId = 255;

    readonly List<Host> list = [];
    int lastId;

    public Host? Find(int id) => list.Find(host => host.id == id);
    public Host? Find(IPAddress address, int process) => list.Find(host => host.process == process && host.address.Equals(address));
    public IEnumerable<Host> At(IPAddress address) => list.Where(host => host.address.Equals(address));

    /// <summary>
    /// A known one keeps all but the port where it wants to hear from us. Null if there are more at once than there can be,
    /// or one says hello again and again.
    /// </summary>
    public Host? Greet(IPAddress address, int process, int port, ControllerKind kind, int version, long now)
    {
        var host = Find(address, process);
        if (host == null)
        {
            if (!MakeWay(address, now)) return null;
            list.Add(host = new Host(NextId(), address, process, kind, version, Route.None));
        }
        if (host.lastGreeted == now) return null;
        host.lastHeard = host.lastGreeted = now;
        if (host.port == port) return host;
        host.route.close();
        host.route = dial(new IPEndPoint(address, port));
        host.port = port;
        return host;
    }

    /// <summary>One that the console's service has brought.</summary>
    public Host Bring(int id, ControllerKind kind, int version)
    {
        var host = Find(id);
        if (host == null) list.Add(host = new Host(id, IPAddress.Loopback, 0, kind, version, Route.None));
        return host;
    }

    public void Close()
    {
        foreach (var host in list) host.route.close();
        list.Clear();
    }

    /// <summary>False if everyone there was heard in this very frame: that is a flood.</summary>
    bool MakeWay(IPAddress address, long now)
    {
        var waiting = list.Where(host => !host.isConnected && !host.isOsManagedConnection);
        if (At(address).Count() >= 2 * Slots.MostAt(address)) waiting = waiting.Where(host => host.address.Equals(address));
        else if (list.Count(host => !host.isOsManagedConnection) < Most) return true;
        var quietest = waiting.MinBy(host => host.lastHeard)!;
        if (quietest.lastHeard == now) return false;
        quietest.route.close();
        return list.Remove(quietest);
    }

    int NextId()
    {
        do lastId = lastId % LastId + 1;
        while (Find(lastId) != null);
        return lastId;
    }
}
