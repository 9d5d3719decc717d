/*
 * Plays a three-part start of the ship's instruments, driven by one clock. Add hangs the sight,
 * the face and the orders under a new child of the given place and adds the component beside them.
 * From then on OnFrame adds up time, has Step turn it into three values from 0 to 1, and sets
 * scale, turn and colour from those. Say ties two sounds to the same start times.
 */
using SkiaSharp;

namespace Shardwake;

/// <summary>The instruments wake under the pilot's hand: a ring, then Ziri's face, then her orders.</summary>
public sealed class OpnCockpit : Component
{
    const float RingAt = 1.1f, FaceAt = 2.5f, TextAt = 3, TextSeconds = 2;

    /// <summary>On the visor, not in the room.</summary>
    static readonly Surface glow = Surface.Light with { isOnTop = true, isFogged = false };

    static readonly Mesh ring = new MeshBuilder("Sight")
        .Paint(Paints.PlayerFire).Ring(64, 1, 0.03f, 0.002f).Ring(64, 0.86f, 0.012f, 0.002f)
        .Around(12, t => t.Box(new(0.93f, 0, 0), new(0.07f, 0.012f, 0.002f)))
        .Around(4, t => t.Box(new(1.1f, 0, 0), new(0.2f, 0.02f, 0.002f))).Build();

    static readonly Picture orders = new("Orders", 256, 128, canvas =>
    {
        using var ink = new SKPaint { Color = SKColors.White };
        // The remainder makes line lengths uneven but the same on each run: i = 3 gives 70 + 141 =
        // 211, i = 4 gives 70 + 38 = 108.
        for (int i = 0; i < 7; i++) canvas.DrawRect(8, 8 + i * 17, 70 + i * 47 % 150, 6, ink);
    });

    readonly MeshRenderer sight = new(ring) { surface = glow };
    readonly SpriteRenderer face = Plane(ZiriPortrait.Silhouette, 1), text = Plane(orders, 1);

    float time;
    int said;

    public static void Add(SceneObject place, Vector3 at)
    {
        var made = new OpnCockpit();
        place.Child("Instruments", at, turn: new(0, 90, 0), build: o => o
            .Child("Sight", build: s => s.Add(made.sight))
            .Child("Face", at: new(1.9f, 0.5f, 0), build: f => f.Add(made.face))
            .Child("Orders", at: new(2.2f, -0.5f, 0), build: f => f.Add(made.text))
            .Add(made));
    }

    static SpriteRenderer Plane(Picture picture, float height) => new()
    {
        surface = glow with { picture = picture },
        size = new(height * picture.width / picture.height, height),
        facesCamera = false,
    };

    protected override void OnFrame()
    {
        time += Time.delta;
        float open = Step(RingAt, 1.2f), shown = Step(FaceAt, 0.3f), written = Step(TextAt, TextSeconds);
        sight.owner.localScale = new(Mathfx.Berp(0.01f, 0.9f, open));
        // Squaring the rest makes the quarter turn settle gently: 90 degrees when closed, 22.5
        // when half open, 0 when open.
        sight.owner.localEulerAngles = new(0, 0, 90 * (1 - open) * (1 - open));
        sight.color = Paints.PlayerFire * (0.8f * open);
        face.color = Paints.PlayerFire * (shown * (1.3f + 0.2f * MathF.Sin(time * 40)));
        text.color = Paints.PickUp * (1.1f * written);
        text.owner.localScale = new(1, MathF.Max(0.01f, written), 1);
        Say(1, RingAt, Sounds.CockpitStart);
        Say(2, FaceAt, Sounds.TerminalConfirm);
    }

    /// <summary>
    /// Clamped, so a part holds 0 before its start and 1 after its end. For the face, 2.65 seconds
    /// gives 0.15 / 0.3 = 0.5.
    /// </summary>
    float Step(float from, float seconds) => Math.Clamp((time - from) / seconds, 0, 1);

    /// <summary>
    /// Since said keeps the highest step played, steps must be called in rising order, or a later
    /// one would silence an earlier one.
    /// </summary>
    void Say(int step, float at, string sound)
    {
        if (time < at || said >= step) return;
        said = step;
        Audio.Play(sound, owner);
    }
}
