namespace Shardwake;

/// <summary>Every kind of scenery by the name that placement tables give it.</summary>
public static class SceneryModels
{
    static readonly Dictionary<string, (Func<Mesh> mesh, Surface surface)> kinds = new()
    {
        ["_RING_MDL"] = (() => RingModels.Ring, Surfaces.Hull),
        ["_SR_NODE_MDL"] = (() => RingModels.Node, Surfaces.Hull),
        ["_SR_GEN_MDL"] = (() => RingModels.Generator, Surfaces.Hull),
        ["_CONSTR01B_MDL"] = (() => RingModels.Scaffold, Surfaces.Hull),
        ["_CONSTR02B_MDL"] = (() => RingModels.RoundFrame, Surfaces.Hull),
        ["_CONSTR04A_MDL"] = (() => RingModels.LowJoint, Surfaces.Hull),
        ["_CONSTR04B_MDL"] = (() => RingModels.HighJoint, Surfaces.Hull),
        ["_CONSTR05B_MDL"] = (() => RingModels.Beam, Surfaces.Hull),

        ["_BGSHIP_L_MDL"] = (() => FleetModels.Carrier, Surfaces.Hull),
        ["_BGSHIP_M_MDL"] = (() => FleetModels.Cruiser, Surfaces.Hull),
        ["_BG_SHIP_DST_MDL"] = (() => FleetModels.Wreck, Surfaces.Hull),
        ["CUBE_MDL"] = (() => FleetModels.Buoy, Surface.Solid),
        ["_SPHERE_MDL"] = (() => FleetModels.Beacon, Surface.Solid),
        ["_BARREL_MDL"] = (() => FleetModels.Barrel, Surface.Solid),
        ["_SS_EXT_MDL"] = (() => FleetModels.Station, Surfaces.Hull),

        ["_BASE01B_MDL"] = (() => OutpostModels.Base, Surfaces.Hull),
        ["_OP_PLATFORM_MDL"] = (() => OutpostModels.Platform, Surfaces.Hull),
        ["_OP_TOWER_MDL"] = (() => OutpostModels.Tower, Surfaces.Hull),
        ["_OP_TOWTOP2_MDL"] = (() => OutpostModels.LandingDeck, Surfaces.Hull),
        ["_OP_TOWTOP3_MDL"] = (() => OutpostModels.Mast, Surfaces.Hull),
        ["_OP_DOME_MDL"] = (() => OutpostModels.Dome, Surfaces.Hull),
        ["_OP_AIRLOCK_MDL"] = (() => OutpostModels.Airlock, Surfaces.Hull),
        ["_OUTPOST_SATTWR_MDL"] = (() => OutpostModels.DishTower, Surfaces.Hull),

        ["_ASTEROID_T_MDL"] = (() => RockModels.Tiny, Surface.Solid),
        ["_ASTEROID_S_MDL"] = (() => RockModels.Small, Surface.Solid),
        ["_ASTEROID_M_MDL"] = (() => RockModels.Medium, Surface.Solid),
        ["_ASTEROID_L_MDL"] = (() => RockModels.Large, Surface.Solid),
        ["_ASTEROID_XL_MDL"] = (() => RockModels.Mesa, Surface.Solid),
        ["_BELT_MDL"] = (() => RockModels.Belt, Surface.Solid),

        ["FX_GLOW_MDL"] = (() => HazeModels.Glow, Surface.Light),
        ["_SUNFLARE02_TGA"] = (() => HazeModels.SunFlare, HazeModels.Far),
        ["_HAZE01_TGA"] = (() => HazeModels.WarmHaze, HazeModels.Far),
        ["_HAZE02_TGA"] = (() => HazeModels.ColdHaze, HazeModels.Far),

        ["I_1UP_MDL"] = (() => ItemModels.OneUp, Surface.Solid),
        ["I_ARC_MDL"] = (() => ItemModels.ArcadeMedal, Surface.Solid),
    };

    public static IEnumerable<string> Kinds => kinds.Keys;

    public static Mesh Find(string kind) => Entry(kind).mesh();

    /// <summary>What to draw it with: hulls have panels, haze is light.</summary>
    public static Surface SurfaceOf(string kind) => Entry(kind).surface;

    static (Func<Mesh> mesh, Surface surface) Entry(string kind) =>
        kinds.TryGetValue(kind, out var found) ? found : throw new KeyNotFoundException($"No scenery model is called \"{kind}\".");
}
