namespace Shardwake;

/// <summary>Flies straight, at its own pace over the moving screen.</summary>
public sealed class ProjectileMove : Projectile
{
    protected override void OnSpawned() =>
        body.velocity = owner.forward * (view.GetCamScrollSpeed() + ShotSpeed(stats.speed));
}
