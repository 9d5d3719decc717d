using Silk.NET.OpenGL;
using SkiaSharp;

namespace Shardwake.Engine;

/// <summary>Pictures on the graphics card, drawn when they are first needed, or ahead.</summary>
sealed class PictureStore : IDisposable
{
    readonly GL gl;
    readonly CardMemory<Picture, uint> textures;
    readonly Dictionary<Picture, Lazy<SKBitmap[]>> painted = [];

    public PictureStore(GL gl)
    {
        this.gl = gl;
        textures = new(Upload, gl.DeleteTexture);
    }

    public bool Has(Picture picture) => textures.Has(picture);

    public void Bind(Picture picture) => gl.BindTexture(TextureTarget.Texture2D, textures.Get(picture));

    /// <summary>Painted on the thread that first asks for its value. All others wait for that one, and none paints it again.</summary>
    public Lazy<SKBitmap[]> Painted(Picture picture)
    {
        if (!painted.TryGetValue(picture, out var sizes)) painted[picture] = sizes = new(() => [.. Sizes(picture)]);
        return sizes;
    }

    public void Sweep() => textures.Sweep();

    public void Dispose() => textures.Dispose();

    /// <summary>Each half as large as the one before. Drivers could make them too, but some build a shader for that in mid-flight.</summary>
    static IEnumerable<SKBitmap> Sizes(Picture picture)
    {
        var bitmap = Empty(picture.width, picture.height);
        using (var canvas = new SKCanvas(bitmap)) picture.draw(canvas);
        yield return bitmap;
        while (bitmap.Width > 1 || bitmap.Height > 1)
        {
            var half = Empty(Math.Max(bitmap.Width / 2, 1), Math.Max(bitmap.Height / 2, 1));
            bitmap.ScalePixels(half, new SKSamplingOptions(SKFilterMode.Linear));
            yield return bitmap = half;
        }
    }

    static SKBitmap Empty(int width, int height)
    {
        var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        bitmap.Erase(SKColors.Transparent);
        return bitmap;
    }

    unsafe uint Upload(Picture picture)
    {
        var sizes = Painted(picture).Value;
        painted.Remove(picture);
        uint texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        for (int i = 0; i < sizes.Length; i++)
        {
            using var bitmap = sizes[i];
            gl.TexImage2D(TextureTarget.Texture2D, i, InternalFormat.Rgba8, (uint)bitmap.Width, (uint)bitmap.Height, 0,
                PixelFormat.Rgba, PixelType.UnsignedByte, (void*)bitmap.GetPixels());
        }
        gl.ReadFromAfar(TextureTarget.Texture2D);
        return texture;
    }
}
