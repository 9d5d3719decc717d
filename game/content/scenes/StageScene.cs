namespace Shardwake;

/// <summary>What every stage has: sun, rail, camera, ship and director. A stage adds its own to it.</summary>
public sealed class StageScene
{
    /// <summary>Groups appear so far outside the screen that nobody sees them do it.</summary>
    const float Unseen = 1.1f;

    readonly Scene scene;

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
        scene.Add(ItemTemplates.ForReturn(new Vector3(22, 0, 0)));
        scene.Add("Director", o => o.Add(director));
        if (GameManager.instance.gameMode == Modes.Arcade) AddArcade();
    }

    /// <summary>Tables of scenery. The rail begins at their place <paramref name="start"/>, in world units.</summary>
    public void Scenery(Vector3 start, params ReadOnlySpan<string> tables)
    {
        foreach (string table in tables) scene.Add($"Scenery {table}", o => o.Add(new SceneryPlacer(table) { offsetUni = -start }));
    }

    public SceneObject Place(Template thing, Vector3 at)
    {
        var made = thing.Build();
        made.localPosition = at;
        return scene.Add(made);
    }

    /// <summary>When the rail comes to x, a sign blinks where something is about to come in from behind the ship.</summary>
    public void WarnOfBehind(float x, float height) =>
        Trigger(x, new() { activateObjects = [Place(SignTemplates.Warning, new(x - 12, height, 0))] });

    void AddArcade()
    {
        stage.arcadeModeMultiplierSystem = new ArcMultiplier();
        scene.Add("Arcade", o => o.Add(stage.arcadeModeMultiplierSystem).Add(new ArcPopupTextControllerNew()));
    }

    /// <summary>Something happens when the rail comes to x. What it will switch on sleeps until then.</summary>
    public void Trigger(float x, CameraTriggerSettings settings)
    {
        foreach (var sleeper in settings.activateObjects) sleeper.active = false;
        scene.Add($"Trigger {x}", o => o.Add(settings).Add(new BoxCollider(1, 20, 20) { isTrigger = true }), at: new Vector3(x, 0, 0))
            .tag = Tags.CameraTrigger;
    }

    public void Goal(float x) => Trigger(x, new CameraTriggerSettings { isStageGoal = true });

    /// <summary>Lets the groups of a table out, one after the other, as the rail comes to them.</summary>
    public void Squadrons(string table)
    {
        Spawner? before = null;
        foreach (var squadron in Squadron.Read(table))
            if (squadron.difficulty <= GameManager.instance.difficulty) before = Add(squadron, before);
    }

    Spawner Add(Squadron squadron, Spawner? before)
    {
        var place = new SceneObject($"{squadron.enemy} {squadron.place.X}") { localPosition = new Vector3(squadron.place, 0) };
        var end = Point(squadron.line);
        var screen = new ScreenBoundsCheck { despawnOffsetX = Unseen };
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
        };
        scene.Add(place.Add(screen).Add(spawner).Child(end));
        foreach (var node in spawner.targetNodes) place.Child(node);
        return spawner;
    }

    static SceneObject Point(Vector2 at) => new("Point") { localPosition = new Vector3(at, 0) };
}
