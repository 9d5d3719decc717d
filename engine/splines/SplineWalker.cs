namespace Shardwake.Engine;

/// <summary>Carries its object along a spline in world space, at a steady speed.</summary>
public sealed class SplineWalker : Component
{
    public Spline? spline;

    /// <summary>Units a second.</summary>
    public float speed;

    /// <summary>Turns the object along the curve.</summary>
    public bool looksForward = true;

    /// <summary>0 to 1; ends at exactly 1.</summary>
    public float progress;

    public bool done => progress >= 1;

    public event Action? completed;

    public void Restart(Spline along, float atSpeed)
    {
        spline = along;
        speed = atSpeed;
        progress = 0;
        completed?.Invoke();
    }
}
