/*
 * Assembles the fight on top of the wall's picture. Build takes the picture from Look, makes
 * targets of its mouth and eyes, adds arms and spears at the places marked in the stage, and hands
 * them all to one B03_Controller, which commands them. Numbers start at 1 and follow the order of
 * the eyes and places; they choose an eye's home and its angle on the circle, and which way an arm
 * or spear is mirrored.
 */
namespace Shardwake;

/// <summary>What makes the wall dangerous.</summary>
public static partial class ThousandEye
{
    /// <summary>Where the eyes wait outside their sockets: never between the ship and the mouth.</summary>
    static readonly Vector3[] homes = [new(9, 6.2f, 0), new(5.5f, 4.4f, 0), new(5.5f, -5.2f, 0), new(9, -7, 0)];

    static readonly ParticleStyle spitting = new()
    {
        rate = 46,
        speed = (4, 12),
        spread = 26,
        life = (0.3f, 0.8f),
        size = (0.1f, 0.35f),
        radius = 0.9f,
        color = Color.Hex(0xe0a8b0),
        endColor = HivePaints.Crust.WithAlpha(0),
        pull = new(0, -8, 0),
    };

    /// <summary>Streaks across the whole field.</summary>
    static readonly ParticleStyle blowing = new()
    {
        rate = 90,
        speed = (26, 44),
        spread = 16,
        life = (0.7f, 1.1f),
        size = (0.04f, 0.1f),
        endSize = 1,
        radius = 2.4f,
        color = Color.Hex(0xf4d0dc, 0.7f),
        endColor = Color.Hex(0xf4d0dc, 0),
        streak = 0.06f,
    };

    public static readonly Template Maggot = new("Maggot", o =>
    {
        o.Enemy(hp: (1, 1, 1), score: 50)
            .Model(ThousandEyeModels.Maggot, new SphereCollider(0.5f))
            .BurstsSmall()
            .Add(new B03_Maggot());
        var kill = o.Get<Enm_Kill>()!;
        (kill.spawnFixedOrbAmount, kill.countForEscapeAchievement) = (1, false);
    });

    static readonly Template gust = new("HiveGust", o =>
    {
        var look = new MeshRenderer(ThousandEyeModels.Gust) { surface = Surface.Light };
        o.Add(look).Add(new B03_BlowWind { rend = look });
    });

    public static SceneObject Build(StageScene stage, SceneObject watcher)
    {
        var look = Look(stage);
        var main = AddMouth(look);
        // Eye and lid are paired by index, so both lists need the same order. homes has four
        // places; a fifth eye would run past its end.
        B03_Eye[] eyes = [.. look.eyes.Select((eye, i) => AddEye(eye, look.lids[i], i + 1))];
        B03_Arm[] arms = [.. stage.Places("_03_B_ARM_MDL").Select((at, i) => AddArm(look.whole, at, i + 1))];
        B03_PokeArm[] spears = [.. stage.Places("_03_B_ARM2_MDL").Select((at, i) => AddSpear(look.whole, at, i + 1))];
        return look.whole.Add(new ScreenBoundsCheck()).Add(new B03_Controller
        {
            bossStage = look.life,
            bossMain = main,
            arms = arms,
            pokeArms = spears,
            eyes = eyes,
            eyeLids = look.lids,
            watcher = watcher,
        });
    }

    static B03_BossMain AddMouth(Parts look)
    {
        SceneObject throat = new("Throat") { localPosition = new Vector3(0, 0, 1.2f) }, muzzle = new("Muzzle") { localPosition = new Vector3(0, 0, 1.2f) };
        var wind = new Particles(blowing) { playsAtOnce = false };
        var glow = new SpriteRenderer { size = new(7) };
        var lamp = new PointLight { range = 11 };
        var bleed = new Particles(spitting with { rate = 70, duration = 2.5f, spread = 70, radius = 2 }) { surface = EffectPictures.Soot, playsAtOnce = false };
        // Made before the mouth is put together, because the chain below takes the spores and both
        // orb spawners from it to hang them on children.
        var main = new B03_BossMain
        {
            anim = look.jaws,
            maggotPrefab = Maggot,
            blowWind = gust,
            shotTimes = 2,
            maggotSpawnPos = throat,
            muzzle = muzzle,
            glow = glow,
            lamp = lamp,
            pfxSpit = look.spit,
            pfxBlowWind = wind,
            pfxBleed = bleed,
            pfxBgSporeSwarm = HiveEffects.Spores(),
            orbSpawnerA = new OrbSpawner { energyOrb = ItemTemplates.EnergyOrb, orbsDistance = 9 },
            orbSpawnerB = new OrbSpawner { energyOrb = ItemTemplates.EnergyOrb, orbsDistance = 9 },
        };
        // Neighbouring bullets stay 16 degrees apart in both fans: two bullets span 16, three span
        // 32.
        for (int bullets = 2; bullets <= 3; bullets++)
            muzzle.Gun(at: default, new Enm_Weapon { projectile = EnemyShotTemplates.Hanging, bulletsPerBlast = bullets, spreadAngle = 16 * (bullets - 1), bulletSpeed = 9, sndGrpShotSound = Sounds.Spit });
        look.mouth.Part(hp: (310, 275, 300), score: 5000)
            .Add(new SphereCollider(2.4f))
            .Child(throat.Add(wind)).Child(muzzle)
            .Child("Glow", at: new(0, 0, 2.4f), build: o => o.Add(glow).Add(lamp))
            .Child("Spores", at: new(0, 0, 14), build: o => o.Add(main.pfxBgSporeSwarm))
            .Child("Blood", at: new(0, 0, 1), build: o => o.Add(bleed))
            .Child("Orbs", turn: new(-24, 0, 0), build: o => o.Add(main.orbSpawnerA))
            .Child("Orbs", turn: new(24, 0, 0), build: o => o.Add(main.orbSpawnerB))
            .Add(main);
        // The mouth's object has to outlast its last hit: the controller still calls Die on it
        // then, and hides it only behind the white-out.
        look.mouth.Get<Enm_Kill>()!.dontDestroyOnDeath = true;
        // all of it, or at full strength, would be a white hole in the wall
        var flash = look.mouth.Get<HitFlash>()!;
        flash.hitFlashColor *= 0.4f;
        flash.renderersToHitFlash = [.. look.jaws.owner.children.SelectMany(jaw => jaw.All<MeshRenderer>()).Where(part => part.mesh == ThousandEyeModels.Jaw)];
        return main;
    }

    /// <summary>Looking is amber also here: its line shows in that colour where the beam will burn.</summary>
    static B03_Eye AddEye(SceneObject eye, B03_EyeLid lid, int number)
    {
        var beam = EnemyShotTemplates.Laser.Build();
        beam.localPosition = new Vector3(0, 0, 1.7f);
        var laser = beam.Get<Enm_Weapon_Laser>()!;
        var line = new MeshRenderer(ThousandEyeModels.Gaze) { surface = Surface.Light, color = Paints.Amber * 1.4f };
        laser.sndGrpLaserCharge = Sounds.Gaze;
        // The new line joins the old warning beam on its object and takes over its role. In the
        // tuple below, C# reads the object whose enabled is set before it assigns anything, so the
        // old renderer is switched off and not the new line.
        laser.rendWarningBeam.owner.Add(line);
        (laser.rendWarningBeam.enabled, laser.rendWarningBeam, laser.warningBeamMaxAlpha) = (false, line, 0.8f);
        var hull = new SphereCollider(1.6f);
        // Wider than the hull, 1.95 against 1.6, and set on the lid, which switches it on while
        // shut. It stays at the socket when the eye flies off.
        var shell = new SphereCollider(1.95f);
        lid.owner.Add(shell);
        lid.collEyeInvulnerable = shell;
        // Single throws unless exactly one mesh below the eye is the iris; the eye swaps that mesh
        // each frame to show whether it can be hurt.
        var mind = new B03_Eye
        {
            preconfigId = number,
            wpnLaser = laser,
            partnerBossLid = lid,
            iris = eye.All<MeshRenderer>().Single(part => part.mesh == ThousandEyeModels.Iris),
            coll = hull,
            phase2Home = homes[number - 1],
            phase2ExitPos = eye.localPosition - new Vector3(3.6f, 0, 0),
            phase2CircCenter = new Vector3(1, 0, 0),
            orbSpawner = new OrbSpawner { energyOrb = ItemTemplates.EnergyOrb, orbsAmount = 10, orbsDistance = 6 },
        };
        // The order of the guns matters, since B03_Eye fires them by index: Ahead is 0, the
        // straight bullet, and AtShip is 1, the four aimed blasts.
        eye.Part(hp: (8, 12, 16), score: 500)
            .Add(hull).Child(beam)
            .Gun(at: new(0, 0, 1.8f), new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, bulletSpeed = 8, soundInterval = 2 })
            .Gun(at: new(0, 0, 1.8f), new Enm_Weapon { projectile = EnemyShotTemplates.Hanging, aimAtPlayer = true, bulletBlasts = 4, timeBetweenBlasts = 0.3f, bulletSpeed = 9, soundInterval = 3 })
            .Child("Orbs", build: o => o.Add(mind.orbSpawner))
            .Add(mind);
        return mind;
    }
}
