using System.Collections;

namespace Shardwake.Engine;

/// <summary>A behaviour on an object. Override the hooks you need; only those are called.</summary>
public abstract partial class Component
{
    bool enabledFlag = true;

    internal HookTable hooks = null!;
    internal int serial;

    /// <summary>What is switched on during a run of hooks waits for the next one, as new components do: it must not
    /// see the press that another has just answered.</summary>
    internal int wokeInRun;
    internal bool created, running, started, queued;

    /// <summary>The object that carries this component.</summary>
    public SceneObject owner { get; internal set; } = null!;

    public bool enabled
    {
        get => enabledFlag;
        set
        {
            if (enabledFlag == value) return;
            enabledFlag = value;
            if (created) Refresh();
        }
    }

    /// <summary>False once its object has been destroyed or returned to the pool.</summary>
    public bool alive => owner is { alive: true };

    /// <summary>Once, when the object is first active; in a new scene for all objects before anything else.</summary>
    protected internal virtual void OnCreated() { }
    /// <summary>On every activation, inside the call that caused it.</summary>
    protected internal virtual void OnEnabled() { }
    /// <summary>On every deactivation, inside the call, and before destruction.</summary>
    protected internal virtual void OnDisabled() { }
    /// <summary>Once, before the first physics step or frame.</summary>
    protected internal virtual void OnStarted() { }
    /// <summary>One step of 1/60 s in each frame that time is running.</summary>
    protected internal virtual void OnPhysicsStep() { }
    /// <summary>Every frame, also while paused (then <see cref="Time.delta"/> is 0).</summary>
    protected internal virtual void OnFrame() { }
    /// <summary>After all frames and routines.</summary>
    protected internal virtual void OnLateFrame() { }
    /// <summary>The pool has just made this object. The caller writes its fields after this.</summary>
    protected internal virtual void OnSpawned() { }
    protected internal virtual void OnDespawned() { }
    protected internal virtual void OnDestroyed() { }

    protected internal virtual void OnTriggerEntered(Contact contact) { }
    /// <summary>Each physics step from the one of the entry on.</summary>
    protected internal virtual void OnTriggerStays(Contact contact) { }
    protected internal virtual void OnTriggerLeft(Contact contact) { }
    protected internal virtual void OnContactEntered(Contact contact) { }
    protected internal virtual void OnContactStays(Contact contact) { }
    protected internal virtual void OnContactLeft(Contact contact) { }

    /// <summary>False keeps a component out of the world: a second singleton.</summary>
    internal virtual bool Register() => true;
    internal virtual void Unregister() { }

    /// <summary>Runs its first stretch now, then one a frame, until it ends or its object is switched off.</summary>
    public Routine StartRoutine(IEnumerator steps) => World.current.routines.Start(this, steps);

    public void StopRoutines() => World.current.routines.StopAll(owner, this);

    /// <summary>Brings <see cref="running"/> in line with the switches, and tells the component.</summary>
    internal void Refresh()
    {
        bool should = enabledFlag && owner.alive && owner.activeInWorld;
        if (should == running) return;
        running = should;
        if (should)
        {
            wokeInRun = World.current.hookRuns;
            Call(Hook.Enabled);
            if (running && !started && !queued) World.current.QueueStart(this);
        }
        else
        {
            Call(Hook.Disabled);
        }
    }
}
