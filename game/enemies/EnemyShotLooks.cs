using SkiaSharp;

namespace Shardwake;

/// <summary>
/// How enemy shots look. A white core, a magenta coat and a dark rim: bullets must be seen before ice, fire and sand alike.
/// Who sees no red knows them by the pale ring around the core.
/// </summary>
static class EnemyShotLooks
{
    static readonly Color halo = Paints.Ember.WithAlpha(0.6f);

    static readonly Surface ball = Surface.Glass with
    {
        isLit = false,
        isFogged = false,
        isOnTop = true,
        picture = Round("EnemyBullet", [0, 0.3f, 0.44f, 0.58f, 0.67f, 0.74f, 0.8f, 0.92f, 1],
            [SKColors.White, SKColors.White, new(255, 0, 84), new(225, 0, 50), new(255, 170, 205), new(225, 0, 50), new(45, 0, 20, 250), new(45, 0, 20, 230), new(40, 0, 20, 0)]),
    };

    /// <summary>It leaves the ball and its rim alone, which would pale in it.</summary>
    static readonly Surface corona = Surface.Light with
    {
        picture = Round("EnemyCorona", [0, 0.46f, 0.57f, 0.74f, 1],
            [SKColors.Transparent, SKColors.Transparent, SKColors.White, SKColors.White.WithAlpha(70), SKColors.Transparent]),
    };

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

    static Picture Round(string name, float[] places, SKColor[] colors) => new(name, 128, 128, canvas =>
    {
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateRadialGradient(new SKPoint(64, 64), 63, colors, places, SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 0, 128, 128, paint);
    });

    public static void Bullet(SceneObject look) => Bullet(look, 1);

    public static void Bullet(SceneObject look, float size) => look
        .Add(new SpriteRenderer { size = new(0.72f * size), surface = ball, color = new(1.4f, 1.4f, 1.4f) })
        .Add(new SpriteRenderer { size = new(1.3f * size), surface = corona, color = halo });

    public static void Needle(SceneObject look) => look
        .Add(new MeshRenderer(ShotModels.Needle) { surface = Surface.Light })
        .Add(new SpriteRenderer { size = new(1.3f), color = halo })
        .Child("Head", at: new(0, 0, 0.2f), build: h =>
            h.Add(new SpriteRenderer { size = new(0.6f), surface = ball, color = new(1.4f, 1.4f, 1.4f) }));

    public static void Missile(SceneObject look)
    {
        look.localScale = new Vector3(1.5f);
        look.Add(new MeshRenderer(EnemyModels.Missile)).Add(new SpriteRenderer { size = new(1), color = halo })
            .Child("Tail", at: new(0, 0, -0.4f), build: t => t.Add(new TrailRenderer { width = 0.14f, seconds = 0.35f, color = Paints.Ember }));
    }
}
