namespace Shardwake;

/// <summary>Keeps the members of a crowd apart while it is active, or lets them drift apart once they have touched.</summary>
public sealed class EnmPush : Component
{
    const float PushSpeed = 80 * Lib.vadDistFac, DriftSeconds = 3;

    /// <summary>Written distance to which it looks for neighbours; those at its rim don't push yet.</summary>
    public float checkDist = 100;
    public bool isActive;

    /// <summary>With it, it looks for nobody, and drifts away from whoever has touched it.</summary>
    public CharacterMover? cCon;

    Vector3 pushDir;
    float pushLeft;

    protected override void OnTriggerEntered(Contact contact)
    {
        if (cCon == null || contact.tag != Tags.Enemy) return;
        var away = AwayFrom(contact.obj);
        if (away != Vector3.Zero) (pushDir, pushLeft) = (Vector3.Normalize(away), 1);
    }

    protected override void OnFrame()
    {
        if (cCon != null) Drift(cCon);
        else if (isActive) KeepApart();
    }

    void Drift(CharacterMover mover)
    {
        if (pushLeft == 0) return;
        mover.Move(pushDir * (pushLeft * PushSpeed * Lib.vadDistOverTimeFac * Time.delta));
        pushLeft = Math.Max(0, pushLeft - Time.delta / DriftSeconds);
    }

    void KeepApart()
    {
        float reach = checkDist * Lib.vadDistFac;
        var away = Physics.Near(owner.position, reach, 1 << Layers.EnemyEnts)
            .Where(other => other.owner != owner)
            .Select(other => AwayFrom(other.owner))
            .Where(gap => gap.LengthSquared() < reach && gap != Vector3.Zero)
            .DefaultIfEmpty().MinBy(gap => gap.LengthSquared());
        if (away != Vector3.Zero) owner.position += Vector3.Normalize(away) * (PushSpeed * Time.delta);
    }

    Vector3 AwayFrom(SceneObject other) => (owner.position - other.position) with { Z = 0 };
}
