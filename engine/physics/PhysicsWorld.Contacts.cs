/*
 * Finds the pairs that touch in a physics step, pushes their bodies apart and notes which contacts
 * began, went on or ended. Both walks rely on lists sorted by left edge and pass pairs whose boxes
 * meet to Test, which measures them again, pushes solid ones and stamps the pair with the current
 * step. CollectEnded has to come after both walks: it takes a pair with another stamp for ended.
 */
using System.Runtime.InteropServices;

namespace Shardwake.Engine;

/// <summary>Who touches whom, and how they are pushed apart.</summary>
public sealed partial class PhysicsWorld
{
    /// <summary>The overlap that a push leaves, so that what rests against something keeps touching it.</summary>
    internal const float Slack = 0.005f;

    void CollectAmongMovers()
    {
        var all = movers.all;
        for (int i = 0; i < all.Length; i++)
        {
            ref readonly var one = ref all[i];
            // The first one that starts beyond this one's right edge ends the search, as those
            // after it start no further left.
            for (int k = i + 1; k < all.Length && all[k].min.X <= one.max.X; k++)
                if (MayTouch(one, all[k])) Test(one.collider, all[k].collider);
        }
    }

    /// <summary>Walks along both lists at once; scenery is never tested against scenery.</summary>
    void CollectWithScenery()
    {
        ReadOnlySpan<ColliderList.Entry> moving = movers.all, still = scenery.all;
        for (int m = 0, s = 0; m < moving.Length && s < still.Length;)
        {
            // Whichever starts further left meets all it can in the other list and is then done,
            // so a pair comes up once: a mover from 0 to 2 finds scenery from 1 to 3 here.
            if (moving[m].min.X <= still[s].min.X)
            {
                for (int k = s; k < still.Length && still[k].min.X <= moving[m].max.X; k++)
                    if (MayTouch(moving[m], still[k])) Test(moving[m].collider, still[k].collider);
                m++;
            }
            else
            {
                for (int k = m; k < moving.Length && moving[k].min.X <= still[s].max.X; k++)
                    if (MayTouch(moving[k], still[s])) Test(moving[k].collider, still[s].collider);
                s++;
            }
        }
    }

    /// <summary>Asked thousands of times a step, so it looks only at what lies side by side in memory.</summary>
    bool MayTouch(in ColliderList.Entry a, in ColliderList.Entry b) =>
        LayersTouch(a.layer, b.layer) && a.min.Y <= b.max.Y && b.min.Y <= a.max.Y && a.min.Z <= b.max.Z && b.min.Z <= a.max.Z;

    void Test(Collider one, Collider two)
    {
        // Equal carriers mean two parts of one body, or two colliders without any.
        if (one.carrier == two.carrier || !one.started || !two.started || AreIgnored(one, two)) return;
        // an earlier push in this step may have moved them
        one.Measure();
        two.Measure();
        if (one.isEmpty || two.isEmpty) return;
        // One order for a pair, whichever way round it came: serials 7 and 3 give the key 3 << 32
        // | 7 in each step.
        if (one.serial > two.serial) (one, two) = (two, one);

        bool isTrigger = one.isTrigger || two.isTrigger;
        bool flat = !isTrigger && (one.carrier?.lockZ == true || two.carrier?.lockZ == true);
        if (!Touch(one, two, flat, out var touch)) return;
        if (!isTrigger) PushApart(one, two, touch.escape);

        ref var pair = ref CollectionsMarshal.GetValueRefOrAddDefault(touching, (long)one.serial << 32 | (uint)two.serial, out bool known);
        pair = new Pair(one, two, isTrigger, step);
        news.Add((pair, touch, !known));
    }

    static bool Touch(Collider a, Collider b, bool flat, out Touch touch)
    {
        touch = default;
        // Only a mesh can test its own triangles, so it is the one asked, and the answer is turned
        // round to a's view.
        if (b is not MeshCollider) return a.Touches(b.shape, flat, out touch);
        if (a is MeshCollider || !b.Touches(a.shape, flat, out touch)) return false;
        touch = touch.reversed;
        return true;
    }

    internal static bool AreIgnored(Collider a, Collider b) => a.ignored != null && a.ignored.Contains(b);

    /// <summary>Of two free bodies the smaller one gives way.</summary>
    static void PushApart(Collider a, Collider b, Vector3 escape)
    {
        float length = escape.Length();
        if (length <= Slack) return;
        // An overlap of 0.105 becomes a push of 0.1.
        escape *= 1 - Slack / length;
        bool aGives = a.carrier is { isKinematic: false }, bGives = b.carrier is { isKinematic: false };
        if (!aGives && !bGives) return;
        // Volumes 1 and 3 give a share of 0.75: a moves by that much of the escape, b by 0.25 of
        // it the other way.
        float share = !bGives ? 1 : !aGives ? 0 : Volume(b) / (Volume(a) + Volume(b));
        Push(a, escape * share);
        Push(b, escape * (share - 1));
    }

    static float Volume(Collider collider)
    {
        var size = collider.Box().extents;
        // The tiny addend keeps the share from becoming 0 / 0 when both boxes are flat.
        return size.X * size.Y * size.Z + 1e-9f;
    }

    static void Push(Collider collider, Vector3 step)
    {
        if (step == Vector3.Zero || collider.carrier is not { } body) return;
        if (body.lockZ) step.Z = 0;
        body.Shift(step);
    }

    void CollectEnded()
    {
        foreach (var (key, pair) in touching)
        {
            if (pair.step == step) continue;
            over.Add(key);
            news.Add((pair, default, false));
        }
        foreach (long key in over) touching.Remove(key);
        over.Clear();
    }
}
