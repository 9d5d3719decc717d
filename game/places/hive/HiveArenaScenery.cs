/*
 * Gives the great eye's hall its scenery, as a table from model names to recipes. Solid entries
 * shape the hall's own parts, while Part entries borrow meshes from HiveBossModels and lay them
 * along x. Part takes a function and not a mesh, so filling the table does not yet read those
 * meshes.
 */
using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>The hall of the great eye.</summary>
public static class HiveArenaScenery
{
    /// <summary>
    /// The keys are looked up as text, so they must stay exactly as they are. BOSS_03_COLL_MDL is
    /// one slab from y 347 to 393 and its mirror image below.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["_03_CAVEBG_MDL"] = Solid(m => m.Boulder(new(1671, 1671, 1517), 23, detail: 4, bumps: 0.6f).Tinted(Throat).Inside(), 12),
        ["TEST__03_BOSSBG_MDL"] = Solid(m => m.Boulder(new(944, 883, 623), 29, detail: 3, bumps: 0.6f).Tinted(Throat).Inside(), 12),
        ["BOSS_03_STAGE_MDL"] = Solid(m => m
            .Mirror(side => side.At(new(0, -340, 0), floor => floor.Massif(new(693, 150, 321), 31, cells: 20, peaks: 3)), isUpright: true)
            .Tinted(Throat)
            .Paint(Paints.Flesh)
            .Row(4, new(180, 0, 0), r => r.Horn(7, 26, 18, new(-270, -400, 120), new(-300, 0, 155), new(-270, 400, 120))), 2),
        ["BOSS_03_LEAFS_MDL"] = Solid(m => m
            .Paint(Paints.Membrane).AlongX(l => l.Around(9, leaf => leaf
                .Hull(new(0, 20, -30), new(14, 40, 0), new(-14, 40, 0), new(22, 80, 20), new(-22, 80, 20), new(0, 114, 46),
                    new(0, 60, -8)))), 2),
        ["BOSS_03_COLL_MDL"] = Solid(m => m
            .Paint(Paints.FleshDark).Mirror(w => w.Box(new(0, 370, 0), new(612, 46, 127), 14), isUpright: true), 2),
        ["BOSS_03_HEAD_MDL"] = Part(() => HiveBossModels.Mouth),
        ["_03_B_EYE_MDL"] = Part(() => HiveBossModels.Eye),
        ["_03_B_EYE_MICRO_MDL"] = Part(() => HiveBossModels.MicroEye),
        ["_03_B_EYELID_MDL"] = Part(() => HiveBossModels.EyeLid),
        ["_03_B_ARM_MDL"] = Part(() => HiveBossModels.Arm),
        ["_03_B_ARM2_MDL"] = Part(() => HiveBossModels.PokeArm),
    };

    /// <summary>Models look along z, tables lay them along x.</summary>
    static SceneryKind Part(Func<Mesh> model) => new(Surface.Solid, () => new MeshBuilder("Part").AlongX(m => m.Model(model())).Build());

    /// <summary>
    /// The normal alone decides the shade: a face that looks up gets 0.8 of the way to Flesh, one
    /// along x gets 0.5, and one that looks down falls below 0.
    /// </summary>
    static Color Throat(Vector3 at, Vector3 normal) => Color.Lerp(Paints.FleshDark, Paints.Flesh, 0.3f + normal.Y * 0.5f + normal.X * 0.2f);
}
