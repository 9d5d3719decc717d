namespace Shardwake;

/// <summary>The letterbox of cutscenes, with the ring that fills while the player holds the button to skip.</summary>
public sealed class CinemascopeManager : Component
{
    public bool isActive { get; private set; }

    /// <summary>Holding the button does nothing meanwhile.</summary>
    public bool seqSkipBlocked;

    public void ActivateCinemascope() { }
    public void DeactivateCinemascope() { }

    /// <summary>A second pair of bars that stays when the letterbox goes, until it is taken away.</summary>
    public void ActivateHotfixCinemascope() { }
    public void DeactivateHotfixCinemascope() { }
    public bool IsHotfixCinemascopeVisible() => false;
}
