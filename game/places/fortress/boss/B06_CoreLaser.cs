/*
 * Warms the laser up as it starts, then counts ticks: past 35 it fires, once only thanks to
 * hasFired, and past 55, or at once under killBullets, the owner despawns.
 */
namespace Shardwake;

/// <summary>Lets a laser gather, burn and go, then takes it away.</summary>
public sealed class B06_CoreLaser : Component
{
    const float Gathers = 35, Lives = 55;

    [Needed] public Enm_Weapon_Laser laser = null!;

    float age;
    bool hasFired;

    protected override void OnStarted() => laser.ActivateLaser();

    protected override void OnFrame()
    {
        age += Clock.ticks;
        if (!hasFired && age > Gathers)
        {
            hasFired = true;
            laser.ShootLaser();
        }
        if (age > Lives || stage.killBullets) Pool.Despawn(owner);
    }
}
