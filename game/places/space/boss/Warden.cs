/*
 * Puts together the boss that WardenArena sends into the fight, and hands its parts to a single
 * B01_Main. Build makes that component first; the Add helpers then hang core, turrets, rim, beam
 * and pieces into the tree and return what it has to hold. Its core and turrets must be set before
 * its OnCreated runs, which reads the health of both. Angles count in degrees from the mouth, and
 * OnRim turns them into places on the wheel.
 */
namespace Shardwake;

/// <summary>The parts of the spinning satellite. Its mouth looks along -z, and it is a wheel around x.</summary>
public static partial class Warden
{
    /// <summary>Hulls are a little thicker than the wheel.</summary>
    const float Deep = 2.2f;

    /// <summary>Which turrets have a gun, as each draws an arm of the spiral, and how fast that grows.</summary>
    static (int[] armed, float shotSpeed) guns => Difficulty.Pick<(int[], float)>(([1, 5], 5), ([0, 2, 4, 6], 8.5f), ([0, 2, 3, 5, 7], 8.5f));

    /// <summary>
    /// Shared by the hub and the drifting pieces. The pieces copy it with their own rate and
    /// radius, so a change of color, life or size here shows on both.
    /// </summary>
    static readonly ParticleStyle scorch = new()
    {
        rate = 70,
        speed = (0.5f, 3),
        life = (0.3f, 0.9f),
        size = (0.5f, 1.3f),
        endSize = 0.4f,
        color = new(1.8f, 0.8f, 0.25f),
        endColor = new(0.7f, 0.1f, 0.05f, 0),
        radius = 3.4f,
    };

    public static SceneObject Build()
    {
        var boss = new SceneObject("Warden") { layer = Layers.EnemyEnts };
        var main = new B01_Main { hum = new() { clip = SoundBank.Clip(Sounds.WheelHum), loops = true, volume = 0 } };
        // B01_Main looks up the PerlinObjectShake on its own object in OnCreated, so the two have
        // to stay on the same one.
        boss.Add(main.hum).Add(new ScreenBoundsCheck { despawnOffsetX = 1, despawnOffsetY = 1 }).Add(new PerlinObjectShake()).Add(main)
            .Child("Hub", build: o => o.Add(new MeshRenderer(WardenModels.Hub) { surface = Surfaces.Hull }).Add(new BoxCollider(Deep, 2.2f, 2.2f)))
            .Child("Scorch", build: o =>
            {
                // The same particles go to the boss and to FxScorch. They don't play at once, so
                // the hub doesn't burn from the start.
                main.pfxScorch = new Particles(scorch) { surface = EffectPictures.Fire, playsAtOnce = false };
                o.Add(main.pfxScorch).Add(new FxScorch { pfxSystem = main.pfxScorch });
            });
        // Besides the health it returns, this fills coreLook and coreLamp.
        main.centerPartHpManager = AddCore(boss, main);
        // An object of its own, so that it can whirl without hub, core, lids and beam. Whatever
        // has to turn with it, as turrets, rim and pieces, must be its child.
        main.wheel = new SceneObject("Wheel") { layer = Layers.EnemyEnts }.Add(new MeshRenderer(WardenModels.Wheel) { surface = Surfaces.Hull });
        // Runs AddTurret once for each number in rising order, so the index in the array is also
        // the turret's number and gives its angle.
        main.turrets = [.. Enumerable.Range(0, WardenModels.Turrets).Select(i => AddTurret(main.wheel, main, i))];
        main.rim = AddRim(main.wheel);
        boss.Child(main.wheel);
        main.beam = AddBeam(boss);
        main.fxBossWeaponCharge = boss.Charge(new(0, 0, -1.5f));
        main.destructionContainer = AddPieces(main.wheel);
        // One lid model serves for both halves: turned by 180 degrees around z, its collider's
        // center at x 0.85 comes to lie at -0.85. The side also tells each lid which way to open.
        foreach (int side in (ReadOnlySpan<int>)[1, -1])
            boss.Child("Lid", turn: new(0, 0, side > 0 ? 0 : 180), build: lid => lid
                .Add(new MeshRenderer(WardenModels.Lid) { surface = Surfaces.Hull })
                .Add(new BoxCollider(1.3f, 2.6f, 2) { center = new(0.85f, 0, -0.85f) })
                .Add(new B01_Lid { bossMain = main, openDirection = side }));
        return boss;
    }

    static Enm_HP_Manager AddCore(SceneObject boss, B01_Main main)
    {
        var core = new SceneObject("Core").Part(hp: (230, 215, 215), score: 5000);
        main.coreLook = new MeshRenderer(WardenModels.Core);
        main.coreLamp = new PointLight { color = Paints.Ember, range = 6 };
        boss.Child(core.Add(main.coreLook).Add(new SphereCollider(1.4f) { center = new(0, 0, -0.7f) })
            .Child("Lamp", at: new(0, 0, -2.4f), build: o => o.Add(main.coreLamp)));
        // B01_Main goes on using the core's health, look and lamp, so the object has to outlast
        // its death.
        core.Get<Enm_Kill>()!.dontDestroyOnDeath = true;
        return core.Get<Enm_HP_Manager>()!;
    }

    /// <summary>Outwards on the rim.</summary>
    static (Vector3 place, Vector3 turn) OnRim(float angle, float radius)
    {
        // Angle 0 is the mouth at -z, and 90 is straight up. Turret 0 at 40 degrees and radius
        // 3.63 gets about (0, 2.33, -2.78); its turn of -50 around x tips its +y the same way,
        // outwards.
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        return (new Vector3(0, sin, -cos) * radius, new Vector3(angle - 90, 0, 0));
    }

    static SceneObject AddTurret(SceneObject wheel, B01_Main main, int number)
    {
        var (armed, shotSpeed) = guns;
        bool isArmed = armed.Contains(number);
        var (place, turn) = OnRim(WardenModels.AngleOf(number), WardenModels.RimRadius + 0.28f);
        // The wreck hangs on the wheel and not on the turret, so it can show when the turret is
        // gone.
        var wreck = new SceneObject("Broken turret") { localPosition = place, localEulerAngles = turn, active = false };
        wheel.Child(wreck.Add(new MeshRenderer(WardenModels.TurretBroken)));

        var turret = new SceneObject($"Turret {number}") { localPosition = place, localEulerAngles = turn }
            .Part(hp: (16, 18, 18), score: 300, orbs: 5)
            .BurstsMedium()
            .Add(new BoxCollider(Deep, 1.5f, 1.5f) { center = new(0, 0.35f, 0) })
            .Child("Model", turn: new(0, 90, 0), build: o =>
                o.Add(new MeshRenderer(isArmed ? WardenModels.TurretArmed : WardenModels.Turret)));
        // Only the armed ones get a gun and a B01_Turret. The others can still be shot and count
        // in turretsLeft, so the wheel isn't disarmed before they are lost too. The gun's turn
        // lays its +z along the turret's +y, away from the hub.
        if (isArmed)
            turret.Gun(at: new(0, 1, 0), turn: new(-90, 0, 0), weapon: new Enm_Weapon
            {
                projectile = EnemyShotTemplates.Bullet,
                bulletSpeed = shotSpeed,
                sndGrpShotSound = "",
            }).Add(new B01_Turret { bossMain = main });
        turret.Get<Enm_Kill>()!.activateOnDeath = wreck;
        wheel.Child(turret);
        return turret;
    }

    /// <summary>Burns whoever flies into the wheel; shots pass between the turrets.</summary>
    static SceneObject AddRim(SceneObject wheel)
    {
        var rim = new SceneObject("Rim") { active = false };
        // One plate fewer than turrets, each halfway between two of them: 60, 100 and so on up to
        // 300 degrees. An eighth would stand at 340 and close the mouth.
        for (int i = 0; i < WardenModels.Turrets - 1; i++)
        {
            var (place, turn) = OnRim(WardenModels.AngleOf(i) + 20, WardenModels.RimRadius);
            rim.Child("Plate", place, turn: turn, build: o =>
            {
                o.tag = Tags.DamageArea;
                o.layer = Layers.EnemyShots;
                o.Add(new BoxCollider(Deep, 0.5f, 1.9f) { isTrigger = true });
            });
        }
        wheel.Child(rim);
        return rim;
    }

    static B01_BigBeam AddBeam(SceneObject boss)
    {
        const float length = 44;
        // Centered at half its length, it reaches from the mouth to z -44, as far as the beam's
        // mesh. It sits on the shaft with that mesh, so scaling the shaft changes both; a new
        // length has to be set in the mesh too.
        var burns = new BoxCollider(0.8f, 0.8f, length) { center = new(0, 0, -length / 2), isTrigger = true };
        var shaft = new SceneObject("Shaft") { tag = Tags.DamageArea, layer = Layers.EnemyShots };
        // ToArray makes the rings once. A bare Select would run again in the loop below and hang
        // up other rings than those the beam holds.
        var rings = Enumerable.Range(0, 8).Select(_ => new SceneObject("Shock")
            .Add(new MeshRenderer(WardenModels.BeamRing) { surface = Surface.Light })).ToArray();
        var flare = new SceneObject("Flare") { localPosition = new(0, 0, -0.6f) };
        var lamp = new PointLight { color = Paints.Ember, range = 16 };
        var beam = new B01_BigBeam { shaft = shaft, burns = burns, rings = rings, flare = flare, lamp = lamp };
        boss.Child("Beam", at: new(0, 0, -1.2f), build: o =>
        {
            o.Add(beam).Child(shaft.Add(new MeshRenderer(WardenModels.Beam) { surface = Surface.Light }).Add(burns));
            foreach (var ring in rings) o.Child(ring);
            o.Child(flare
                .Add(new SpriteRenderer { size = new(9), surface = EffectPictures.Star, color = Color.White * 1.6f })
                .Add(new SpriteRenderer { size = new(6), color = Paints.Ember * 1.6f })
                .Add(lamp));
        });
        return beam;
    }

    static SceneObject AddPieces(SceneObject wheel)
    {
        var container = new SceneObject("Pieces") { active = false };
        foreach (var (i, mesh) in WardenModels.Pieces.Index())
        {
            float angle = WardenModels.AngleOf(i);
            // These meshes are still drawn on their side, mouth towards +x, so they can't take the
            // turn from OnRim. The roll by the angle comes first, then the quarter turn around y
            // brings +x to -z.
            var piece = new SceneObject($"Piece {i}")
            {
                localPosition = OnRim(angle, WardenModels.RimRadius).place,
                localRotation = Turn.Euler(0, 90, 0) * Turn.Euler(0, 0, angle),
            };
            // One shake for both: the piece carries it, and its handler steers the same one.
            var shake = new PerlinObjectShake();
            container.Child(piece
                .Add(new MeshRenderer(mesh) { surface = Surfaces.Hull })
                .Add(new Particles(scorch with { rate = 16, radius = 0.6f }) { surface = EffectPictures.Fire })
                .Add(shake).Add(new B01_DestructionHandler { ID = i, objectShake = shake }));
        }
        wheel.Child(container);
        return container;
    }
}
