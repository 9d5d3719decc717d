namespace Shardwake;

/// <summary>Has all of it painted that will be seen next, or its first picture would hold up the flight.</summary>
public sealed class NextMemory : Component
{
    [Needed] public SceneObject view = null!;

    protected override void OnStarted()
    {
        World.current.visuals.coming = [view];
        World.current.atmosphere.later = [view.Get<Memory>()!.sky];
    }
}
