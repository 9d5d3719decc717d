using System.Net;

namespace Shardwake.Link;

/// <summary>Who sits where. An app that comes back finds its old slot, unless someone else has got it.</summary>
public sealed class Slots
{
    public const int Count = 8;
    const int MostAtOneAddress = 2;

    readonly Slot[] slots = [.. Enumerable.Range(0, Count).Select(number => new Slot(number))];
    readonly Func<Host, Controller> introduce;

    public Slots(Func<Host, Controller> introduce) => this.introduce = introduce;

    /// <summary>Slots won and lost, in the order in which it happened, for the game to take.</summary>
    public readonly Queue<SlotChange> changes = new();

    /// <summary>Others get this one last: whoever had it may come back.</summary>
    public int reserved = -1;

    public Slot this[int number] => slots[number];

    public IEnumerable<Slot> connected => slots.Where(slot => slot.isConnected);

    /// <summary>Tools and tests on this computer may fill all.</summary>
    public static int MostAt(IPAddress address) => IPAddress.IsLoopback(address) ? Count : MostAtOneAddress;

    public bool HasRoomFor(IPAddress address) => Quietest(address) != null || Free() != null;

    /// <summary>One too many from an address takes the place of the quietest there: most likely the same app before its restart.</summary>
    public bool Join(Host host)
    {
        if (!host.isConnected && Quietest(host.address) is { } place)
        {
            Leave(place.host!);
            Connect(host, place);
        }
        return Return(host);
    }

    /// <summary>For one who was here before. Nobody has to go for it.</summary>
    public bool Return(Host host)
    {
        if (host.isConnected) return true;
        if (Quietest(host.address) != null || (host.slot?.host == host ? host.slot : Free()) is not { } place) return false;
        Connect(host, place);
        return true;
    }

    public void Leave(Host host)
    {
        if (!host.isConnected) return;
        host.slot!.isConnected = false;
        host.controller!.Reset();
        changes.Enqueue(new SlotChange(host.slot, host.controller, false));
    }

    void Connect(Host host, Slot place)
    {
        host.controller ??= introduce(host);
        (host.slot, place.host, place.isConnected, host.hasLeft) = (place, host, true, false);
        changes.Enqueue(new SlotChange(place, host.controller, true));
    }

    /// <summary>One that nobody has had, else the last that somebody has left.</summary>
    Slot? Free() => Array.Find(slots, slot => slot.host == null)
        ?? Array.FindLast(slots, slot => !slot.isConnected && slot.number != reserved) ?? Array.Find(slots, slot => !slot.isConnected);

    /// <summary>The slot to give up when an address has all that it may have.</summary>
    Slot? Quietest(IPAddress address)
    {
        var neighbours = connected.Where(slot => slot.host!.address.Equals(address)).ToArray();
        return neighbours.Length < MostAt(address) ? null : neighbours.MinBy(slot => slot.host!.lastHeard);
    }
}
