namespace Shardwake;

/// <summary>A quarter of the heart's broken armour: it gathers around the core, and loses a piece with each third of its health.</summary>
[Order(Acts.BossParts)]
public sealed class B06_FracShell : EnemyBehaviour
{
    const float GlidePerTick = 0.02f, FromAfar = 16;

    [Needed] public PerlinObjectShake objectShake = null!;
    [Needed] public OrbSpawner orbSpawner = null!;
    [Needed] public Collider coll = null!;

    /// <summary>Fly off with each hit.</summary>
    [Needed] public Particles pfxDebrisSpawner = null!;

    /// <summary>Its place on the core, and the way on which it comes.</summary>
    public Vector3 home, side;

    float prog, piece, nextPiece, hpLastFrame;

    /// <summary>It can be hit from the moment in which it is nearly there.</summary>
    protected override void OnStarted()
    {
        coll.enabled = false;
        piece = hpManager.enemyHP / 3;
        hpLastFrame = hpManager.enemyHP;
        nextPiece = hpLastFrame - piece;
    }

    protected override void OnFrame()
    {
        Clock.Advance(ref prog, GlidePerTick);
        coll.enabled = prog > 0.9f;
        owner.localPosition = home + side * (FromAfar * (1 - Mathfx.Sinerp(0, 1, prog)));
        float health = hpManager.enemyHP;
        if (health < hpLastFrame)
        {
            objectShake.ObjectShakePreset(owner, ObjectShakes.Shiver);
            pfxDebrisSpawner.Play();
        }
        hpLastFrame = health;
        if (health > nextPiece || health <= 0) return;
        nextPiece -= piece;
        objectShake.ObjectShakePreset(owner, ObjectShakes.Medium);
        Pool.Spawn(EffectTemplates.RockExplosion, owner.position + side);
        Sound(Sounds.ExplosionRock);
        orbSpawner.active = true;
    }

    public void SelfDestruct()
    {
        if (owner.active) hpManager.SetHealthToZero();
    }
}
