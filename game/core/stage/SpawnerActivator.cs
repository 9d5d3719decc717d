namespace Shardwake;

/// <summary>Keeps what a camera trigger will switch on asleep until then.</summary>
public sealed class SpawnerActivator : Component
{
    [Needed] public CameraTriggerSettings linkedCameraTriggerSettings = null!;

    protected override void OnStarted()
    {
        foreach (var item in linkedCameraTriggerSettings.activateObjects) item.active = false;
    }
}
