namespace Shardwake;

/// <summary>Shakes the camera. A stronger shake takes over at once, a weaker one waits until the stronger is over.</summary>
public sealed class PerlinHandler : Component
{
    readonly ShakeMotion motion = new();
    Shake waiting;

    /// <summary>In the world; the camera adds it when drawing.</summary>
    public Vector3 cameraShakeOffset { get; private set; }

    /// <summary>Smooth noise from 0 to 255.</summary>
    public static float GetPerlin(float x, float y) => Noise.At(x, y) * 255;

    /// <summary>One of <see cref="CameraShakes"/>, or none.</summary>
    public void PerlinShake(Shake shake)
    {
        if (shake != default) waiting = shake;
    }

    public void StopPerlinShake()
    {
        motion.Stop();
        waiting = default;
    }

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
