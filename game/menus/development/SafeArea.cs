namespace Shardwake;

/// <summary>A frame around what every television shows. Hand-held controllers can switch it as well.</summary>
public sealed class SafeArea : Component
{
    [Needed] public SceneObject areaObject = null!;
    public Controllers? console;

    public void ToggleArea() => areaObject.active = !areaObject.active;

    protected override void OnCreated()
    {
        console?.system.OnDebugStatsCommand += OnDebugCommand;
    }

    protected override void OnDestroyed()
    {
        console?.system.OnDebugStatsCommand -= OnDebugCommand;
    }

    void OnDebugCommand(DebugCommand command)
    {
        if (command == DebugCommand.ToggleSafeArea) ToggleArea();
    }
}
