namespace Shardwake;

/// <summary>All that the big screen shows of controllers. It outlives every scene.</summary>
public sealed class ControllerScreen : Singleton<ControllerScreen>
{
    public static SceneObject Build(Controllers console)
    {
        var root = new SceneObject("Controllers") { persistent = true };
        root.Add(new ControllerScreen());
        PauseOverlay.Add(root, console);
        return root;
    }
}
