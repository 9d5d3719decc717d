namespace Shardwake;

/// <summary>Shakes the camera.</summary>
public sealed class PerlinHandler : Component
{
    /// <summary>In the world; the camera adds it when drawing.</summary>
    public Vector3 cameraShakeOffset { get; private set; }

    /// <summary>Smooth noise from 0 to 255.</summary>
    public float GetPerlin(float x, float y) => 127.5f;

    /// <summary>Presets 1 to 12.</summary>
    public void PerlinShake(int preset) { }
    public void SetPerlinShake(float strength, float speed, float durationFactor) { }
    public void StopPerlinShake() { }
}
