namespace Shardwake;

/// <summary>
/// Jitters an object around wherever it moves by itself: the offset is there when drawing, and gone before anything moves.
/// </summary>
[Order(Acts.Session)]
public sealed class PerlinObjectShake : Component
{
    readonly ShakeMotion motion = new();
    SceneObject? shaken;
    Vector3 offset;

    /// <summary>One of <see cref="ObjectShakes"/>. The newest shake replaces the one that runs.</summary>
    public void ObjectShakePreset(SceneObject ent, Shake shake)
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
