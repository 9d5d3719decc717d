namespace Shardwake;

/// <summary>For trailers: nothing lies over the picture, nobody talks into it, and the music is added later.</summary>
public sealed partial class GameManager
{
    public bool DEV_FootageRecordMode;

    /// <summary>Late, when all who may have shown something have had their turn.</summary>
    protected override void OnLateFrame()
    {
        if (!DEV_FootageRecordMode) return;
        Audio.SetVolume(AudioBus.Music, 0);
        if (uiManager is not { } ui) return;
        if (ui.cinemascopeManager.isActive) ui.cinemascopeManager.DeactivateCinemascope();
        ui.cinemascopeManager.DeactivateHotfixCinemascope();
        ui.HidePanels();
    }
}
