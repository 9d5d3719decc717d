/*
 * Defines the fortress's enemies as named templates, each a recipe that gives a scene object its
 * hit points, model, collider, death effects and a movement behaviour. The three small ones start
 * from the shared Bit helper, and the larger ones set themselves up in their own lambda. Once the
 * object lives, its behaviour moves it and decides when to fire. MovBarbarian and MovRotator fire
 * their guns by number, so the number of guns added here must agree with the numbers used there.
 */
namespace Shardwake;

/// <summary>The Weave's own guard. Whoever comes alone leaves much energy.</summary>
public static class FortressEnemies
{
    public static readonly Template
        BitArmada = new("BitArmada", o => Bit(o, hp: (1, 2, 2)).Add(new MovBitArmada())),

        // the same, one behind the other: a thread of light that winds through the picture
        BitRibbon = new("BitRibbon", o => Bit(o, hp: (1, 1, 1))
            .Gun(at: default, new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, aimAtPlayer = true, bulletSpeed = 6 })
            .Add(new MovStandardSpline { bezierWalker = o.OnCurve(), seconds = 7 })
            .Add(new BitSparks())),

        BitFromBehind = new("BitFromBehind", o => Bit(o, hp: (1, 1, 1)).ComesFromBehind(new MovGradShipBg2Fg { gap = 60 }));

    public static readonly Template StopShooter = new("StopShooter", o => o
        .Enemy(hp: (6, 10, 12), score: 3000, margin: 3)
        .Model(FortressEnemyModels.StopShooter, new SphereCollider(0.8f))
        .Gun(at: new(0, 0, 1), new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, aimAtPlayer = true, bulletSpeed = 7 })
        .BurstsMedium()
        .Add(new MovIkStopShooter()));

    public static readonly Template Chaser = new("Chaser", o =>
    {
        // Both probes are made first because each is needed twice: as a child, so that it moves
        // with the body, and as a reference in MovChaser, which tests the line between them for
        // scenery. That line runs from z -0.9 to 1.3, a little past both ends of the collider,
        // which is 2 long.
        SceneObject rear = new("Rear") { localPosition = new Vector3(0, 0, -0.9f) }, nose = new("Nose") { localPosition = new Vector3(0, 0, 1.3f) };
        o.Enemy(hp: (4, 6, 8), score: 4000, margin: 3)
            .Model(FortressEnemyModels.Chaser, new BoxCollider(0.9f, 0.9f, 2))
            .Gun(at: new(0, 0, 1.3f), new Enm_Weapon { projectile = EnemyShotTemplates.Needle, aimAtPlayer = true, bulletSpeed = 9 })
            .Child(rear.Add(new TrailRenderer { width = 0.22f, seconds = 0.3f, color = Paints.Magenta * 1.3f })).Child(nose)
            .BurstsMedium()
            .LeavesMuch()
            .Add(new MovChaser { collProbeRear = rear, collProbeFront = nose });
    });

    public static readonly Template Barbarian = new("Barbarian", o =>
    {
        o.Enemy(hp: (18, 28, 38), score: 10000, margin: 10)
            .Model(FortressEnemyModels.Barbarian, new BoxCollider(1.4f, 2.6f, 2.4f));
        // One gun for each lance: side -1 puts it at y -0.95 and side 1 at y 0.95, the height of
        // the barrels in the mesh. MovBarbarian calls Fire(0) and Fire(1) in the same frame, yet
        // EnemyShotHeavy is named for the lower gun alone.
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            o.Gun(at: new(0, 0.95f * side, 2), new Enm_Weapon
            {
                projectile = EnemyShotTemplates.Bullet,
                bulletsPerBlast = 2,
                spreadAngle = 16,
                bulletSpeed = 8,
                sndGrpShotSound = side < 0 ? Sounds.EnemyShotHeavy : "",
            });
        o.BurstsBig().LeavesMuch().Add(new MovBarbarian());
    });

    public static readonly Template Rotator = new("Rotator", o =>
    {
        o.Enemy(hp: (12, 18, 26), score: 5000, margin: 8).Model(FortressEnemyModels.Rotator, new SphereCollider(1.2f));
        // Four guns a quarter turn apart, 1.5 from the hub, which is where the barrels of the mesh
        // end. MovRotator counts from 0 to 3, so a change to this list needs the same change in
        // its loop.
        foreach (float angle in (ReadOnlySpan<float>)[0, 90, 180, 270])
            o.Gun(at: Turn.Way(0, angle * MathF.PI / 180) * 1.5f, new Enm_Weapon
            {
                projectile = EnemyShotTemplates.Bullet,
                bulletSpeed = 5.5f,
                sndGrpShotSound = angle == 0 ? Sounds.EnemyVolley : "",
            }, turn: new(-angle, 90, 0));
        o.BurstsMedium().LeavesMuch().Add(new MovRotator());
    });

    /// <summary>All of them must fall for an achievement.</summary>
    public static readonly Template DarkMech = new("DarkMech", o =>
    {
        o.Mech(MechModels.DarkBody, MechModels.DarkLeg, new MovDarkMechVariant(), new Enm_Weapon
        {
            projectile = EnemyShotTemplates.Bullet,
            bulletBlasts = 3,
            bulletsPerBlast = 3,
            spreadAngle = 24,
            timeBetweenBlasts = 0.25f,
            bulletSpeed = 7,
            sndGrpShotSound = Sounds.EnemyShotHeavy,
        }, hp: (18, 21, 24), score: 10000);
        // Must follow the call to Mech: the null-forgiving mark expects Enm_Kill to be on the
        // object by now.
        o.LeavesMuch().Get<Enm_Kill>()!.achCountAsDarkMech = true;
    });

    /// <summary>
    /// The body that the small enemies share. It has no movement of its own, so each caller must
    /// add one.
    /// </summary>
    static SceneObject Bit(SceneObject o, (float, float, float) hp) => o
        .Enemy(hp, score: 300, margin: 2)
        .Model(FortressEnemyModels.Bit, new SphereCollider(0.45f))
        .Child("Tail", at: new(0, 0, -0.4f), build: t => t.Add(new TrailRenderer { width = 0.16f, seconds = 0.28f, color = Paints.Magenta }))
        .BurstsSmall();
}
