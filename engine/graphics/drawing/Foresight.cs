using System.Collections.Concurrent;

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
        var missing = looks.Select(look => look.surface.picture).OfType<Picture>().Where(picture => !pictures.Has(picture)).ToHashSet();
        MeshRenderer[] first = [.. looks.Where(look => look.surface.picture is not { } picture || !missing.Contains(picture))
            .DistinctBy(look => (look.mesh.isFlat, look.surface.blend, look.surface.isLit, look.surface.isFogged, look.surface.picture == null))];
        Begin(() => Paint(looks, missing));
        return first;
    }

    /// <summary>Also what lies far down the way.</summary>
    void PaintAhead(HashSet<Picture> all)
    {
        pictureCount = all.Count;
        Picture[] missing = [.. all.Where(picture => !pictures.Has(picture))];
        Begin(() => Array.ForEach(missing, pictures.PaintAhead));
    }

    static void Begin(ThreadStart work) => new Thread(work) { IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();

    void Paint(MeshRenderer[] looks, HashSet<Picture> missing)
    {
        foreach (var look in looks)
        {
            if (look.surface.picture is { } picture && missing.Remove(picture)) pictures.PaintAhead(picture);
            painted.Enqueue(look);
        }
    }
}
