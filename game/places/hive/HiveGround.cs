/*
 * Recipes for the hive's solid flesh, found by the name of their kind. Kinds pairs a name with a
 * modelling method, and Solid wraps that method in a delegate that puts it into a fresh
 * MeshBuilder. Only the cords use dice, and those are seeded, so a shape comes out the same at
 * each build.
 */
namespace Shardwake;

/// <summary>All flesh that stops a ship. One can tell it by its thorns.</summary>
public static class HiveGround
{
    const float CordLength = 29, CordWidth = 6.6f, CordDepth = 12;

    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        // strands of muscle, level on their backs: a floor, and turned over a ceiling
        ["HiveCord"] = Solid(m => Cord(m, 1)),
        ["HiveCordB"] = Solid(m => Cord(m, 5)),
        ["HiveStalk"] = Solid(Stalk),
        ["HiveEgg"] = Solid(Egg),
    };

    static SceneryKind Solid(Action<MeshBuilder> part) => new(Surface.Solid, () => new MeshBuilder("Hive").At(default, part).Build());

    static void Cord(MeshBuilder m, int seed)
    {
        var dice = new Random(seed);
        // The last number sets the middle of the cut half its depth down, so its top lies at -sunk
        // whatever its share. A full cut has its middle at -6 and its top at 0; the ends, with
        // share 0.3, have theirs at -5.2 and -3.4.
        Section Cut(float x, float share, float sunk) => new(x, CordWidth * share, CordDepth * share, -CordDepth * share / 2 - sunk);
        m.AlongX(c => c.Loft(10, Cut(-CordLength / 2, 0.3f, 3.4f), Cut(-13, 0.72f, 1.1f), Cut(-10.4f, 1, 0), Cut(-3.5f, 0.97f, 0),
                Cut(3.5f, 1, 0), Cut(10.4f, 0.97f, 0), Cut(13, 0.72f, 1.1f), Cut(CordLength / 2, 0.3f, 3.4f)))
            .Tinted((at, n) => Color.Lerp(HivePaints.Wall(at, n), HivePaints.Crust, Math.Clamp(1.2f + at.Y / 3.4f, 0, 1)));
        m.Paint(HivePaints.Bone);
        for (int i = 0; i < 11; i++)
        {
            // The dice are read in the order height, x, z; another order or an extra throw changes
            // the thorns. The root lies 0.3 deep and the reach adds 0.3 again, so the tip stands
            // at height.
            float height = 0.3f + dice.NextSingle(), x = (i - 5) * 2.3f + dice.NextSingle(), z = dice.NextSingle() * 2.4f - 1.6f;
            Thorn(m, new(x, -0.3f, z), new(-0.5f * height, height + 0.3f, 0), 0.16f + 0.2f * height);
        }
    }

    /// <summary>Thorns lean against whoever comes.</summary>
    static void Thorn(MeshBuilder m, Vector3 at, Vector3 reach, float thick) =>
        m.Horn(5, thick, 0, at, at + reach * new Vector3(0.15f, 0.55f, 0.3f), at + reach);

    static void Stalk(MeshBuilder m)
    {
        m.Paint(HivePaints.Crust).Horn(9, 2.7f, 1.2f, new(0, 0, 0), new(0.3f, 2.6f, 0), new(0.5f, 6, 0.2f), new(0.1f, 9.5f, 0))
            .Tinted((at, n) => HivePaints.Mottled(at, n, HivePaints.Plum, HivePaints.Crust))
            .AlongY(k => k.Lathe(9, new(8.8f, 1.1f), new(9.5f, 2), new(10.1f, 1.9f), new(10.4f, 1)))
            .Tinted((at, n) => HivePaints.Mottled(at, n, HivePaints.Crust, HivePaints.Lip))
            .Paint(HivePaints.Bone)
            .AlongY(c => c.Around(7, claw => claw.Horn(5, 0.34f, 0, new(1.8f, 0, 9.2f), new(2.5f, 0, 10.1f), new(2.2f, 0, 11.7f))));
        for (int i = 0; i < 5; i++)
        {
            // Steps of 144 degrees give 0, 144, 288, 72 and 216: evenly spread around the stalk,
            // yet neighbours in height point well apart.
            var side = Vector3.Transform(Vector3.UnitX, Turn.Euler(0, i * 144, 0));
            m.Horn(4, 0.3f, 0, side * (1.9f - i * 0.12f) + new Vector3(0.3f, 2 + i * 1.3f, 0), side * 2.9f + new Vector3(0.3f, 2.9f + i * 1.3f, 0));
        }
    }

    /// <summary>A shell with veins and the seam along which it will split, held by the floor. What is awake is paler: turrets stand among them.</summary>
    static void Egg(MeshBuilder m)
    {
        // 1.25 * 1.36 is 1.7, the same as the lift, so the shell stands on 0 and ends at 3.4.
        // Change one and the other must follow.
        m.Paint(HivePaints.PaleShade).Ball(default, 1.25f, 2).Shaped(p => p * new Vector3(1, 1.36f, 1) + new Vector3(0, 1.7f, 0))
            .Tinted((at, n) => HivePaints.Mottled(at * 6, n, Color.Hex(0x70405c), HivePaints.PaleShade))
            .Paint(Paints.Ember, 0.7f).AlongY(s => s.Horn(4, 0.05f, 0.05f, new(0, 1.1f, 0.8f), new(0.1f, 1.24f, 1.7f), new(-0.06f, 0.98f, 2.6f), new(0, 0.4f, 3.3f)))
            .Paint(HivePaints.Crust).AlongY(v => v
                .Around(6, r => r.Horn(5, 0.26f, 0.04f, new(1.5f, 0, -0.3f), new(1.32f, 0, 0.7f), new(1.24f, 0.3f, 1.7f), new(0.9f, 0.5f, 2.5f))));
    }
}
