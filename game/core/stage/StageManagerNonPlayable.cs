namespace Shardwake;

/// <summary>The record of a scene without play: menus and cutscenes.</summary>
public sealed class StageManagerNonPlayable : SceneRecord<StageManagerNonPlayable>
{
    /// <summary>Silences what plays before its own music starts.</summary>
    public bool startUpInitializePlaylist;

    protected override void OnStarted()
    {
        UIGroup.instance.uiManager.HidePanels();
        if (startUpInitializePlaylist)
        {
            GameManager.instance.ApplyVolumeValues();
            Audio.StartPlaylist(Playlists.Silence);
        }
        base.OnStarted();
    }
}
