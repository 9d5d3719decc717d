namespace Shardwake;

/// <summary>What every scene has on record: its light, and the music with which it begins.</summary>
public abstract class SceneRecord<T> : Singleton<T> where T : SceneRecord<T>
{
    /// <summary>Empty keeps the music that plays.</summary>
    public string startPlaylist = "";

    /// <summary>Where that starts, in seconds.</summary>
    protected virtual float musicStart => 0;

    public Sun? sun;
    public Sky? sky;
    /// <summary>What takes the tint of the sky.</summary>
    public Renderer[] skyBackgroundMaterials = [];
    /// <summary>The light at the start, until an intro or a trigger changes it.</summary>
    public AmbientSetupClass? startAmbient;

    protected override void OnCreated() => PrepareAmbientFader();

    protected override void OnStarted()
    {
        if (startPlaylist != "") game.StartPlaylist(startPlaylist, musicStart);
    }

    public void PrepareAmbientFader() => game.ambientFader.Enter(sun, sky, skyBackgroundMaterials, startAmbient);
}
