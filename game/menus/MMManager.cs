namespace Shardwake;

/// <summary>The menu scene's own record.</summary>
public sealed class MMManager : Singleton<MMManager>
{
    [Needed] public SceneObject canvTitleScreen = null!;

    /// <summary>At the foot of every screen: which key does what.</summary>
    [Needed] public HintBar buttonBar = null!;
}
