namespace Shardwake.Engine;

/// <summary>Colliders with the boxes around them, sorted along x: neighbours in the world are neighbours in the list.</summary>
sealed class ColliderList
{
    public struct Entry
    {
        public Vector3 min, max;
        public int layer, shapeCount;
        public Collider collider;
    }

    Entry[] entries = new Entry[64];
    int count;

    public ReadOnlySpan<Entry> all => entries.AsSpan(0, count);

    public void Add(Collider collider)
    {
        if (count == entries.Length) Array.Resize(ref entries, count * 2);
        entries[count] = Enclose(collider);
        entries[count++].layer = collider.owner.layer;
        Settle(count - 1);
    }

    /// <summary>Measures all anew; those that gained or lost their body go to the other list.</summary>
    public void Update(bool carried, ColliderList others)
    {
        int kept = 0;
        for (int i = 0; i < count; i++)
        {
            var collider = entries[i].collider;
            if (!collider.running)
            {
                collider.listed = false;
                continue;
            }
            collider.Measure();
            if (collider.carrier != null != carried)
            {
                others.Add(collider);
                continue;
            }
            if (entries[i].shapeCount != collider.shapeCount) entries[kept] = Enclose(collider);
            else if (kept != i) entries[kept] = entries[i];
            entries[kept++].layer = collider.owner.layer;
        }
        Array.Clear(entries, kept, count - kept);
        count = kept;
        // little changes from step to step, so most are in their place already
        for (int i = 1; i < count; i++) Settle(i);
    }

    static Entry Enclose(Collider collider)
    {
        var box = collider.Box();
        // one that is nowhere must not upset the order of the others
        if (float.IsNaN(box.min.X + box.max.X)) box = new Bounds(new Vector3(-1e30f), Vector3.Zero);
        var travel = collider.shape.travel;
        return new Entry
        {
            min = Vector3.Min(box.min, box.min - travel),
            max = Vector3.Max(box.max, box.max - travel),
            shapeCount = collider.shapeCount,
            collider = collider,
        };
    }

    void Settle(int from)
    {
        if (from == 0 || entries[from].min.X >= entries[from - 1].min.X) return;
        var entry = entries[from];
        int at = from;
        while (at > 0 && entries[at - 1].min.X > entry.min.X) at--;
        Array.Copy(entries, at, entries, at + 1, from - at);
        entries[at] = entry;
    }
}
