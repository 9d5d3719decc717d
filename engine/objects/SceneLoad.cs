namespace Shardwake.Engine;

/// <summary>A scene on its way: it waits at 0.9 until it may take over.</summary>
public sealed class SceneLoad(string name)
{
    public readonly string name = name;
    public float progress { get; internal set; }
    public bool allowActivation = true;
    public bool done { get; internal set; }
    public bool failed { get; internal set; }
}
