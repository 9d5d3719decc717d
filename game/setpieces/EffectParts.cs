namespace Shardwake;

/// <summary>The pieces that effects are put together from. Chance is drawn anew for each life.</summary>
static class EffectParts
{
    /// <summary>So long the white core alone is seen.</summary>
    const float CoreSeconds = 0.03f;

    /// <summary>A glow that swells and goes out.</summary>
    public static SceneObject Flash(this SceneObject effect, Color color, float size, float seconds = 0.15f, float delay = 0,
        Surface? shape = null) =>
        effect.Child("Flash", build: o => o
            .Add(new SpriteRenderer { color = color, surface = shape ?? Surface.Light })
            .Add(new Flare { size = size * 0.6f, endSize = size, seconds = seconds, delay = delay }));

    /// <summary>A shock wave that faces the camera.</summary>
    public static SceneObject Ring(this SceneObject effect, Color color, float size, float seconds = 0.4f, float delay = 0) =>
        effect.Child("Ring", build: o => o
            .Add(new SpriteRenderer { color = color, surface = EffectPictures.Ring })
            .Add(new Flare { size = size * 0.1f, endSize = size, seconds = seconds, delay = delay }));

    /// <summary>Light on the neighbours.</summary>
    public static SceneObject Lamp(this SceneObject effect, Color color, float range, float seconds = 0.3f, float delay = 0) =>
        effect.Child("Lamp", build: o => o
            .Add(new PointLight { color = color, range = range, intensity = 2 })
            .Add(new Flare { seconds = seconds, delay = delay }));

    public static SceneObject Burst(this SceneObject effect, ParticleStyle style, Surface? surface = null) =>
        effect.Add(new Particles(style) { surface = surface ?? Surface.Light });

    /// <summary>Long thin streaks that slow down; with a narrow spread they fly forward.</summary>
    public static SceneObject Sparks(this SceneObject effect, Color color, int count, float speed, float size = 0.06f, float spread = 180) =>
        effect.Burst(new ParticleStyle
        {
            burst = count,
            speed = (speed * 0.4f, speed),
            life = (0.2f, 0.55f),
            size = (size * 0.6f, size),
            endSize = 0.3f,
            color = color,
            endColor = color.WithAlpha(0) * 0.3f,
            drag = 2.5f,
            streak = 0.07f,
            spread = spread,
        });

    /// <summary>Hot metal that a shot throws back from where it has struck; up is out of the surface.</summary>
    public static SceneObject Spray(this SceneObject effect, Color color, int count, float speed) =>
        effect.Child("Spray", turn: new(-90, 0, 0), build: o => o.Sparks(color, count, speed, size: 0.075f, spread: 50));

    /// <summary>Burning bits that draw their fire behind them.</summary>
    public static SceneObject Streamers(this SceneObject effect, Color color, int count, float speed, float width = 0.2f)
    {
        for (int i = 0; i < count; i++)
        {
            float seconds = Rng.Range(0.4f, 0.8f);
            effect.Child("Streamer", build: o => o
                .Add(new TrailRenderer { width = width, seconds = 0.16f, color = color })
                .Add(new Flare { seconds = seconds, speed = Onward() * speed * Rng.Range(0.6f, 1) }));
        }
        return effect;
    }

    /// <summary>Pieces that fly off tumbling and shrink away.</summary>
    public static SceneObject Debris(this SceneObject effect, Mesh[] meshes, int count, float speed, float size = 1, float delay = CoreSeconds)
    {
        for (int i = 0; i < count; i++)
        {
            var way = Onward();
            effect.Child("Piece", at: way * 0.3f * size, turn: Rng.Direction() * 180, build: o => o
                .Add(new MeshRenderer(Rng.Pick(meshes)))
                .Add(new Flare
                {
                    size = size * Rng.Range(0.8f, 2),
                    endSize = 0,
                    fades = false,
                    delay = delay,
                    seconds = Rng.Range(0.6f, 1.3f),
                    speed = way * speed * Rng.Range(0.4f, 1),
                    spin = Rng.Direction() * 600,
                }));
        }
        return effect;
    }

    /// <summary>Any way, but rather forward than back.</summary>
    static Vector3 Onward() => Rng.Direction() + Vector3.UnitZ * 0.5f;
}
