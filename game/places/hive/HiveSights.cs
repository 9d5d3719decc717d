/*
 * Models for the eyes of the hive, the lids of the largest one and the heart, found by the name of
 * their kind. The heart is made in two steps: its flesh is built as a mesh first, then OnSkin and
 * Height measure that mesh to lay the veins on it. Iris is public and draws at any radius; the
 * great eye uses it here. HiveOrgans puts heart, eye and lids together as moving objects.
 */
namespace Shardwake;

/// <summary>The looks of the hive's eyes and its heart. All of it looks along +z.</summary>
public static class HiveSights
{
    /// <summary>
    /// The watcher's iris begins at 1 along z with radius 1.12, which is just on the ball of 1.5,
    /// and bulges to 1.6. The slit reaches 1.7 and so stays in front of it.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["HiveSocket"] = Grown(Socket),
        ["HiveWatcher"] = Grown(m => m
            .Paint(HivePaints.Bone).Ball(default, 1.5f, 2)
            .Paint(Paints.Amber, 1.1f).Lathe(18, new(1, 1.12f), new(1.12f, 1.1f), new(1.4f, 0.76f), new(1.55f, 0.38f), new(1.6f, 0))
            .Paint(HivePaints.Slit).Mirror(s => s.Hull(new(0, 0.96f, 1.3f), new(0, 0.5f, 1.62f), new(0.2f, 0.5f, 1.56f), new(0.3f, 0, 1.64f), new(0, 0, 1.7f), new(0.2f, -0.5f, 1.56f), new(0, -0.5f, 1.62f), new(0, -0.96f, 1.3f)))
            .Lathe(14, new(-0.9f, 1.5f), new(0.1f, 1.84f), new(0.72f, 1.7f), new(0.86f, 1.34f), new(0.5f, 1.3f)).Tinted(HivePaints.Wall)
            .Horn(7, 1.6f, 0.7f, new(0, 0, -0.6f), new(0, -0.3f, -4), new(0, -1.4f, -9)).Tinted(HivePaints.Wall)),
        ["HiveHeart"] = Grown(Heart),
        ["HiveGreatEye"] = Grown(GreatEye),
        ["HiveGreatLid"] = Grown(GreatLid),
    };

    /// <summary>
    /// The build has to stay inside the delegate: Kinds is initialised before veins, so a heart
    /// built on the spot would find veins still null.
    /// </summary>
    static SceneryKind Grown(Action<MeshBuilder> part) => new(Surface.Solid, () => new MeshBuilder("Hive").At(default, part).Build());

    /// <summary>A wall with an almond hole whose lips swell out.</summary>
    static void Socket(MeshBuilder m)
    {
        // from the hole to the edge of the wall: how far on the way, and how far it swells
        (float at, float swell)[] rings = [(0, -3.4f), (0.03f, 1.6f), (0.1f, 3.4f), (0.2f, 1.4f), (0.42f, 0.2f), (1, -1)];
        // A flat grid is bent into a ring: x becomes the angle, and each row of z one entry of
        // rings. The grid therefore needs exactly rings.Length - 1 steps. At z = -0.1 the row is
        // 0.4 * 5 = 2, the crest of the lip.
        m.Ground(1, 1, 44, rings.Length - 1, (_, _) => 0).Shaped(p =>
        {
            var (sin, cos) = MathF.SinCos(p.X * MathF.Tau);
            var (at, swell) = rings[(int)MathF.Round((p.Z + 0.5f) * (rings.Length - 1))];
            // sin * |sin| keeps the sign and makes each lid of the hole a parabola, so they meet
            // in points at x = 13 and -13. Dividing by the larger of the two pushes the circle out
            // to a rectangle: 45 degrees lands on its corner (23, 22).
            Vector2 hole = new(13 * cos, 6.5f * sin * MathF.Abs(sin)), rim = new Vector2(23 * cos, 22 * sin) / MathF.Max(MathF.Abs(cos), MathF.Abs(sin));
            var place = Vector2.Lerp(hole, rim, at);
            // The noise grows with at, so the edge of the hole stays smooth and the outer wall is
            // rough by up to 1.2 either way.
            return new Vector3(place, swell + 2.4f * at * (Noise.At(place.X * 0.2f, place.Y * 0.2f) - 0.5f));
        }).Tinted((at, n) => Color.Lerp(HivePaints.Wall(at, n), HivePaints.Lip, Math.Clamp((at.Z - 0.6f) / 2, 0, 1) * 0.8f));
    }

    /// <summary>Two chambers and a small one; the veins in its grooves are the strongest light of the place.</summary>
    static void Heart(MeshBuilder m)
    {
        Color Flesh(Vector3 at, Vector3 n) => HivePaints.Mottled(at * 0.5f, n, Color.Hex(0x6c2038), Color.Hex(0xb04050));
        var flesh = new MeshBuilder("HeartFlesh").Paint(Color.White, 0.4f)
            .Rock(default, 1, 4, detail: 3, bumps: 0.12f).Shaped(p => new(p.X * 13.5f * (1 + 0.18f * p.Y) - 4, p.Y * 17, p.Z * 9)).Tinted(Flesh)
            .Rock(default, 1, 7, detail: 3, bumps: 0.12f).Shaped(p => new(p.X * 9 * (1 + 0.2f * p.Y) + 9, p.Y * 11 + 2.5f, p.Z * 8 + 1)).Tinted(Flesh)
            .Rock(default, 1, 9, detail: 2, bumps: 0.1f).Shaped(p => new(p.X * 6 - 9, p.Y * 5.4f + 14, p.Z * 6)).Tinted(Flesh).Build();
        m.Model(flesh);
        foreach (var (thick, end, way) in new (float, float, Vector3[])[]
        {
            (3, 2.6f, [new(-6, 13, 0), new(-4, 21, 1), new(4, 23, 1), new(9, 17, 0), new(10, 10, 1)]),
            (2.4f, 1.8f, [new(-2, 14, 2), new(-3, 24, 3), new(-9, 31, 4)]),
            (2, 1.6f, [new(4, 20, 0), new(8, 27, 2), new(15, 31, 4)]),
            (2.2f, 1.4f, [new(-14, 6, 2), new(-22, 10, 3), new(-32, 8, 5)]),
            (2.2f, 1.4f, [new(16, 2, 2), new(24, -2, 3), new(34, 0, 5)]),
        })
            m.Horn(8, thick, end, way).Tinted((at, n) => HivePaints.Mottled(at, n, HivePaints.PlumDark, Color.Hex(0x8c2c44)));
        m.Paint(Color.Hex(0xff8c30), 1.5f);
        // A vein ends at its first point off the flesh, or where the skin falls back too far; what
        // lies beyond is dropped even if it meets flesh again. Fewer than two points make no path,
        // so such a vein is left out.
        foreach (var (thick, way) in veins)
            if (OnSkin(flesh, way) is { Length: > 1 } vein) m.Horn(4, thick, thick * 0.25f, vein);
    }

    /// <summary>Across the front: one in the groove between the chambers, and what leads off from it.</summary>
    static readonly (float thick, Vector2[] way)[] veins =
    [
        (0.8f, [new(2, 13), new(3, 7), new(2.4f, 1), new(3, -5), new(1, -11), new(-2, -16)]),
        (0.55f, [new(3, 7), new(-2, 8), new(-6, 6), new(-11, 8)]),
        (0.55f, [new(2.4f, 1), new(-3, 0), new(-7, -3), new(-13, -2)]),
        (0.5f, [new(3, -5), new(-2, -7), new(-6, -11)]),
        (0.5f, [new(-6, 6), new(-8, 2.6f), new(-12, 2.6f)]),
        (0.5f, [new(-7, -3), new(-9, -7), new(-8, -10.5f)]),
        (0.5f, [new(2.4f, 1), new(7, 3), new(11, 1), new(15, 3)]),
        (0.45f, [new(3, 7), new(7, 9.4f), new(11, 9)]),
        (0.5f, [new(7, 3), new(8, -1.6f), new(12, -4)]),
        (0.45f, [new(2, 13), new(-2, 14), new(-6, 12.6f)]),
    ];

    /// <summary>Follows every bump of the flesh, as far as there is any.</summary>
    static Vector3[] OnSkin(Mesh flesh, Vector2[] way) =>
    [
        .. way.Zip(way.Skip(1)).SelectMany(leg => new[] { 0, 0.34f, 0.67f }.Select(t => Vector2.Lerp(leg.First, leg.Second, t))).Append(way[^1])
            .Select(at => new Vector3(at, Height(flesh, at) + 0.3f)).TakeWhile(at => at.Z > 2),
    ];

    /// <summary>How far the skin stands out at a point; far behind where there is none.</summary>
    static float Height(Mesh flesh, Vector2 at)
    {
        float highest = -100;
        for (int i = 0; i < flesh.indices.Length; i += 3)
        {
            Vector3 a = flesh.vertices[flesh.indices[i]].position, ab = flesh.vertices[flesh.indices[i + 1]].position - a, ac = flesh.vertices[flesh.indices[i + 2]].position - a;
            float area = ab.X * ac.Y - ab.Y * ac.X, x = at.X - a.X, y = at.Y - a.Y;
            // u and v are the shares of ab and ac that lead to the point, and dividing by the
            // signed area makes them hold for either winding. With ab = (2, 0, 1), ac = (0, 2, 0),
            // a.Z = 5 and a point (1, 0.5) from a, they are 0.5 and 0.25, and the height is 5.5. A
            // triangle seen edge-on has area 0; the infinities or NaN fail the test below. The
            // highest hit wins, as back faces and overlapping chambers are hit too.
            float u = (x * ac.Y - y * ac.X) / area, v = (ab.X * y - ab.Y * x) / area;
            if (u >= 0 && v >= 0 && u + v <= 1) highest = MathF.Max(highest, a.Z + u * ab.Z + v * ac.Z);
        }
        return highest;
    }

    /// <summary>
    /// The iris starts 2 behind its place, at 5.4, under the skin of the ball, so no gap shows
    /// around it.
    /// </summary>
    static void GreatEye(MeshBuilder m) => m
        .Paint(HivePaints.Bone).Ball(default, 1, 3).Shaped(p => p * new Vector3(14, 10.5f, 9))
        .Tinted((at, n) => Color.Lerp(Color.Hex(0xb0989a), Color.Hex(0x6c3048), Math.Clamp((new Vector2(at.X, at.Y * 1.2f).Length() - 7) / 6, 0, 1)))
        .At(new(0, 0, 7.4f), e => Iris(e, 7, 32));

    /// <summary>A ring, two wreaths of fibres that point inwards, and a slit. It shines, and it can be read at any size. Dull, it is grey.</summary>
    public static void Iris(MeshBuilder m, float radius, int fibres, bool isDull = false) => m.At(default, size: radius / 7, part: e =>
    {
        e.Paint(isDull ? Color.Hex(0x3c343c) : Color.Hex(0x7c2c10)).Lathe(fibres, new(-2, 7), new(0.6f, 7), new(1.6f, 6.2f), new(1.4f, 0));
        // Half a fibre is from * 2.4 / fibres wide, so a wreath fills about three quarters of its
        // circle for any count. The shift of 0.5 sets the inner fibres between the outer ones, by
        // 5.6 degrees when there are 32.
        foreach (var (color, from, to, shift, lift) in new (Color, float, float, float, float)[] { (Color.Hex(0xff7818), 5, 1.6f, 0.5f, 2), (Paints.Amber, 6.4f, 3.4f, 0, 2.3f) })
            e.Paint(isDull ? Color.Hex(0x80747c) * (from / 8) : color, isDull ? 0 : 1.2f).At(default, turn: new(0, 0, shift * 360 / fibres), part: wreath => wreath
                .Around(fibres, w => w.Hull(new(from, -from * 2.4f / fibres, lift - 0.9f), new(from, from * 2.4f / fibres, lift - 0.9f), new(to, 0, lift), new(from, 0, lift - 0.4f))));
        e.Paint(0x12060f).Hull(new(0, 5.5f, 2), new(0, -5.5f, 2), new(1.5f, 0, 2.6f), new(-1.5f, 0, 2.6f), new(0, 0, 3), new(0, 0, 1.4f));
    });

    /// <summary>The upper half of a shell around the eye: folds, and a thick rim.</summary>
    static void GreatLid(MeshBuilder m)
    {
        // Cutting p.Y off at 0 presses the lower half flat. The shell is larger than the ball
        // along each axis, which leaves it room to turn around the eye.
        m.Paint(HivePaints.Plum).Ball(default, 1, 3).Shaped(p => new Vector3(p.X * 15, MathF.Max(p.Y, 0) * 11.4f, p.Z * 12)).Tinted(HivePaints.Wall)
            .Paint(HivePaints.Plum);
        for (int fold = 0; fold < 9; fold++)
        {
            // Dividing by 4.6 keeps side within 0.87, so the outermost folds still have 0.49 of
            // the full height and don't shrink to a point.
            float side = (fold - 4) / 4.6f, wide = MathF.Sqrt(1 - side * side);
            Vector3 On(float angle) => new(side * 15, MathF.Sin(angle) * wide * 11.7f, MathF.Cos(angle) * wide * 12.3f);
            m.Horn(5, 0.7f, 0.3f, On(0.1f), On(0.6f), On(1.1f), On(1.7f));
        }
        // HiveGreatEye uses this same model, turned by 180 degrees around z, as the lower lid.
        // Left and right must stay alike, or the two rims wouldn't meet when shut.
        m.Paint(0xb0606c).Horn(6, 0.9f, 0.9f, [.. Enumerable.Range(0, 13).Select(i => Rim(i * MathF.PI / 12))]);

        static Vector3 Rim(float angle) => new(-MathF.Cos(angle) * 15.2f, 0.3f, MathF.Sin(angle) * 12.4f);
    }
}
