/*
 * Builds the meshes, pictures and objects of clouds, veils and fall, wired to the components that
 * move or end them. Sea makes rows of puffs whose pattern repeats, and HiveCloudLayer shifts them
 * by the camera's position within that period. Veils returns its planes with a component that the
 * caller still has to put on an object. AddFall hangs two scrolling layers on the anchor, with the
 * picture from DrawStreaks, which repeats from top to bottom.
 */
using SkiaSharp;

namespace Shardwake;

/// <summary>What is not stone here: a sea of clouds, veils of light above it, and the streaks of the fall.</summary>
public static class FortressClouds
{
    static readonly Color shade = Color.Hex(0x2c1c44), lit = Color.Hex(0xd09484);

    static readonly Surface clouds = new("clouds") { blend = Blend.Transparent, isLit = false, isFogged = false },
        streaks = HazeModels.Far with { picture = new Picture("FallStreaks", 512, 512, DrawStreaks), pictureSize = 0.5f };

    /// <summary>How far behind the plane of play each row lies, and how thick its clouds are.</summary>
    static readonly (float z, float radius)[] rows = [(420, 34), (250, 25), (140, 17), (75, 11), (38, 8), (16, 6)];

    /// <summary>Fills the lower half of the view, whatever the camera flies past.</summary>
    public static SceneObject Sea()
    {
        // HiveCloudLayer takes this height as the one to sink from, and sets x to the camera's on
        // each frame.
        var sea = new SceneObject("CloudSea") { localPosition = new(0, -7, 0) };
        var layer = new HiveCloudLayer { rows = [.. rows.Select(row => Row(row.z, row.radius))] };
        foreach (var (row, _) in layer.rows) sea.Child(row);
        return sea.Add(layer);
    }

    static (SceneObject row, float length) Row(float z, float radius)
    {
        // Shapes recur after nine puffs, so a shift by length can't be seen. With radius 6 the gap
        // is 6.9 and length 62.1.
        const int period = 9;
        float gap = radius * 1.15f, length = gap * period;
        // Enough puffs for a width that grows with depth, plus one period for the shift: at z 16,
        // (40 + 20.8 + 62.1) / 6.9 gives 17 to each side.
        int reach = (int)((40 + z * 1.3f + length) / gap);
        var dice = new Random((int)z);
        (float rise, float size)[] shapes = [.. Enumerable.Range(0, period).Select(_ => (dice.NextSingle() * 0.5f, 0.85f + 0.4f * dice.NextSingle()))];
        var mesh = Puffs("CloudRow", Enumerable.Range(-reach, 2 * reach + 1).Select(i =>
        {
            // Adding reach * period leaves the remainder as it is but keeps it from being
            // negative: for i = -17 and reach 17, 136 % 9 = 1.
            var (rise, size) = shapes[(i + reach * period) % period];
            return (new Vector3(i * gap, (0.7f * rise - 0.85f) * radius, 0), radius * size);
        }), Color.Lerp(shade, lit, z / 900), Color.Lerp(lit, Color.Hex(0xffc890), z / 600));
        return (new SceneObject("Row") { localPosition = new(0, 0, z) }.Add(new MeshRenderer(mesh) { surface = clouds }), length);
    }

    /// <summary>Billows that face the camera, wide and flat above, deep below, lit from above, with soft edges.</summary>
    static Mesh Puffs(string name, IEnumerable<(Vector3 at, float radius)> puffs, Color shade, Color lit)
    {
        const int sides = 18;
        float[] rings = [0.45f, 0.8f, 1];
        var vertices = new List<Vertex>();
        var indices = new List<int>();
        foreach (var (at, radius) in puffs)
        {
            int first = vertices.Count;
            // The centre comes first and the rings follow from the inside out, as the indices
            // below count on it: ring r starts at first + 1 + 18 * r, and a puff has 55 vertices.
            Add(0, 0);
            foreach (float ring in rings)
                for (int i = 0; i < sides; i++) Add(ring, i * MathF.Tau / sides);
            for (int i = 0; i < sides; i++)
            {
                int next = (i + 1) % sides;
                indices.AddRange([first, first + 1 + next, first + 1 + i]);
                for (int ring = 0; ring < rings.Length - 1; ring++)
                {
                    int a = first + 1 + ring * sides + i, b = first + 1 + ring * sides + next;
                    indices.AddRange([a, b, b + sides, a, b + sides, a + sides]);
                }
            }

            void Add(float far, float angle)
            {
                var (sin, cos) = MathF.SinCos(angle);
                // Five whole waves fit into a turn, so the outline closes; the phase from at.X
                // gives puffs different outlines.
                float bump = 1 + 0.07f * MathF.Sin(angle * 5 + at.X);
                float light = 0.36f + far * (0.56f * sin - 0.12f * cos) + 0.14f * Noise.At(at.X * 0.1f + far, angle);
                // Only the outer ring has alpha 0, so a puff fades out between 0.8 and 1 of its
                // radius.
                vertices.Add(new Vertex(at + new Vector3(1.4f * cos, sin * (sin > 0 ? 0.62f : 1.5f), 0) * radius * far * bump, -Vector3.UnitZ,
                    Color.Lerp(shade, lit, light).WithAlpha(far == 1 ? 0 : 1), 0));
            }
        }
        return new Mesh(name, [.. vertices], [.. indices]);
    }

    /// <summary>Light that hangs over the sea, in three depths, for as long as it is there.</summary>
    public static (SceneObject veils, CloudPlaneDeactivator end) Veils()
    {
        MeshRenderer[] planes = [Plane(1), Plane(0.7f), Plane(0.5f)];
        var veils = new SceneObject("Veils");
        foreach (var (i, plane) in planes.Index())
            veils.Child("Veil", at: new(0, -2 - 2 * i, 330 - 140 * i), build: v =>
            {
                // From far to near the planes shrink from 1100 by 130 to 340 by 50, at depths 330,
                // 190 and 50.
                v.localScale = new(1100 - 380 * i, 130 - 40 * i, 1);
                v.Add(plane);
            });
        return (veils, new() { cloudPlaneContainer = veils, rendFar = planes[0], rendMid = planes[1], rendNear = planes[2] });

        static MeshRenderer Plane(float alpha) => new(HazeModels.WarmHaze) { surface = HazeModels.Far, color = Color.White.WithAlpha(alpha) };
    }

    /// <summary>Hangs on the screen, along the way down.</summary>
    public static HiveWormhole AddFall(SceneObject anchor, float degrees)
    {
        MeshRenderer a = Layer(), b = Layer();
        ScrollTexture scrollA = new(), scrollB = new();
        var voice = new AudioSource { clip = SoundBank.Clip(Sounds.Wormhole), loops = true, isFlat = true };
        var fall = new HiveWormhole { rendLayerA = a, rendLayerB = b, scrollTextureLayerA = scrollA, scrollTextureLayerB = scrollB, voice = voice };
        // The streaks run up and down in their picture; -45 + 90 = 45 degrees lays them along a
        // way that drops at 45.
        anchor.Child("Wormhole", at: new(0, 0, 150), turn: new(0, 0, degrees + 90), build: w => w
            .Child("Far", build: l => Wide(l, 330).Add(a).Add(scrollA))
            .Child("Near", at: new(0, 0, -60), build: l => Wide(l, 260).Add(b).Add(scrollB))
            .Add(voice).Add(fall));
        return fall;

        static MeshRenderer Layer() => new(HazeModels.Card) { surface = streaks };
        static SceneObject Wide(SceneObject layer, float size)
        {
            layer.localScale = new(size, size, 1);
            return layer;
        }
    }

    /// <summary>Long bright threads over violet dusk; they go on at the top where they leave below.</summary>
    static void DrawStreaks(SKCanvas canvas)
    {
        canvas.Clear(new SKColor(26, 10, 44));
        using var paint = new SKPaint { IsAntialias = true };
        var dice = new Random(12);
        for (int i = 0; i < 150; i++)
        {
            float x = dice.Next(512), y = dice.Next(512), length = 90 + dice.Next(260), width = 1 + 5 * MathF.Pow(dice.NextSingle(), 3);
            var color = dice.Next(4) == 0 ? new SKColor(255, 200, 130) : new SKColor(150, 80, 220);
            // The second copy brings in at the top what the first loses below: at y 400 and length
            // 200, 88 rows are cut off and drawn from 0 on. No length passes 349, so two copies
            // are enough.
            foreach (float top in (ReadOnlySpan<float>)[y, y - 512])
            {
                paint.Shader = SKShader.CreateLinearGradient(new(0, top), new(0, top + length),
                    [color.WithAlpha(0), color.WithAlpha((byte)(60 + dice.Next(120))), color.WithAlpha(0)], [0, 0.8f, 1], SKShaderTileMode.Clamp);
                canvas.DrawRect(x, top, width, length, paint);
            }
        }
    }
}
