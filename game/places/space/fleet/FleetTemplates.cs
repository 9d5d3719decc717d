/*
 * Builds the background's drones, shots and ships as templates whose builder functions put
 * renderers and behaviours together. DroneLane hands the Drone template to its handler and
 * FiringCruiser hands Shot to both guns, and those components spawn from the pool while the stage
 * runs. Where a behaviour changes a renderer, a light or a child object, the builder makes that
 * object first and passes the same one to the behaviour.
 */
namespace Shardwake;

/// <summary>The fleet that still fights, far behind the play: nothing here touches the ship.</summary>
public static class FleetTemplates
{
    static readonly Mesh droneMesh = new MeshBuilder("BgDrone")
        .Paint(Paints.FleetLight).Loft(Outline.Wedge, new(-0.8f, 0.9f, 0.5f), new(0.2f, 0.8f, 0.5f), new(1, 0.2f, 0.2f))
        .Paint(Paints.FleetDark).Mirror(m => m.Box(new(0.7f, 0, -0.2f), new(0.4f, 0.16f, 0.8f), 0.04f))
        .Paint(Paints.Thrust, 2).Ball(new(0, 0, -0.85f), 0.24f, 1)
        .Build();

    /// <summary>Paler than anything that can hurt.</summary>
    static readonly Mesh tracer = new MeshBuilder("BgTracer")
        .Paint(Paints.Lamp.WithAlpha(0.45f), 0.7f).Lathe(5, new(-4, 0), new(0, 0.16f), new(0.6f, 0)).Build();

    public static readonly Template
        Drone = new("BgDrone", o => o.Add(new MeshRenderer(droneMesh)).Add(new BgDroneRoutine())),
        Shot = new("BgShot", o =>
        {
            // Made anew for each shot, since BgShipFireMovement fades this very renderer; only the
            // tracer mesh is shared.
            var look = new MeshRenderer(tracer) { surface = HazeModels.Far };
            o.Add(look).Add(new BgShipFireMovement { rend = look });
        });

    /// <summary>
    /// The variant makes the handler's direction -1: its first drones are set out towards lower X
    /// and turned by -90 degrees.
    /// </summary>
    public static readonly Template DroneLane = new("DroneLane", o => o.Add(new BgDroneHandler { bgDrone = Drone, spawnRightToLeftVariant = true }));

    /// <summary>Its guns look up and down the line.</summary>
    public static readonly Template FiringCruiser = new("FiringCruiser", o =>
    {
        o.Add(new MeshRenderer(FleetModels.Cruiser) { surface = Surfaces.Hull });
        var flame = new MeshRenderer(ShipModels.Flame) { surface = HazeModels.Far };
        o.Child("Exhaust", at: new(-14, 0, 0), turn: new(0, 180, 0), build: e =>
        {
            // BgShipExhaust takes X as the flame's full length, so it flickers between 0.7 * 9 =
            // 6.3 and 9.
            e.localScale = new Vector3(9, 7, 7);
            e.Add(flame).Add(new BgShipExhaust { rend = flame });
        });
        foreach (var (at, turn) in new (Vector3, Vector3)[] { (new(5, 2, -1), new(-18, 80, 0)), (new(-4, 2.4f, 1), new(-30, 105, 0)) })
            o.Child("Gun", at, turn: turn, build: gun => gun.Add(new BgShipFireEmitter { bgShotObject = Shot }));
    });

    public static readonly Template ExplodingCarrier = new("ExplodingCarrier", o =>
    {
        var whole = new SceneObject("Whole").Add(new MeshRenderer(FleetModels.Carrier) { surface = Surfaces.Hull });
        // The nine fires in the loop stand at X from -16 to 16 and their delays rise from 0 to
        // 1.04, so the flashes run along the hull.
        var broken = new SceneObject("Broken").Add(new MeshRenderer(FleetModels.Wreck) { surface = Surfaces.Hull });
        var light = new PointLight { color = Paints.Hazard, intensity = 5 };
        // from the stern to the bow
        for (int i = 0; i < 9; i++)
            broken.Child("Fire", at: new(4 * i - 16, 2 * (i % 3) - 2, -4), build: f => f
                .Flash(new Color(2.2f, 1.1f, 0.4f), 22 + 5 * (i % 4), 0.9f, delay: 0.13f * i)
                .Flash(new Color(2.4f, 2.2f, 1.8f), 13, 0.3f, delay: 0.13f * i));
        broken.Add(new Barrage(EffectTemplates.BigExplosion) { count = 16, pause = 0.12f, reach = new(16, 4, 3) })
            .Child("Flash", build: f => f.Flash(new Color(2.4f, 2, 1.4f), 70, 0.7f).Ring(new Color(1.4f, 0.8f, 0.4f), 90, 1.8f, delay: 0.1f));
        o.Child(whole).Child(broken).Child("Light", at: new(0, 0, -8), build: l => l.Add(light))
            .Add(new ExploShip { whole = whole, broken = broken, exploLight = light });
    });
}
