namespace Shardwake;

/// <summary>
/// Knocks an object out of its place when it is hit. Only the picture shows it: the offset is gone before anything moves.
/// </summary>
[Order(Acts.Session)]
public sealed class HitJolt : Component
{
    const float Seconds = 0.12f;

    /// <summary>In units, at its strongest.</summary>
    public float distance = 0.2f;

    Vector3 way, offset;
    float left;

    public void Push(Vector3 way) => (this.way, left) = (way, 1);

    protected override void OnPhysicsStep() => TakeBack();
    protected override void OnFrame() => TakeBack();
    protected override void OnDisabled() => TakeBack();

    protected override void OnLateFrame()
    {
        if (left <= 0) return;
        offset = way * (distance * left * left);
        owner.position += offset;
        left -= Time.delta / Seconds;
    }

    void TakeBack()
    {
        if (offset != default) owner.position -= offset;
        offset = default;
    }
}
