namespace Shardwake.Engine;

/// <summary>A scene on its way: it waits at 0.9 until it may take over.</summary>
public sealed class SceneLoad(string name)
{
    public readonly string name = name;
    public float progress { get; internal set; }
    public bool allowActivation = true;
    public bool done { get; internal set; }

    /// <summary>It couldn't be built, or another load has taken its place.</summary>
    public bool failed { get; private set; }

    internal void Fail() => failed = done = true;
}
