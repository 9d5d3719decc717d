namespace Shardwake;

/// <summary>
/// Jitters an object around wherever it moves by itself: the offset is there when drawing, and gone before anything moves.
/// </summary>
[Order(Acts.Session)]
public sealed class PerlinObjectShake : Component
{
    /// <summary>Strength, speed and duration factor of presets 1 to 10.</summary>
    static readonly Shake[] presets =
    [
        new(0.15f, 13, 0.5f), new(0.3f, 16, 0.4f), new(0.5f, 19, 0.3f), new(0.12f, 12, 0.1f), new(0.035f, 18, 0.2f),
        new(0.2f, 15, 0.999f), new(0.2f, 15, 0.1f), new(0.05f, 12, 0.999f), new(0.4f, 18, 0.06f), new(0.05f, 20, 0.1f),
    ];

    readonly ShakeMotion motion = new();
    SceneObject? shaken;
    Vector3 offset;

    /// <summary>Presets 1 to 10.</summary>
    public void ObjectShakePreset(SceneObject ent, int preset)
    {
        if (preset >= 1 && preset <= presets.Length) Shake(ent, presets[preset - 1]);
    }

    /// <summary>The newest shake replaces the one that runs.</summary>
    public void Shake(SceneObject ent, float strength, float speed, float durationFactor) =>
        Shake(ent, new(strength, speed, durationFactor));

    void Shake(SceneObject ent, Shake shake)
    {
        if (!ent.activeInWorld) return;
        TakeBack();
        shaken = ent;
        motion.Begin(shake);
    }

    protected override void OnFrame() => TakeBack();

    protected override void OnLateFrame()
    {
        if (shaken is not { alive: true }) return;
        offset = motion.Next();
        shaken.position += offset;
    }

    protected override void OnDisabled()
    {
        TakeBack();
        motion.Stop();
    }

    void TakeBack()
    {
        if (offset != default) shaken!.position -= offset;
        offset = default;
    }
}
