namespace Shardwake;

/// <summary>What every stage has: sun, rail, camera, ship and director. A stage adds its own to it.</summary>
public sealed class StageScene
{
    /// <summary>Groups appear so far outside the screen that nobody sees them do it.</summary>
    const float Unseen = 1.1f;

    readonly Scene scene;
    readonly List<Vector2> way = [];
    readonly List<(string kind, Vector3 at)> rows = [];

    /// <summary>Travels along the stage; what hangs on it stays on the screen.</summary>
    public readonly SceneObject anchor = new("EntCenter");
    public readonly SceneObject ship;
    public readonly EntCenter_Handler rail;
    public readonly CameraManager camera;
    public readonly StageManager stage;
    public readonly CutSceneGeneric director;

    public StageScene(Scene scene, string playlist, AmbientSetupClass light, Sky? sky = null, string? boss = null)
    {
        this.scene = scene;
        Music.Find(playlist); // reads it now, not in the first seconds of play
        var sun = new Sun();
        stage = new StageManager
        {
            startPlaylist = playlist,
            startAmbient = light,
            sky = sky,
            sun = sun,
            isBossStage = boss != null,
            bossNameLabel = boss,
        };
        ship = PlayerTemplates.AddPlayer(anchor);
        rail = new EntCenter_Handler { playerShip = ship.Get<PlayerShip>()!, playerStats = ship.Get<PlayerStats>()! };
        anchor.Add(rail).Add(new Body { isKinematic = true }).Add(new SphereCollider(0.5f) { isTrigger = true });
        director = new CutSceneGeneric();
        camera = new CameraManager
        {
            cutSceneGeneric = director,
            linkedEntCenter = anchor,
            linkedPlayerShip = ship,
            linkedPlayerShipCollider = ship.Get<Collider>(),
        };

        scene.Add("Sun", o => o.Add(sun));
        scene.Add("StageManager", o => o.Add(stage));
        scene.Add("Camera", o => o.Add(new Camera()).Add(camera), at: new Vector3(0, 0, camera.CamDistance));
        scene.Add(anchor);
        // on the way, or where a boss is fought at once in the picture
        scene.Add(ItemTemplates.ForReturn(new Vector3(boss == null ? 22 : 3, 0, 0)));
        scene.Add("Director", o => o.Add(director));
        if (game.gameMode == Modes.Arcade) AddArcade();
        if (game.twoPlayerModeActive && game.gameMode != Modes.Tutorial) AddSecondPlayer();
    }

    void AddSecondPlayer()
    {
        var sphere = PlayerTemplates.AddSecondPlayer(anchor, ship);
        (rail.p2ForceController, rail.p2PlayerStats) = (sphere.Get<P2ForceController>(), sphere.Get<PlayerStats>());
        (camera.linkedP2Force, camera.linkedP2ForceCollider) = (sphere, sphere.Get<Collider>());
    }

    /// <summary>Where the rail leads. It begins at the first point, heads from each one for the next, and flies on past the last.</summary>
    public void Way(params WayPoint[] points)
    {
        way.AddRange(points.Select(point => new Vector2(point.x, point.y)));
        SceneObject[] ends = [.. way.Skip(1).Select(at => scene.Add("WayPoint", at: new(at, 0)))];
        anchor.localPosition = new(way[0], 0);
        rail.fixedTarget = ends.FirstOrDefault();
        if (points[0].speed > 0) rail.camSpeedFactor = rail.ctCamSpeedFactorTarget = points[0].speed;
        stage.startAmbient = points[0].light ?? stage.startAmbient;
        foreach (var (index, point) in points.Index().Skip(1))
        {
            Music.Find(point.music); // reads it now, not on the way
            Trigger(way[index], new()
            {
                setNewDirectionTarget = ends.ElementAtOrDefault(index),
                setCamSpeedFactor = point.speed,
                setCamSpeedTransition = point.speed == 0 ? 0 : point.easing,
                loadAmbientSetup = point.light,
                music = point.music,
                activateObjects = point.wakes,
                stopCamera = point.stops,
                isStageGoal = point.isGoal,
                endFire = point.endsFire,
            });
        }
    }

    /// <summary>
    /// Eight seconds before a goal the fire ends, and energy for the boss comes in sight. The table of squadrons brings the rest.
    /// </summary>
    /// <param name="slope">How far the rail rises there with each unit.</param>
    public WayPoint LastSupply(float x, float y = 0, float slope = 0, params SceneObject[] wakes)
    {
        const float ahead = 19, untilMet = 26;
        var orbs = new OrbSpawner { energyOrb = ItemTemplates.EnergyOrb, orbsAmount = 60, orbsDistance = 5, active = true };
        var spiral = scene.Add("Last orbs", o => o.Add(orbs).Add(new RotateConstantly(20, 0, 0)), at: new(x + ahead, y + slope * untilMet, 0));
        spiral.localEulerAngles = new(0, 270, 0);
        return new(x, y) { endsFire = true, wakes = [spiral, .. wakes] };
    }

    /// <summary>Something happens when the rail comes by. What it will switch on sleeps until then.</summary>
    public void Trigger(Vector2 at, CameraTriggerSettings settings) =>
        scene.Add($"Trigger {at}", o =>
        {
            o.tag = Tags.CameraTrigger;
            o.localEulerAngles = new(0, 0, Heading(at));
            o.Add(settings).Add(new BoxCollider(1, 20, 20) { isTrigger = true });
        }, at: new(at, 0));

    /// <summary>The direction of the way at the part that is nearest, in degrees.</summary>
    float Heading(Vector2 at)
    {
        var legs = way.Zip(way.Skip(1)).Where(leg => leg.First != leg.Second).ToArray();
        if (legs.Length == 0) return 0;
        var (from, to) = legs.MinBy(leg => Vector2.Distance(at, Nearest(at, leg.First, leg.Second)));
        return MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180 / MathF.PI;
    }

    static Vector2 Nearest(Vector2 at, Vector2 from, Vector2 to) =>
        Vector2.Lerp(from, to, Math.Clamp(Vector2.Dot(at - from, to - from) / (to - from).LengthSquared(), 0, 1));

    /// <summary>Tables of scenery. The rail begins at their place <paramref name="start"/>, in world units.</summary>
    public void Scenery(Vector3 start, params ReadOnlySpan<string> tables)
    {
        foreach (string table in tables) Scenery(start, table, Prop.Read(table));
    }

    /// <summary>The same for what has been read by somebody else.</summary>
    public void Scenery(Vector3 start, string name, Prop[] props)
    {
        foreach (var prop in props) rows.Add((prop.kind.name, prop.place * Lib.vadDistFac - start));
        scene.Add($"Scenery {name}", o => o.Add(new SceneryPlacer(name, props) { offsetUni = -start }));
    }

    /// <summary>Where the tables have a kind, for what acts and is marked by several rows.</summary>
    public Vector3[] Places(string kind) => [.. rows.Where(row => row.kind == kind).Select(row => row.at)];

    public SceneObject Place(Template thing, Vector3 at)
    {
        var made = thing.Build();
        made.localPosition = at;
        return scene.Add(made);
    }

    /// <summary>When the rail comes by, a sign blinks where something is about to come in from behind the ship.</summary>
    public void WarnOfBehind(float x, float y = 0) =>
        Trigger(new(x, y), new() { activateObjects = [Place(SignTemplates.Warning, new(x - 12, y, 0))] });

    /// <summary>What the place itself sounds like between two points of the way.</summary>
    public void Voice(string sound, float from, float to, float fade = 14)
    {
        var source = new AudioSource { clip = SoundBank.Clip(sound), loops = true, isFlat = true };
        scene.Add(sound, o => o.Add(source).Add(new PlaceVoice { source = source, from = from, to = to, fade = fade }));
    }

    void AddArcade()
    {
        stage.arcadeModeMultiplierSystem = new ArcMultiplier { transWavePlusEffect = ArcadeTargets.WavePlus };
        scene.Add("Arcade", o => o.Add(stage.arcadeModeMultiplierSystem).Add(new ArcPopupTextControllerNew()));
    }

    /// <summary>Lets the groups of a table out, one after the other, as the rail comes to them.</summary>
    public void Squadrons(string table)
    {
        Spawner? before = null;
        foreach (var squadron in Squadron.Read(table))
            if (squadron.comesOn.Contains(game.difficulty)) before = Add(squadron, before);
    }

    Spawner Add(Squadron squadron, Spawner? before)
    {
        var place = new SceneObject($"{squadron.enemy} {squadron.place.X}") { localPosition = new Vector3(squadron.place, 0) };
        var end = Point(squadron.line);
        var screen = new ScreenBoundsCheck { despawnOffsetX = Unseen, despawnOffsetY = Unseen };
        var spawner = new Spawner
        {
            enemyToSpawn = squadron.enemy,
            spawnAmount = squadron.amount,
            executeOnEnter = !squadron.comesFromLeft,
            screenBoundsCheck = screen,
            offsetAnchor = place,
            spawnAnchor = end,
            targetNodes = [.. squadron.way.Select(Point)],
            connectedParentSpawner = squadron.waits ? before : null,
            childToEntCenter = squadron.rides,
            achIncreaseArmedTransportCount = squadron.counts == "transport",
            achIncreaseShriekBatCount = squadron.counts == "bat",
            achIncreaseCrasherCount = squadron.counts == "crasher",
            achIncreaseDarkMechCount = squadron.counts == "mech",
        };
        scene.Add(place.Add(screen).Add(spawner).Child(end));
        foreach (var node in spawner.targetNodes) place.Child(node);
        return spawner;
    }

    static SceneObject Point(Vector2 at) => new("Point") { localPosition = new Vector3(at, 0) };
}
