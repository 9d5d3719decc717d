namespace Shardwake;

/// <summary>
/// In the deep the earlier flights come back, each with its sky, its light, and what stood on its way; last of all the
/// towers where this one began.
/// </summary>
public static class Memories
{
    /// <summary>How much is seen of each to both sides, and how far behind the plane of play.</summary>
    const float Way = 26, Behind = 12;

    /// <summary>So far before each a flash begins: the scene changes behind it.</summary>
    const float Ahead = 0.3f;

    static readonly (float x, float end, string place, Vector3 from, AmbientSetupClass light, Sky sky)[] all =
    [
        (990, 1015, "space", new(-85, 8.8f, 0), Still(SpaceMoods.Rings), Skies.Space),
        (1015, 1041, "desert", new(600, 0, 0), Still(DesertMoods.Evening), DesertMoods.Sky),
        (1041, 1066, "hive", new(580, -53, 0), Still(HiveMoods.Watch), HiveMoods.Sky),
        (1066, 1092, "ice", new(600, 11, 0), Still(IceMoods.Valley), IceMoods.Sky),
        (1092, 1128, "lava", new(400, 8.8f, 0), Still(LavaMoods.Furnace), LavaMoods.Sky),
        (1128, 1300, "fortress", new(-860, 8.8f, 0), FortressMoods.Light, FortressMoods.Sky),
    ];

    /// <summary>The points of the way where they come.</summary>
    public static WayPoint[] Add(Scene scene, StageScene stage, float y)
    {
        var views = all.Select(memory =>
        {
            var view = PlaceView.Add(scene, memory.place, memory.from, (Way, Way), Behind);
            view.position = new((memory.x + MathF.Min(memory.end, memory.x + Way)) / 2, y, 0);
            view.Add(new Memory { sky = memory.sky });
            stage.Trigger(new(memory.x - Ahead, y), new() { activateObjects = [stage.Place(FlashTemplates.Short, default)] });
            stage.Trigger(new(memory.end, y), new() { deactivateObjects = [view] });
            return view;
        }).ToArray();
        var first = scene.Add("First memory", o => o.Add(new NextMemory { view = views[0] }));
        stage.Trigger(new(all[0].x - Way, y), new() { activateObjects = [first] });
        for (int i = 1; i < views.Length; i++) views[i - 1].Add(new NextMemory { view = views[i] });
        return [.. all.Zip(views, (memory, view) => new WayPoint(memory.x, y) { light = memory.light, wakes = [view] })];
    }

    static AmbientSetupClass Still(AmbientSetupClass light) => light with { setInstantly = true };
}
