namespace Shardwake;

/// <summary>Shows how far a load is.</summary>
public sealed class LoadingScreenSlider : Component
{
    [Needed] public UISlider slider = null!;

    protected override void OnFrame() => slider.value = game.sceneLoaderAsync.LoadingProgress;
}
