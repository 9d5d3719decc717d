using System.Runtime.InteropServices;

namespace Shardwake.Engine;

/// <summary>All that can be seen or shines, kept up to date so that no picture has to search the world.</summary>
public sealed class Visuals
{
    readonly List<Renderer> rendererList = [];
    int arrivals;
    internal readonly List<PointLight> lamps = [];
    internal readonly List<Sun> suns = [];
    internal readonly List<Camera> cameras = [];

    /// <summary>What sleeps and will be seen later, in this order: whoever draws the world makes it ready meanwhile.</summary>
    public SceneObject[] coming = [];

    /// <summary>All that has ever been on a surface here.</summary>
    internal readonly HashSet<Picture> pictures = [];

    internal ReadOnlySpan<Renderer> renderers => CollectionsMarshal.AsSpan(rendererList);

    internal void Add(Renderer renderer)
    {
        renderer.slot = rendererList.Count;
        renderer.arrival = ++arrivals;
        rendererList.Add(renderer);
        if (renderer.surface.picture is { } picture) pictures.Add(picture);
    }

    internal void Remove(Renderer renderer)
    {
        var last = rendererList[^1];
        rendererList[renderer.slot] = last;
        last.slot = renderer.slot;
        rendererList.RemoveAt(rendererList.Count - 1);
    }
}
