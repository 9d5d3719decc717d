/*
 * Reads by reflection which hooks a component type overrides, its order number and its needed
 * members, and keeps the result per type, so that Has is a single bit test.
 */
using System.Reflection;

namespace Shardwake.Engine;

/// <summary>
/// Each name needs a method "On" plus that name on Component. The value is a bit position in a
/// uint, which has room for 32.
/// </summary>
enum Hook
{
    Created, Enabled, Disabled, Started, PhysicsStep, Frame, LateFrame, Spawned, Despawned, Destroyed,
    TriggerEntered, TriggerStays, TriggerLeft, ContactEntered, ContactStays, ContactLeft,
}

/// <summary>Which hooks a component type overrides, found out once, so that only those are called.</summary>
sealed class HookTable
{
    static readonly System.Collections.Concurrent.ConcurrentDictionary<Type, HookTable> tables = new();

    readonly uint overridden;
    public readonly int order;
    public readonly MemberInfo[] needed;

    HookTable(Type type)
    {
        foreach (var hook in Enum.GetValues<Hook>())
        {
            var method = type.GetMethod("On" + hook, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)!;
            // An overridden OnFrame sets bit 5, so 32 is added; an override inherited from a class
            // in between counts too.
            if (method.DeclaringType != typeof(Component)) overridden |= 1u << (int)hook;
        }
        order = type.GetCustomAttribute<OrderAttribute>()?.number ?? 0;
        needed = [.. type.GetMembers(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(m => m.IsDefined(typeof(NeededAttribute)))];
    }

    public static HookTable Of(Type type) => tables.GetOrAdd(type, t => new HookTable(t));

    public bool Has(Hook hook) => (overridden & (1u << (int)hook)) != 0;
}
