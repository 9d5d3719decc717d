namespace Shardwake;

/// <summary>Looks ahead before each step, so that it is never too fast to hit; only its last step is a flight.</summary>
public sealed class ProjectileMoveRaycast : Projectile
{
    const float Speed = 140;
    const int Obstacles = Layers.Ground | Layers.Enemies | 1 << Layers.Shields;

    bool isHitting;

    protected override void OnSpawned() => body.isKinematic = true;

    protected override void OnFrame()
    {
        if (isHitting) return;
        float step = Speed * Lib.vadDistOverTimeFac * Time.delta;
        isHitting = Physics.Ray(owner.position, owner.forward, step, Obstacles, out _);
        if (!isHitting)
        {
            owner.position += owner.forward * step;
            return;
        }
        body.isKinematic = false;
        body.velocity = owner.forward * (view.camAbsFixed.X + ShotSpeed(stats.speed));
    }
}
