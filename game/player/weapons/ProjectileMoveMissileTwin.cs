namespace Shardwake;

/// <summary>Flies up or down until it sees an enemy ahead or behind, then darts at it.</summary>
public sealed class ProjectileMoveMissileTwin : Projectile
{
    public float speed = 6, speedUpFactor = 4;

    bool isAttacking;
    float prog;

    /// <summary>Of two one is for enemies behind, the next for those ahead.</summary>
    bool looksBack => place % 2 == 0;

    protected override void OnPhysicsStep()
    {
        float now = Mathfx.Coserp(speed, speed * speedUpFactor, prog);
        body.velocity = owner.forward * now + new Vector3(view.GetCamScrollSpeed(), 0, 0);
        base.OnPhysicsStep();
    }

    protected override void OnFrame()
    {
        isAttacking |= SeesEnemy();
        if (!isAttacking) return;
        Clock.Advance(ref prog, 0.75f);
        owner.rotation = looksBack ? Turn.Euler(180, 90, 0) : Turn.Euler(0, 90, 0);
    }

    bool SeesEnemy()
    {
        float x = owner.position.X;
        float reach = looksBack ? x - view.BorderLeft : view.BorderRight - x;
        return reach > 0 && Physics.Ray(owner.position, looksBack ? -Vector3.UnitX : Vector3.UnitX, reach, Layers.Enemies, out _);
    }
}
