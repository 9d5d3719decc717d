using System.Collections.Concurrent;
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Shardwake.Engine;

/// <summary>Pictures on the graphics card, drawn when they are first needed, or ahead.</summary>
sealed class PictureStore : IDisposable
{
    readonly GL gl;
    readonly CardMemory<Picture, uint> textures;
    readonly ConcurrentDictionary<Picture, Lazy<SKBitmap>> painted = [];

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
    SKBitmap Paint(Picture picture) => painted.GetOrAdd(picture, static picture => new(() =>
    {
        var bitmap = new SKBitmap(picture.width, picture.height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        picture.draw(canvas);
        return bitmap;
    })).Value;

    unsafe uint Upload(Picture picture)
    {
        using var bitmap = Paint(picture);
        painted.TryRemove(picture, out _);
        uint texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)picture.width, (uint)picture.height, 0,
            PixelFormat.Rgba, PixelType.UnsignedByte, (void*)bitmap.GetPixels());
        gl.ReadFromAfar(TextureTarget.Texture2D);
        return texture;
    }
}
