/*
 * Builds the meshes of the desert's ruins and offers them by name in one table. Ruin gives each
 * drawing function a builder of its own and the stone surface. Arch and gate share Pillar; the
 * water line is put together from Pier, Channel and Arch, whose fixed heights must keep agreeing
 * with each other. StormRuins looks up its pieces here by key, so a renamed key breaks it.
 */
namespace Shardwake;

/// <summary>Ruins older than the settlers. Everything stands on its origin.</summary>
public static class DesertScenery
{
    static readonly Color hollow = Color.Hex(0x30201c);

    /// <summary>
    /// Aqueduct has a pier only at x 0. Its arch runs from x 1.3, that pier's face, to 10.7, where
    /// the face of a like pier at x 12 would be, so bays can repeat every 12 units.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["RuinPillar"] = Ruin(m => Pillar(m, 2.4f, 15)),
        ["RuinStump"] = Ruin(m => Pillar(m, 2.8f, 5.5f)),
        ["RuinArch"] = Ruin(m => m
            .Mirror(p => p.At(new(4.6f, 0, 0), leg => Pillar(leg, 2.6f, 10)))
            .Paint(Paints.Sandstone).Box(new(0.4f, 10.4f, 0), new(13, 2, 2.8f), 0.25f).Box(new(-0.6f, 11.9f, 0), new(8, 1, 2.2f), 0.2f)),
        ["RuinGate"] = Ruin(m => m
            .Mirror(p => p.At(new(8, 0, 0), leg => Pillar(leg, 4, 20)))
            .Paint(Paints.Sandstone).Box(new(0, 19.6f, 0), new(21, 3, 4), 0.4f)
            .Paint(Paints.Amber, 0.9f).Row(5, new(3, 0, 0), l => l.Box(new(-6, 19.6f, -2.02f), new(1.4f, 0.3f, 0.1f)))),
        ["RuinWall"] = Ruin(m => m
            .Paint(Paints.Sandstone).Row(5, new(4.1f, 0, 0), b => b.Box(new(-8.2f, 2, 0), new(4, 4, 2.4f), 0.2f))
            .Row(3, new(4.1f, 0, 0), b => b.Box(new(-6.2f, 5.6f, 0), new(4, 3, 2.2f), 0.2f))
            .Box(new(-4.2f, 8, 0), new(3.8f, 1.8f, 2), 0.2f)),
        ["RuinBlock"] = Ruin(m => m
            .Paint(Paints.Sandstone).At(new(0, 1, 0), b => b.Box(default, new(4.4f, 3, 3), 0.25f), turn: new(8, 20, 14))),
        ["RuinSkull"] = Ruin(Skull),
        ["StoneRib"] = Ruin(Rib),

        // a water line that now carries sand: a bay, and the last pier with its channel broken off
        ["Aqueduct"] = Ruin(m => m
            .At(default, p => Pier(p, 2.6f))
            .Paint(Paints.Sandstone).Extrude(2.5f, [new(0, 11.2f), new(12, 11.2f), new(12, 6.2f), .. Arch(6, 4.7f, 6.2f), new(0, 6.2f)])
            .At(default, c => Channel(c, 0, 12))),
        ["AqueductEnd"] = Ruin(m => m
            .At(new(4.6f, 0, 0), p => Pier(p, 2.8f))
            .Paint(Paints.Sandstone).Extrude(2.5f, new(6, 11.2f), new(-0.6f, 11.2f), new(0.4f, 10), new(2, 8.4f), new(3.4f, 6.4f), new(6, 6.4f))
            .At(default, c => Channel(c, -1.8f, 6))
            .Paint(Paints.Sandstone).Hull(new(-1.8f, 11.2f, -1.8f), new(-1.8f, 12, -1.8f), new(-3.4f, 12, -1), new(-1.8f, 11.2f, 1.8f),
                new(-1.8f, 12, 1.8f), new(-2.4f, 11.9f, 1.4f))),
    };

    static SceneryKind Ruin(Action<MeshBuilder> part) => new(Surfaces.Stone, () => new MeshBuilder("Ruin").At(default, part).Build());

    /// <summary>Square, with grooves, and broken off slantwise.</summary>
    static void Pillar(MeshBuilder m, float width, float height)
    {
        float half = width / 2, groove = width * 0.08f;
        // The top corners drop by 0, 0.07, 0.03 and 0.1 of the height; as 0.07 and 0.03 make 0.1,
        // the break is one flat slant. Height 15 gives 15, 13.95, 14.55 and 13.5. The grooves end
        // at 0.85, below the lowest corner.
        m.Paint(Paints.Sandstone)
            .Hull(new(-half, -2, -half), new(half, -2, -half), new(-half, -2, half), new(half, -2, half), new(-half, height, -half),
                new(half, height * 0.93f, -half), new(-half, height * 0.97f, half), new(half, height * 0.9f, half))
            .Box(new(0, 0.5f, 0), new(width * 1.3f, 1.4f, width * 1.3f), 0.15f)
            .Paint(Paints.SandShade).Mirror(g => g.Box(new(half * 0.45f, height * 0.46f, -half), new(groove, height * 0.78f, groove)));
    }

    /// <summary>
    /// The shaft runs from y -1 to 11.4, so its foot is sunk and its top reaches into the channel's
    /// floor, which begins at 11.2.
    /// </summary>
    static void Pier(MeshBuilder m, float width) => m
        .Paint(Paints.Sandstone).Box(new(0, 5.2f, 0), new(width, 12.4f, width))
        .Box(new(0, 0.4f, 0), new(width + 0.8f, 1.6f, width + 0.8f), 0.15f).Box(new(0, 6, 0), new(width + 0.7f, 0.8f, width + 0.7f), 0.12f);

    static void Channel(MeshBuilder m, float from, float to)
    {
        float middle = (from + to) / 2, length = to - from;
        // The sand is 2.8 wide, just the room between the inner faces of the side walls at z -1.4
        // and 1.4. Its top at 12.35 stays below their rim at 12.95.
        m.Paint(Paints.Sandstone).Box(new(middle, 11.6f, 0), new(length, 0.8f, 3.6f))
            .Box(new(middle, 12.4f, -1.6f), new(length, 1.1f, 0.4f)).Box(new(middle, 12.4f, 1.6f), new(length, 1.1f, 0.4f))
            .Paint(Paints.Sand).Box(new(middle, 12.1f, 0), new(length, 0.5f, 2.8f));
    }

    /// <summary>
    /// Gives nine points of a half circle, from the right end over the crown to the left. The order
    /// matters: the outline they are spliced into arrives from the right, and reversed they would
    /// make it cross itself.
    /// </summary>
    static IEnumerable<Vector2> Arch(float middle, float radius, float foot)
    {
        for (int i = 0; i <= 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 8);
            yield return new Vector2(middle + cos * radius, foot + sin * radius);
        }
    }

    /// <summary>It looks grown, yet six dressed stones hang together by dowels.</summary>
    static void Rib(MeshBuilder m)
    {
        const int stones = 6;
        for (int i = 0; i < stones; i++)
        {
            // Each stone stops 0.06 short of its share at both ends. The dowel from i - 0.1 to i +
            // 0.1 bridges the gap of 0.12 and sticks into the stones beside it.
            Vector3 from = OnRib(i + 0.06f), to = OnRib(i + 0.94f);
            float wide = 2.2f - i * 0.2f;
            m.Paint(Paints.Sandstone).Horn(4, wide * 0.7f, wide * 0.63f, from, to)
                .Paint(Paints.SandShade).Horn(5, wide * 0.4f, wide * 0.36f, OnRib(i - 0.1f), OnRib(i + 0.1f));
        }

        static Vector3 OnRib(float stone)
        {
            // A quarter of an ellipse: 0 gives the origin, 3 about (2.9, 11.3), and 6 the tip at
            // (10, 16).
            var (sin, cos) = MathF.SinCos(stone / stones * MathF.PI / 2);
            return new Vector3(10 * (1 - cos), 16 * sin, 0);
        }
    }

    /// <summary>Looks along z, half sunk.</summary>
    static void Skull(MeshBuilder m) => m
        .Paint(Paints.Sandstone)
        .Loft(10, new(-4.2f, 2.4f, 2, 1.4f), new(-2.8f, 5, 4.2f, 1.3f), new(-0.4f, 5.4f, 4.6f, 1.2f), new(1.6f, 4, 3.4f, 0.7f),
            new(4, 2.6f, 2.2f, 0), new(6.4f, 1.9f, 1.3f, -0.5f), new(7, 1.1f, 0.7f, -0.6f))
        .Mirror(s => s
            .Horn(7, 0.95f, 0, new(1.6f, 2.6f, -1.4f), new(3.7f, 4.2f, -2.4f), new(4.7f, 6.6f, -3.2f), new(4.1f, 8.8f, -2.6f))
            .Horn(5, 0.5f, 0, new(2.2f, 0.2f, -0.6f), new(3.9f, -0.2f, -1), new(4.7f, 0.9f, -1.8f))
            .Hull(new(0.9f, 3, 2.2f), new(2.7f, 2.7f, 0.6f), new(1, 2.2f, 2.9f), new(2.8f, 1.9f, 1), new(1, 2.8f, 0.6f)))
        .Paint(hollow)
        .Mirror(s => s
            .At(new(1.95f, 1.3f, 1.35f), e => e.Lathe(11, new(-0.6f, 1), new(0.24f, 0.94f)), turn: new(-8, 58, 0))
            .At(new(0.5f, 0.2f, 5.7f), e => e.Lathe(6, new(-0.3f, 0.3f), new(0.16f, 0.24f)), turn: new(-40, 24, 0)))
        .Paint(Paints.Ivory).Mirror(s => s.Row(4, new(-0.1f, -0.04f, 0.85f), t => t.Spike(new(1.1f, -0.6f, 2.8f), new(1.16f, -1.7f, 3), 0.24f)));
}
