using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>What stands around the great ones of the ruins and the hive.</summary>
public static class ArenaScenery
{
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        // marks of lamps and of the room for play; scenes hide them
        ["_00_ED_BULB_MDL"] = Solid(m => m.Paint(Paints.Lamp, 2).Ball(default, 4)),
        ["_00_ED_PLAYAREA_MDL"] = Solid(m => m.Paint(Paints.Steel).Box(default, new(453, 263, 25))),

        ["BOSS02_BG_MDL"] = Solid(m => m.Boulder(new(3183, 1483, 3182), 17, detail: 4, bumps: 0.5f).Tinted(Cavern).Inside(), 5),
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

        ["BOSS_01_SKY_MDL"] = new(HazeModels.Far, () => new MeshBuilder("Nebula").Ball(default, 9, 4)
            .Tinted((at, _) => Color
                .Lerp(Color.Hex(0x141030), Color.Hex(0x54306c), 1.6f * Noise.At(at.X * 0.4f, at.Y * 0.5f + at.Z * 0.3f) - 0.3f))
            .Inside().Build()),
        ["_00_SPHERE_MDL"] = new(HazeModels.Far, () => new MeshBuilder("Dark").Ball(default, 60, 3)
            .Tinted((at, _) => Color.Lerp(Color.Hex(0x0c1020), Color.Hex(0x2c3c58), 0.5f - at.Y / 60)).Inside().Build()),
    };

    /// <summary>Models look along z, tables lay them along x.</summary>
    static SceneryKind Part(Func<Mesh> model) => new(Surface.Solid, () => new MeshBuilder("Part").AlongX(m => m.Model(model())).Build());

    static Color Cavern(Vector3 at, Vector3 normal) => Color.Lerp(Paints.SandShade, Paints.ChitinDark, 0.5f - normal.Y * 0.6f);
    static Color Throat(Vector3 at, Vector3 normal) => Color.Lerp(Paints.FleshDark, Paints.Flesh, 0.3f + normal.Y * 0.5f + normal.X * 0.2f);
}
