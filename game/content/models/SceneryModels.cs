namespace Shardwake;

/// <summary>Every kind of scenery by the name that placement tables give it.</summary>
public static class SceneryModels
{
    static readonly Lazy<Dictionary<string, SceneryKind>> kinds = new(() =>
        new[] { ArenaScenery.Kinds, OpenerScenery.Kinds, BriefingScenery.Kinds, OutroScenery.Kinds }
            .Concat(SceneList.Places.SelectMany(place => place.models))
            .SelectMany(models => models).ToDictionary());

    public static IEnumerable<string> Kinds => kinds.Value.Keys;

    public static Mesh Find(string kind) => Entry(kind).mesh;

    /// <summary>What to draw it with: hulls have panels, haze is light.</summary>
    public static Surface SurfaceOf(string kind) => Entry(kind).surface;

    static SceneryKind Entry(string kind) => PlainTable.Find(kinds.Value, kind, "model of scenery");
}
