/*
 * Dresses enemy projectiles. The looks here only add renderers to the object they are given, so a
 * projectile's collider and movement stay with the template that calls them. Bullets share one
 * painted ball texture, and bullets, needles and missiles share one halo colour.
 */
using SkiaSharp;

namespace Shardwake;

/// <summary>A white core, a magenta coat and a dark rim: bullets must be seen before ice, fire and sand alike.</summary>
static class EnemyShotLooks
{
    static readonly Color Halo = Paints.Ember.WithAlpha(0.75f);

    /// <summary>
    /// Unlit and free of fog, so the ball keeps its painted colours in any scene.
    /// </summary>
    static readonly Surface Ball = Surface.Glass with { isLit = false, isFogged = false, picture = new Picture("EnemyBullet", 128, 128, Paint) };

    public static readonly ParticleStyle Charge = new()
    {
        rate = 40,
        life = (0.2f, 0.4f),
        speed = (-3, -1.5f),
        size = (0.08f, 0.2f),
        endSize = 0.3f,
        radius = 1,
        color = Paints.Ember * 1.8f,
        endColor = Color.White,
        isLocal = true,
    };

    static void Paint(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true };
        SKColor[] colors = [SKColors.White, SKColors.White, new(255, 90, 190), new(255, 20, 110), new(60, 0, 24, 220), new(40, 0, 20, 0)];
        // Six colours need six stops. White reaches about 19 pixels out (0.3 × 63), and the last
        // stop has alpha 0, so the clamped corners of the square stay invisible.
        paint.Shader = SKShader.CreateRadialGradient(new SKPoint(64, 64), 63, colors, [0, 0.3f, 0.44f, 0.68f, 0.8f, 1], SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 0, 128, 128, paint);
    }

    /// <summary>
    /// Lets the method be passed as an Action&lt;SceneObject&gt;, which an optional size parameter
    /// would not allow.
    /// </summary>
    public static void Bullet(SceneObject look) => Bullet(look, 1);

    public static void Bullet(SceneObject look, float size) => look
        .Add(new SpriteRenderer { size = new(0.62f * size), surface = Ball, color = new(1.5f, 1.5f, 1.5f) })
        .Add(new SpriteRenderer { size = new(1.5f * size), color = Halo });

    public static void Needle(SceneObject look) => look
        .Add(new MeshRenderer(ShotModels.Needle) { surface = Surface.Solid with { isLit = false, isFogged = false } })
        .Add(new SpriteRenderer { size = new(1.3f), color = Halo });

    public static void Missile(SceneObject look)
    {
        // Scales the children too: the tail's offset of 0.4 becomes 0.6.
        look.localScale = new Vector3(1.5f);
        look.Add(new MeshRenderer(EnemyModels.Missile)).Add(new SpriteRenderer { size = new(1), color = Halo })
            .Child("Tail", at: new(0, 0, -0.4f), build: t => t.Add(new TrailRenderer { width = 0.14f, seconds = 0.35f, color = Paints.Ember }));
    }
}
