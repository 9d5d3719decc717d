using System.Collections.Concurrent;
using SkiaSharp;

namespace Shardwake.Engine;

/// <summary>
/// Makes ready what will be seen later. Else all of it would be painted, sent to the card and given its shaders for its
/// first picture, and that one would be late.
/// </summary>
sealed class Foresight(PictureStore pictures)
{
    readonly ConcurrentQueue<MeshRenderer> painted = [];
    int pictureCount;

    /// <summary>What to draw with this picture, unseen. At first one of each kind that needs no painting: drivers build a shader when it first draws.</summary>
    public IEnumerable<MeshRenderer> Next(Visuals visuals)
    {
        if (visuals.pictures.Count != pictureCount) PaintAhead(visuals.pictures);
        if (visuals.coming.Length == 0) return painted.TryDequeue(out var next) ? [next] : [];
        MeshRenderer[] looks = [.. visuals.coming.SelectMany(item => item.All<MeshRenderer>())
            .Where(look => !look.running).DistinctBy(look => (look.mesh, look.surface))];
        visuals.coming = [];
        var missing = looks.Select(look => look.surface.picture).OfType<Picture>().Distinct()
            .Where(picture => !pictures.Has(picture)).ToDictionary(picture => picture, pictures.Painted);
        MeshRenderer[] first = [.. looks.Where(look => look.surface.picture is not { } picture || !missing.ContainsKey(picture))
            .DistinctBy(look => (look.mesh.isFlat, look.surface.blend, look.surface.isLit, look.surface.isFogged, look.surface.picture == null))];
        Begin(() => Paint(looks, missing));
        return first;
    }

    /// <summary>Also what lies far down the way.</summary>
    void PaintAhead(HashSet<Picture> all)
    {
        pictureCount = all.Count;
        Lazy<SKBitmap[]>[] missing = [.. all.Where(picture => !pictures.Has(picture)).Select(pictures.Painted)];
        Begin(() => Array.ForEach(missing, sizes => _ = sizes.Value));
    }

    static void Begin(ThreadStart work) => new Thread(work) { IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();

    void Paint(MeshRenderer[] looks, Dictionary<Picture, Lazy<SKBitmap[]>> missing)
    {
        foreach (var look in looks)
        {
            if (look.surface.picture is { } picture && missing.Remove(picture, out var sizes)) _ = sizes.Value;
            painted.Enqueue(look);
        }
    }
}
