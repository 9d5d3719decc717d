/*
 * Draws letters and pictures with Skia at the size asked for, keeps them in an OpenGL array
 * texture and hands out the cell where each one lies. Glyph and Picture look in their dictionaries
 * first; on a miss Add draws a bitmap, Room finds it a place on a shelf, and the pixels are
 * uploaded. When the layers are full, Clear forgets everything and adds a layer while it may. A
 * cell therefore holds only until a later request misses, so callers put it into the batch before
 * they ask for another.
 */
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Shardwake.Engine;

/// <summary>Everything flat that has been drawn so far, side by side in one texture of several layers.</summary>
sealed unsafe class Atlas : IDisposable
{
    const int Side = 2048, MostLayers = 4, ShelfStep = 8;

    readonly GL gl;
    readonly Dictionary<GlyphKey, Cell> glyphs = [];
    readonly Dictionary<PictureKey, Cell> pictures = [];
    readonly List<Shelf> shelves = [];
    uint texture;
    /// <summary>
    /// New shelves open on this layer at the height top; shelves on earlier layers still take what
    /// fits them.
    /// </summary>
    int layerCount, layer, top;

    /// <summary>Called before everything in it is forgotten: what refers to it must be drawn first.</summary>
    public Action? clearing;

    /// <summary>A place in the texture, in shares of its side; size in pixels, and the corner's way from the pen.</summary>
    public readonly record struct Cell(Vector2 from, Vector2 to, int layer, Vector2 corner, Vector2 size);

    readonly record struct GlyphKey(FontFace face, ushort glyph, int eighths, int quarters);

    readonly record struct PictureKey(Picture picture, int width, int height);

    sealed class Shelf(int layer, int y, int height)
    {
        public readonly int layer = layer, y = y, height = height;
        public int used;
    }

    public Atlas(GL gl)
    {
        this.gl = gl;
        Clear();
    }

    /// <summary>A letter at a size in pixels, moved right by quarters of a pixel.</summary>
    public Cell Glyph(FontFace face, ushort glyph, float size, int quarters)
    {
        // Sizes that round to the same eighth of a pixel share a cell: 20 and 20.05 both give 160,
        // and the first one asked for is drawn.
        var key = new GlyphKey(face, glyph, (int)MathF.Round(size * 8), quarters);
        // The entry is stored after AddGlyph returns, so it outlives a Clear that happens inside.
        return glyphs.TryGetValue(key, out var cell) ? cell : glyphs[key] = AddGlyph(face, glyph, size, quarters);
    }

    /// <summary>
    /// The limit of Side - 2 leaves room for the border that Add puts around.
    /// </summary>
    public Cell Picture(Picture picture, int width, int height)
    {
        (width, height) = (Math.Clamp(width, 1, Side - 2), Math.Clamp(height, 1, Side - 2));
        var key = new PictureKey(picture, width, height);
        return pictures.TryGetValue(key, out var cell) ? cell : pictures[key] = AddPicture(picture, width, height);
    }

    public void Bind() => gl.BindTexture(TextureTarget.Texture2DArray, texture);

    public void Dispose() => gl.DeleteTexture(texture);

    Cell AddGlyph(FontFace face, ushort glyph, float size, int quarters)
    {
        using var font = face.At(size);
        Span<SKRect> bounds = stackalloc SKRect[1];
        font.GetGlyphWidths([glyph], [], bounds);
        // Skia's y goes down from the pen's line, so a top of -14.3 gives above = -15 and a corner
        // 15 pixels above the pen.
        int left = (int)MathF.Floor(bounds[0].Left), above = (int)MathF.Floor(bounds[0].Top);
        // The extra pixel on the right takes the shift of up to three quarters.
        int width = (int)MathF.Ceiling(bounds[0].Right + 1) - left, height = (int)MathF.Ceiling(bounds[0].Bottom) - above;
        return Add(width, height, new Vector2(left, -above), canvas =>
        {
            using var builder = new SKTextBlobBuilder();
            builder.AddRun([glyph], font, new SKPoint(quarters / 4f - left, -above));
            using var letter = builder.Build();
            using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
            if (letter != null) canvas.DrawText(letter, 0, 0, paint);
        });
    }

    Cell AddPicture(Picture picture, int width, int height) => Add(width, height, default, canvas =>
    {
        canvas.Scale((float)width / picture.width, (float)height / picture.height);
        picture.draw(canvas);
    });

    /// <summary>Draws it with a transparent pixel around, so that neighbours don't shine in.</summary>
    Cell Add(int width, int height, Vector2 corner, Action<SKCanvas> draw)
    {
        using var bitmap = new SKBitmap(width + 2, height + 2, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear();
            canvas.Translate(1, 1);
            // Keeps the border empty even if a picture draws beyond its size.
            canvas.ClipRect(new SKRect(0, 0, width, height));
            draw(canvas);
        }
        // Room may clear the atlas and make another texture, so it comes before Bind.
        var shelf = Room(bitmap.Width, bitmap.Height);
        int x = shelf.used;
        shelf.used += bitmap.Width;
        Bind();
        gl.TexSubImage3D(TextureTarget.Texture2DArray, 0, x, shelf.y, shelf.layer, (uint)bitmap.Width, (uint)bitmap.Height, 1,
            PixelFormat.Rgba, PixelType.UnsignedByte, (void*)bitmap.GetPixels());
        var from = new Vector2(x + 1, shelf.y + 1);
        var size = new Vector2(width, height);
        return new(from / Side, (from + size) / Side, shelf.layer, corner, size);
    }

    Shelf Room(int width, int height)
    {
        // Rounds up to steps of 8, so that similar heights share a shelf: 35 becomes 40.
        height = (height + ShelfStep - 1) / ShelfStep * ShelfStep;
        height = Math.Min(height, Side);
        foreach (var shelf in shelves)
            if (shelf.height == height && shelf.used + width <= Side) return shelf;
        if (top + height > Side)
        {
            top = 0;
            if (++layer == layerCount) Clear();
        }
        var opened = new Shelf(layer, top, height);
        shelves.Add(opened);
        top += height;
        return opened;
    }

    /// <summary>Starts anew with one more layer, as long as there may be more.</summary>
    void Clear()
    {
        // Waiting quads still point at the old cells, so they are drawn before the texture is
        // deleted or written over.
        clearing?.Invoke();
        glyphs.Clear();
        pictures.Clear();
        shelves.Clear();
        layer = top = 0;
        // With all layers in use the texture stays, and is written over from layer 0 on.
        if (layerCount == MostLayers) return;
        layerCount++;
        if (texture != 0) gl.DeleteTexture(texture);
        texture = gl.GenTexture();
        Bind();
        gl.TexImage3D(TextureTarget.Texture2DArray, 0, InternalFormat.Rgba8, Side, Side, (uint)layerCount, 0,
            PixelFormat.Rgba, PixelType.UnsignedByte, null);
        gl.ReadSmoothly(TextureTarget.Texture2DArray);
    }
}
