namespace Shardwake;

/// <summary>The menu scene's own record.</summary>
public sealed class MMManager : Singleton<MMManager>
{
    [Needed] public SceneObject canvTitleScreen = null!;

    /// <summary>At the foot of every screen: which key does what.</summary>
    [Needed] public HintBar buttonBar = null!;

    public bool isFirstVisit;

    /// <summary>Whoever has come so far needs no training at the next start. It is saved with the arrival.</summary>
    protected override void OnCreated()
    {
        isFirstVisit = !game.SVG_PlayedFirstTime;
        game.SVG_PlayedFirstTime = true;
    }
}
