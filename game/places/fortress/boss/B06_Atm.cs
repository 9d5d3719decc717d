/*
 * Spawns five bullets and carries them on a turning ring whose size swings. The direction is fixed
 * once at the start, so the ring doesn't home in. Each frame moves the centre first and then
 * places the living bullets around it.
 */
namespace Shardwake;

/// <summary>Five bullets on a ring that spins, breathes through its own middle, and flies at where the ship was.</summary>
public sealed class B06_Atm : Component
{
    const int Bullets = 5;
    const float Radius = 1.9f, PulsePerTick = 8, SpinPerTick = 9;

    [Needed] public ScreenBoundsCheck screenBoundsCheck = null!;
    [Needed] public Template bullet = null!;

    static float speed => Difficulty.Pick(20, 25, 30);

    SceneObject[] ring = [];
    Vector3 way;
    float pulse, tilt;

    protected override void OnStarted()
    {
        // Without a ship to aim at, a point one unit to the left stands in, which also keeps the
        // vector from being zero.
        var ship = view.playerStats is { canBeTargeted: true } ? view.linkedPlayerShip!.position : owner.position - Vector3.UnitX;
        way = Vector3.Normalize((ship - owner.position) with { Z = 0 });
        ring = [.. Enumerable.Range(0, Bullets).Select(_ => Pool.Spawn(bullet, owner.position))];
        // Their own speed is zero because the ring places them.
        foreach (var shot in ring) (shot.Get<Enm_ProjectileMove>()!.speed, shot.Get<Enm_ProjectileMove>()!.maxLifetime) = (0, 999);
    }

    protected override void OnFrame()
    {
        owner.position += way * (speed * Lib.vadDistOverTimeFac * Time.delta);
        float size = Radius * Clock.Swing(ref pulse, PulsePerTick);
        tilt = (tilt + SpinPerTick * Clock.ticks) % 360;
        foreach (var (i, shot) in ring.Index())
            if (shot.alive) shot.position = owner.position + Turn.Way(0, float.DegreesToRadians(tilt + i * 360f / Bullets)) * size;
        if (screenBoundsCheck.enmLeaving || !ring.Any(shot => shot.alive)) Pool.Despawn(owner);
    }
}
