/*
 * Picks its target afresh in each physics step, turns part of the way towards it and flies along
 * the new heading; with nothing in sight it keeps straight on.
 */
namespace Shardwake;

/// <summary>Turns towards the nearest enemy within its sight.</summary>
public sealed class ProjectileMoveMissileHoming : Projectile
{
    const float NearerToCamera = 1;

    public float speed = 16, rotateSpeed = 6, sight = 8;

    protected override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        if (FindTarget() is { } target)
        {
            var way = Turn.Look(target - owner.position, Vector3.UnitY);
            // Turns by a share of the angle that is left: with a step of 0.02 seconds that is 0.12
            // of it.
            owner.rotation = Quaternion.Slerp(owner.rotation, way, rotateSpeed * Time.Step);
        }
        body.velocity = owner.forward * speed + new Vector3(view.GetCamScrollSpeed(), 0, 0);
    }

    Vector3? FindTarget()
    {
        var at = owner.position;
        Vector3? nearest = null;
        foreach (var seen in Physics.Near(at, sight))
        {
            var place = seen.owner.position;
            // From a depth of 0, an enemy at -1.5 is passed over but one at 3 counts.
            if (seen.owner.tag != Tags.Enemy || place.Z < at.Z - NearerToCamera) continue;
            if (nearest is { } best && Vector3.DistanceSquared(at, best) <= Vector3.DistanceSquared(at, place)) continue;
            nearest = place;
        }
        return nearest;
    }
}
