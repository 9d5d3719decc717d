namespace Shardwake.Engine;

/// <summary>How a kind of particle is born, flies and fades. Ranges are drawn anew for each one.</summary>
public sealed record ParticleStyle
{
    /// <summary>Born a second while playing.</summary>
    public float rate { get; init; }
    /// <summary>Born at once with each <see cref="Particles.Play"/>.</summary>
    public int burst { get; init; }
    /// <summary>Seconds of playing; 0 goes on until stopped, but a mere burst is over at once.</summary>
    public float duration { get; init; }
    public (float min, float max) life { get; init; } = (0.5f, 1);
    public (float min, float max) speed { get; init; } = (1, 2);
    public (float min, float max) size { get; init; } = (0.1f, 0.2f);
    /// <summary>Size at the end of a life, as a share of its first.</summary>
    public float endSize { get; init; }
    public Color color { get; init; } = Color.White;
    public Color endColor { get; init; } = Color.Clear;
    /// <summary>Half the opening of the cone around forward, in degrees; 180 is every way.</summary>
    public float spread { get; init; } = 180;
    /// <summary>How far from the middle they are born.</summary>
    public float radius { get; init; }
    /// <summary>Share of speed lost a second.</summary>
    public float drag { get; init; }
    public Vector3 pull { get; init; }
    /// <summary>Drawn as a streak along its way: length in seconds of flight.</summary>
    public float streak { get; init; }
    /// <summary>They move along with their object once born.</summary>
    public bool isLocal { get; init; }
}
