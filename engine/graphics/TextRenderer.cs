using SkiaSharp;

namespace Shardwake.Engine;

/// <summary>Letters that stand in the world and turn to the camera.</summary>
public sealed class TextRenderer : Renderer
{
    /// <summary>How finely letters are drawn: height in pixels.</summary>
    const float Fineness = 64;

    static readonly Surface letters = new("letters") { blend = Blend.Transparent, isLit = false, isFogged = false };

    string shown = "";
    Vector2 extent;

    /// <summary>Height of the letters.</summary>
    public float size = 1;

    public string text
    {
        get => shown;
        set
        {
            if (value == shown) return;
            shown = value;
            Write(new TextLayout(new(value, Fineness, isBold: true, spacing: 0, Fonts.language)));
        }
    }

    public override Bounds bounds => new(owner.position, new Vector3(half.Length()));

    Vector3 half => Vector3.Abs(owner.worldScale) * new Vector3(extent * size / 2, 0);

    internal override void Draw(QuadPass quads)
    {
        if (extent.X > 0) quads.Board(owner.position, quads.right * half.X, quads.up * half.Y, color + emission.WithAlpha(0));
    }

    void Write(TextLayout layout)
    {
        extent = layout.size / Fineness;
        surface = letters with { picture = new Picture(shown, (int)layout.size.X + 1, (int)layout.size.Y + 1, canvas => Draw(canvas, layout)) };
    }

    static void Draw(SKCanvas canvas, TextLayout layout)
    {
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        for (int i = 0; i < layout.lines.Count; i++)
        {
            var line = layout.lines[i];
            float feet = Fineness * ((i + 0.5f) * TextLayout.LineHeight + TextLayout.Feet);
            foreach (var letter in layout.letters[line.first..line.end])
            {
                using var font = letter.face.At(Fineness);
                using var builder = new SKTextBlobBuilder();
                builder.AddRun([letter.glyph], font, new SKPoint(letter.x, feet));
                using var blob = builder.Build();
                if (blob != null) canvas.DrawText(blob, 0, 0, paint);
            }
        }
    }
}
