/*
 * Holds static meshes for the closing views and hangs chosen ones in a scene. Each mesh comes from
 * one chain of MeshBuilder calls, where a Paint stands before the shapes it colours, so moving a
 * link can recolour what follows. Places and sizes are worked out from the loop index, often with
 * a remainder, to look irregular without random numbers. Add then joins meshes and their surfaces
 * under one object.
 */
namespace Shardwake;

/// <summary>A last wide view of each place, at peace. They are long along x and seen from -z.</summary>
public static class WayHomeModels
{
    const float Long = 420, Deep = 170;

    /// <summary>
    /// Piers stand at x from -156 to 156, within the wall's ends at 165 either way, and the lamps
    /// sit 12 further on, midway between two piers.
    /// </summary>
    public static readonly Mesh
        LavaLake = new MeshBuilder("Lava lake").Paint(Color.White, 1).Ground(Long, Deep, 8, 4, (_, _) => 0).Build(),
        Dam = new MeshBuilder("Dam")
            .Paint(Paints.Rust).Box(new(0, 9, 40), new(330, 34, 14), 1)
            .Each(14, (m, i) => m
            .Paint(Paints.Basalt).Box(new(i * 24 - 156, 11, 31), new(5, 42, 10), 0.8f)
                .Paint(Paints.FurnaceLamp, 1.5f).Box(new(i * 24 - 144, 22, 32.8f), new(6, 0.8f, 0.4f))
                .Box(new(i * 24 - 144, -3, 32.8f), new(3, 0.6f, 0.4f)))
            .Paint(Paints.Crust).Each(16, (m, i) => m.Boulder(new(20 + i % 4 * 6, 5, 14), i, at: new(i * 27 - 200, -0.5f, i * 7 % 5 * 4 - 12)))
            .Build();

    /// <summary>
    /// Below z = 34 the ground is nearly flat and takes the sea's colour under a height of 0.4;
    /// beyond, the base height jumps to 4, which makes the cliff. The remainder of a negative
    /// number stays negative in C#, so the floes keep to z from -6 to -24, out on the water.
    /// </summary>
    public static readonly Mesh Glacier = new MeshBuilder("Glacier")
        .Ground(Long, Deep, 84, 34, (x, z) =>
            z < 34 ? 0.15f * Noise.At(x, z) : 4 + 24 * Noise.At(x * 0.03f, z * 0.02f) + (z - 34) * 0.1f)
        .Tinted((at, up) => at.Y < 0.4f ? Paints.Sea : Color.Lerp(Paints.Ice, Paints.Snow, up.Y * up.Y))
        .Paint(Paints.Snow).Each(12, (m, i) => m.At(new(i * 35 - 195, 0.6f, -i * 5 % 4 * 6 - 6), f => f.Slab(new(16 + i % 3 * 7, 3, 9), i, 2)))
        .Build();

    public static readonly Mesh Ribs = new MeshBuilder("Ribs")
        .Ground(Long, Deep, 80, 32, (x, z) => 5 * Noise.At(x * 0.06f, z * 0.07f) + MathF.Max(0, z - 20) * 0.1f)
        .Tinted((_, up) => Color.Lerp(Paints.FleshDark, Paints.Flesh, up.Y))
        .Paint(Paints.Gristle).Each(30, (m, i) => m.At(new(i * 14 - 205, 0, 36), r => r
            .Mirror(h => h.Horn(7, 1.9f, 0.6f, new(14, -3, 0), new(18, 5, 1), new(18, 13, 2), new(13, 20, 2), new(4, 24, 1))),
            turn: new(0, 90, 0), size: 0.8f + 0.25f * MathF.Sin(i * 0.5f)))
        .Paint(Paints.Amber, 1.4f).Each(40, (m, i) => m.Ball(new(i * 47 % 400 - 200, 3.4f, i * 13 % 18 - 4), 0.35f + i % 3 * 0.15f, 1))
        .Build();

    /// <summary>
    /// The large dunes are multiplied by z / 50, clamped: none up to z = 0, half at 25, full from
    /// 50 on. Only ripples lie in front.
    /// </summary>
    public static readonly Mesh Dunes = new MeshBuilder("Dunes")
        .Ground(Long, Deep, 80, 34, (x, z) => 1.4f * MathF.Sin(x * 0.12f + z * 0.3f) + 12 * Noise.At(x * 0.03f, z * 0.03f) * Math.Clamp(z / 50, 0, 1))
        .Tinted((_, up) => Color.Lerp(Paints.SandShade, Paints.Sand, up.Y)).Build();

    /// <summary>
    /// Height, middle and cap shrink together with i % 3: shafts of 24, 19 and 14 end at 23, 17.5
    /// and 12, and each cap starts 0.5 below that end, so none floats.
    /// </summary>
    public static readonly Mesh Ruins = new MeshBuilder("Ruins").Paint(Paints.Sandstone)
        .Each(13, (m, i) => m.At(new(i * 31 - 190, 0, 18 + i * 5 % 4 * 7), r => r
            .Box(new(0, 11 - i % 3 * 3, 0), new(5, 24 - i % 3 * 5, 5), 0.4f).Box(new(0, 23.5f - i % 3 * 5.5f, 0), new(7, 2, 7), 0.3f)
            .Box(new(0, 1, 0), new(8, 3, 8), 0.4f)))
        .Each(4, (m, i) => m.At(new(i * 92 - 130, 0, 12), g => g
            .Mirror(p => p.Box(new(5, 6, 0), new(2.6f, 14, 3), 0.3f)).Box(new(0, 14, 0), new(15, 2.6f, 3.6f), 0.3f)
            .Box(new(0, 16.4f, 0), new(11, 2, 3), 0.3f)))
        .Build();

    /// <summary>Its own flesh and stone, with what it is drawn with.</summary>
    public static SceneObject Add(Scene scene, string name, float y, params (Mesh mesh, Surface surface)[] parts)
    {
        var view = new SceneObject(name) { localPosition = new(0, y, 0) };
        // Each mesh gets a child of its own, because a renderer carries one surface.
        foreach (var (mesh, surface) in parts) view.Child(mesh.name, build: o => o.Add(new MeshRenderer(mesh) { surface = surface }));
        return scene.Add(view);
    }
}
