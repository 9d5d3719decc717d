using System.Collections.Concurrent;
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Shardwake.Engine;

/// <summary>Pictures on the graphics card, drawn when they are first needed, or ahead.</summary>
sealed class PictureStore : IDisposable
{
    readonly GL gl;
    readonly CardMemory<Picture, uint> textures;
    readonly ConcurrentDictionary<Picture, Lazy<SKBitmap[]>> painted = [];

    public PictureStore(GL gl)
    {
        this.gl = gl;
        textures = new(Upload, gl.DeleteTexture);
    }

    public bool Has(Picture picture) => textures.Has(picture);

    public void Bind(Picture picture) => gl.BindTexture(TextureTarget.Texture2D, textures.Get(picture));

    /// <summary>On any thread.</summary>
    public void PaintAhead(Picture picture) => _ = Paint(picture);

    public void Sweep() => textures.Sweep();

    public void Dispose() => textures.Dispose();

    /// <summary>Whoever comes second waits for the first.</summary>
    SKBitmap[] Paint(Picture picture) => painted.GetOrAdd(picture, static picture => new(() => [.. Sizes(picture)])).Value;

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
        var sizes = Paint(picture);
        painted.TryRemove(picture, out _);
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
