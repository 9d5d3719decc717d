namespace Shardwake.Engine;

/// <summary>Carries its object along a spline, at a steady speed or over a fixed time.</summary>
public sealed class SplineWalker : Component
{
    /// <summary>Half a turn takes a third of a second.</summary>
    const float RollSpeed = 3 * MathF.PI;

    bool told;

    public Spline? spline;

    /// <summary>Whose space the spline is in; the world's when empty.</summary>
    public SceneObject? space;

    /// <summary>Units a second.</summary>
    public float speed;

    /// <summary>Seconds for the whole way; above 0 it counts instead of the speed.</summary>
    public float duration;

    /// <summary>Seconds to wait before the first move.</summary>
    public float delay;

    /// <summary>Slows down towards the end.</summary>
    public bool easesOut;

    /// <summary>Turns the object along the curve.</summary>
    public bool looksForward = true;

    /// <summary>Where on the spline the way ends.</summary>
    public float end = 1;

    /// <summary>0 to 1; ends at exactly 1.</summary>
    public float progress;

    public bool done => progress >= 1;

    /// <summary>Once for each trip.</summary>
    public event Action? completed;

    public void Restart(Spline along, float atSpeed)
    {
        spline = along;
        speed = atSpeed;
        duration = 0;
        progress = 0;
        told = false;
    }

    protected internal override void OnFrame()
    {
        if (spline == null || Time.delta == 0) return;
        if (delay > 0)
        {
            delay -= Time.delta;
            return;
        }
        float way = spline.length * end;
        float share = duration > 0 ? Time.delta / duration : way > 0 ? speed * Time.delta / way : 1;
        progress = Math.Clamp(progress + share, 0, 1);
        // the sum of many small shares must not stop just short
        if (progress > 1 - 1e-5f) progress = 1;
        Place(spline);
        if (!done) told = false;
        else if (!told)
        {
            told = true;
            completed?.Invoke();
        }
    }

    void Place(Spline along)
    {
        float t = end * (easesOut ? 1 - (1 - progress) * (1 - progress) : progress);
        var place = along.At(t);
        var direction = along.DirectionAt(t);
        owner.position = space?.ToWorld(place) ?? place;
        if (looksForward) Face(space == null ? direction : Vector3.Transform(direction, space.rotation));
    }

    /// <summary>Where a curve turns back, up is suddenly on the other side: it rolls there.</summary>
    void Face(Vector3 direction)
    {
        var upright = Turn.Look(direction, Vector3.UnitY);
        var up = Vector3.Transform(owner.up, Quaternion.Inverse(upright));
        float roll = MathF.Atan2(-up.X, up.Y), most = RollSpeed * Time.delta;
        // half a turn could go either way: all show their backs
        if (roll > 3) roll -= MathF.Tau;
        owner.rotation = upright * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, roll - Math.Clamp(roll, -most, most));
    }
}
