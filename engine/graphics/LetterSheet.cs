using System.Text;
using SkiaSharp;

namespace Shardwake.Engine;

/// <summary>The plain Latin letters, bold, side by side in one picture, for letters that stand in the world.</summary>
static class LetterSheet
{
    const char First = ' ', Last = '~';
    const int Columns = 16, Rows = 6, Side = 64;

    /// <summary>The share of its cell that a letter fills; the rest is air.</summary>
    const float Size = 0.68f;

    public static readonly Surface Surface = new("letters")
    {
        blend = Blend.Transparent,
        picture = new Picture("letters", Columns * Side, Rows * Side, Draw),
        isLit = false,
        isFogged = false,
    };

    /// <summary>Half the side of a letter's cell, at letter size 1.</summary>
    public const float HalfCell = 0.5f / Size;

    /// <summary>At letter size 1.</summary>
    public static float Width(char letter) => Fonts.Find(Known(letter), isBold: true).width;

    /// <summary>Its cell in coordinates from -1 to 1, y up.</summary>
    public static Rect Cell(char letter)
    {
        int index = Known(letter).Value - First;
        var corner = new Vector2(index % Columns * 2f / Columns - 1, 1 - (index / Columns + 1) * 2f / Rows);
        return new(corner, corner + new Vector2(2f / Columns, 2f / Rows));
    }

    static Rune Known(char letter) => new(letter is >= First and <= Last ? letter : '?');

    static void Draw(SKCanvas canvas)
    {
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        for (char letter = First; letter <= Last; letter++)
        {
            var found = Fonts.Find(new Rune(letter), isBold: true);
            if (found.face == null) continue;
            using var font = found.face.At(Side * Size);
            int index = letter - First;
            float x = (index % Columns + 0.5f) * Side, y = (index / Columns + 0.5f + TextLayout.Feet * Size) * Side;
            canvas.DrawText(letter.ToString(), x, y, SKTextAlign.Center, font, paint);
        }
    }
}
