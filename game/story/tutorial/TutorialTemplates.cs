/*
 * Templates for what the pupil shoots at: drones that share Build and differ in pattern and orbs,
 * and a rock set up on its own. Each holds a function that equips the scene object it is given.
 */
using static Shardwake.MovTutAppearer;

namespace Shardwake;

/// <summary>The targets and enemies of the lessons. They volunteered.</summary>
public static class TutorialTemplates
{
    /// <summary>One wave pays for the next step.</summary>
    const int Orbs = 15;

    /// <summary>
    /// Gunner calls Build itself instead of Drone, because its gun is added to the object that
    /// Build returns.
    /// </summary>
    public static readonly Template
        Target = Drone("TutTarget", Pattern.Hover, orbs: 0),
        Swinger = Drone("TutSwinger", Pattern.Swing, Orbs),
        Sweeper = Drone("TutSweeper", Pattern.Sweep, Orbs),
        Gunner = new("TutGunner", o => Build(o, Pattern.Gunner, Orbs)
            .Gun(at: new(0, 0, 1), new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, aimAtPlayer = true, bulletSpeed = 4 }));

    /// <summary>Too large to miss, and too hard for bullets.</summary>
    public static readonly Template Rock = new("TutRock", o =>
    {
        o.Enemy(hp: (6, 6, 6), score: 0, margin: 20).Model(EnemyModels.Asteroid, new SphereCollider(2.4f))
            .Bursts(EffectTemplates.Explosion, Sounds.ExplosionRock, CameraShakes.Small).Add(new MovTutAsteroid());
        // Has to follow Model(...) above, as the child must exist before it can be found.
        o.Find("Model")!.localScale = new(2.2f);
        o.Get<Enm_HP_Manager>()!.invulnerableToNormalShots = true;
    });

    static Template Drone(string name, Pattern pattern, int orbs) => new(name, o => Build(o, pattern, orbs));

    static SceneObject Build(SceneObject drone, Pattern pattern, int orbs)
    {
        drone.Enemy(hp: (1, 1, 1), score: 100, margin: 20).Model(EnemyModels.Gradship, new BoxCollider(1.4f, 1.6f, 2)).BurstsSmall()
            .Add(new MovTutAppearer(pattern));
        // With 0 orbs, as for Target, spawning is switched off altogether.
        var kill = drone.Get<Enm_Kill>()!;
        (kill.spawnOrbsOnDeath, kill.spawnFixedOrbAmount, kill.countForEscapeAchievement) = (orbs > 0, orbs, false);
        kill.hpManager!.dontCountInKillStats = true;
        return drone;
    }
}
