/*
 * Flies a spark along two legs and puts a sphere in its place at the end. The core has to be
 * written before OnStarted, which takes one of its places in activeSpheres or despawns the spark.
 * That place passes on to the sphere: the counter added in Become gives it back when the sphere
 * despawns.
 */
namespace Shardwake;

/// <summary>A spark that swerves out of the core, curves to its target and becomes a sphere there.</summary>
public sealed class B02Mid_PlasmaSphereSpawner : Component
{
    const float Swerve = 250 * Lib.vadDistFac, Rate = 0.06f;

    [Needed] public Template sphereEnemy = null!;
    [Needed] public SceneObject blinkObj1 = null!, blinkObj2 = null!;

    /// <summary>Written by the core that sends it.</summary>
    public B02Mid_RigidCore core = null!;
    public Vector3 target;

    Vector3 startPos, turningPoint;
    float prog;
    bool hasTurned;

    protected override void OnStarted()
    {
        if (core is { activeSpheres: < B02Mid_RigidCore.MostSpheres, destroyAllActiveSpheres: false }) core.activeSpheres++;
        else Pool.Despawn(owner);
        startPos = owner.position with { Z = 0 };
        // Half the climb is done at the turn: from height 0 to a target at 10, it turns at 5.
        turningPoint = startPos + new Vector3(Swerve, (target.Y - startPos.Y) / 2, 0);
    }

    protected override void OnFrame()
    {
        bool isThere = Clock.Advance(ref prog, Rate);
        // Sinerp slows towards the turn and Coserp starts slowly from it, so the spark seems to
        // hang there.
        owner.position = hasTurned ? Mathfx.Coserp(turningPoint, target, prog) : Mathfx.Sinerp(startPos, turningPoint, prog);
        blinkObj1.Rotate(new Vector3(0, 0, 20 * Clock.ticks));
        blinkObj2.Rotate(new Vector3(0, 0, -20 * Clock.ticks));
        if (!isThere) return;
        if (hasTurned) Become();
        (hasTurned, prog) = (true, 0);
    }

    void Become()
    {
        Pool.Spawn(sphereEnemy, target).Add(new B02Mid_PlasmaSphereCounter { core = core });
        Pool.Despawn(owner);
    }
}
