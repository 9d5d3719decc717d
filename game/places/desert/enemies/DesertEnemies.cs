/*
 * Holds the templates of the desert's smaller enemies, and the gun builder that the giant uses as
 * well. Each template is a recipe that fills a fresh object: Enemy gives it hit points and score,
 * then come model, colliders, guns, what it leaves behind, and the behaviour that drives it. Where
 * a behaviour needs a part, the recipe makes the part first and both hands it over and hangs it
 * into the object, so the two must stay the same instance. Kill handlers and flags are set last,
 * once Enemy has run.
 */
namespace Shardwake;

/// <summary>What lives in the sand, and what was sent to drive and fly over it. Whoever comes alone leaves much energy.</summary>
public static partial class DesertEnemies
{
    /// <summary>A gun with a fan for each difficulty, and room for a ship between its shots. Whoever has it aims it.</summary>
    public static SceneObject Fans(Vector3 at, int[] bullets, float angle, float speed, string sound)
    {
        // The weapons all sit on this one object, in the order of the bullet counts, so that order
        // carries meaning for whoever picks among them.
        var gun = new SceneObject("Gun") { localPosition = at };
        // The spread is that of the whole fan, so the gap between neighbours stays the same for
        // any count: with an angle of 15, five bullets span 60 and a single one spans 0.
        foreach (int amount in bullets)
            gun.Add(new Enm_Weapon
            {
                projectile = EnemyShotTemplates.Bullet,
                bulletsPerBlast = amount,
                spreadAngle = angle * (amount - 1),
                bulletSpeed = speed,
                sndGrpShotSound = sound,
            });
        return gun;
    }

    /// <summary>
    /// The colliders follow the bend of the mesh, which hangs 3 higher than it was built. Its
    /// seventh link lies at about y = -3.2, z = 1.1, hence the middle ball at -0.2 and 1.2. Change
    /// the bend in DesertEnemyModels and these and the muzzle must move too.
    /// </summary>
    public static readonly Template Sandworm = new("Sandworm", o => o
        .Enemy(hp: (6, 9, 12), score: 4000, margin: 3)
        // it leans forward
        .Add(new CapsuleCollider(0.9f, 3.4f) { center = new(0, -2.8f, 0.1f) })
        .Add(new SphereCollider(0.8f) { center = new(0, -0.2f, 1.2f) })
        .Add(new SphereCollider(1.1f) { center = new(0, 1.6f, 3.1f) })
        .Child("Model", at: new(0, 3, 0), build: m => m.Add(new MeshRenderer(DesertEnemyModels.Sandworm)))
        .Gun(at: new(0, 1.8f, 4.2f), new Enm_Weapon
        {
            projectile = EnemyShotTemplates.Bullet,
            aimAtPlayer = true,
            bulletSpeed = 8,
            bulletSpeedRandomRange = 1.5f,
            soundInterval = 2,
        })
        // it bursts along all that is above the sand
        .BurstsMedium().Leaves(EffectTemplates.Explosion, at: new(0, 0.9f, 1.8f)).Leaves(EffectTemplates.Explosion, at: new(0, 1.8f, 3.6f))
        .LeavesMuch()
        .Add(new MovSandworm()));

    public static readonly Template ClapwormPiece = new("ClapwormPiece", o =>
    {
        // The behaviour starts this very shake, so it has to be the one on the piece. AutoDespawn
        // clears the piece away; MovClapwormKillSeg leaves it sinking.
        var shake = new PerlinObjectShake();
        o.Add(new AutoDespawn(4)).Add(new MeshRenderer(DesertEnemyModels.WormSegment))
            .Add(shake).Add(new MovClapwormKillSeg { objShake = shake });
    });

    /// <summary>Its head is what moves; the neck follows. Hits on the neck count.</summary>
    public static readonly Template Clapworm = new("Clapworm", o =>
    {
        const int links = 9;
        const float size = 1.35f;
        // Called twice, since each jaw needs an object of its own. The model sits 0.1 off the
        // hinge, so when MovClapworm turns the second jaw by 180 about z, the offset points down
        // and the two mirror each other.
        SceneObject Jaw() => new SceneObject("Jaw") { localPosition = new Vector3(0, 0, 0.4f) * size, localScale = new Vector3(size) }
            .Child("Model", at: new(0, 0.1f, 0), build: m => m.Add(new MeshRenderer(DesertEnemyModels.ClapwormJaw)));
        var worm = new MovClapworm
        {
            goJawA = Jaw(),
            goJawB = Jaw(),
            objShake = new PerlinObjectShake(),
            killedSeg = ClapwormPiece,
            goBodyParts = [.. Enumerable.Range(0, links).Select(_ => new SceneObject("Link") { layer = Layers.EnemyEnts }
                .Add(new MeshRenderer(DesertEnemyModels.WormSegment)).Add(new SphereCollider(0.7f))
                .Add(new Enm_HP_Manager_Component { parentObject = o }))],
        };
        // Links, jaws and head are all children of this object, but MovClapworm sets the links'
        // world positions each frame, so they stay between head and hole instead of being dragged
        // along.
        o.Enemy(hp: (7, 10, 14), score: 4000, margin: 3)
            .Add(new SphereCollider(1))
            .Child("Head", build: h =>
            {
                // The head is scaled on its own, because scaling the whole worm would swell the
                // links too. That is why Jaw multiplies its own offset and scale by the same size.
                h.localScale = new Vector3(size);
                h.Add(new MeshRenderer(DesertEnemyModels.ClapwormHead));
            })
            .Child(worm.goJawA).Child(worm.goJawB)
            .BurstsMedium().LeavesMuch()
            .Add(worm.objShake).Add(worm);
        foreach (var link in worm.goBodyParts) o.Child(link);
    });

    public static readonly Template CargoDrone = new("CargoDrone", o =>
    {
        // Made ahead of the drone, so that the drone's death can call it. The box has a collider
        // and a bounds check of its own because it goes on alone after it is let go.
        var cargo = new MovCargoDroneCargo();
        var box = new SceneObject("Cargo") { layer = Layers.EnemyEnts, localPosition = new Vector3(0, -1.15f, 0) };
        var screen = new ScreenBoundsCheck { despawnOffsetX = 2, despawnOffsetY = 2 };
        o.Enemy(hp: (4, 6, 8), score: 4000, margin: 2)
            .Model(DesertEnemyModels.CargoDrone, new BoxCollider(2, 0.9f, 1.8f))
            .Child(box.Add(screen).Add(new MeshRenderer(DesertEnemyModels.CargoBox)).Add(new BoxCollider(1.3f, 1.1f, 1.3f)).Add(cargo))
            .Gun(at: new(0, 0, 1.2f), new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, aimAtPlayer = true, bulletSpeed = 8 })
            .BurstsMedium().LeavesMuch()
            .Add(new MovCargoDrone());
        // A shot drone drops its box through the same method the box uses by itself; SetMeFree
        // ignores a second call.
        o.Get<Enm_Kill>()!.onDeathEvent += cargo.SetMeFree;
    });

    /// <summary>
    /// Shared by transport and wreck, so that the turret doesn't shift when one takes the place of
    /// the other.
    /// </summary>
    static readonly Vector3 turretPlace = new(0, 1.15f, -0.4f);

    /// <summary>Burning, and on its way into the depth.</summary>
    public static readonly Template TransportWreck = new("TransportWreck", o =>
    {
        // One shake, both added here and given to the behaviour that uses it.
        var shake = new PerlinObjectShake();
        static MeshRenderer Charred(Mesh mesh) => new(mesh) { color = Color.White * 0.5f };
        // it lies there as the transport stood
        o.Child("Model", turn: new(0, 270, 0), build: m => m.Add(Charred(DesertEnemyModels.Mccv))
                .Child("Turret", at: turretPlace, build: t => t.Add(Charred(DesertEnemyModels.MccvTurret))))
            .Add(new Barrage(EffectTemplates.SmallExplosion) { count = 16, pause = 0.2f, reach = new(1.4f, 1, 0.4f) })
            .Add(shake).Add(new MovMCCVExploding { objectShake = shake });
    });

    /// <summary>An armed transport: all of them must fall for an achievement.</summary>
    public static readonly Template Transport = new("Transport", o =>
    {
        var turret = new SceneObject("Turret") { localPosition = turretPlace };
        // Three guns in one spot with one, two and three bullets, always 30 apart: the spreads are
        // 0, 30 and 60.
        for (int muzzles = 1; muzzles <= 3; muzzles++)
            turret.Gun(at: new(0, 0.2f, 0.4f), new Enm_Weapon
            {
                projectile = EnemyShotTemplates.Bullet,
                bulletsPerBlast = muzzles,
                spreadAngle = 30 * (muzzles - 1),
                bulletSpeed = 6,
                soundInterval = 2,
            });
        o.Enemy(hp: (7, 10, 13), score: 5000, margin: 2)
            .Model(DesertEnemyModels.Mccv, new BoxCollider(2.2f, 1.6f, 3.6f) { center = new(0, 0.4f, 0) })
            .Child(turret
                .Child("Model", build: m => m.Add(new MeshRenderer(DesertEnemyModels.MccvTurret)))
                .Add(new MovMCCVTurret()))
            .BurstsMedium().LeavesMuch().Leaves(TransportWreck)
            .Add(new MovMCCV { baseSpeed = 5, currentSpeed = 14 });
        o.Get<Enm_Kill>()!.achCountAsArmedTransport = true;
    });
}
