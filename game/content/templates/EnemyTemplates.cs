/*
 * Assembles the Gradship in one chain: hit points and score, a model with its box collider, a gun
 * aimed at the player, and its movement.
 */
namespace Shardwake;

/// <summary>The enemies that spawners let out.</summary>
public static partial class EnemyTemplates
{
    public static readonly Template Gradship = new("Gradship", o => o
        .Enemy(hp: (1, 2, 3), score: 100)
        .Model(EnemyModels.Gradship, new BoxCollider(0.9f, 1.1f, 1.7f))
        .Gun(at: new(0, 0, 1), new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, aimAtPlayer = true, bulletSpeed = 7 })
        .BurstsSmall()
        .Add(new MovGradshipDefault()));
}
