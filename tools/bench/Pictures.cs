/*
 * Times how long one crowded world takes to draw. Measure opens a hidden window, has Build fill
 * the world and steps it, then draws it Count times unmeasured and Count times against the clock.
 * World steps stop before the first picture, so simulation costs nothing in the printed figures.
 * Submitting and finishing are told apart by timing Draw alone inside the longer span.
 */
using System.Diagnostics;
using Silk.NET.OpenGL;

namespace Shardwake.Bench;

/// <summary>What it costs to draw 60 ships, 300 rocks, 800 shots and 2000 sparks.</summary>
static class Pictures
{
    const int Count = 120;

    static readonly ParticleStyle sparks = new() { rate = 100, life = (1, 1), speed = (1, 8), streak = 0.05f };
    static readonly Mesh[] rocks = [RockModels.Small, RockModels.Medium, EnemyModels.Asteroid, EnemyModels.AsteroidSmall];
    static readonly Mesh[] ships = [ShipModels.Player, EnemyModels.Gradship, EnemyModels.SineFlyer, EnemyModels.Kamikaze];

    public static void Measure()
    {
        using var window = new Window("", 16, 16, isHidden: true);
        using var view = new SceneView(window.gl) { isAdaptive = true };
        using var world = new World();
        Build(world);
        // At 100 sparks a second living one second each, an emitter needs a second of steps to
        // fill up; 20 emitters then hold about 2000.
        world.Step(120);
        var area = new PictureArea(0, 0, 1280, 720);
        for (int i = 0; i < Count; i++) view.Draw(world, area);
        // Waits out the work still queued by the unmeasured pictures, or it would count towards
        // the first timed one.
        window.gl.Finish();

        long memory = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
        double submit = 0;
        for (int i = 0; i < Count; i++)
        {
            long from = Stopwatch.GetTimestamp();
            view.Draw(world, area);
            submit += Stopwatch.GetElapsedTime(from).TotalMilliseconds;
            window.gl.Finish();
        }
        double whole = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        // Read before the report is formatted, so the text's own allocations stay out of the
        // figure.
        memory = GC.GetAllocatedBytesForCurrentThread() - memory;
        Console.WriteLine(FormattableString.Invariant(
            $"busy picture on {window.gl.GetStringS(StringName.Renderer)}: {view.drawCalls} draw calls, {submit / Count:0.0} ms to submit, {whole / Count:0.0} ms in all at {view.scale:0%} size, {memory / Count} bytes"));
    }

    static void Build(World world)
    {
        world.atmosphere.sky = Skies.Space;
        world.Add(new SceneObject("camera") { localPosition = new(0, 0, -16) }.Add(new Camera()));
        world.Add(new SceneObject("sun") { localEulerAngles = new(20, -60, 0) }.Add(new Sun()));
        for (int i = 0; i < 300; i++) Add(i, new MeshRenderer(rocks[i % 4]), 20, 120);
        for (int i = 0; i < 60; i++) Add(i, new MeshRenderer(ships[i % 4]), 0, 4);
        for (int i = 0; i < 800; i++) Add(i, new SpriteRenderer { size = new(0.4f) }, 0, 1);
        for (int i = 0; i < 20; i++) Add(i, new Particles(sparks) { surface = Surface.Light }, 0, 4);
        for (int i = 0; i < 12; i++) Add(i, new PointLight { range = 6 }, 0, 4);

        void Add(int i, Component part, float near, float far)
        {
            // The camera stands at z = -16, so z + 16 is the depth in front of it. Scaling the
            // spread by depth keeps far things in the picture: at z = 4 they reach 14 to each
            // side, at z = 120 about 95.
            float z = Rng.Range(near, far), wide = z + 16;
            var at = new Vector3(Rng.Range(-0.7f, 0.7f) * wide, Rng.Range(-0.4f, 0.4f) * wide, z);
            world.Add(new SceneObject($"{i}") { localPosition = at }.Add(part));
        }
    }
}
