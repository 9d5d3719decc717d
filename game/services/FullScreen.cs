namespace Shardwake;

/// <summary>The window follows the option, and the option the window: a key changes that, too.</summary>
public sealed class FullScreen : Component
{
    [Needed] public Window window = null!;

    bool wasFull;

    protected override void OnCreated() => window.fullScreenChanged += Take;
    protected override void OnDestroyed() => window.fullScreenChanged -= Take;

    protected override void OnFrame()
    {
        if (game.isFullScreen != wasFull) window.isFullScreen = wasFull = game.isFullScreen;
        window.keepsMouse = game.isFullScreen && game.menuMode == GameManager.MenuMode.InGame && Input.isMouseInUse;
    }

    void Take(bool isFull) => game.isFullScreen = wasFull = isFull;
}
