/*
 * Draws the name as two pictures of equal size, each holding only its side of the seam, and moves
 * them together. Enabling the component puts the halves apart; OnFrame waits until the transition
 * screen is open, then advances progress from 0 to 1 and calls met at the end. Add makes the
 * moving version, while AddStill only lays the same two pictures over each other.
 */
using SkiaSharp;

namespace Shardwake;

/// <summary>The name of the game, cut along the same seam as the cover. Its halves slide together from both sides.</summary>
public sealed class TitleName : Component
{
    const float Seconds = 0.55f, Way = 1700;
    /// <summary>
    /// Each letter is drawn on a square of 100, so a step of 118 leaves 18 between squares. Strokes
    /// reach 10 beyond their path on either side.
    /// </summary>
    const float LetterHeight = 100, LetterStep = 118, Thick = 20;
    const int Wide = 1120, High = 130;

    static readonly string[] letters =
    [
        "M84 13H24L13 24V42L21 50H76L84 58V76L73 87H8", "M16 0V100M84 0V100M16 50H84", "M2 100L42 8H58L98 100M20 66H80",
        "M16 100V13H74L86 25V45L76 55H16M50 55L90 100", "M16 13H64L87 36V64L64 87H16Z", "M2 0L25 89H33L50 34L67 89H75L98 0",
        "M2 100L42 8H58L98 100M20 66H80", "M16 0V100M88 0L34 50L90 100", "M88 13H16V87H88M16 50H78",
    ];

    /// <summary>
    /// The cut edges run 4 apart all along: the upper half ends at 58 and, in the raised middle, at
    /// 40, where the lower begins at 62 and 44. Change both outlines together.
    /// </summary>
    static readonly Picture upper = Half("Upper name", $"M0 -20H{Wide}V58H760L742 40H400L382 58H0Z"),
        lower = Half("Lower name", $"M0 62H380L398 44H744L762 62H{Wide}V{High}H0Z");

    [Needed] public UIRect upperHalf = null!, lowerHalf = null!;

    /// <summary>When they meet.</summary>
    public Action? met;

    float progress;

    public static TitleName Add(SceneObject canvas, float y, float width)
    {
        // Keeps the proportions of the picture: a width of 560 gives a height of 65.
        var size = new Vector2(width, width * High / Wide);
        var name = new TitleName
        {
            upperHalf = canvas.Image("Upper name", upper, Ui.Top, 0, -y, size.X, size.Y).owner.Get<UIRect>()!,
            lowerHalf = canvas.Image("Lower name", lower, Ui.Top, 0, -y, size.X, size.Y).owner.Get<UIRect>()!,
        };
        canvas.Add(name);
        return name;
    }

    /// <summary>Small, over a menu.</summary>
    public static void AddStill(SceneObject canvas, float x, float y, float width)
    {
        foreach (var half in new[] { upper, lower }) canvas.Image(half.name, half, Ui.TopLeft, x, -y, width, width * High / Wide);
    }

    /// <summary>
    /// Starts from the beginning each time the screen is shown, so met is called again as well.
    /// </summary>
    protected override void OnEnabled()
    {
        progress = 0;
        Place();
    }

    protected override void OnFrame()
    {
        if (progress == 1 || !ui.transitionScreenManager.isOpen) return;
        bool meets = Clock.AdvanceInSeconds(ref progress, 1 / Seconds);
        // Placed before met is called, so that its handler finds the halves where they belong.
        Place();
        if (meets) met?.Invoke();
    }

    void Place()
    {
        // Runs from 1700 down to 0, the x at which Add placed both halves; the upper comes from
        // the left, the lower from the right.
        float apart = Mathfx.Coserp(Way, 0, progress);
        upperHalf.position.X = -apart;
        lowerHalf.position.X = apart;
    }

    static Picture Half(string name, string area) => new(name, Wide, High, canvas =>
    {
        // Leaves room for the strokes above the letters. The clip is set after this move, so the
        // outlines share the letters' coordinates, and before the later ones, so the seam stays
        // put while the letters advance.
        canvas.Translate(0, 14);
        using var half = SKPath.ParseSvgPathData(area);
        canvas.ClipPath(half, antialias: true);
        using var light = SKShader.CreateLinearGradient(new(0, 0), new(0, LetterHeight), [UIColors.Text.ink, Color.Hex(0xa8d8f0).ink], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = Thick, StrokeMiter = 6, Shader = light };
        // Centres the row: nine letters take 8 * 118 + 100 = 1044 of 1120, which leaves 38 on each
        // side.
        canvas.Translate((Wide - LetterStep * letters.Length + LetterStep - LetterHeight) / 2, 0);
        foreach (string letter in letters)
        {
            using var shape = SKPath.ParseSvgPathData(letter);
            canvas.DrawPath(shape, paint);
            canvas.Translate(LetterStep, 0);
        }
    });
}
