/*
 * Gives each kind of mark in the arena's table a mesh: the micro eye has a model of its own, and
 * the other names share a plain unit box.
 */
namespace Shardwake;

/// <summary>Marks in the table of the arena: what they stand for lives, and is put together with the boss.</summary>
public static class ThousandEyeScenery
{
    /// <summary>
    /// Keys must match the names in the table to the letter. A name entered twice would silently
    /// replace the first.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["_03_B_EYE_MICRO_MDL"] = new(Surface.Solid, () => new MeshBuilder("HiveMicroEye")
            .Paint(HivePaints.Crust).Lathe(8, new(-0.34f, 0.3f), new(-0.1f, 0.36f), new(0.02f, 0.3f))
            .Paint(HivePaints.Bone).Ball(new(0, 0, 0.08f), 0.29f, 1)
            .Paint(Paints.Amber, 1.3f).Lathe(10, new(0.2f, 0.25f), new(0.31f, 0.19f), new(0.38f, 0))
            .Paint(HivePaints.Slit).Hull(new(0, 0.22f, 0.26f), new(0, -0.22f, 0.26f), new(0.07f, 0, 0.4f), new(-0.07f, 0, 0.4f), new(0, 0, 0.43f))
            .Build()),
        ["BOSS_03_STAGE_MDL"] = Mark,
        ["BOSS_03_LEAFS_MDL"] = Mark,
        ["BOSS_03_COLL_MDL"] = Mark,
        ["BOSS_03_HEAD_MDL"] = Mark,
        ["_03_B_EYE_MDL"] = Mark,
        ["_03_B_EYELID_MDL"] = Mark,
        ["_03_B_ARM_MDL"] = Mark,
        ["_03_B_ARM2_MDL"] = Mark,
        ["_03_CAVEBG_MDL"] = Mark,
        ["TEST__03_BOSSBG_MDL"] = Mark,
    };

    /// <summary>
    /// Made anew at each use. A static field down here would still be null while Kinds is being
    /// filled.
    /// </summary>
    static SceneryKind Mark => new(Surface.Solid, () => new MeshBuilder("Mark").Box(default, Vector3.One).Build());
}
