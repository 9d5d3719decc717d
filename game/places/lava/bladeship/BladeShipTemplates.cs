/*
 * Assembles the blade ship for each of its visits. Hull makes what they share, four animated
 * halves, two exhausts and the core, and returns the ship with the body that steers them. Dive,
 * PassBy, Chase and Emerge each add their own colliders, guns and behaviour, give that behaviour
 * its references, and then hang the ship on the stage's anchor, so that its local position is a
 * place on the screen. Markers and signs go to the stage instead of the ship. Parts that a
 * behaviour refers to have to exist before it is created.
 */
namespace Shardwake;

/// <summary>The ship that this factory was built for. Each visit is the same hull with another will.</summary>
public static class BladeShipTemplates
{
    /// <summary>
    /// Default length of the burning box. Around the ship's origin it reaches from z = -4.5 to 4.5,
    /// short of the nose tip at 6.5.
    /// </summary>
    const float HullLength = 9;

    static readonly Color flame = new(5, 1.6f, 4);

    /// <summary>
    /// One burst whose end colour is the same magenta without alpha, so the sparks fade out and
    /// keep their hue.
    /// </summary>
    static readonly ParticleStyle blinking = new()
    {
        burst = 30,
        speed = (2, 11),
        life = (0.2f, 0.6f),
        size = (0.2f, 0.6f),
        color = Paints.Magenta * 2,
        endColor = Paints.Magenta.WithAlpha(0),
        drag = 3,
        streak = 0.06f,
    };

    /// <summary>It looks along +z. What is seen of it, and its body to steer.</summary>
    public static (SceneObject ship, BladeShip_Body body) Hull(string name)
    {
        var ship = new SceneObject(name);
        // Upper and lower halves get the same lift and tilt. The roll of the lower one turns its
        // up into the ship's down, so equal numbers move the two apart.
        SceneObject shellUpper = Part("ShellUpper", BladeShipModels.Shell, lift: 1, tilt: -9), shellLower = Part("ShellLower", BladeShipModels.Shell, 1, -9, isLower: true);
        SceneObject midUpper = Part("MidUpper", BladeShipModels.MidPart, lift: 0.35f, tilt: 0), midLower = Part("MidLower", BladeShipModels.MidPart, 0.35f, 0, isLower: true);
        // Every Part carries an Animator, which is what the exclamation marks rely on. Exhaust
        // hangs its flame on the ship by itself, so only the four halves and the core are still to
        // be added.
        var body = new BladeShip_Body
        {
            animShellUpper = shellUpper.Get<Animator>()!,
            animShellLower = shellLower.Get<Animator>()!,
            animMidUpper = midUpper.Get<Animator>()!,
            animMidLower = midLower.Get<Animator>()!,
            exhaustUpper = Exhaust<BladeShip_Exhaust>(ship, 0.8f),
            exhaustLower = Exhaust<BladeShip_Exhaust>(ship, -0.8f),
        };
        foreach (var part in (SceneObject[])[shellUpper, shellLower, midUpper, midLower]) ship.Child(part);
        ship.Child("Core", at: new(0, 0, 2.2f), build: core => core.Add(new MeshRenderer(BladeShipModels.Core)));
        return (ship.Add(body), body);
    }

    /// <summary>Half of the hull. Its lid lifts it off the core.</summary>
    public static SceneObject Part(string name, Mesh mesh, float lift, float tilt, bool isLower = false)
    {
        // These poses apply to the Model child, inside the root that holds the roll. For a shell,
        // open is 1 up and tilted by -9 about x.
        PoseKey closed = new(0, Vector3.Zero, Vector3.Zero), open = new(0, new(0, lift, 0), new(tilt, 0, 0));
        // Both poses are made with time 0, so the second one needs its own time. The idle states
        // pass one pose twice and hold still.
        PoseTrack Move(PoseKey from, PoseKey to) => new("Model", from, to with { at = 1 });
        // OpenLid at 1 leads from closed through Opening to open, and 0 leads back through
        // Closing. The two moving states have no exits, so a change of OpenLid on the way waits
        // until the movement is over.
        return new SceneObject(name) { localEulerAngles = new Vector3(0, 0, isLower ? 180 : 0) }
            .Child("Model", build: m => m.Add(new MeshRenderer(mesh)))
            .Add(new Animator(
                new AnimationState(BladeShip_Body.IdleClose, 1, loops: true) { exits = [(BladeShip_Body.OpenLid, 1, "Opening")], tracks = [Move(closed, closed)] },
                new AnimationState("Opening", 0.4f, next: BladeShip_Body.IdleOpen) { tracks = [Move(closed, open)] },
                new AnimationState(BladeShip_Body.IdleOpen, 1, loops: true) { exits = [(BladeShip_Body.OpenLid, 0, "Closing")], tracks = [Move(open, open)] },
                new AnimationState("Closing", 0.4f, next: BladeShip_Body.IdleClose) { tracks = [Move(open, closed)] }));
    }

    /// <summary>
    /// The type parameter lets another ship have its own kind of exhaust; new() is needed to create
    /// it here. The exhaust holds the renderer of its flame, and the caller gets it back for its
    /// body.
    /// </summary>
    public static T Exhaust<T>(SceneObject ship, float height) where T : BladeShip_Exhaust, new()
    {
        var look = new MeshRenderer(ShipModels.Flame) { surface = Surface.Light, color = flame };
        var exhaust = new T { rend = look };
        ship.Child("Exhaust", at: new(0, height, -4.4f), turn: new(0, 90, 0), build: o =>
        {
            // After the quarter turn the flame's x lies along the ship, so this makes it 2.4 times
            // as thick and no longer.
            o.localScale = new Vector3(1, 2.4f, 2.4f);
            o.Add(look).Add(exhaust);
        });
        return exhaust;
    }

    /// <summary>Burns who touches it.</summary>
    static SceneObject Burns(SceneObject ship, float width, float height, float length = HullLength, float middle = 0) => ship
        .Add(new Body { isKinematic = true })
        .Child("Hull", build: o =>
        {
            o.tag = Tags.DamageArea;
            o.layer = Layers.EnemyShots;
            // A trigger reports contact and pushes nothing. Chase passes length 7 and middle -1.5,
            // which covers z = -5 to 2 and leaves the nose out.
            o.Add(new BoxCollider(width, height, length) { center = new(0, 0, middle), isTrigger = true });
        });

    /// <summary>It dives on the ship, through the plug whose last row is at this height.</summary>
    public static SceneObject Dive(StageScene stage, float? lastRow = null, bool isFirst = false, LavaWave? lava = null)
    {
        var (ship, body) = Hull("BladeShip_Down");
        // Apart from the burning box, so that the dive can handle it separately. With a radius of
        // 3.5 it reaches from z = 0 to 7, just past the nose.
        var smasher = new SceneObject("Smasher") { tag = Tags.BladeShipPipeCollider, layer = Layers.EnemyShots, localPosition = new Vector3(0, 0, 3.5f) };
        var dive = new BladeShip_Down
        {
            body = body,
            goPipeCollider = smasher,
            goWarning = stage.Place(SignTemplates.Warning, default),
            fireTppMessage = isFirst,
            goLavaWave = lava?.owner,
        };
        // Without a last row no marker is placed and the field stays unset.
        if (lastRow is { } height) dive.goSwitchOffColliderAfterThisRow = stage.Place(new("Last row", _ => { }), new(0, height, 0));
        dive.goWarning.active = false;
        // Burns has just made the Hull child, so Find has something to return; its collider
        // reports to the dive, which must exist by now.
        Burns(ship, 2.4f, 2.4f).Find("Hull")!.Add(new BladeShip_Down_Collider { parentBladeShip = dive });
        // round, for it spins
        ship.Child(smasher.Add(new SphereCollider(3.5f) { isTrigger = true })).Add(new ScreenBoundsCheck()).Add(dive);
        stage.anchor.Child(ship);
        return ship;
    }

    /// <summary>Far behind the field, for a first look at the ship.</summary>
    public static SceneObject PassBy(StageScene stage)
    {
        var (ship, body) = Hull("BladeShip_Intro");
        var blink = new Particles(blinking) { playsAtOnce = false };
        // The blink sits where the core is. Burns is not called here, so this ship has no box that
        // hurts.
        ship.Child("Blink", at: new(0, 0, 2.2f), build: o => o.Add(blink)).Add(new BladeShip_Intro { body = body, pfxBlink = blink });
        stage.anchor.Child(ship);
        return ship;
    }

    /// <summary>Behind the ship. The markers say where it goes: their place, its roll, and 1 for the great attack.</summary>
    public static SceneObject Chase(StageScene stage, params (float x, float y, float roll, int attack)[] markers)
    {
        var (ship, body) = Hull("BladeShip_Chase");
        // Filled by Gun as a side effect, one glow for each gun and at the same place.
        var glows = new List<SpriteRenderer>();
        // they overtake the ship, and fly level: who leaves their height is safe
        Enm_Weapon Gun(float height)
        {
            glows.Add(new SpriteRenderer { color = Paints.Ember * 1.8f });
            ship.Child("Glow", at: new(0, height, 5), build: g => g.Add(glows[^1]));
            var gun = new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, bulletSpeed = Difficulty.Pick(11, 13, 13), acceleration = 0.15f, sndGrpShotSound = Sounds.EnemyShotHeavy };
            ship.Gun(at: new(0, height, 5), gun);
            return gun;
        }
        // At least one marker is needed, as the first gives the starting height. Initializers run
        // in written order, so glows has to come after the four guns; it then lists them as shell
        // upper, shell lower, mid upper, mid lower.
        var chase = new BladeShip_Chase
        {
            body = body,
            targetHeight = markers[0].y,
            wpnShellUpper = Gun(0.7f),
            wpnShellLower = Gun(-0.7f),
            wpnMidUpper = Gun(1.5f),
            wpnMidLower = Gun(-1.5f),
            glows = [.. glows],
        };
        // a ship that comes back does so before its nose: only its spine burns
        Burns(ship, 1.2f, 1.2f, 7, -1.5f).Add(new ScreenBoundsCheck { despawnOffsetX = 12, despawnOffsetY = 6 }).Add(chase);
        stage.anchor.Child(ship);
        // Each marker carries only roll and attack, since its place is that of its object on the
        // stage.
        foreach (var (x, y, roll, attack) in markers)
            stage.Place(new("BladeShip_ChaseTrigger", o => o.Add(new BladeShip_ChaseTrigger { bladeShipChase = chase, targetRoll = roll, setAttackState = attack })), new(x, y, 0));
        return ship;
    }

    /// <summary>Out of the lava.</summary>
    public static SceneObject Emerge(StageScene stage, LavaWave lava)
    {
        var (ship, body) = Hull("BladeShip_Emerge");
        SceneObject launcher = new("Launcher") { localPosition = new Vector3(0, 1.4f, 1) };
        // Made into an array at once, so that the guns mounted on the ship are the very ones the
        // behaviour fires.
        Enm_Weapon[] tail = [.. new[] { 1f, -1 }.Select(side => new Enm_Weapon
        {
            projectile = EnemyShotTemplates.Bullet,
            bulletsPerBlast = Difficulty.Pick(2, 3, 4),
            spreadAngle = 34,
            bulletSpeed = 7,
            sndGrpShotSound = Sounds.EnemyVolley,
        })];
        // Index 0 is mounted at height 1.6 and index 1 at -1.6, both at the tail.
        foreach (var (i, gun) in tail.Index()) ship.Gun(at: new(0, 1.6f - 3.2f * i, -4.6f), gun);
        // dark before the melt that it lifts
        ship.Child(launcher).Child("Glow", build: g => g.Add(new SpriteRenderer { size = new(24), color = Paints.Lava * 0.5f }));
        // The wave is required here, whereas Dive also works without one.
        Burns(ship, 1.7f, 1.7f)
            .Add(new ScreenBoundsCheck { despawnOffsetX = 12, despawnOffsetY = 8 })
            .Add(new BladeShip_Emerge
            {
                body = body,
                wpnTailGun = tail,
                transMissileSpawnPos = launcher,
                transBladeShipMissilePrefab = EnemyShotTemplates.BladeShipMissile,
                transLavaSplatterFxPrefab = LavaTemplates.Splatter,
                transLavaRipplePrefab = LavaTemplates.Ripple,
                goLavaWave = lava.owner,
            });
        stage.anchor.Child(ship);
        return ship;
    }
}
