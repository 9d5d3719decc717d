namespace Shardwake;

/// <summary>A piece of a stage without anybody in it, to be seen once more.</summary>
public static class PlaceView
{
    /// <param name="from">What lies at the origin.</param>
    /// <param name="way">How much of the way is seen, to the left and to the right of it.</param>
    /// <param name="behind">How far behind the plane of play all of it lies.</param>
    public static SceneObject Add(Scene scene, string place, Vector3 from, (float left, float right) way, float behind)
    {
        var view = scene.Add($"View of {place}");
        foreach (var prop in Prop.Read($"places/{place}/Scenery.txt").Concat(Prop.Read($"places/{place}/Far.txt")))
        {
            var at = prop.place * Lib.vadDistFac - from + new Vector3(0, 0, behind);
            float further = MathF.Max(0, at.Z);
            if (prop.kind.isView && at.X > -way.left - further && at.X < way.right + further) view.Child(prop.kind.Picture(at, prop.size, prop.turn));
        }
        return view;
    }
}
