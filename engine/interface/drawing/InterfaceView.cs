/*
 * Walks each active canvas with the objects below it and has their images and texts painted into
 * one QuadBatch over one Atlas. The order of the walk decides what covers what: an object's
 * components come first, then its children, so later ones lie on top. Place and alpha are handed
 * down, each child's place being worked out from its parent's by UIPlace.Below.
 */
using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>Draws all canvases over the picture, in one go.</summary>
public sealed class InterfaceView : IDisposable
{
    readonly GL gl;
    readonly Atlas atlas;
    readonly QuadBatch batch;
    readonly TextPainter texts;
    readonly ImagePainter images;

    public InterfaceView(GL gl)
    {
        this.gl = gl;
        atlas = new Atlas(gl);
        batch = new QuadBatch(gl, atlas);
        texts = new TextPainter(atlas, batch);
        images = new ImagePainter(atlas, batch);
    }

    /// <summary>Fills the viewport that is set, of this size in pixels.</summary>
    public void Draw(int width, int height)
    {
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        gl.Enable(EnableCap.Blend);
        gl.BlendEquation(BlendEquationModeEXT.FuncAdd);
        // The atlas holds colours already multiplied by their alpha, so the source is added whole.
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        // Sharpness and Flush read the area, so it is set before anything is painted.
        batch.area = new Vector2(width, height);
        var toPixels = Matrix3x2.CreateScale(batch.area / Canvas.Size);
        Canvas.SortActive();
        foreach (var canvas in Canvas.active)
        {
            var place = UIPlace.Of(canvas.owner);
            Draw(canvas.owner, place with { matrix = place.matrix * toPixels }, AlphaAbove(canvas.owner));
        }
        batch.Flush();
    }

    public void Dispose()
    {
        batch.Dispose();
        atlas.Dispose();
    }

    void Draw(SceneObject item, in UIPlace place, float alpha)
    {
        // Groups inside each other multiply: 0.5 within 0.5 gives 0.25. One that isn't running
        // leaves the alpha alone.
        if (item.Get<CanvasGroup>() is { running: true } group) alpha *= group.alpha;
        if (alpha <= 0) return;
        for (int i = 0; i < item.components.Count; i++)
        {
            switch (item.components[i])
            {
                case UIImage { running: true } image: images.Draw(image, place, alpha); break;
                case UIText { running: true } text: texts.Draw(text, place, alpha); break;
            }
        }
        for (int i = 0; i < item.children.Count; i++)
        {
            var child = item.children[i];
            // A canvas below another is left out here, as its turn comes from Canvas.active.
            if (child.activeInWorld && child.Get<Canvas>() == null) Draw(child, place.Below(child, child.Get<UIRect>()), alpha);
        }
    }

    /// <summary>
    /// Starts at the parent, because Draw counts the group on the canvas's own object.
    /// </summary>
    static float AlphaAbove(SceneObject item)
    {
        float alpha = 1;
        for (var at = item.parent; at != null; at = at.parent)
            if (at.Get<CanvasGroup>() is { running: true } group) alpha *= group.alpha;
        return alpha;
    }
}
