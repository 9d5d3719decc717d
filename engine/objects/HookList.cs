/*
 * Keeps the components that override one hook sorted by order number and then serial, so that Run
 * calls them in turn. Dead members are only noted in the loop and removed after it, so that no
 * removal shifts the indices under it.
 */
namespace Shardwake.Engine;

/// <summary>The components that take part in one per-frame hook, in their order of acting.</summary>
sealed class HookList(Hook hook)
{
    readonly List<Component> members = [];
    bool hasDead;

    /// <summary>If it overrides the hook.</summary>
    public void Add(Component component)
    {
        if (!component.hooks.Has(hook)) return;
        // Steps back only past greater members: among orders 0, 0, 5 a new 0 with the highest
        // serial lands at index 2.
        int at = members.Count;
        while (at > 0 && Compare(members[at - 1], component) > 0) at--;
        members.Insert(at, component);
    }

    public void Run(int run)
    {
        int count = members.Count;
        for (int i = 0; i < count; i++)
        {
            var member = members[i];
            if (member.running && member.wokeInRun != run) member.Call(hook);
            else if (!member.alive) hasDead = true;
        }
        if (!hasDead) return;
        members.RemoveAll(m => !m.alive);
        hasDead = false;
    }

    public static int Compare(Component a, Component b)
    {
        int byOrder = a.hooks.order.CompareTo(b.hooks.order);
        return byOrder != 0 ? byOrder : a.serial.CompareTo(b.serial);
    }
}
