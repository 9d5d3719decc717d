/*
 * Carries bodies and colliders through one step at a time. Step moves the bodies, updates both
 * collider lists, collects which pairs touch or have parted, and only then calls the hooks on both
 * sides, so the news is told once collecting is done.
 */
namespace Shardwake.Engine;

/// <summary>Moves the bodies, finds out who touches whom, and tells both sides.</summary>
public sealed partial class PhysicsWorld
{
    record struct Pair(Collider a, Collider b, bool isTrigger, int step);

    readonly List<Body> bodies = [];
    readonly ColliderList movers = new(), scenery = new();
    readonly Dictionary<long, Pair> touching = [];
    readonly List<(Pair pair, Touch touch, bool isNew)> news = [];
    readonly List<long> over = [];
    readonly int[] touchedLayers = [.. Enumerable.Repeat(Physics.AllLayers, 32)];
    int step;

    internal void Enlist(Body body)
    {
        if (body.listed) return;
        body.listed = true;
        bodies.Add(body);
    }

    internal void Enlist(Collider collider)
    {
        // Measured even if already listed, so enlisting again refreshes a collider without adding
        // it twice.
        collider.Measure();
        if (collider.listed) return;
        collider.listed = true;
        (collider.carrier == null ? scenery : movers).Add(collider);
    }

    internal void Step()
    {
        step++;
        foreach (var body in bodies) body.Advance();
        // The flag takes the value of running: a stopped body leaves the list unlisted, so Enlist
        // can add it again.
        bodies.RemoveAll(static body => !(body.listed = body.running));
        scenery.Update(false, movers);
        movers.Update(true, scenery);
        CollectAmongMovers();
        CollectWithScenery();
        CollectEnded();
        foreach (var (pair, touch, isNew) in news)
        {
            if (isNew) Tell(pair, touch, pair.isTrigger ? Hook.TriggerEntered : Hook.ContactEntered);
            // A pair stamped with this step still touches; any other stamp means it has parted. A
            // new pair that touches hears Entered, then Stays, in the same step.
            if (pair.step == step) Tell(pair, touch, pair.isTrigger ? Hook.TriggerStays : Hook.ContactStays);
            else Tell(pair, touch, pair.isTrigger ? Hook.TriggerLeft : Hook.ContactLeft);
        }
        news.Clear();
    }

    static void Tell(Pair pair, Touch touch, Hook hook)
    {
        Tell(hook, new Contact(pair.a, pair.b, touch.point, touch.normal));
        Tell(hook, new Contact(pair.b, pair.a, touch.point, -touch.normal));
    }

    static void Tell(Hook hook, in Contact contact)
    {
        var own = contact.own.owner;
        Tell(own, hook, contact);
        // The carrier's object hears of it too, unless it is the collider's own, which would be
        // told twice.
        if (contact.own.carrier is { } body && body.owner != own) Tell(body.owner, hook, contact);
    }

    static void Tell(SceneObject receiver, Hook hook, in Contact contact)
    {
        for (int i = 0; i < receiver.components.Count; i++)
            if (receiver.components[i].running) receiver.components[i].Call(hook, contact);
    }

    internal void SetLayersTouch(int a, int b, bool touch)
    {
        // Both entries change, so LayersTouch answers alike either way round: for 3 and 5, bit 5
        // of entry 3 and bit 3 of entry 5.
        touchedLayers[a] = touch ? touchedLayers[a] | 1 << b : touchedLayers[a] & ~(1 << b);
        touchedLayers[b] = touch ? touchedLayers[b] | 1 << a : touchedLayers[b] & ~(1 << a);
    }

    internal bool LayersTouch(int a, int b) => (touchedLayers[a] & 1 << b) != 0;

    internal void Ignore(Collider a, Collider b)
    {
        (a.ignored ??= []).Add(b);
        (b.ignored ??= []).Add(a);
    }
}
