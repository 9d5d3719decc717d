/*
 * Assembles the wheel twice: Build makes the boss that fights, Look a bare model without health,
 * weapons or colliders. Both draw on the same muzzles, pane places and gate shape, so a change to
 * those shows in both. Build creates the controller first, since tubes and hub need a reference to
 * it, then fills its arrays and attaches it to the finished tree. The order in those arrays
 * matters, as a segment's index is its number in the controller's turns.
 */
namespace Shardwake;

/// <summary>The parts of the wheel. It turns around z; whose turn it is to attack looks to the left.</summary>
public static class EngineZero
{
    const int Segments = 6;

    /// <summary>To the right of the middle.</summary>
    public const float X = 8;

    /// <summary>
    /// Three kinds for six segments, so numbers n and n + 3, opposite each other, carry the same
    /// one.
    /// </summary>
    static readonly Mesh[] muzzles = [EngineZeroModels.Bore, EngineZeroModels.Fork, EngineZeroModels.Slits];

    public static SceneObject Build(B04_BgTube[] tubes)
    {
        var main = new B04_Controller { bgTubes = tubes };
        foreach (var tube in tubes) tube.controller = main;
        main.goWheelFrame = new SceneObject("Frame").Add(new MeshRenderer(EngineZeroModels.Frame) { surface = Surfaces.Hull });
        main.goWheelCenter = new SceneObject("Wheel") { layer = Layers.EnemyEnts }.Child(Hub(main));
        main.segment = [.. Enumerable.Range(0, Segments).Select(i => AddSegment(main.goWheelCenter, i))];
        main.gates = [Gate(isUpper: true), Gate(isUpper: false)];
        var boss = new SceneObject("WheelBoss") { layer = Layers.EnemyEnts, localPosition = new Vector3(X, 0, 0) };
        main.subGuns = [SubGun(boss, isUpper: true), SubGun(boss, isUpper: false)];
        // Gates and sub guns hang on the boss itself and not on the wheel, or they would whirl
        // along with it.
        boss.Child(main.goWheelFrame).Child(main.goWheelCenter);
        foreach (var gate in main.gates) boss.Child(gate.owner);
        return boss.Add(new ScreenBoundsCheck { despawnOffsetX = 5, despawnOffsetY = 5 }).Add(main);
    }

    /// <summary>Only to look at, as it is met. The lamps are one for the hub and one for each segment.</summary>
    public static (SceneObject wheel, SceneObject frame, SceneObject[] gates, PointLight[] lamps) Look()
    {
        var wheel = new SceneObject("Wheel").Add(new MeshRenderer(EngineZeroModels.Center));
        var lamps = new List<PointLight> { new() { range = 9, intensity = 2 } };
        wheel.Child("Lamp", at: new(0, 0, -2.5f), build: l => l.Add(lamps[0]));
        // The build lambdas below read the loop's i and the last lamp in the list, so they rely on
        // Child running them before it returns.
        for (int i = 0; i < Segments; i++)
            wheel.Child("Segment", turn: new(0, 0, 90 - 60 * i), build: s =>
            {
                s.Add(new MeshRenderer(EngineZeroModels.Segment) { surface = Surfaces.Hull }).Add(new MeshRenderer(muzzles[i % 3]));
                for (int pane = 0; pane < 3; pane++) s.Child("Pane", at: Pane(pane), build: p => p.Add(new MeshRenderer(EngineZeroModels.GlassPlate)));
                lamps.Add(new() { range = 6, intensity = 2.5f });
                s.Child("Lamp", at: new(0, 4, -2.6f), build: l => l.Add(lamps[^1]));
            });
        // Upper gate first, as B04_IntroWheel tilts the first gate by the negative angle and the
        // second by the positive one.
        return (wheel, new SceneObject("Frame").Add(new MeshRenderer(EngineZeroModels.Frame) { surface = Surfaces.Hull }),
            [.. new[] { true, false }.Select(GateLook)], [.. lamps]);
    }

    /// <summary>
    /// The number is also the order of breaking. Y points away from the hub, at 0.15, 0.71 and
    /// 1.27, so the panes go from the inside out.
    /// </summary>
    static Vector3 Pane(int number) => new(0, 0.15f + number * 0.56f, -1.42f);

    /// <summary>
    /// Look and light go both into the tree and to B04_WheelCenter, which drives their colour,
    /// range and intensity each frame until the hub bursts.
    /// </summary>
    static SceneObject Hub(B04_Controller main)
    {
        var look = new MeshRenderer(EngineZeroModels.Center);
        var light = new PointLight { color = Paints.Magenta, intensity = 3 };
        return new SceneObject("Hub").Add(look).Add(new B04_WheelCenter { controller = main, centerLight = light, look = look })
            .Child("Lamp", at: new(0, 0, -2.4f), build: l => l.Add(light));
    }

    static B04_Segment AddSegment(SceneObject wheel, int number)
    {
        var look = new MeshRenderer(EngineZeroModels.Segment) { surface = Surfaces.Hull };
        SceneObject whole = new("Whole"), wreck = new("Wreck") { active = false };
        // The controller turns the wheel to 60 times the number, which cancels the offset here:
        // segment 2 sits at -30, the wheel goes to 120, and the sum is 90, which points left.
        // Change one of the two and the attacker no longer faces the gates.
        var segment = new SceneObject($"Segment {number + 1}") { localEulerAngles = new Vector3(0, 0, 90 - 60 * number) }
            .Part(hp: (29, 29, 31), score: 1000, orbs: 10)
            .Add(new BoxCollider(3.6f, 2.4f, 3) { center = new(0, 3.7f, 0) });
        // Health and the Enm_Kill used below come with Part, so it has to be called before either
        // is fetched.
        var health = segment.Get<Enm_HP_Manager>()!;
        var part = new B04_Segment
        {
            hpManager = health,
            look = look,
            orbSpawners = [.. new[] { 2, 4 }.Select(far => new OrbSpawner { energyOrb = ItemTemplates.EnergyOrb, orbsAmount = 3, orbsDistance = far })],
            goGlass = [.. Enumerable.Range(0, 3)
                .Select(i => new SceneObject("Pane") { localPosition = Pane(i) }.Add(new MeshRenderer(EngineZeroModels.GlassPlate)))],
        };
        foreach (var pane in part.goGlass) whole.Child(pane);
        foreach (var spawner in part.orbSpawners) segment.Child("Orbs", at: new(0, 5.6f, 0), turn: new(-90, 0, 0), build: s => s.Add(spawner));
        segment.Child(whole.Add(look).Add(new MeshRenderer(muzzles[number % 3])))
            .Child(wreck.Add(new MeshRenderer(EngineZeroModels.Wreck) { color = Color.White * 0.5f })).Add(part);
        // A killed segment stays in the tree, because the controller goes on counting it and
        // passing over it by index. Its look, muzzle and panes sit under whole and vanish
        // together, while the wreck takes their place.
        var kill = segment.Get<Enm_Kill>()!;
        (kill.dontDestroyOnDeath, kill.deactivateOnDeath, kill.activateOnDeath) = (true, whole, wreck);
        wheel.Child(segment);
        return part;
    }

    /// <summary>
    /// One mesh serves both gates: turned half round the x axis, the upper becomes the lower.
    /// </summary>
    static SceneObject GateLook(bool isUpper) => new SceneObject(isUpper ? "Upper gate" : "Lower gate")
        .Child("Look", turn: new(isUpper ? 0 : 180, 0, 0), build: l => l.Add(new MeshRenderer(EngineZeroModels.Gate) { surface = Surfaces.Hull }));

    /// <summary>A quarter of a ring before the left half of the wheel.</summary>
    static B04_Gate Gate(bool isUpper)
    {
        var gate = new B04_Gate { isUpper = isUpper };
        var shutter = GateLook(isUpper).Add(gate);
        for (int i = 0; i < 4; i++)
        {
            // 180 is the left. The upper plates stand at 171, 154, 137 and 120 degrees, the lower
            // at 189, 206, 223 and 240. At 6.75 from the hub 17 degrees are about 2 units, so
            // plates 2.2 high overlap slightly and leave no gap.
            float angle = 180 + (isUpper ? -1 : 1) * (9 + i * 17);
            // The plates are children of the shutter that B04_Gate turns, so what stops shots
            // swings open together with what is seen.
            shutter.Child("Plate", at: EngineZeroModels.OnRim(angle, 6.75f), turn: new(0, 0, angle), build: p =>
            {
                p.layer = Layers.Scenery;
                p.Add(new BoxCollider(0.7f, 2.2f, 3.4f));
            });
        }
        return gate;
    }

    /// <summary>Before the gates, on the wall of the tube behind the rails.</summary>
    static Enm_Weapon SubGun(SceneObject boss, bool isUpper)
    {
        const float size = 1.3f;
        var gun = new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, aimAtPlayer = true, bulletBlasts = Difficulty.Pick(3, 3, 2), bulletSpeed = 7 };
        // The upper mount is rolled by 180 degrees so that it hangs from above. Its scale also
        // reaches the head and the muzzle, whose offsets are therefore written unscaled.
        boss.Child("Sub gun", at: new(-5.5f, isUpper ? 7 : -7, 1.2f), turn: new(0, 270, isUpper ? 180 : 0), build: mount =>
        {
            mount.localScale = new Vector3(size);
            mount.Add(new MeshRenderer(EnemyModels.TurretBase))
                .Child("Head", at: new(0, 0.34f, 0), turn: new(-25, 0, 0), build: head => head.Add(new MeshRenderer(EnemyModels.TurretHead)).Gun(at: new(0, 0, 1), gun));
        });
        return gun;
    }
}
