namespace Shardwake;

/// <summary>Keeps the members of a crowd apart while it is active.</summary>
public sealed class EnmPush : Component
{
    const float PushSpeed = 80 * Lib.vadDistFac;

    /// <summary>How far it looks for neighbours; only the near half of them pushes.</summary>
    public float checkDist = 100;
    public bool isActive;

    protected override void OnFrame()
    {
        if (!isActive) return;
        float reach = checkDist * Lib.vadDistFac;
        var away = Physics.Near(owner.position, reach, 1 << Layers.EnemyEnts)
            .Where(other => other.owner != owner)
            .Select(other => (owner.position - other.owner.position) with { Z = 0 })
            .Where(gap => gap.LengthSquared() < reach && gap != Vector3.Zero)
            .DefaultIfEmpty().MinBy(gap => gap.LengthSquared());
        if (away != Vector3.Zero) owner.position += Vector3.Normalize(away) * (PushSpeed * Time.delta);
    }
}
