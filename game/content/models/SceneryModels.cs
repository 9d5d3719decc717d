namespace Shardwake;

/// <summary>Every kind of scenery by the name that placement tables give it.</summary>
public static class SceneryModels
{
    static readonly Dictionary<string, SceneryKind> kinds = new[]
    {
        SpaceScenery.Kinds, DesertScenery.Kinds, HiveScenery.Kinds, IceScenery.Kinds, StationScenery.Kinds, LavaScenery.Kinds,
        FactoryScenery.Kinds, TowerScenery.Kinds, FortressScenery.Kinds, ArenaScenery.Kinds, StoryScenery.Kinds, BriefingScenery.Kinds,
    }.SelectMany(place => place).ToDictionary();

    public static IEnumerable<string> Kinds => kinds.Keys;

    public static Mesh Find(string kind) => Entry(kind).mesh;

    /// <summary>What to draw it with: hulls have panels, haze is light.</summary>
    public static Surface SurfaceOf(string kind) => Entry(kind).surface;

    static SceneryKind Entry(string kind) =>
        kinds.TryGetValue(kind, out var found) ? found : throw new KeyNotFoundException($"No scenery model is called \"{kind}\".");
}
