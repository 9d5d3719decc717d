namespace Shardwake.Engine;

/// <summary>The light that a moving object leaves behind.</summary>
public sealed class TrailRenderer : Renderer
{
    readonly Queue<(Vector3 place, double time)> steps = new();

    public float width = 0.1f, seconds = 0.3f;
    public bool isEmitting = true;

    public TrailRenderer() => surface = Surface.Light;

    public override Bounds bounds
    {
        get
        {
            Vector3 min = owner.position, max = min;
            foreach (var (place, _) in steps) (min, max) = (Vector3.Min(min, place), Vector3.Max(max, place));
            return Bounds.Between(min - new Vector3(width), max + new Vector3(width));
        }
    }

    /// <summary>Forgets the way so far: after a jump.</summary>
    public void Clear() => steps.Clear();

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        Clear();
    }

    protected internal override void OnLateFrame()
    {
        while (steps.Count > 0 && Time.now - steps.Peek().time > seconds) steps.Dequeue();
        if (!isEmitting || Time.delta == 0) return;
        steps.Enqueue((owner.position, Time.now));
    }

    internal override void Draw(QuadPass quads)
    {
        if (steps.Count < 2) return;
        var tint = color + emission.WithAlpha(0);
        var band = quads.Band(steps.Count);
        int i = 0;
        foreach (var (place, time) in steps)
        {
            float left = 1 - (float)(Time.now - time) / seconds;
            band[i++] = new(place, width / 2 * left, tint.WithAlpha(tint.a * left));
        }
        quads.Ribbon(band);
    }
}
