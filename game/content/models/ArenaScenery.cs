using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>What arenas have in common: their marks, and skies on a sphere.</summary>
public static class ArenaScenery
{
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        // marks of lamps and of the room for play; scenes hide them
        ["_00_ED_BULB_MDL"] = Solid(m => m.Paint(Paints.Lamp, 2).Ball(default, 4)),
        ["_00_ED_PLAYAREA_MDL"] = Solid(m => m.Paint(Paints.Steel).Box(default, new(453, 263, 25))),

        ["BOSS_01_SKY_MDL"] = new(HazeModels.Far, () => new MeshBuilder("Nebula").Ball(default, 9, 4)
            .Tinted((at, _) => Color
                .Lerp(Color.Hex(0x141030), Color.Hex(0x54306c), 1.6f * Noise.At(at.X * 0.4f, at.Y * 0.5f + at.Z * 0.3f) - 0.3f))
            .Inside().Build()),
        ["_00_SPHERE_MDL"] = new(HazeModels.Far, () => new MeshBuilder("Dark").Ball(default, 60, 3)
            .Tinted((at, _) => Color.Lerp(Color.Hex(0x0c1020), Color.Hex(0x2c3c58), 0.5f - at.Y / 60)).Inside().Build()),
    };
}
