namespace Shardwake.Engine;

/// <summary>
/// Makes an object move by a velocity. Under a moving parent it is carried along, and its velocity stays relative
/// to the parent. There is no gravity and no spin of its own.
/// </summary>
public sealed class Body : Component
{
    internal Vector3 travel;
    internal bool listed;

    /// <summary>Units a second, along the world's axes, relative to the parent.</summary>
    public Vector3 velocity;

    /// <summary>Moved by code alone: neither its velocity nor a contact moves it.</summary>
    public bool isKinematic;

    /// <summary>Keeps it on its depth, whatever its velocity and whatever it hits.</summary>
    public bool lockZ;

    internal override bool Register()
    {
        owner.body = this;
        return true;
    }

    protected internal override void OnEnabled() => World.current.physics.Enlist(this);

    internal void Advance()
    {
        travel = isKinematic || !running || !started ? Vector3.Zero : velocity * Time.delta;
        if (lockZ) travel.Z = 0;
        Shift(travel);
    }

    internal void Shift(Vector3 step)
    {
        if (step == Vector3.Zero) return;
        if (owner.parent == null) owner.localPosition += step;
        else if (Matrix4x4.Invert(owner.parent.worldMatrix, out var inverse)) owner.localPosition += Vector3.TransformNormal(step, inverse);
    }
}
