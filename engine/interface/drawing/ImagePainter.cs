/*
 * Turns a UIImage into quads for the shared QuadBatch. Draw works out the rectangle's corner and
 * sides in pixels, fetches the picture's cell from the atlas at a fitting sharpness, and joins
 * them in a Piece. From that, AddPie, AddStretched or the plain Add cut quads by shares from 0 to
 * 1, which Point maps to the screen and At to the atlas. The batch's area must be set before,
 * since the sharpness depends on it.
 */
namespace Shardwake.Engine;

/// <summary>Puts images into the batch: plain, stretched between their edges, cut off or as a pie.</summary>
sealed class ImagePainter(Atlas atlas, QuadBatch batch)
{
    static readonly Picture blank = new("white", 4, 4, canvas => canvas.Clear(SkiaSharp.SKColors.White));

    /// <summary>Where a pie passes the corners of its rectangle, clockwise from the top.</summary>
    static readonly float[] pieCorners = [0.125f, 0.375f, 0.625f, 0.875f, 1];

    /// <summary>A rectangle on the screen and its picture; both are asked by shares of width and height, y up.</summary>
    readonly record struct Piece(Vector2 origin, Vector2 right, Vector2 up, Atlas.Cell cell, Color tint)
    {
        public Vector2 Point(Vector2 share) => origin + right * share.X + up * share.Y;

        /// <summary>
        /// The cell's from is its top left corner, as bitmaps run downwards, so share 0 of the
        /// height reads to.Y.
        /// </summary>
        public Vector2 At(Vector2 share) =>
            new(cell.from.X + (cell.to.X - cell.from.X) * share.X, cell.to.Y + (cell.from.Y - cell.to.Y) * share.Y);
    }

    public void Draw(UIImage image, in UIPlace place, float alpha)
    {
        var color = image.color * image.tint;
        float shown = Math.Clamp(image.fillAmount, 0, 1);
        if (color.a * alpha <= 0 || shown <= 0) return;

        var matrix = place.matrix;
        Vector2 origin = matrix.Translation, right = new Vector2(matrix.M11, matrix.M12) * place.size.X,
            up = new Vector2(matrix.M21, matrix.M22) * place.size.Y;
        // Snap gives back upright sides only, so a turned rectangle would lose its turn there.
        if (matrix is { M12: 0, M21: 0 }) (origin, right, up) = Snap(origin, right, up);

        // The cell is drawn at sharpness pixels per canvas unit; scale / sharpness is the stretch
        // still left for the screen.
        float scale = new Vector2(matrix.M11, matrix.M12).Length(), sharpness = Sharpness.Of(scale, batch.area);
        var cell = Cell(image.picture, place.size, sharpness);
        var piece = new Piece(origin, right, up, cell, color.WithAlpha(color.a * alpha));
        // At a fill of 1 there is nothing to cut, so a round image goes the stretched or plain
        // way.
        if (image.fillsRound && shown < 1) AddPie(piece, shown);
        else if (image.picture is { edge: > 0 } picture) AddStretched(piece, picture, scale / sharpness, shown);
        else Add(piece, Vector2.Zero, new(shown, 1), Vector2.Zero, new(shown, 1));
    }

    Atlas.Cell Cell(Picture? picture, Vector2 size, float sharpness)
    {
        if (picture == null)
        {
            var white = atlas.Picture(blank, 4, 4);
            // Both ends lie in the middle of the white cell, so smoothing doesn't mix in the
            // transparent border.
            var middle = (white.from + white.to) / 2;
            return white with { from = middle, to = middle };
        }
        // A picture with edges is drawn at its own size, whatever the rectangle's, since
        // AddStretched fits it; one cell can serve many rectangles.
        if (picture.edge > 0) size = new(picture.width, picture.height);
        return atlas.Picture(picture, (int)MathF.Round(size.X * sharpness), (int)MathF.Round(size.Y * sharpness));
    }

    /// <summary>Corners and edges keep their size, the rest between them is stretched.</summary>
    void AddStretched(in Piece piece, Picture picture, float scale, float shown)
    {
        var atlasEdge = new Vector2(picture.edge) / new Vector2(picture.width, picture.height);
        var pixels = atlasEdge * piece.cell.size * scale;
        // An edge of 8 in a picture 32 wide is 0.25 of the cell; if the cell is 64 pixels wide and
        // scale is 1, that makes 16 pixels, or 0.1 of a rectangle of 160. The limit of a half
        // keeps opposite edges from crossing in small rectangles.
        var edge = Vector2.Min(pixels / new Vector2(piece.right.Length(), piece.up.Length()), new(0.5f));
        for (int x = 0; x < 3; x++)
        {
            var (left, end) = Third(x, edge.X);
            var (atLeft, atEnd) = Third(x, atlasEdge.X);
            if (left >= shown) return;
            // Cuts the picture along with the rectangle: with the edges 0.1 and 0.25 and shown =
            // 0.5, the middle column ends at 0.5 instead of 0.9, and in the cell at 0.5 instead of
            // 0.75.
            if (end > shown) (end, atEnd) = (shown, atLeft + (atEnd - atLeft) * (shown - left) / (end - left));
            for (int y = 0; y < 3; y++)
            {
                var (bottom, top) = Third(y, edge.Y);
                var (atBottom, atTop) = Third(y, atlasEdge.Y);
                Add(piece, new(left, bottom), new(end, top), new(atLeft, atBottom), new(atEnd, atTop));
            }
        }
    }

    void AddPie(in Piece piece, float shown)
    {
        var middle = new Vector2(0.5f);
        float from = 0;
        foreach (float corner in pieCorners)
        {
            float to = MathF.Min(corner, shown);
            Vector2 a = Border(from), b = Border(to);
            // A triangle passed as a quad, with its last corner given twice.
            batch.Add(piece.Point(middle), piece.At(middle), piece.Point(a), piece.At(a), piece.Point(b), piece.At(b),
                piece.Point(b), piece.At(b), piece.cell.layer, piece.tint);
            if (to >= shown) break;
            from = to;
        }
        AddSoftEdge(piece, Border(0), clockwise: false);
        AddSoftEdge(piece, Border(shown), clockwise: true);
    }

    /// <summary>One fading pixel beside a cut, which would look jagged otherwise.</summary>
    void AddSoftEdge(in Piece piece, Vector2 end, bool clockwise)
    {
        var middle = new Vector2(0.5f);
        var along = Vector2.Normalize(end - middle);
        var aside = (clockwise ? new Vector2(along.Y, -along.X) : new Vector2(-along.Y, along.X)) / piece.right.Length();
        batch.Add(piece.Point(middle), piece.At(middle), piece.Point(end), piece.At(end), piece.Point(end + aside), piece.At(end + aside),
            piece.Point(middle + aside), piece.At(middle + aside), piece.cell.layer, piece.tint);
        // Fades the last two corners of the newest piece, here the two moved aside, so it must
        // follow this Add at once.
        batch.Soften();
    }

    void Add(in Piece piece, Vector2 min, Vector2 max, Vector2 atMin, Vector2 atMax) =>
        batch.Add(piece.Point(min), piece.At(atMin), piece.Point(new(min.X, max.Y)), piece.At(new(atMin.X, atMax.Y)),
            piece.Point(max), piece.At(atMax), piece.Point(new(max.X, min.Y)), piece.At(new(atMax.X, atMin.Y)),
            piece.cell.layer, piece.tint);

    static (float from, float to) Third(int index, float edge) => index switch
    {
        0 => (0, edge),
        1 => (edge, 1 - edge),
        _ => (1 - edge, 1),
    };

    static Vector2 Border(float turn)
    {
        // SinCos gives the sine first, so turns run clockwise from the top. Dividing by twice the
        // larger part moves the point from the circle to the border: 0.125 gives the corner (1,
        // 1).
        var (x, y) = MathF.SinCos(turn * MathF.Tau);
        return new Vector2(x, y) / (MathF.Max(MathF.Abs(x), MathF.Abs(y)) * 2) + new Vector2(0.5f);
    }

    /// <summary>Upright edges lie on whole pixels, and nothing gets thinner than one.</summary>
    static (Vector2, Vector2, Vector2) Snap(Vector2 origin, Vector2 right, Vector2 up)
    {
        // The corners are rounded, not the size, so rectangles that share an edge still meet. From
        // 10.2 to 10.4 both become 10, and the width is set to 1.
        var from = Round(origin);
        var to = Round(origin + right + up);
        return (from, new(to.X == from.X ? 1 : to.X - from.X, 0), new(0, to.Y == from.Y ? 1 : to.Y - from.Y));
    }

    static Vector2 Round(Vector2 point) => new(MathF.Round(point.X), MathF.Round(point.Y));
}
