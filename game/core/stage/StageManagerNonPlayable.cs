namespace Shardwake;

/// <summary>The record of a scene without play: menus and cutscenes.</summary>
public sealed class StageManagerNonPlayable : SceneRecord<StageManagerNonPlayable>
{
    /// <summary>Silences what plays before its own music starts.</summary>
    public bool startUpInitializePlaylist;

    protected override void OnStarted()
    {
        ui.HidePanels();
        if (startUpInitializePlaylist)
        {
            game.ApplyVolumeValues();
            Audio.StartPlaylist(Playlists.Silence);
        }
        base.OnStarted();
    }
}
