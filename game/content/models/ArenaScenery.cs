using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>Marks that every arena has: of lamps, and of the room for play. Scenes hide them.</summary>
public static class ArenaScenery
{
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["_00_ED_BULB_MDL"] = Solid(m => m.Paint(Paints.Lamp, 2).Ball(default, 4)),
        ["_00_ED_PLAYAREA_MDL"] = Solid(m => m.Paint(Paints.Steel).Box(default, new(453, 263, 25))),
    };
}
