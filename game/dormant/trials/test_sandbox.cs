/*
 * Offers a menu page on which each line drops one thing into the running flight. Templates are
 * spawned from the pool, the two impacts go through EffektMeister, and both kinds pass through
 * Line to Place, which picks the point.
 */
namespace Shardwake;

/// <summary>Lets single enemies and effects into the flight.</summary>
public static class test_sandbox
{
    const float Radius = 4;

    /// <summary>Something to try out shards and blade on.</summary>
    static readonly Template restlessGun = new("RestlessGun", o => o
        .Add(new MeshRenderer(EnemyModels.TurretHead)).Add(new AutoDespawn(20))
        .Add(new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, aimAtPlayer = true, DEBUGSetConstantActivity = true }));

    /// <summary>
    /// Has to stand below restlessGun: static fields are filled in written order, and above it the
    /// first entry would be null.
    /// </summary>
    static readonly Template[] prefabs =
    [
        restlessGun,
        EnemyTemplates.SineFlyer, EnemyTemplates.Follower, EnemyTemplates.Kamikaze, EnemyTemplates.SpaceMine, EffectTemplates.BossExplosion,
        FlashTemplates.Long, AmbienceTemplates.Scorch, AmbienceTemplates.Foam, AmbienceTemplates.Haze,
    ];

    public static MenuPage Page => new("Spawn",
    [
        .. prefabs.Select(prefab => Line(prefab.name, place => Pool.Spawn(prefab, place))),
        Line("Impact", place => EffektMeister.Show(0, place)), Line("Laser impact", place => EffektMeister.Show(1, place)),
    ]);

    /// <summary>
    /// Place runs when the line is chosen, not when the page is built, so each press rolls a new
    /// point.
    /// </summary>
    static (Func<string>, Action?) Line(string name, Action<Vector3> letIn) => (() => name, () => Place(letIn));

    /// <summary>Somewhere in the right half of the screen.</summary>
    static void Place(Action<Vector3> letIn)
    {
        // Without a camera or a rail nothing is spawned. The middle lies 4 * 1.5 = 6 to the right
        // of the rail, so x falls between 2 and 10 and y between -4 and 4.
        if (CameraManager.exists && view.entCenterHandler is { } rail)
            letIn(rail.owner.position + new Vector3(Radius * 1.5f, 0, 0) + new Vector3(Rng.Range(-Radius, Radius), Rng.Range(-Radius, Radius), 0));
    }
}
