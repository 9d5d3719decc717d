namespace Shardwake;

/// <summary>Jitters an object around wherever it moves by itself.</summary>
public sealed class PerlinObjectShake : Component
{
    /// <summary>Presets 1 to 10.</summary>
    public void ObjectShakePreset(SceneObject ent, int preset) { }
    public void Shake(SceneObject ent, float strength, float speed, float durationFactor) { }
}
