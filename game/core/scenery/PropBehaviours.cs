namespace Shardwake;

/// <summary>What scenery does, by the word that the table of kinds has for it.</summary>
public static class PropBehaviours
{
    /// <summary>What can also be seen in a picture of its place, where nothing acts.</summary>
    static readonly Dictionary<string, Func<string, Template>> views = new()
    {
        ["still"] = kind => new(kind, o => o.Add(Picture(kind))),
        ["dim"] = kind => new(kind, o => o.Add(Picture(kind, ObstacleShade.Behind))),
        ["pouring"] = kind => new(kind, o => o.Add(Picture(kind)).Add(new ScrollTexture { scrollSpeed = new(0, -0.1f) })),
        ["burning"] = kind => new(kind, o => o.Add(Picture(kind)).Add(new ScrollTexture { scrollSpeed = new(0.06f, 0.5f) })),
        ["turning"] = kind => new(kind, o => o.Add(Picture(kind)).Add(new RotateConstantly(0, 0, 0.7f))),
        ["watching"] = kind => new(kind, o => o.Add(Picture(kind)).Add(new B03_MicroEye())),
        ["solid"] = kind => new(kind, o => Solid(o, kind)),
        ["obstacle"] = kind => new(kind, o => Solid(o, kind).Add(new ObstacleShade())),
    };

    static readonly Dictionary<string, Func<string, Template>> others = new()
    {
        ["flowing"] = kind => new(kind, o => o.Add(Picture(kind)).Add(new ScrollTexture { scrollSpeed = new(0, -1) })),
        ["mark"] = kind => new(kind, o => o.Add(Mark(kind))),
        ["lamp"] = kind => new(kind, o => o.Add(Mark(kind)).Add(new PointLight()).Add(new LampReach())),
        ["oneUp"] = kind => new(kind, o => o.Add(Mark(kind)).Add(new OneUpSpawner { oneUpItemTemplate = ItemTemplates.OneUp })),
    };

    /// <summary>What acts in more than one place and keeps its own size.</summary>
    static readonly Dictionary<string, Template> actors = new() { ["astronaut"] = ArcadeTargets.Astronaut, ["orbBomb"] = ArcadeTargets.OrbBomb };

    public static Template? FindActor(string word) => actors.GetValueOrDefault(word)
        ?? SceneList.Places.Select(place => place.actors.GetValueOrDefault(word)).FirstOrDefault(found => found != null);

    public static bool IsView(string word) => views.ContainsKey(word);

    public static Func<string, Template>? Find(string word) => views.GetValueOrDefault(word) ?? others.GetValueOrDefault(word)
        ?? SceneList.Places.Select(place => place.behaviours.GetValueOrDefault(word)).FirstOrDefault(found => found != null);

    public static MeshRenderer Picture(string kind, Color? shade = null) =>
        new(SceneryModels.Find(kind)) { surface = SceneryModels.SurfaceOf(kind), color = shade ?? Color.White };

    static SceneObject Solid(SceneObject o, string kind) => o.Add(Picture(kind)).Add(new MeshCollider(SceneryModels.Find(kind)));

    /// <summary>Only for whoever builds the stage. It can be measured all the same.</summary>
    static MeshRenderer Mark(string kind) => new(SceneryModels.Find(kind)) { enabled = false };
}
