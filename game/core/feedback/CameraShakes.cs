namespace Shardwake;

/// <summary>How the camera shakes, each kind from the gentlest to the hardest.</summary>
public static class CameraShakes
{
    // for a second
    public static readonly Shake
        Faint = new(0.03f, 13, 0.95f),
        Small = new(0.15f, 13, 0.8f),
        Medium = new(0.3f, 16, 0.8f),
        Large = new(0.5f, 19, 0.8f);

    // the same for longer
    public static readonly Shake
        LongFaint = new(0.03f, 13, 0.5f),
        LongSmall = new(0.15f, 13, 0.18f),
        LongMedium = new(0.3f, 16, 0.18f),
        LongLarge = new(0.5f, 19, 0.18f);

    // while something goes on
    public static readonly Shake
        Hum = new(0.03f, 13, 0.05f),
        Rattle = new(0.1f, 20, 0.2f),
        Quake = new(0.115f, 13, 0.07f),
        Upheaval = new(0.55f, 18, 0.12f);
}
