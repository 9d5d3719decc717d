namespace Shardwake.Engine;

/// <summary>The light that a moving object leaves behind.</summary>
public sealed class TrailRenderer : Renderer
{
    readonly Queue<(Vector3 place, double time)> steps = new();

    public float width = 0.1f, seconds = 0.3f;
    public bool isEmitting = true;

    /// <summary>Carries the light away, in units a second: wind.</summary>
    public Vector3 drift;

    public TrailRenderer() => surface = Surface.Light;

    public override Bounds bounds
    {
        get
        {
            Vector3 min = owner.position, max = min;
            foreach (var (place, _) in steps) (min, max) = (Vector3.Min(min, place), Vector3.Max(max, place));
            var blown = drift * seconds;
            return Bounds.Between(Vector3.Min(min, min + blown) - new Vector3(width), Vector3.Max(max, max + blown) + new Vector3(width));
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
        var band = quads.Band(steps.Count);
        int i = 0;
        foreach (var (place, time) in steps)
        {
            // on the way of a step it begins where its object is, not where that goes
            float age = MathF.Max((float)(Time.now - time), 0), left = 1 - age / seconds;
            band[i++] = new((time > Time.now ? owner.position : place) + drift * age, width / 2 * left, light.WithAlpha(color.a * left));
        }
        quads.Ribbon(band);
    }
}
