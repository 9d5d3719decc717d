/*
 * Builds the scene objects of the last boss and wires their components into one B06_Controller.
 * Build makes the controller first; the steps it calls then fill the controller's fields, and the
 * controller joins the boss object at the end. Most pieces therefore have two holders: the object
 * that carries them, and the controller or turret that drives them. Face stands apart from the
 * controller, so the arena's intro can make a second face of its own. Objects look along +z in
 * their own space, and a turn of 270 degrees about y points them to -x.
 */
namespace Shardwake;

/// <summary>The parts of the last boss: a head on an arm, its outlets, and what is behind the face.</summary>
public static partial class Keeper
{
    /// <summary>
    /// Scales the Face object and, through it, both covers. Colliders, guns and the muzzle sit on
    /// the unscaled Head above it, so a change here must be carried over to their numbers by hand.
    /// </summary>
    const float HeadSize = 1.5f;

    /// <summary>
    /// In Head's units, which HeadSize does not touch. Divided by 1.5 it is (0, -0.8, 2.8) in the
    /// models' units: just before the glowing slot of BottomCover, which lies at y -0.75 to -1 and
    /// ends at z 2.2.
    /// </summary>
    static readonly Vector3 mouth = new(0, -1.2f, 4.2f);

    /// <summary>The face, whole, looking along +z.</summary>
    public static (SceneObject head, SceneObject[] covers) Face()
    {
        static SceneObject Part(string name, Mesh mesh) => new SceneObject(name).Add(new MeshRenderer(mesh) { surface = GrownStone.Surface });
        SceneObject bottom = Part("Bottom cover", KeeperModels.BottomCover), top = Part("Top cover", KeeperModels.TopCover);
        var head = Part("Face", KeeperModels.Head).Child(bottom).Child(top);
        head.localScale = new Vector3(HeadSize);
        // The order is part of the contract: bottom first, top second. AddMask hands the array to
        // the controller as it is.
        return (head, [bottom, top]);
    }

    /// <summary>
    /// The outlets come back beside the boss, not under it: they are never made its children, so
    /// the caller must bring both into the fight.
    /// </summary>
    public static (SceneObject boss, SceneObject[] outlets) Build(B06_HexWall wall, B06_SpeedTunnel tunnel, B06_FinalSky sky, SceneObject ring)
    {
        var boss = new SceneObject("Keeper") { layer = Layers.EnemyEnts };
        // The owner of the sky is read here and now, so the sky must already sit on its object, as
        // KeeperArena.AddSky sees to.
        var keeper = new B06_Controller { speedTunnel = tunnel, goFinalSky = sky.owner, goRing = ring };
        AddMask(boss, keeper);
        keeper.miniTurrets = Outlets();
        AddCore(boss, keeper, wall, sky);
        // The controller is added after its fields are filled. Each turret has an owner by now
        // because Outlets has already added it to its object.
        return (boss.Add(new ScreenBoundsCheck()).Add(keeper), [.. keeper.miniTurrets.Select(turret => turret.owner)]);
    }

    /// <summary>
    /// Builds boss &gt; Armature &gt; Mount, with Head and Arm side by side under Mount, and stores
    /// in the controller what it needs to move, fire and open the head.
    /// </summary>
    static void AddMask(SceneObject boss, B06_Controller keeper)
    {
        var (face, covers) = Face();
        var head = new SceneObject("Head").Part(hp: (450, 410, 400));
        var muzzle = new SceneObject("Muzzle") { localPosition = mouth };
        var charge = head.Charge(mouth, size: 1.2f, ticks: 22);
        // One Animator in three hands: the controller and the turret head hold it, and the
        // Armature object carries it, so a state started by either moves the same Mount.
        keeper.animTurretArmature = Nod();
        keeper.turretHead = new B06_TurretHead
        {
            pfxCharge = charge,
            muzzle = muzzle,
            anim = keeper.animTurretArmature,
            waveShot = KeeperTemplates.WaveShot,
            bigBullet = KeeperTemplates.BigBullet,
        };
        // The box is in Head's units and spans y -3.8 to 4.2. The horns of TopCover rise to 4.8 *
        // 1.5 = 7.2, so they stand out of it.
        keeper.collHead = new BoxCollider(4.6f, 8, 4.6f) { center = new(0, 0.2f, 0.8f) };
        // The spread below grows with the count: 1, 3 or 5 bullets get 0, 24 or 48 degrees. That
        // keeps 12 degrees for each gap, so more bullets widen the fan and do not thicken it.
        int fan = Difficulty.Pick(1, 3, 5);
        head.Child(face).Child(muzzle)
            .Add(keeper.collHead)
            .Gun(mouth, new Enm_Weapon
            {
                projectile = EnemyShotTemplates.Bullet,
                bulletsPerBlast = fan,
                spreadAngle = 12 * (fan - 1),
                bulletSpeed = KeeperTemplates.bulletSpeed,
                sndGrpShotSound = Sounds.EnemyShotHeavy,
            })
            .Gun(mouth, new Enm_Weapon
            {
                projectile = EnemyShotTemplates.Bullet,
                randomizeDirection = true,
                spreadAngle = 34,
                bulletSpeed = KeeperTemplates.bulletSpeed,
                bulletSpeedRandomRange = 3,
                soundInterval = 3,
            })
            .Add(keeper.turretHead);
        // This and the flash below look up components on the head, so they must stay after the
        // chain that equips it.
        keeper.hpManagerTurretHead = Immortal(head);
        // so large a face would blind
        head.Get<HitFlash>()!.hitFlashColor *= 0.2f;
        keeper.covers = covers;

        keeper.orbSpawnerTurretHead = Orbs(20);
        keeper.orbSpawnerTurretHeadBigBonus = Orbs(40);
        // The name Mount must match the track name in Nod. Head and Arm hang under it and move as
        // one, while Orbs hangs on the Armature itself and stays in place when the head jerks or
        // nods.
        keeper.goTurretArmature = new SceneObject("Armature") { localEulerAngles = new Vector3(0, 270, 0) }
            .Add(keeper.animTurretArmature)
            .Child("Mount", build: mount => mount
                .Child(head)
                .Child("Arm", at: new(0, 0, -10.6f), build: arm =>
                {
                    arm.layer = Layers.EnemyEnts;
                    // The arm's model ends at z 6.6, so its tip lies at -10.6 + 6.6 * 1.3 = -2.02.
                    // The back of the head reaches to -2.2 * 1.5 = -3.3, so the two overlap and no
                    // gap shows.
                    arm.localScale = new Vector3(1.3f);
                    arm.Add(new MeshRenderer(KeeperModels.Armature) { surface = GrownStone.Surface }).Add(new BoxCollider(1.6f, 2.4f, 7) { center = new(0, 0.6f, 3.4f) });
                }))
            .Child("Orbs", at: new(0, 0, 3), build: o => o.Add(keeper.orbSpawnerTurretHead).Add(keeper.orbSpawnerTurretHeadBigBonus));
        boss.Child(keeper.goTurretArmature);
    }

    /// <summary>
    /// The spawner is not yet on any object; the caller has to add it to one.
    /// </summary>
    static OrbSpawner Orbs(int amount) => new() { energyOrb = ItemTemplates.EnergyOrb, orbsAmount = amount, orbsDistance = 7 };

    /// <summary>The battle itself says what happens when its health is gone.</summary>
    static Enm_HP_Manager Immortal(SceneObject part)
    {
        // The part must already carry its health manager, or the next line throws.
        var health = part.Get<Enm_HP_Manager>()!;
        health.ignoreZeroHp = true;
        return health;
    }

    /// <summary>It comes forward to look, nods while it waits, and jerks with each shot.</summary>
    static Animator Nod()
    {
        // Key times are shares of the state's length, from 0 to 1: the key at 0.3 in Greeting, 3.4
        // long, falls at 1.02.
        static PoseTrack Mount(params PoseKey[] keys) => new("Mount", keys);
        // States that begin with home and finish with end start and stop at rest, so the step into
        // Idle does not jump. Greeting instead starts 20 units back, and Die stays bowed by 24
        // degrees, with no state after it.
        PoseKey home = new(0, Vector3.Zero, Vector3.Zero), end = new(1, Vector3.Zero, Vector3.Zero);
        return new(
            new AnimationState(B06_Controller.Idle, 3.2f, loops: true) { tracks = [Mount(home, new(0.5f, Vector3.Zero, new(3, 0, 0)), end)] },
            new AnimationState(B06_Controller.Greeting, 3.4f, next: B06_Controller.Idle)
            {
                tracks =
                [
                    Mount(new(0, new(0, 0, -20), new(14, 0, 0)), new(0.3f, Vector3.Zero, new(10, 0, 0)), new(0.42f, new(0, 0, 1), new(-14, 0, 0)),
                        new(0.6f, Vector3.Zero, Vector3.Zero), end),
                ],
            },
            new AnimationState(B06_Controller.OneShot, 0.4f, next: B06_Controller.Idle) { tracks = [Mount(home, new(0.2f, new(0, 0, -0.9f), new(-5, 0, 0)), end)] },
            new AnimationState(B06_Controller.Pain, 2.2f, next: B06_Controller.Idle)
            {
                tracks =
                [
                    Mount(home, new(0.1f, new(0, 0, -3), new(-24, 12, 6)), new(0.3f, new(0, 0, -2), new(10, -10, -8)),
                        new(0.6f, new(0, 0, -1), new(-8, 4, 3)), end),
                ],
            },
            new AnimationState(B06_Controller.Die, 3.6f)
            {
                tracks =
                [
                    Mount(home, new(0.15f, new(0, 0, -2), new(-26, 16, 10)), new(0.35f, Vector3.Zero, new(16, -14, -10)),
                        new(0.6f, new(0, 0, -1), new(-18, 10, 8)), new(1, Vector3.Zero, new(24, 0, 0))),
                ],
            });
    }

    static B06_MiniTurret[] Outlets()
    {
        Vector3[] posts = [new(-2.5f, 6.8f, 0), new(-2.5f, -6.8f, 0), new(13, 6.8f, 0), new(13, -6.8f, 0)];
        // The spread runs the query once and keeps the four turrets. A bare query would make new
        // ones each time it is read.
        return [.. posts.Select((post, i) =>
        {
            var turret = new B06_MiniTurret
            {
                rendOutlet = new MeshRenderer(KeeperModels.MiniTurret) { surface = GrownStone.Surface },
                lightSrc = new PointLight { color = Paints.Ember },
                objectShake = new PerlinObjectShake(),
                orbSpawner = Orbs(8),
                post = post,
                number = i,
            };
            // Starts 5 units beyond its post, up or down by the sign of y: a post at y 6.8 gives
            // 11.8, one at -6.8 gives -11.8. The turret knows the post itself from its own field.
            var outlet = new SceneObject($"Outlet {i}") { localPosition = post + new Vector3(0, 5 * MathF.Sign(post.Y), 0), localEulerAngles = new Vector3(0, 270, 0) }
                .Part(hp: (10, 14, 18))
                .Add(new SphereCollider(0.95f))
                .Child("Look", build: l => l.Add(turret.rendOutlet))
                .Gun(at: new(0, 0, 1.2f), new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, bulletSpeed = Difficulty.Pick(8, 8.5f, 9) })
                .Add(turret.lightSrc).Add(turret.objectShake).Add(turret.orbSpawner).Add(turret);
            Immortal(outlet);
            return turret;
        })];
    }
}
