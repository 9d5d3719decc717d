namespace Shardwake.Link;

/// <summary>
/// Gives up controllers that have died. One that says nothing for a while is told the state of the game, which it must
/// acknowledge; if it still says nothing, it has left.
/// </summary>
public sealed class Silence(Slots slots)
{
    const long Patience = TimeSpan.TicksPerSecond;

    /// <summary>For developers who stop a controller to look into it.</summary>
    public bool isAllowed;

    public void Check(ConsoleState state, long now)
    {
        if (isAllowed) return;
        foreach (var host in slots.connected.Select(slot => slot.host!).Where(host => !host.isOsManagedConnection).ToArray())
        {
            if (now - host.lastHeard <= Patience) continue;
            if (host.lastAsked <= host.lastHeard)
            {
                host.lastAsked = now;
                host.controller!.events.Send_StateOfConsole(state);
            }
            else if (now - host.lastAsked > Patience) slots.Leave(host);
        }
    }
}
