namespace Shardwake;

/// <summary>Lets single enemies and explosions into the flight.</summary>
public static class test_sandbox
{
    const float Radius = 4;

    /// <summary>Something to try out shards and blade on.</summary>
    static readonly Template restlessGun = new("RestlessGun", o => o
        .Add(new MeshRenderer(EnemyModels.TurretHead)).Add(new AutoDespawn(20))
        .Add(new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, aimAtPlayer = true, DEBUGSetConstantActivity = true }));

    static readonly Template[] prefabs =
    [
        restlessGun,
        EnemyTemplates.SineFlyer, EnemyTemplates.Follower, EnemyTemplates.Kamikaze, EnemyTemplates.SpaceMine, EffectTemplates.BossExplosion,
        EffectTemplates.ShotImpact, EffectTemplates.HeavyShotImpact,
    ];

    public static MenuPage Page => new("Spawn", [.. prefabs.Select(prefab => ((Func<string>)(() => prefab.name), (Action?)(() => Spawn(prefab))))]);

    /// <summary>Somewhere in the right half of the screen.</summary>
    static void Spawn(Template prefab)
    {
        if (CameraManager.exists && view.entCenterHandler is { } rail)
            Pool.Spawn(prefab, rail.owner.position + new Vector3(Radius * 1.5f, 0, 0) + new Vector3(Rng.Range(-Radius, Radius), Rng.Range(-Radius, Radius), 0));
    }
}
