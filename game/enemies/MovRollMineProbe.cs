namespace Shardwake;

/// <summary>Keeps a rolling thing on its surface: up walls, along ceilings and around edges.</summary>
[Order(Acts.Behaviour + 1)]
public sealed class MovRollMineProbe : Component
{
    const int LayerMask = 1 << Layers.Scenery;
    const float Sight = 1000 * Lib.vadDistFac, TicksPastAnEdge = 0.2f / Lib.vadDistFac;

    /// <summary>From its middle to the surface.</summary>
    public float distFloor = 20 * Lib.vadDistFac;

    float tracePauseY;

    /// <summary>It sets itself on the nearer of floor and ceiling, and rolls to the left.</summary>
    protected override void OnStarted()
    {
        bool hasFloor = Physics.Ray(owner.position, -Vector3.UnitY, Sight, LayerMask, out var floor);
        bool hasCeiling = Physics.Ray(owner.position, Vector3.UnitY, Sight, LayerMask, out var ceiling);
        bool hangs = hasCeiling && (!hasFloor || ceiling.distance < floor.distance);
        owner.eulerAngles = hangs ? new Vector3(0, 0, 180) : new Vector3(0, 180, 0);
        var surface = hangs ? ceiling.point : hasFloor ? floor.point : owner.position;
        owner.position = surface + owner.up * distFloor;
    }

    protected override void OnFrame()
    {
        if (Physics.Ray(owner.position, owner.right, distFloor, LayerMask, out var wall)) StandOn(wall);
        if (!Clock.CountDown(ref tracePauseY)) return;
        // it looks back a little, so that it has passed an edge by its own size before it turns down
        bool isSeen = Physics.Ray(owner.position, -owner.up - owner.right * 0.9f, distFloor * 2.2f, LayerMask, out var ground);
        if (isSeen && Vector3.Dot(ground.normal, owner.up) > 0.5f) StandOn(ground);
        else TurnDown();
    }

    void StandOn(RayHit surface)
    {
        owner.rotation = Turn.Look(owner.forward, surface.normal);
        owner.position += surface.normal * (distFloor - Vector3.Dot(owner.position - surface.point, surface.normal));
    }

    void TurnDown()
    {
        owner.Rotate(new Vector3(0, 0, -90));
        tracePauseY = TicksPastAnEdge * distFloor;
    }
}
