using Silk.NET.OpenGL;
using SkiaSharp;

namespace Shardwake.Engine;

/// <summary>Pictures on the graphics card, drawn when they are first needed.</summary>
sealed class PictureStore(GL gl) : IDisposable
{
    readonly CardMemory<Picture, uint> textures = new(picture => Upload(gl, picture), gl.DeleteTexture);

    public void Bind(Picture picture) => gl.BindTexture(TextureTarget.Texture2D, textures.Get(picture));

    public void Sweep() => textures.Sweep();

    public void Dispose() => textures.Dispose();

    static unsafe uint Upload(GL gl, Picture picture)
    {
        using var bitmap = new SKBitmap(picture.width, picture.height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            picture.draw(canvas);
        }
        uint texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)picture.width, (uint)picture.height, 0,
            PixelFormat.Rgba, PixelType.UnsignedByte, (void*)bitmap.GetPixels());
        gl.ReadFromAfar(TextureTarget.Texture2D);
        return texture;
    }
}
