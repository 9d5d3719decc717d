/*
 * Ties the model names used by the scenery to the surface and mesh that show them. Space.Place
 * hands the table over with its models, and Space.Flight uses one of the same names, _SR_GEN_MDL,
 * to find the generators for its rings, so a key renamed here has to be renamed there too.
 */
namespace Shardwake;

/// <summary>
/// What is built mostly wears the hull surface, rocks and small things the solid one, and glows the
/// light one; far haze, the sun's flare and ORSEL take surfaces of their own from HazeModels.
/// </summary>
public static class SpaceScenery
{
    /// <summary>
    /// Each mesh stands behind a function and is read only when that is called, while the surface
    /// is read as the table is filled. Keys are matched exactly, with case and underscores. A key
    /// written twice raises no error: the later entry replaces the earlier one. Two names may share
    /// a mesh, as both glows do.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["_RING_MDL"] = new(Surfaces.Hull, () => RingModels.Ring),
        ["_SR_NODE_MDL"] = new(Surfaces.Hull, () => RingModels.Node),
        ["_SR_GEN_MDL"] = new(Surfaces.Hull, () => RingModels.Generator),
        ["_CONSTR01B_MDL"] = new(Surfaces.Hull, () => RingModels.Scaffold),
        ["_CONSTR02B_MDL"] = new(Surfaces.Hull, () => RingModels.RoundFrame),
        ["_CONSTR04A_MDL"] = new(Surfaces.Hull, () => RingModels.LowJoint),
        ["_CONSTR04B_MDL"] = new(Surfaces.Hull, () => RingModels.HighJoint),
        ["_CONSTR05B_MDL"] = new(Surfaces.Hull, () => RingModels.Beam),

        ["_BGSHIP_L_MDL"] = new(Surfaces.Hull, () => FleetModels.Carrier),
        ["_BGSHIP_M_MDL"] = new(Surfaces.Hull, () => FleetModels.Cruiser),
        ["_BG_SHIP_DST_MDL"] = new(Surfaces.Hull, () => FleetModels.Wreck),
        ["CUBE_MDL"] = new(Surface.Solid, () => FleetModels.Buoy),
        ["_SPHERE_MDL"] = new(Surface.Solid, () => FleetModels.Beacon),
        ["_SS_EXT_MDL"] = new(Surfaces.Hull, () => FleetModels.Station),

        ["_BASE01B_MDL"] = new(Surfaces.Hull, () => OutpostModels.Base),
        ["_OP_PLATFORM_MDL"] = new(Surfaces.Hull, () => OutpostModels.Platform),
        ["_OP_TOWER_MDL"] = new(Surfaces.Hull, () => OutpostModels.Tower),
        ["_OP_TOWTOP2_MDL"] = new(Surfaces.Hull, () => OutpostModels.LandingDeck),
        ["_OP_TOWTOP3_MDL"] = new(Surfaces.Hull, () => OutpostModels.Mast),
        ["_OP_DOME_MDL"] = new(Surfaces.Hull, () => OutpostModels.Dome),
        ["_OP_AIRLOCK_MDL"] = new(Surfaces.Hull, () => OutpostModels.Airlock),
        ["_OUTPOST_SATTWR_MDL"] = new(Surfaces.Hull, () => OutpostModels.DishTower),

        ["_ASTEROID_T_MDL"] = new(Surface.Solid, () => RockModels.Tiny),
        ["_ASTEROID_S_MDL"] = new(Surface.Solid, () => RockModels.Small),
        ["_ASTEROID_M_MDL"] = new(Surface.Solid, () => RockModels.Medium),
        ["_ASTEROID_L_MDL"] = new(Surface.Solid, () => RockModels.Large),
        ["_ASTEROID_XL_MDL"] = new(Surface.Solid, () => RockModels.Mesa),
        ["_BELT_MDL"] = new(Surface.Solid, () => RockModels.Belt),

        ["FX_GLOW_MDL"] = new(Surface.Light, () => HazeModels.Glow),
        ["FX_GLOW_01_MDL"] = new(Surface.Light, () => HazeModels.Glow),
        ["_SUNFLARE02_TGA"] = new(HazeModels.Far, () => HazeModels.SunFlare),
        ["_HAZE01_TGA"] = new(HazeModels.Far, () => HazeModels.WarmHaze),
        ["_HAZE02_TGA"] = new(HazeModels.Far, () => HazeModels.ColdHaze),

        ["ORSEL"] = new(HazeModels.Orsel, () => HazeModels.Card),

        ["I_1UP_MDL"] = new(Surface.Solid, () => ItemModels.OneUp),
    };
}
