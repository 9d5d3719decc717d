namespace Shardwake;

/// <summary>All scenes by name. The first one is where the game begins.</summary>
public static class SceneList
{
    public static readonly IReadOnlyDictionary<string, Action<Scene>> All = new Dictionary<string, Action<Scene>>
    {
        ["Empty"] = scene => scene.Add("Camera", o => o.Add(new Camera())),
    };
}
