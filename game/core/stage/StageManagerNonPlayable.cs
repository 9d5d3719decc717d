namespace Shardwake;

/// <summary>The record of a scene without play: menus and cutscenes.</summary>
public sealed class StageManagerNonPlayable : Singleton<StageManagerNonPlayable>
{
    /// <summary>Empty keeps the music that plays.</summary>
    public string startPlaylist = "";
    /// <summary>Silences what plays before its own music starts.</summary>
    public bool startUpInitializePlaylist;
    public Sun? sun;
    public Sky? sky;
    public Renderer[] skyBackgroundMaterials = [];
    public AmbientSetupClass? startAmbient;

    protected override void OnCreated() => PrepareAmbientFader();

    protected override void OnStarted()
    {
        var game = GameManager.instance;
        UIGroup.instance.uiManager.HidePanels();
        if (startUpInitializePlaylist)
        {
            game.ApplyVolumeValues();
            Audio.StartPlaylist(Playlists.Silence);
        }
        if (startPlaylist != "") game.StartPlaylist(startPlaylist);
    }

    public void PrepareAmbientFader() => GameManager.instance.ambientFader.Enter(sun, sky, skyBackgroundMaterials, startAmbient);
}
