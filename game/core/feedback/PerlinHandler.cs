namespace Shardwake;

/// <summary>Shakes the camera. A stronger shake takes over at once, a weaker one waits until the stronger is over.</summary>
public sealed class PerlinHandler : Component
{
    /// <summary>Strength, speed and duration factor of presets 1 to 12.</summary>
    static readonly Shake[] presets =
    [
        new(0.15f, 13, 0.8f), new(0.3f, 16, 0.8f), new(0.5f, 19, 0.8f),
        new(0.03f, 13, 0.95f), new(0.03f, 13, 0.5f), new(0.03f, 13, 0.05f),
        new(0.115f, 13, 0.07f), new(0.1f, 20, 0.2f), new(0.55f, 18, 0.12f),
        new(0.15f, 13, 0.18f), new(0.3f, 16, 0.18f), new(0.5f, 19, 0.18f),
    ];

    readonly ShakeMotion motion = new();
    Shake waiting;

    /// <summary>In the world; the camera adds it when drawing.</summary>
    public Vector3 cameraShakeOffset { get; private set; }

    /// <summary>Smooth noise from 0 to 255.</summary>
    public static float GetPerlin(float x, float y) => Noise.At(x, y) * 255;

    /// <summary>Presets 1 to 12.</summary>
    public void PerlinShake(int preset)
    {
        if (preset >= 1 && preset <= presets.Length) waiting = presets[preset - 1];
    }

    public void SetPerlinShake(float strength, float speed, float durationFactor) => waiting = new(strength, speed, durationFactor);

    public void StopPerlinShake() => motion.Stop();

    protected override void OnLateFrame()
    {
        if (waiting.strength > 0 && waiting.strength >= motion.strength)
        {
            motion.Begin(waiting);
            waiting = default;
        }
        cameraShakeOffset = motion.Next();
    }
}
