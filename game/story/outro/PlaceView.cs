namespace Shardwake;

/// <summary>A piece of a stage without anybody in it, to fly past on the way back.</summary>
public static class PlaceView
{
    /// <summary>How much of the way is seen, how much more beside it, and how far behind the ship's path all of it lies.</summary>
    const float Way = 110, Beside = 100, Behind = 5;

    /// <param name="from">What lies at the origin. The way back leads to the left.</param>
    public static SceneObject Add(Scene scene, string place, Vector3 from)
    {
        var view = scene.Add($"View of {place}");
        foreach (var prop in Prop.Read($"places/{place}/Scenery.txt").Concat(Prop.Read($"places/{place}/Far.txt")))
        {
            var at = prop.place * Lib.vadDistFac - from + new Vector3(0, 0, Behind);
            float reach = Beside + MathF.Max(0, at.Z);
            if (prop.kind.isView && at.X > -Way - reach && at.X < reach) view.Child(prop.kind.Picture(at, prop.size, prop.turn));
        }
        return view;
    }
}
