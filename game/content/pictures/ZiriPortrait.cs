/*
 * Draws a talking portrait as a stack of vector pictures of one size and hands the changeable
 * layers to a ZiriAnim. Add builds the stack from back to front: the room, then head, eyes, brows
 * and mouth inside one face box, then the jacket and the screen lights. As the pictures share one
 * square, an eye or a mouth can be swapped without being placed anew. The pictures are static and
 * shared, while each call of Add makes its own boxes and its own ZiriAnim. Silhouette stacks a
 * fixed choice of the same parts into a single picture.
 */
using SkiaSharp;
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>
/// Ziri at her console. She was a test pilot: the jacket and the scar in her brow are from then, and one brow is always
/// a little higher than the other.
/// </summary>
public static class ZiriPortrait
{
    const int Size = 256;
    const uint Skin = 0xb8744c, Shade = 0x96583a, Light = 0xcd8c62, Hair = 0x262545, Shine = 0x4a4e86, Streak = 0xd9e4f2;
    const uint Ink = 0x2a1620, Iris = 0x2f8fa8, White = 0xf4f4f0, Orange = 0xff9145, Cloth = 0xdfe7f0, ClothShade = 0xb4c1d1;

    const string HeadOutline = "M33 38C33 24 41 18 51 18C62 18 69 25 69 38C69 55 61 69 51 70C41 69 33 55 33 38Z";

    static readonly Picture room = new("Ziri's console", Size, Size, canvas =>
    {
        using var paint = new SKPaint();
        using var glow = SKShader.CreateRadialGradient(new(Size * 0.62f, Size * 0.35f), Size * 0.8f,
            [Color.Hex(0x1f6c86).ink, Color.Hex(0x0a1a30).ink], SKShaderTileMode.Clamp);
        paint.Shader = glow;
        canvas.DrawRect(0, 0, Size, Size, paint);
        canvas.Scale(Size / 100f);
        Sketch.Draw(canvas, new("M6 20H22 M6 27H16 M80 14H94 M84 21H94 M84 28H90", 0x7fdcf5, 2, 0.35f));
        Sketch.Draw(canvas, new("M8 36H12 M88 38H92", Orange, 2.4f, 0.7f));
    });

    /// <summary>
    /// Later shapes cover earlier ones. The neck starts at y 58 and the chin ends at 70, so the
    /// skin has to follow the neck; the front hair follows the skin, and the headset follows both.
    /// Open paths carry a line width, while closed shapes leave it out or pass 0 to reach the value
    /// behind it.
    /// </summary>
    static readonly Picture head = Sketch.Make("Ziri", Size,
    [
        new("M27 50C22 22 36 6 54 7C74 8 82 24 78 48C77 57 74 62 69 65L33 62C29 59 28 55 27 50Z", Hair),
        new("M42 58H60V90H42Z", Shade),
        new(HeadOutline, Skin),
        new("M51 70C61 69 69 55 69 38C69 33 68 28 66 25C67 46 62 60 51 70Z", Shade, 0, 0.7f),
        new("M36 50C38 56 42 58 45 55C43 50 39 48 36 50Z", Light, 0, 0.6f),
        new("M52 42C51 47 49 50 49 53C50 55 53 55 55 54", Shade, 1.6f),
        new("M31 44C28 26 38 12 54 12C70 12 76 26 72 46C71 36 66 29 60 25C52 34 40 33 34 40Z", Hair),
        new("M60 25C66 29 71 36 72 46C74 36 72 24 64 18Z", Streak),
        new("M40 22C46 16 54 15 60 17", Shine, 2),
        new("M64 32L67 42", Light, 1.2f),
        new("M29 42C25 16 40 4 54 4C69 4 80 16 76 42", 0xe8eef5, 3.2f),
        new("M25 38H33V54H25C22 50 22 42 25 38Z", Orange),
        new("M33 38H35V54H33Z", Ink),
        new("M28 54C29 65 35 69 41 67", 0xe8eef5, 1.6f),
        new("M40 65H46V69H40Z", Ink),
    ]);

    static readonly Picture jacket = Sketch.Make("Ziri's jacket", Size,
    [
        new("M2 100C4 86 20 80 38 77L51 88L64 77C82 80 96 86 98 100Z", Cloth),
        new("M2 100C4 86 20 80 24 79L28 100Z M98 100C96 86 80 80 77 79L72 100Z", ClothShade),
        new("M43 79L51 88L59 79L60 100H42Z", 0x1b2740),
        new("M38 73L51 88L43 98L30 79Z M64 73L51 88L59 98L72 79Z", Orange),
        new("M76 90H88", 0x7fdcf5, 2.6f),
    ]);

    /// <summary>Open, half closed, closed, half closed.</summary>
    static readonly Picture[] lids = [Open(), Half("falling"), Closed(), Half("rising")];

    /// <summary>Angry, dry, friendly.</summary>
    static readonly Picture[] silentMouths =
    [
        Sketch.Make("Lips pressed", Size, [new("M45 61.5C48 60 53 60 57 61.5", Ink, 1.9f)]),
        Sketch.Make("Half a smile", Size, [new("M44 61C48 62.5 53 62 58 59", Ink, 1.9f)]),
        Sketch.Make("Smile", Size, [new("M43.5 59.5C47 64 55 64 58.5 59", Ink, 1.9f)]),
    ];

    /// <summary>
    /// These have no order by mood, unlike the silent ones. In the wide mouth the teeth come
    /// second, or the ink would hide them.
    /// </summary>
    static readonly Picture[] mouths =
    [
        Sketch.Make("Small", Size, [new("M45 60C49 59 53 59 57 60C54 64 48 64 45 60Z", Ink)]),
        Sketch.Make("Wide", Size, [new("M44 59C49 58 54 58 59 58.5C56 66 47 66 44 59Z", Ink), new("M46 59.4C50 58.8 54 58.8 57 59L56 61H47Z", White)]),
        Sketch.Make("Round", Size, [new("M47 61C47 58 55 58 55 61C55 65 47 65 47 61Z", Ink)]),
    ];

    /// <summary>
    /// Keeps the order of silentMouths, as both are handed over by mood and Add starts both at
    /// index 1, the dry look.
    /// </summary>
    static readonly Picture[] browShapes =
    [
        Sketch.Make("Angry", Size, [new("M37 35L47 39 M55 39L65 34", Ink, 2.4f)]),
        Sketch.Make("Dry", Size, [new("M37 37.5L47 37 M55 35C58 32 62 32 66 34", Ink, 2.4f)]),
        Sketch.Make("Friendly", Size, [new("M37 36C40 33 44 33 47 35 M55 35C58 32 62 32 65 35", Ink, 2.4f)]),
    ];

    /// <summary>
    /// Alpha plus or minus swing stays within 0 to 1: blue spans 0 to 1, yellow 0.5 to 1, magenta 0
    /// to 0.5.
    /// </summary>
    static readonly (Picture light, float speed, float alpha, float swing)[] screens =
    [
        (Glow("Blue", Color.Hex(0x3c9cff), 0, 0.6f), 180, 0.5f, 0.5f),
        (Glow("Yellow", Color.Hex(0xffd060), 0.9f, 0), 180, 0.75f, 0.25f),
        (Glow("Magenta", Color.Hex(0xff50c0), 1, 1), 340, 0.25f, 0.25f),
    ];

    /// <summary>Her face in one piece, for screens that only glow.</summary>
    public static readonly Picture Silhouette = new("Ziri on a screen", Size, Size, canvas =>
    {
        // Back to front as in Add, but without the room and the lights.
        foreach (var part in (ReadOnlySpan<Picture>)[head, Open(), browShapes[2], silentMouths[1], jacket])
        {
            // A picture may leave the canvas scaled when it is done, as the room does. Without the
            // restore, the next part would be scaled on top of that.
            canvas.Save();
            part.draw(canvas);
            canvas.Restore();
        }
    });

    public static ZiriAnim Add(SceneObject window, AudioSource voice)
    {
        const float side = 124;
        var frame = window.Box("Ziri", Left, 16, 0, side, side);
        frame.Image("Room", room, Center, 0, 0, side, side);
        var face = frame.Box("Face", Center, 0, 0, side, side);
        face.Image("Head", head, Center, 0, 0, side, side);
        var ziri = new ZiriAnim
        {
            face = face.Get<UIRect>()!,
            eyes = face.Image("Eyes", lids[0], Center, 0, 0, side, side),
            brows = face.Image("Brows", browShapes[1], Center, 0, 0, side, side),
            mouth = face.Image("Mouth", silentMouths[1], Center, 0, 0, side, side),
            eyesFrames = lids,
            mouthFrames = mouths,
            browsByMood = browShapes,
            mouthByMood = silentMouths,
            audioSource = voice,
        };
        // Hangs on the frame and not on the face box, so moving that box leaves the shoulders
        // still. Added after the face, it covers the lower neck.
        frame.Image("Jacket", jacket, Center, 0, 0, side, side);
        ziri.screens = [.. screens.Select(screen => (frame.Image("Light", screen.light, Center, 0, 0, side, side), screen.speed, screen.alpha, screen.swing))];
        // Joins the frame last, when all the images it works on exist and its fields are filled.
        frame.Add(ziri);
        return ziri;
    }

    /// <summary>Light from one side, 0 to 1 from the left and from above.</summary>
    static Picture Glow(string name, Color color, float x, float y) => new($"{name} light", Size, Size, canvas =>
    {
        using var paint = new SKPaint();
        // Both stops have the same colour and differ only in alpha, so the light thins out without
        // turning dark. For yellow, 0.9 and 0 put the centre at pixel 230.4 on the top edge; 179.2
        // pixels from there nothing is left of it.
        paint.Shader = SKShader.CreateRadialGradient(new(Size * x, Size * y), Size * 0.7f, [color.WithAlpha(0.32f).ink, color.WithAlpha(0).ink], SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 0, Size, Size, paint);
    });

    /// <summary>
    /// The lid line comes last for a reason: the iris reaches up to y 40.2, a little above the
    /// white at 40.5, and the line, 1.7 thick, hides that edge.
    /// </summary>
    static Picture Open() => Sketch.Make("Eyes open", Size,
    [
        new("M37 43.5C39.5 39.5 45 39.5 48 43.5C45 46.5 40 46.5 37 43.5Z M55 43.5C58 39.5 63.5 39.5 66 43.5C63 46.5 58 46.5 55 43.5Z", White),
        new("M40.2 43A2.8 2.8 0 1 0 45.8 43A2.8 2.8 0 1 0 40.2 43Z M57.7 43A2.8 2.8 0 1 0 63.3 43A2.8 2.8 0 1 0 57.7 43Z", Iris),
        new("M41.8 43A1.2 1.2 0 1 0 44.2 43A1.2 1.2 0 1 0 41.8 43Z M59.3 43A1.2 1.2 0 1 0 61.7 43A1.2 1.2 0 1 0 59.3 43Z", Ink),
        new("M36.5 43.5C39.5 39.5 45 39.5 48 43 M55 43C58 39.5 63.5 39.5 66.5 43.5", Ink, 1.7f),
    ]);

    /// <summary>
    /// The name is only a label: falling and rising look the same. The gap is about 2.6 high, half
    /// of the 5.25 of the open eye, and leaves no room for an iris.
    /// </summary>
    static Picture Half(string name) => Sketch.Make("Eyes " + name, Size,
    [
        new("M37 44.5C40 43 45 43 48 44.5C45 46.5 40 46.5 37 44.5Z M55 44.5C58 43 63 43 66 44.5C63 46.5 58 46.5 55 44.5Z", White),
        new("M36.5 44C40 42.4 45 42.4 48 44 M55 44C58 42.4 63 42.4 66.5 44", Ink, 1.8f),
    ]);

    /// <summary>
    /// The line follows the lower edge of the half closed eye, so the lid seems to come down onto
    /// it.
    /// </summary>
    static Picture Closed() => Sketch.Make("Eyes closed", Size,
    [
        new("M37 44.5C40 46.5 45 46.5 48 44.5 M55 44.5C58 46.5 63 46.5 66 44.5", Ink, 1.8f),
    ]);
}
