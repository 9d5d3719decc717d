namespace Shardwake;

/// <summary>All that the big screen shows of controllers. It outlives every scene.</summary>
public sealed class ControllerScreen : Singleton<ControllerScreen>
{
    [Needed] public LedRing ring = null!;

    /// <summary>The ship can be seen with its instruments, also while it waits.</summary>
    public static bool isFlight => game.menuMode == GameManager.MenuMode.InGame || ui.pauseManager.isActive;

    /// <summary>Scenes that tell are a picture of their own.</summary>
    public static bool isFilm => ui.cinemascopeManager.isActive || ui.cinemascopeManager.IsHotfixCinemascopeVisible();

    public static SceneObject Build(Controllers console)
    {
        var root = new SceneObject("Controllers") { persistent = true };
        root.Add(new ControllerScreen { ring = LedRing.Add(root, console) });
        KorvoAvatarManager.Add(root, console);
        KorvoPlayerConnectionUI.Add(root, console);
        PauseOverlay.Add(root, console);
        PerfStats.Add(root, console);
        KorvoConnectionDebug.Add(root, console);
        return root;
    }
}
