/*
 * Leads from a Hook to the method a component overrides, with one overload for hooks without
 * arguments and one for those that carry a contact. Both ask the component's HookTable first, then
 * run the method inside a try and hand an exception to Report, so that the caller goes on.
 */
namespace Shardwake.Engine;

/// <summary>Calls the hooks. A failing one is logged and ends that call alone.</summary>
public abstract partial class Component
{
    internal void Call(Hook hook)
    {
        // The table must be set before the first call.
        if (!hooks.Has(hook)) return;
        try
        {
            // A contact hook passed here matches no case and does nothing.
            switch (hook)
            {
                case Hook.Created: OnCreated(); break;
                case Hook.Enabled: OnEnabled(); break;
                case Hook.Disabled: OnDisabled(); break;
                case Hook.Started: OnStarted(); break;
                case Hook.PhysicsStep: OnPhysicsStep(); break;
                case Hook.Frame: OnFrame(); break;
                case Hook.LateFrame: OnLateFrame(); break;
                case Hook.Spawned: OnSpawned(); break;
                case Hook.Despawned: OnDespawned(); break;
                case Hook.Destroyed: OnDestroyed(); break;
            }
        }
        catch (Exception failure)
        {
            // Refresh counts on this: even if OnEnabled throws, it goes on to queue the start.
            Report(hook.ToString(), failure);
        }
    }

    internal void Call(Hook hook, in Contact contact)
    {
        if (!hooks.Has(hook)) return;
        try
        {
            switch (hook)
            {
                case Hook.TriggerEntered: OnTriggerEntered(contact); break;
                case Hook.TriggerStays: OnTriggerStays(contact); break;
                case Hook.TriggerLeft: OnTriggerLeft(contact); break;
                case Hook.ContactEntered: OnContactEntered(contact); break;
                case Hook.ContactStays: OnContactStays(contact); break;
                case Hook.ContactLeft: OnContactLeft(contact); break;
            }
        }
        catch (Exception failure)
        {
            Report(hook.ToString(), failure);
        }
    }

    /// <summary>
    /// Needs the owner, whose path begins the message.
    /// </summary>
    internal void Report(string call, Exception failure) => Log.Error($"{owner.path}: {GetType().Name}, {call}: {failure}");
}
