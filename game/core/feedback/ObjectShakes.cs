namespace Shardwake;

/// <summary>How things shake, each kind from the gentlest to the hardest.</summary>
public static class ObjectShakes
{
    // after a hit or a blast
    public static readonly Shake
        Faint = new(0.05f, 12, 0.999f),
        Small = new(0.15f, 13, 0.5f),
        Jolt = new(0.2f, 15, 0.999f),
        Medium = new(0.3f, 16, 0.4f),
        Large = new(0.5f, 19, 0.3f);

    // for many seconds: a gate on its way, or what is about to break
    public static readonly Shake
        Hum = new(0.035f, 18, 0.2f),
        Shiver = new(0.05f, 20, 0.1f),
        Tremble = new(0.12f, 12, 0.1f),
        Shudder = new(0.2f, 15, 0.1f),
        Convulsion = new(0.4f, 18, 0.06f);
}
