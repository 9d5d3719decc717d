/*
 * Draws a UIText letter by letter: UIText.Lay gives the lines and letters in canvas units, Draw
 * finds each pen position in pixels, and the atlas gives the letter's cell. Unturned text that
 * needs no stretching goes through DrawSharp, which rounds to pixels; the rest goes through
 * DrawFree, where the matrix turns and stretches the cell.
 */
namespace Shardwake.Engine;

/// <summary>Puts the letters of a text into the batch, sharp at every size.</summary>
sealed class TextPainter(Atlas atlas, QuadBatch batch)
{
    /// <summary>Larger letters need no places between pixels.</summary>
    const float LargeSize = 48;

    public void Draw(UIText text, in UIPlace place, float alpha)
    {
        if (text.text.Length == 0 || text.color.a * alpha <= 0) return;
        var layout = text.Lay(place.size.X);
        var tint = text.color.WithAlpha(text.color.a * alpha);
        var matrix = place.matrix;
        bool isStraight = matrix is { M12: 0, M21: 0 } && matrix.M11 > 0;
        float scale = new Vector2(matrix.M11, matrix.M12).Length(), size = layout.letterSize * Sharpness.Of(scale, batch.area);
        // Also keeps the division below from zero.
        if (size < 1) return;
        // What is left to stretch: at scale 1.1 on a canvas of 1 pixel per unit, Sharpness takes
        // the step 1.19, which leaves about 0.92.
        float stretch = layout.letterSize * scale / size;
        float top = Top(text.vertical, place.size.Y, layout.size.Y);
        for (int i = 0; i < layout.lines.Count; i++)
        {
            var line = layout.lines[i];
            float left = Left(text.align, place.size.X, line.width);
            float feet = top - layout.letterSize * ((i + 0.5f) * TextLayout.LineHeight + TextLayout.Feet);
            for (int j = line.first; j < line.end; j++)
            {
                var letter = layout.letters[j];
                // Ends the whole text, not just the line. Lines are placed by their full width, so
                // letters don't move while more appear.
                if (letter.index >= (text.visibleLetters ?? int.MaxValue)) return;
                var pen = Vector2.Transform(new(left + letter.x, feet), matrix);
                if (isStraight && MathF.Abs(stretch - 1) < 0.001f) DrawSharp(letter, pen, size, tint);
                else DrawFree(letter, pen, size, matrix * (stretch / scale), tint);
            }
        }
    }

    void DrawSharp(in TextLayout.Placed letter, Vector2 pen, float size, Color tint)
    {
        // 10.3 becomes 10.25, which is pixel 10 and quarter 1; 10.9 becomes 11 and quarter 0. So a
        // letter needs at most four cells per size.
        float steps = size > LargeSize ? 1 : 4, x = MathF.Round(pen.X * steps) / steps;
        int whole = (int)MathF.Floor(x);
        var cell = atlas.Glyph(letter.face, letter.glyph, size, (int)((x - whole) * 4));
        Add(cell, new Vector2(whole, MathF.Round(pen.Y)), Vector2.UnitX, Vector2.UnitY, tint);
    }

    void DrawFree(in TextLayout.Placed letter, Vector2 pen, float size, in Matrix3x2 way, Color tint) =>
        Add(atlas.Glyph(letter.face, letter.glyph, size, 0), pen, new(way.M11, way.M12), new(way.M21, way.M22), tint);

    void Add(in Atlas.Cell cell, Vector2 pen, Vector2 right, Vector2 up, Color tint)
    {
        // The top left corner, as up points upwards and the cell's corner is measured from the
        // pen.
        var a = pen + right * cell.corner.X + up * cell.corner.Y;
        var b = a + right * cell.size.X;
        var down = up * cell.size.Y;
        batch.Add(a, cell.from, b, new(cell.to.X, cell.from.Y), b - down, cell.to, a - down, new(cell.from.X, cell.to.Y), cell.layer, tint);
    }

    static float Left(Align align, float room, float width) => align switch
    {
        Align.Left => 0,
        Align.Center => (room - width) / 2,
        _ => room - width,
    };

    /// <summary>
    /// Gives the height of the text's upper edge: 40 high in a room of 100, it starts at 70 for
    /// Middle and at 40 for Bottom.
    /// </summary>
    static float Top(VerticalAlign align, float room, float height) => align switch
    {
        VerticalAlign.Top => room,
        VerticalAlign.Middle => (room + height) / 2,
        _ => height,
    };
}
