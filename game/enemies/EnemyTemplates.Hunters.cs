/*
 * Builds the fast and chasing enemies as templates: a name plus a lambda that dresses a
 * SceneObject with health, hull, looks and a mover. Chaser holds what the storm chasers share, so
 * each adds only its way of flying. Tail is an extension, so it fits into the same call chain.
 */
namespace Shardwake;

/// <summary>What hunts the ship or races past it.</summary>
public static partial class EnemyTemplates
{
    public static readonly Template Follower = new("Follower", o =>
    {
        var glow = new SpriteRenderer { size = new(1.6f), color = Paints.Magenta * 1.5f };
        // It drives these three objects by reference, so the same ones must also join the tree
        // below; a second glow or push there would never be switched on.
        var hunter = new MovFollower
        {
            rollAnim = Part(EnemyModels.Follower, 1),
            glowFx = new FxBigBeamGlow { rend = glow },
            enmPush = new EnmPush(),
        };
        o.Enemy(hp: (4, 6, 8), score: 200)
            .Add(new SphereCollider(0.7f)).Child(hunter.rollAnim).Child("Glow", build: g => g.Add(glow))
            .BurstsSmall()
            .Add(hunter.glowFx).Add(hunter.enmPush).Add(hunter);
    });

    public static readonly Template Kamikaze = new("Kamikaze", o =>
    {
        // One mover serves both the enemy and cCon.
        var mover = new CharacterMover(0.35f, 0.7f);
        o.Enemy(hp: (2, 3, 4), score: 200, margin: 3)
            .Model(EnemyModels.Kamikaze, new BoxCollider(0.6f, 0.6f, 1.4f), new RotateConstantly(0, 0, 25))
            .Tail(Paints.Ember, 0.3f)
            .BurstsSmall()
            .Add(mover).Add(new MovKami { cCon = mover });
    });

    /// <summary>
    /// Left is the side where it starts behind the screen: MovBg2Fg then turns it round just past
    /// the right border, and it flies back leftwards.
    /// </summary>
    public static readonly Template
        StormChaser = new("StormChaser", o => Chaser(o).Add(new MovStormChaserStraight())),
        StormChaserFromBehind = new("StormChaserFromBehind", o => Chaser(o).ComesFromBehind(new MovStormChaserBg2Fg())),
        StormChaserFromBehindLeft = new("StormChaserFromBehindLeft", o => Chaser(o).ComesFromBehind(new MovStormChaserBg2Fg { reverseDirection = true }));

    static SceneObject Chaser(SceneObject o) => o
        .Enemy(hp: (1, 2, 3), score: 150, margin: 3)
        .Model(EnemyModels.StormChaser, new BoxCollider(0.9f, 0.9f, 2), new RotateConstantly(0, 0, 12))
        .Tail(Paints.Magenta, 0.25f)
        .BurstsSmall();

    /// <summary>The light that something fast draws behind it.</summary>
    static SceneObject Tail(this SceneObject enemy, Color color, float seconds) =>
        enemy.Child("Tail", at: new(0, 0, -0.9f), build: t => t.Add(new TrailRenderer { width = 0.22f, seconds = seconds, color = color * 1.3f }));
}
