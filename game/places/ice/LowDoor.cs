namespace Shardwake;

/// <summary>A door below the way stays shut: it would lift into what stands above it. So a fork has one open lane.</summary>
public sealed class LowDoor : Component
{
    const float Below = 1.5f;

    [Needed] public MovGate gate = null!;

    protected override void OnStarted() => gate.enabled = owner.position.Y > view.linkedEntCenter!.position.Y - Below;
}
